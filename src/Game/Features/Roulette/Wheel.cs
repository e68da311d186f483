using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>A spin that has been paid: the field it ends on, and what that brought.</summary>
public sealed record Spin(int Field, List<ItemEarnDataContainer> Rewards);

/// <summary>
/// A few spins a day, the first ones for nothing and the others for an ad each, with a rest between them. What a spin
/// brings is the player's when it is drawn.
/// </summary>
public sealed class Wheel
{
    const int Ad = 21, FieldCount = 10;

    public static Wheel Ins => RunningGame.Current.Get<Wheel>();

    /// <summary>Lets the player watch a spin to its end. Where nobody does, she only sees what it brought.</summary>
    public Action<Spin>? Shows { get; set; }

    public static IReadOnlyList<WheelField> Fields =>
        [.. Enumerable.Range(0, FieldCount).Select(static i => new WheelField(Setting.i_roulette_mailcode[i], Setting.i_roulette_value[i], Setting.f_roulette_rate[i]))];

    public static int Used => Player.rRwdCnt.Value;

    public static int Free => Setting.i_roulette_normal_cnt;

    public static int Most => Free + Setting.i_roulette_ad_cnt;

    public static bool IsOver => Used >= Most;

    public static bool NeedsAd => Used >= Free;

    /// <summary>How long it still rests.</summary>
    public static int SecondsLeft
    {
        get
        {
            int left = ZtTime.Ins.GetRestOfTimeSec_ToEnd(Player.rTime.Value);
            if (left <= Setting.i_roulette_cool) return left;
            // a clock that was set back must not lock it for longer
            Rest();
            return Setting.i_roulette_cool;
        }
    }

    public static bool IsReady => !IsOver && SecondsLeft == 0;

    public static Watched[] Changes => [Player.rRwdCnt, Player.rTime];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static ZtGameSetting Setting => ZtGameSetting.Ins;

    /// <summary>Spins now, or once an ad has been watched.</summary>
    public void Press()
    {
        if (!IsReady) return;
        int day = Player.tPlayDay.Value;
        if (!NeedsAd) Turn(isCounted: true);
        // the ad may end on another day, whose own spins are still free
        else ZtAds.Ins.Show_RewardedAd(Ad, () => Turn(isCounted: Player.tPlayDay.Value == day));
    }

    void Turn(bool isCounted)
    {
        var fields = Fields;
        int field = 0;
        MailGrant? grant = null;
        DB_Pref.SaveTogether(() =>
        {
            if (isCounted) Player.rRwdCnt.Value++;
            Rest();
            field = Draw(fields);
            grant = new(fields[field].Gifts);
        });
        grant!.Tell();
        GlobalEventModule.EmitEvent(DataChanged.OnRouletteChanged);
        var spin = new Spin(field, grant.Rewards);
        if (Shows is { } show) show(spin);
        else if (spin.Rewards.Count > 0) ItemEarnPopup.ShowPopup(spin.Rewards);
    }

    static void Rest() => Player.rTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(Setting.i_roulette_cool);

    /// <summary>Single precision as ever, so that a saved seed goes on with the same luck.</summary>
    static int Draw(IReadOnlyList<WheelField> fields)
    {
        float total = 0, sum = 0;
        foreach (var field in fields) total += field.Weight;
        float drawn = RandomSeed.RandomSeedValue(Player.rouletteSeedValue, Player.rouletteSeedCount, 0, total);
        for (int i = 0; i < fields.Count; i++)
            if (drawn < (sum += fields[i].Weight)) return i;
        return 0;
    }
}
