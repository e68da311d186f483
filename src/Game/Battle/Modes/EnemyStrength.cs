using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>What a common enemy begins its life with.</summary>
readonly record struct EnemyStrength(decimal Hp, float Armor = 0, float Evasion = 0)
{
    /// <summary>Her gear can take a share of every enemy's hit points.</summary>
    public static EnemyStrength Weakened(decimal hp, float armor = 0, float evasion = 0) =>
        new(Saturating.Product(hp, Saturating.Of(1 - PlayerStatManager.statData.GetDecMonsterHpEffect())), armor, evasion);
}
