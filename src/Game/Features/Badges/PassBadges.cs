using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.Purchases;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>Rewards of the passes. Some passes mark the reward that is next on each track, the others only themselves.</summary>
static class PassBadges
{
    /// <summary>Experience that the levels before each summon level of weapons and rings took together.</summary>
    static readonly int[] SummonLevels = [0, 100, 300, 700, 1500, 2700, 4700, 7700, 12700, 20700];

    const int FullSummonExp = 30000, FullSummonLevel = 11;

    static readonly Dictionary<string, int[]> Goals = GameTable.Open("passes.csv").Rows
        .GroupBy(static row => row.Text("pass")).ToDictionary(static pass => pass.Key, static pass => pass.Select(static row => row.Int("goal")).ToArray());

    /// <param name="Key">Its name in the table.</param>
    /// <param name="Free">How many rewards have been claimed.</param>
    sealed record Pass(string Name, string Key, DB_PrefInt Bought, DB_PrefInt Free, DB_PrefInt Paid);

    public static IEnumerable<RedDotCondition> All =>
    [
        .. Rows(new("Attendance", "attendance", Saved.buyAttendancePass, Saved.getAttendanceFreeCount, Saved.getAttendancePayCount),
            Forced, static (_, goal) => Saved.attendanceCount.Value >= goal),
        .. Rows(new("Awakening", "awakening", Saved.buyAwakenPass, Saved.cntAwakenFreeRwd, Saved.cntAwakenPaidRwd),
            Forced, static (_, goal) => AwakeningPoints.Total >= goal),
        .. Rows(new("Essence", "vardolin", Saved.buyVardolinPass, Saved.cntVardolinFreeRwd, Saved.cntVardolinPaidRwd),
            Forced, static (row, goal) => Saved.essenceLevel[row + 1].Value >= goal),
        .. Rows(new("Kills", "kill", Saved.buyKillPass, Saved.getKillFreeCount, Saved.getKillPayCount),
            Forced, static (_, goal) => Saved.killCount.Value >= goal),
        .. Rows(new("Level", "level", Saved.buyLevelPass, Saved.cntLevelPassFreeRwd, Saved.cntLevelPassPaidRwd),
            Lit, static (_, goal) => Saved.playerLevel.Value > goal),
        .. Rows(new("Stage", "stage", Saved.buyStagePass, Saved.cntStagePassFreeRwd, Saved.cntStagePassPaidRwd),
            Forced, static (_, goal) => Stage >= goal),

        Whole(new("DailyKills", "dailyKill", Saved.buyDayKillPass, Saved.cntDayKillFreeRwd, Saved.cntDayKillPaidRwd),
            Lit, static () => Saved.dailyKillCount.Value),
        Whole(new("HeroineSummon", "characterSummon", Saved.buyCharacterSummonPass, Saved.cntCharacterSummonFreeRwd, Saved.cntCharacterSummonPaidRwd),
            Lit, static () => Saved.sumCharacterTicketSummonCount.Value + Saved.sumCharacterDiamondSummonCount.Value, freeAt: 1),
        Whole(new("SkillSummon", "skillSummon", Saved.buySkillSummonPass, Saved.cntSkillSummonFreeRwd, Saved.cntSkillSummonPaidRwd),
            Lit, static () => Saved.sumSkillTicketSummonCount.Value + Saved.sumSkillDiamondSummonCount.Value, freeAt: 1),
        Whole(new("WeaponSummon", "weaponSummon", Saved.buyWeaponSummonPass, Saved.cntWeaponSummonFreeRwd, Saved.cntWeaponSummonPaidRwd),
            Lit, static () => SummonExp(Saved.weaponSummonLevel, Saved.weaponSummonExp)),
        Whole(new("RingSummon", "ringSummon", Saved.buyRingSummonPass, Saved.cntRingSummonFreeRwd, Saved.cntRingSummonPaidRwd),
            Lit, static () => SummonExp(Saved.ringSummonLevel, Saved.ringSummonExp)),
        Whole(new("Forge", "forge", Saved.buyCreatePass, Saved.cntCreateFreeRwdNew, Saved.cntCreatePaidRwd),
            Forced, static () => Saved.anvilLevel.Value),
    ];

    static IEnumerable<RedDotCondition> Rows(Pass pass, Func<bool, BadgeState> say, Func<int, int, bool> isReached)
    {
        int[] goals = Goals[pass.Key];
        return Each(0, goals.Length - 1, row => Badge("Free", row, pass.Free, static () => true))
            .Concat(Each(0, goals.Length - 1, row => Badge("Paid", row, pass.Paid, () => pass.Bought.Value > 0)));

        RedDotCondition Badge(string track, int row, DB_PrefInt claimed, Func<bool> isOpen) => new($"Pass/{pass.Name}/{track}/{row}",
            () => say(claimed.Value == row && Open("Pass") && isOpen() && isReached(row, goals[row])),
            OnPassChanged, OnAttendance, OnPurchaseItemUIUpdate);
    }

    /// <param name="freeAt">How far beyond its goal a free reward lights the badge.</param>
    static RedDotCondition Whole(Pass pass, Func<bool, BadgeState> say, Func<int> progress, int freeAt = 0)
    {
        int[] goals = Goals[pass.Key];
        return new($"Pass/{pass.Name}", () => say(Waits(pass.Free, progress() - freeAt) || pass.Bought.Value > 0 && Waits(pass.Paid, progress())),
            OnPassChanged, OnPurchaseItemUIUpdate);

        bool Waits(DB_PrefInt claimed, int reached) => claimed.Value < goals.Length && reached >= goals[claimed.Value];
    }

    static int SummonExp(DB_PrefInt level, DB_PrefInt exp) =>
        level.Value < SummonLevels.Length ? SummonLevels[level.Value] + exp.Value : level.Value <= FullSummonLevel ? FullSummonExp : 0;
}
