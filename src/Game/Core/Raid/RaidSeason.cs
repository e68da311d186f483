namespace Tarnwick.Game.Core;

/// <summary>The two weeks of one raid boss.</summary>
public static class RaidSeason
{
    const int On = 1;

    /// <summary>The server may close the raid between two seasons.</summary>
    public static bool IsOn => ZtGameSetting.Ins.i_world_raid_on_off == On;

    /// <summary>Whether there is anything to fight for and to buy: not before the server has told whose season it is, nor once that is over.</summary>
    public static bool IsOpen => IsOn && Today.Ins.worldraidTwoWeek != 0 && SecondsLeft > 0;

    /// <summary>Tomorrow another boss waits. Both ends are rounded, each for itself.</summary>
    public static bool IsLastDay => SecondsLeft <= Today.Ins.SecondsLeft(ResetPeriod.Day) + 1;

    public static long SecondsLeft => Today.Ins.SecondsLeft(ResetPeriod.TwoWeeks);
}
