using Tarnwick.Protocol;

namespace Tarnwick.Server;

public sealed record ServerOptions
{
    /// <summary>The file with all accounts, or null to keep them in memory.</summary>
    public string? DatabasePath { get; init; }

    public ConnectionKeys Keys { get; init; } = new();

    /// <summary>What the store signs its receipts with; see <see cref="Purchases.StoreReceipt.KeyIn"/>.</summary>
    public byte[] StoreKey { get; init; } = [];

    /// <summary>It lives inside her game, whose device holds all that she had: neither a damaged file nor a full disk may stop it.</summary>
    public bool IsForOnePlayer { get; init; }

    /// <summary>Called when the file was damaged and a new one holds what could be read.</summary>
    public Action Damaged { get; init; } = static () => { };

    /// <summary>Players with an older game hear that there is a newer one; without it nobody does.</summary>
    public Version? NewestGame { get; init; }

    /// <summary>Numbers of the accounts that nobody hears in the chat.</summary>
    public IReadOnlyCollection<int> Muted { get; init; } = [];

    public Func<DateTimeOffset> Now { get; init; } = static () => DateTimeOffset.UtcNow;

    /// <summary>Takes lines about what happened. They never hold keys, names or payloads.</summary>
    public Action<string> Log { get; init; } = static _ => { };

    /// <summary>A server that keeps its file in this folder.</summary>
    public static ServerOptions In(string folder, ConnectionKeys keys, Action<string>? log = null) => new()
    {
        StoreKey = Purchases.StoreReceipt.KeyIn(folder),
        DatabasePath = Path.Combine(Path.GetFullPath(folder), "server.db"),
        Keys = keys,
        Log = log ?? (static _ => { }),
    };
}
