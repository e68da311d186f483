namespace Tarnwick.Game.Battle;

public enum NumberKind
{
    Miss,
    Plain,
    Skill,
    Critical,
    SuperCritical,
    TrueCritical,
    ExtremeCritical,
    TranscendenceCritical,
    TrueTranscendenceCritical,
    ExtremeTranscendenceCritical,
    HolyCritical,
    RuinCritical,
}

/// <summary>The damage of one hit over an enemy, so many times one above the other.</summary>
public readonly record struct ShownNumber(NumberKind Kind, double Damage, int Times, Enemy Over, float X, float Y);

/// <summary>Where a hit lands.</summary>
public readonly record struct ShownSpark(float X, float Y, bool IsPlainCritical, bool IsPet);

/// <summary>Goods that pop out of an enemy: as many icons, which share the amount.</summary>
/// <param name="Chapter">Whose essence it is.</param>
/// <param name="IsGained">They were added to the player's; otherwise they are only a show.</param>
public readonly record struct ShownGoods(GoodsType Kind, decimal Amount, int Icons, float X, float Y, bool IsGained, int Chapter = 0);

/// <summary>An effect at a place of the battlefield, or on the heroine, whom it follows.</summary>
public readonly record struct ShownEffect(string Name, float X, float Y, bool OnHeroine = false, float Seconds = 2)
{
    /// <summary>Takes away all that were on her.</summary>
    public static readonly ShownEffect None = new("", 0, 0, OnHeroine: true);
}

/// <summary>A line over the heroine: the term of what she fires.</summary>
public readonly record struct ShownShout(string Term);

/// <summary>The banner with a heroine's portrait.</summary>
public readonly record struct ShownCutIn(int Character);

public readonly record struct ShownShake(float Seconds, float Strength);

/// <param name="Rewinds">A sound that still plays starts anew instead of playing twice.</param>
public readonly record struct ShownSound(string Clip, bool Rewinds = false);
