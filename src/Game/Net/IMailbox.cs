namespace Tarnwick.Game.Net;

/// <summary>A mail that the server holds for the player.</summary>
/// <param name="Until">When it ends, as the server writes it; mostly nothing.</param>
public sealed record Letter(long Number, int Type, long Count, string Message, string Until);

/// <summary>Where mails lie until they are claimed. There is one for the whole run, so that no claim is paid twice or never.</summary>
public interface IMailbox
{
    /// <summary>The server tells of each mail again with every heartbeat.</summary>
    void Receive(Letter letter);

    /// <summary>Gives what a claimed mail brings. It only writes: what comes with it is saved in the same step.</summary>
    void Pay(long number, int type, long count);

    /// <summary>No claim of this mail is under way any more.</summary>
    /// <param name="isRefused">The server doesn't give it.</param>
    void EndClaim(long number, bool isRefused);
}
