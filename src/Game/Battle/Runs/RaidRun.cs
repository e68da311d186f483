namespace Tarnwick.Game.Battle;

/// <summary>How a raid went. It stays as it was, however late it is shown.</summary>
/// <param name="Damage">With the bonus of a favoured leader.</param>
/// <param name="Before">The best damage until then.</param>
/// <param name="Party">The leader, then her supporters.</param>
public sealed record RaidRun(RaidBoss Boss, decimal Damage, decimal Before, bool IsRecord, bool IsFavoured, int[] Party)
{
    /// <summary>What a favoured leader makes of the damage.</summary>
    internal const decimal Bonus = 1.2m;

    /// <summary>The damage without her bonus.</summary>
    public decimal Dealt => IsFavoured ? Damage / Bonus : Damage;
}
