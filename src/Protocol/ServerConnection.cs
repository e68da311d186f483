namespace Tarnwick.Protocol;

/// <summary>Where a game server is and how to speak to it.</summary>
public sealed class ServerConnection
{
    public const string DefaultActionPath = "game/action", ChatPath = "chat";

    /// <summary>Proves the player where there is no envelope.</summary>
    public const string LoginKeyHeader = "Login-Key";

    /// <summary>Scheme, host and port, ending in a slash.</summary>
    public required string BaseAddress { get; init; }

    public string ActionPath { get; init; } = DefaultActionPath;
    public ConnectionKeys Keys { get; init; } = new();

    public override string ToString() => BaseAddress;
}
