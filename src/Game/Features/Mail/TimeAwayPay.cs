using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Mail;

/// <summary>What a mail pays for time away: a hundred kills a minute on the last stage that was won, without what she gains more.</summary>
sealed class TimeAwayPay(long minutes)
{
    const int KillsAMinute = 100;

    readonly int _stage = DB_PlayerGameData.Ins.stageClearIndex.Value;

    public decimal Gold => Saturating.Product(KillPay.Gold(_stage, 1), Kills);

    public decimal Experience => Saturating.Product(KillPay.Exp(_stage, 1), Kills);

    /// <summary>So many enchant stones and as many hero coins.</summary>
    public decimal Stones => (_stage + 10) * Kills;

    public decimal Dice => minutes;

    decimal Kills => minutes * (decimal)KillsAMinute;
}
