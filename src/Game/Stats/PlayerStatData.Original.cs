/*
 * Reads starting values alone, from the part of the sheet that the definer writes and StatInit
 * leaves untouched.
 */
namespace Tarnwick.Game.Stats;

/// <summary>What some stats start from, before any bonus.</summary>
public sealed partial class PlayerStatData
{
    /// <summary>Seconds to reload a full magazine.</summary>
    public float StaminaRecoveryTimeOriginal() => Of(Stat.staminaRecoveryTime);

    /// <summary>
    /// The definer sets this to 1.5, and bonuses do not show here: with plusCriticalDamage at .4 it
    /// stays 1.5 while GetBaseCriticalDamage gives 1.9.
    /// </summary>
    public float CriticalDamageOriginal() => Of(Stat.criticalDamage);
    public float GetSuperCriticalDamageOriginal() => Of(Stat.superCriticalDamage);
    public float GetTureCriticalDamageOriginal() => Of(Stat.tureCriticalDamage);
    public float GetExtremeCriticalDamageOriginal() => Of(Stat.extremeCriticalDamage);
    public float GetTranscendenceCriticalDamageOriginal() => Of(Stat.transcendenceCriticalDamage);
    public float GetTrueTranscendenceCriticalDamageOriginal() => Of(Stat.trueTranscendenceCriticalDamage);
    public float GetExtremeTranscendenceCriticalDamageOriginal() => Of(Stat.extremeTranscendenceCriticalDamage);
    public float GetHolyCriticalDamageOriginal() => Of(Stat.holyCriticalDamage);
}
