using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What belongs to a season wears the colour of its boss.</summary>
static class SeasonColor
{
    public static SKColor Now => Of(RaidBoss.OfSeason);

    public static SKColor Of(RaidBoss? boss) => boss?.Number switch
    {
        1 => Style.Coral,
        2 => Style.Plum,
        6 => Style.Sky,
        _ => Style.Violet,
    };
}
