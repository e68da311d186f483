namespace Tarnwick.Game.Core;

/// <summary>What a game is started with. A test hands in its own clock and keeps everything in memory.</summary>
public sealed record GameOptions
{
    public static GameOptions Current => RunningGame.Current.Find<GameOptions>()!;

    /// <summary>Where saves live; null keeps them in memory.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The game server's address; null plays without one.</summary>
    public string? Server { get; init; }

    /// <summary>What the player's system speaks, such as "ko-KR"; null is English.</summary>
    public string? DeviceLanguage { get; init; }

    public WallClock Clock { get; init; } = new();

    /// <summary>Nobody is there to click: the first heroine is taken without asking.</summary>
    public bool PlaysByItself { get; init; }

    /// <summary>Paint pictures when they are first drawn instead of ahead, so that every frame is complete.</summary>
    public bool PaintsAtOnce { get; init; }
}
