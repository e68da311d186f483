namespace Tarnwick.Game.Battle;

/// <summary>A gift of a new account. It opens after some time of play, of which each full minute is saved.</summary>
public sealed class GiftBox
{
    public const int Minute = 60;

    const int Taken = 110;

    readonly Func<DB_PlayerGameData, DB_PrefInt> _stage;
    readonly Func<ZtGameSetting, int> _seconds;

    GiftBox(int number, Func<DB_PlayerGameData, DB_PrefInt> stage, Func<ZtGameSetting, int> seconds) => (Number, _stage, _seconds) = (number, stage, seconds);

    public static GiftBox[] All { get; } =
    [
        new(0, static player => player.bossBoxRewardCount, static settings => settings.i_reward_box_cool),
        new(1, static player => player.bossBoxRewardCount1, static settings => settings.i_reward_box2_cool),
        new(2, static player => player.bossBoxRewardCount2, static settings => settings.i_reward_box3_cool),
    ];

    public int Number { get; }

    /// <summary>0 before it comes, then 1 and the minutes that have passed.</summary>
    public DB_PrefInt Stage => _stage(DB_PlayerGameData.Ins);

    public bool IsTaken => Stage.Value >= Taken;

    /// <summary>While the server keeps it back, its time stands still.</summary>
    public bool IsHere => Stage.Value > 0 && !IsTaken && Seconds >= 0;

    /// <summary>What was left at the last full minute.</summary>
    public int SecondsLeft => Seconds - (Stage.Value - 1) * Minute;

    int Seconds => _seconds(ZtGameSetting.Ins);

    public void Come() => Stage.Value = 1;

    public void CountMinute() => Reach(Stage.Value + 1);

    public void Ripen() => Reach(Seconds / Minute + 2);

    public void Take() => Stage.Value = Taken;

    void Reach(int stage) => Stage.Value = Math.Min(stage, Taken - 1);
}
