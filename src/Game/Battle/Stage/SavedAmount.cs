namespace Tarnwick.Game.Battle;

/// <summary>A saved amount of whatever size, as a decimal. It stops at the end of its kind instead of turning over.</summary>
readonly record struct SavedAmount(Func<decimal> Get, Action<decimal> Set)
{
    public static implicit operator SavedAmount(DB_PrefDecimal saved) => new(() => saved.Value, value => saved.Value = value);

    public static implicit operator SavedAmount(DB_PrefLong saved) =>
        new(() => saved.Value, value => saved.Value = (long)Math.Min(value, long.MaxValue));

    public static implicit operator SavedAmount(DB_PrefInt saved) =>
        new(() => saved.Value, value => saved.Value = (int)Math.Min(value, int.MaxValue));
}
