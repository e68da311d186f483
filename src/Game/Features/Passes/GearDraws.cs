using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Passes;

/// <summary>How many weapons or rings were drawn, as far as their summon level tells. From a certain level on it is all that a pass asks for.</summary>
sealed class GearDraws(Func<DB_PrefInt> level, Func<DB_PrefInt> exp)
{
    const int FullLevel = 10, Full = 30_000;

    static readonly int[] Needed = GameTable.Open("equipment-summon-levels.csv").Read(static row => row.Int("gachaMaxExp"));

    public bool IsFull => level().Value >= FullLevel;

    public int Count => IsFull ? Full : Needed.Take(level().Value).Sum() + exp().Value;

    public Watched[] Changes => [level().Changes, exp().Changes];
}
