namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    /// <summary>What the player ticked on the terms screen, for the notification options to take over.</summary>
    public bool startIsNotice, startIsNight;

    public int mailCount;

    /// <summary>Seconds away, which the offline reward pays for.</summary>
    public int offlineTime;

    /// <summary>Called for each mail with its number, goods, amount, message and expiry.</summary>
    public Action<long, int, long, string, string>? mailAction;

    /// <summary>Called for each claimed mail with its number, goods and amount.</summary>
    public Action<long, int, long>? receiptAction;
}
