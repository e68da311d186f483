using Tarnwick.Art.Icons;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The bonus that comes with one star alone; those of every star and level grow besides.</summary>
/// <param name="Amount">1 is 100 %.</param>
public sealed record StarGift(Icon Icon, string Term, float Amount)
{
    static readonly Icon[] Icons =
    [
        Icon.Essence, Icon.Crown, Icon.Achievements, Icon.Seals, Icon.Target, Icon.FightingSoul, Icon.Collection, Icon.Sword, Icon.Ring, Icon.Crown, Icon.Abilities, Icon.Power,
    ];

    /// <summary>Counted from 0, as the stars' icons.</summary>
    public static readonly IReadOnlyList<StarGift> All =
    [
        .. GameTable.Open("fate-effects.csv").Read(static row => (Level: row.Int("fateLevel"), Amount: row.Float("amount")))
            .Where(static effect => effect.Level > 0).DistinctBy(static effect => effect.Level)
            .Select(static (effect, i) => new StarGift(Icons[i], $"Fate/Brings{effect.Level / FateStars.Levels}", effect.Amount)),
    ];
}
