using Tarnwick.Protocol;

namespace Tarnwick.Server;

public sealed class ServerOptions
{
    /// <summary>The file with all accounts, or null to keep them in memory.</summary>
    public string? DatabasePath { get; init; }

    public ConnectionKeys Keys { get; init; } = new();

    /// <summary>What the store signs its receipts with; see <see cref="StoreReceipt.KeyIn"/>.</summary>
    public byte[] StoreKey { get; init; } = [];

    public Func<DateTimeOffset> Now { get; init; } = static () => DateTimeOffset.UtcNow;

    /// <summary>Takes lines about what happened. They never hold keys, names or payloads.</summary>
    public Action<string> Log { get; init; } = static _ => { };

    /// <summary>A server that keeps its file in this folder.</summary>
    public static ServerOptions In(string folder, ConnectionKeys keys, Action<string>? log = null) => new()
    {
        DatabasePath = Path.Combine(Directory.CreateDirectory(folder).FullName, "server.db"),
        StoreKey = StoreReceipt.KeyIn(folder),
        Keys = keys,
        Log = log ?? (static _ => { }),
    };
}
