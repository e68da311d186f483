namespace Tarnwick.Game.Stats;

/// <summary>Combat power: one number for the player's lasting strength, which buffs and boosters never move.</summary>
public sealed partial class PlayerStatData
{
    /// <summary>A leader who has become slower than she started must not turn the power negative.</summary>
    const float LeastForSpeed = .1f;

    /// <summary>Above this critical level each further one counts half.</summary>
    const float FullCriticalLevel = 6;

    public double GetPower()
    {
        var leader = Leader;
        double aim = 1 + (GetBaseAccuracy() + GetBaseArmorBreak()) / 10000;
        double criticalHits = CriticalLevelFactor(GetBaseCriticalPercent())
            * (GetBaseCriticalDamage() + 1 - 1.5f + GetTrueCriticalDamage() - 1.5f);
        double speed = Math.Max(LeastForSpeed, GetBaseAttackSpeed() + 1 - leader.attackSpeed);
        double range = GetBaseAttackRange() + 1 - leader.attackRange;
        double skills = 1 + GetSpPlusGet() + GetBaseSkillDamage() - 1;
        double shots = GetNormalAttackDamage() + 1 + GetBaseStaminaMax() / 1000f + GetBasestaminaRecoveryTime() / 10;
        double prey = GetBaseNormalMonsterDamage() + 1 + GetBaseBossMonsterDamage();
        double pace = GetBaseMoveSpeed() / 100 + 1 + (GetSkillDuration() * GetBaseSkillCooldown() + 1) * CalSkillLev() / 100;
        double soul = _player.fightSetOnOff.Value == 0 ? 1 : 2;
        return GetBaseDamage() * aim * criticalHits * speed * soul * range * skills * shots * prey
            * GetBaseContinuousAttack() * pace * RankFactor(leader.characterRank);
    }

    int CalSkillLev()
    {
        int sum = 0;
        foreach (var level in _player.skillLevel) sum += level.Value;
        return sum;
    }

    static float CriticalLevelFactor(float level) => level > FullCriticalLevel
        ? (level - FullCriticalLevel) * .5f * 1.5f + (FullCriticalLevel + 1) * 1.5f
        : (level + 1) * 1.5f;

    static double RankFactor(CharacterRank rank) => rank switch
    {
        CharacterRank.R => 1.5,
        CharacterRank.SR => 3,
        CharacterRank.UR => 8,
        _ => 1,
    };
}
