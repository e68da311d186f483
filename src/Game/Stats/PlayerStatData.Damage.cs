/*
 * Multiplies the player's damage from three factors and adds lastplusDamage unscaled at the end.
 * Bonuses within one factor add up, while the factors multiply each other.
 */
namespace Tarnwick.Game.Stats;

public sealed partial class PlayerStatData
{
    /// <summary>
    /// A share added to the third factor, not a factor of its own.
    /// </summary>
    public const float DamageBooster = .15f;

    public double GetDamage() => GetNormalDamage() * GetSecondDamage() * GetThirdDamage() + this[Stat.lastplusDamage];

    /// <summary>Her damage without buffs and boosters.</summary>
    public double GetBaseDamage() => GetNormalDamage() * GetSecondDamage() * LastingThirdDamage() + this[Stat.lastplusDamage];

    public double GetNormalDamage() => this[Stat.damage] + this[Stat.originalPlusDamage];

    public double GetSecondDamage() => 1 + this[Stat.multiplyDamage];

    /// <summary>
    /// With a lasting 1.2, a buff of .1 and the booster this is 1.45.
    /// </summary>
    public double GetThirdDamage() =>
        LastingThirdDamage() + _buffs.GetBuffValue(BuffTypes.Damage) + Boost(_player.getDamageBuffTime, DamageBooster);

    /// <summary>
    /// Both damage getters build on this, so the lasting part stays the same in each.
    /// </summary>
    double LastingThirdDamage() => 1 + this[Stat.lastMultiplyDamage] + ClassDamage();

    /// <summary>
    /// Only the leader's own class counts; any class not named is treated as wizard.
    /// </summary>
    float ClassDamage() => Leader.characterClass switch
    {
        CharacterClass.Warrior => GetWarriorDamage(),
        CharacterClass.Commander => GetCommanderDamage(),
        _ => GetWizardDamage(),
    };

    /// <summary>A booster counts while its time runs, and always once the boosters are bought for good.</summary>
    float Boost(DB_PrefInt secondsLeft, float gain) => secondsLeft.Value >= 1 || _player.infinityBuff.Value > 1 ? gain : 0;
}
