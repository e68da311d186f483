namespace Tarnwick.Game.Features.Passes;

/// <summary>The twelve passes, in the order in which they are listed.</summary>
public static class PassBook
{
    public static Pass Forge { get; } = Counted("Forge", "vardolin_forge_pass", "cntCreateFreeRwdNew", "cntCreatePaidRwd", static () => [Saved.anvilLevel]);

    public static IReadOnlyList<Pass> All { get; } =
    [
        new("Essence", "vardolin_vardolin_pass", "cntVardolinFreeRwd", "cntVardolinPaidRwd",
            static row => Saved.essenceLevel[row + 1].Value, static () => Saved.essenceLevel.Select(static level => level.Changes))
            { IsHidden = static () => Settings.i_vardolin_pass != 0, GoalTerm = "Passes/World" },
        new("Awakening", "vardolin_awaken_pass", "cntAwakenFreeRwd", "cntAwakenPaidRwd",
            static _ => AwakeningPoints.Total, static () => Saved.characterAwakeningArr.Select(static level => level.Changes))
            { IsHidden = static () => Settings.i_awaken_pass != 0 },
        Counted("Level", "vardolin_level_pass", "cntLevelPassFreeRwd", "cntLevelPassPaidRwd", static () => [Saved.playerLevel],
            isHidden: static () => Settings.i_level_pass != 0),
        Counted("Attendance", "vardolin_start_pass", "getAttendanceFreeCount", "getAttendancePayCount", static () => [Saved.attendanceCount], goalTerm: "Passes/Day"),
        Counted("Kills", "vardolin_kill_pass", "getKillFreeCount", "getKillPayCount", static () => [Saved.killCount]),
        Counted("DailyKills", "vardolin_day_pass", "cntDayKillFreeRwd", "cntDayKillPaidRwd", static () => [Saved.dailyKillCount]),
        Counted("Stage", "vardolin_stage_pass", "cntStagePassFreeRwd", "cntStagePassPaidRwd", static () => [Saved.stageClearIndex]),
        Counted("HeroineSummon", "vardolin_character_pass", "cntCharacterSummonFreeRwd", "cntCharacterSummonPaidRwd",
            static () => [Saved.sumCharacterTicketSummonCount, Saved.sumCharacterDiamondSummonCount]),
        Drawn("WeaponSummon", "vardolin_weapon_pass", "cntWeaponSummonFreeRwd", "cntWeaponSummonPaidRwd",
            new(static () => Saved.weaponSummonLevel, static () => Saved.weaponSummonExp)),
        Drawn("RingSummon", "vardolin_ring_pass", "cntRingSummonFreeRwd", "cntRingSummonPaidRwd",
            new(static () => Saved.ringSummonLevel, static () => Saved.ringSummonExp)),
        Counted("SkillSummon", "vardolin_skill_pass", "cntSkillSummonFreeRwd", "cntSkillSummonPaidRwd",
            static () => [Saved.sumSkillTicketSummonCount, Saved.sumSkillDiamondSummonCount]),
        Forge,
    ];

    static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;
    static ZtGameSetting Settings => ZtGameSetting.Ins;

    /// <param name="counts">Saved counts that are added up.</param>
    static Pass Counted(
        string name, string product, string free, string paid, Func<ISavedAmount[]> counts, Func<bool>? isHidden = null, string goalTerm = "") =>
        new(name, product, free, paid, _ => (long)counts().Sum(static count => count.Amount), () => counts().Select(static count => count.Changes))
            { IsHidden = isHidden ?? (static () => false), GoalTerm = goalTerm };

    static Pass Drawn(string name, string product, string free, string paid, GearDraws draws) =>
        new(name, product, free, paid, _ => draws.Count, () => draws.Changes) { Standing = () => draws.IsFull ? TD.Text("Kit/Full") : "" };
}
