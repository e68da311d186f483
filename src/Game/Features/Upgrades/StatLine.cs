/*
 * Describes the stats list as data: each line has a term and two functions that turn the player's
 * stats into text. The first text is the lasting value, the second what is added to it now, or
 * nothing when there is no gain. Share and Number build the common kinds of line from a lasting
 * and a current value, while lines with rules of their own give both functions directly. The texts
 * are worked out anew on each call; only the list itself is kept.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>One line of the list of stats: what lasts, and what buffs add for a while.</summary>
sealed record StatLine(string Term, Func<PlayerStatData, string> Lasting, Func<PlayerStatData, string> ForAWhile)
{
    /// <summary>
    /// Compared with the ring that is worn. With 3 of 12 stamina left the ring adds 1 - 3/12 = .75,
    /// so 75 points join the critical chance in the buff column. A maximum of zero adds nothing,
    /// which also avoids dividing by it.
    /// </summary>
    const int MagazineRing = 24;
    const string None = "";

    /// <summary>
    /// The order here is the order on the screen. Where a line gives the same getter twice, the
    /// difference is zero and its buff column stays empty. Skill duration is a factor around 1, so
    /// 1 is taken off first: 1.25 reads 25%.
    /// </summary>
    public static readonly StatLine[] All =
    [
        new("Stats/Damage", static stats => Units(stats.GetBaseDamage(), 0), static stats => Plus(stats.GetDamage() - stats.GetBaseDamage(), 0)),
        new("Stats/Accuracy", static stats => Whole(stats.GetBaseAccuracy()), static stats => PlusWhole(stats.GetAccuracy() - stats.GetBaseAccuracy())),
        Share("Stats/CriticalPercent", static stats => stats.GetBaseCriticalPercent(), static stats => stats.GetCriticalPercent() + FiredShare(stats)),
        Share("Stats/CriticalDamage", static stats => stats.GetBaseCriticalDamage(), static stats => stats.GetCriticalDamage()),
        Number("Stats/AttackSpeed", static stats => stats.GetBaseAttackSpeed(), static stats => stats.GetAttackSpeed()),
        Number("Stats/MoveSpeed", static stats => stats.GetBaseMoveSpeed(), static stats => stats.GetMoveSpeed()),
        new("Stats/ArmorBreak", static stats => Whole(stats.GetBaseArmorBreak()), static stats => PlusWhole(stats.GetArmorBreak() - stats.GetBaseArmorBreak())),
        Number("Stats/AttackRange", static stats => stats.GetBaseAttackRange(), static stats => stats.GetAttackRange()),
        Number("Stats/ContinuousAttack", static stats => stats.GetBaseContinuousAttack(), static stats => stats.GetContinuousAttack()),
        new("Stats/SupportGain", static _ => Numbers.Text(SupportGain), static stats => Plus(MoreSupport(stats), 1)),
        new("Stats/StaminaMax", static stats => Units(stats.GetBaseStaminaMax(), 0), static stats => Plus(stats.GetStaminaMax() - stats.GetBaseStaminaMax(), 0)),
        new("Stats/Reload", static stats => Units(stats.StaminaRecoveryTimeOriginal(), 3), static stats => Quicker(stats)),
        Share("Stats/EarnExp", static stats => stats.GetBaseEarnExp(), static stats => stats.GetEarnExp(), 0),
        Share("Stats/EarnGold", static stats => stats.GetBaseEarnGold(), static stats => stats.GetEarnGold(), 0),
        Share("Stats/EarnItem", static stats => stats.GetBaseEarnItem(), static stats => stats.GetEarnItem(), 0),
        Share("Stats/SkillDamage", static stats => stats.GetBaseSkillDamage(), static stats => stats.GetSkillDamage(), 0),
        Share("Stats/SkillDuration", static stats => stats.GetSkillDuration() - 1, static stats => stats.GetSkillDuration() - 1),
        Share("Stats/SkillCooldown", static stats => stats.GetBaseSkillCooldown(), static stats => stats.GetSkillCooldown()),
        Share("Stats/GoldReduce", static stats => stats.GetGoldReduce(), static stats => stats.GetGoldReduce()),
        Share("Stats/NormalAttack", static stats => stats.GetNormalAttackDamage(), static stats => stats.GetNormalAttackDamage()),
        Share("Stats/NormalMonster", static stats => stats.GetBaseNormalMonsterDamage(), static stats => stats.GetNormalMonsterDamage()),
        Share("Stats/BossMonster", static stats => stats.GetBaseBossMonsterDamage(), static stats => stats.GetBossMonsterDamage()),
        Share("Stats/Warrior", static stats => stats.GetWarriorDamage(), static stats => stats.GetWarriorDamage()),
        Share("Stats/Commander", static stats => stats.GetCommanderDamage(), static stats => stats.GetCommanderDamage()),
        Share("Stats/Wizard", static stats => stats.GetWizardDamage(), static stats => stats.GetWizardDamage()),
        Share("Stats/TrueCritical", static stats => stats.GetTrueCriticalDamage(), static stats => stats.GetTrueCriticalDamage()),
    ];

    /// <summary>
    /// Asked anew each time, because it depends on the class of the present leader.
    /// </summary>
    static float SupportGain => Player.SupportGain(CharacterInfoManager.instance.Leader.characterClass);

    /// <summary>
    /// For values kept as fractions. A lasting .25 and a current .4 read 25% and +15%; the
    /// difference is taken before it is multiplied by 100.
    /// </summary>
    static StatLine Share(string term, Func<PlayerStatData, float> lasting, Func<PlayerStatData, float> now, int decimals = 2) => new(term,
        stats => Units(lasting(stats) * 100, decimals) + "%",
        stats => Percent((now(stats) - lasting(stats)) * 100, decimals));

    /// <summary>
    /// For values shown as they are. The lasting part gets one decimal and the gain three, so a
    /// small buff is not rounded away.
    /// </summary>
    static StatLine Number(string term, Func<PlayerStatData, float> lasting, Func<PlayerStatData, float> now) => new(term,
        stats => ToStringWithUnit.GetValueWithUnitStat(lasting(stats), 1),
        stats => Plus(now(stats) - lasting(stats), 3));

    /// <summary>With this ring on, an emptier magazine makes critical hits likelier.</summary>
    static float FiredShare(PlayerStatData stats) =>
        DB_PlayerGameData.Ins.equippedRing.Value == MagazineRing && stats.GetStaminaMax() > 0 ? 1 - (float)stats.GetStamina() / stats.GetStaminaMax() : 0;

    /// <summary>
    /// The leader's gain is multiplied by the bonus, and a Commander gets a flat amount on top.
    /// With a gain of 10, a bonus of .5 and a flat 3, a Commander shows 8 more and the other
    /// classes 5.
    /// </summary>
    static float MoreSupport(PlayerStatData stats)
    {
        float more = SupportGain * stats.GetSpPlusGet();
        return CharacterInfoManager.instance.Leader.characterClass == CharacterClass.Commander ? more + stats.GetLastPlusSpPlusGet() : more;
    }

    /// <summary>
    /// The bonus speeds the reload up, so the time is divided by 1 plus the bonus. A time of 3 with
    /// a bonus of .5 becomes 2, and the line shows the 1 that is saved with a minus. No saving, or
    /// a longer time, shows nothing.
    /// </summary>
    static string Quicker(PlayerStatData stats)
    {
        float whole = stats.StaminaRecoveryTimeOriginal(), less = whole - whole / (1 + stats.GetstaminaRecoveryTime());
        return less > 0 ? "-" + ToStringWithUnit.GetValueWithUnitStat(less, 3) : None;
    }

    static string Units(double value, int decimals) => ToStringWithUnit.GetValueWithUnit(value, decimals);

    /// <summary>
    /// The cast cuts the fraction off instead of rounding: 12.9 reads 12.
    /// </summary>
    static string Whole(float value) => Words.Whole((int)value);

    /// <summary>
    /// Judged after the cut, so a gain of .9 shows nothing rather than +0. Unlike Plus, this one
    /// also shows losses: -5 keeps its minus sign.
    /// </summary>
    static string PlusWhole(float value) => (int)value == 0 ? None : ((int)value).ToString("+#,0;-#,0", Numbers.Marks);

    /// <summary>
    /// Losses are hidden as well as zero, so a weakening effect leaves the column empty.
    /// </summary>
    static string Plus(double value, int decimals) => value <= 0 ? None : "+" + ToStringWithUnit.GetValueWithUnitStat(value, decimals);

    /// <summary>
    /// Checks for the empty result first, or a line without a gain would show a lone percent sign.
    /// </summary>
    static string Percent(double value, int decimals) => Plus(value, decimals) is var text && text == None ? None : text + "%";
}
