using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>
/// Material that gathers by itself for up to twelve hours. Only the end of these hours is saved; all else follows from the
/// clock, whatever the game's speed.
/// </summary>
public static class MaterialRecovery
{
    public const int WindowSeconds = PeriodResets.MaterialWindow;

    const int Minute = 60, StagesToRise = 200, LastStage = 9100;
    const float FirstRate = .133333f, RateRise = .01667f;

    /// <summary>A day may bring as much as a day and a half gathers.</summary>
    const float Days = 1.5f;

    /// <summary>Below 0 when the clock has gone back.</summary>
    public static int SecondsGathered => WindowSeconds - ZtTime.Ins.GetRestOfTimeSec_ToEnd(Player.equipMaterialTime.Value);

    public static bool IsClockWrong => SecondsGathered < 0;
    public static bool IsFull => SecondsGathered >= WindowSeconds;

    public static float PerHour => PerMinute * Minute;

    /// <summary>What lies ready.</summary>
    public static int Ready => Math.Max(0, (int)Gathered);

    public static int DayLimit => (int)(PerMinute * Minute * 24 * Days);
    public static bool IsDayFull => Player.equipMatRecCnt.Value >= DayLimit;
    public static bool CanCollect => !IsDayFull && Ready >= 1;

    /// <summary>What enemies have dropped today, and how much they may.</summary>
    public static int FromEnemies => Player.dailyMaterialNum.Value;
    public static int MostFromEnemies => KillRewards.EquipMaterialOfDay;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static float PerMinute => Math.Min(Player.stageClearIndex.Value, LastStage) / StagesToRise * RateRise + FirstRate;

    static float Gathered => PerMinute * (SecondsGathered / Minute) + Player.equipMaterialFloat.Value;

    /// <summary>Takes what is ready. What is left of a piece and of a minute counts for the next hours.</summary>
    public static int Collect()
    {
        if (!CanCollect) return 0;
        float gathered = Math.Min(Gathered, DayLimit);
        int collected = (int)gathered;
        DB_Pref.SaveTogether(() =>
        {
            GoodsKind.Of(GoodsType.EquipMaterial).Add(collected);
            Player.equipMatRecCnt.Value += collected;
            Player.equipMaterialFloat.Value = gathered % 1;
            Player.equipMaterialTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(WindowSeconds - SecondsGathered % Minute);
        });
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return collected;
    }
}
