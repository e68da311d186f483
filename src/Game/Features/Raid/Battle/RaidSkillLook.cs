using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>How a skill of the raid looks and what it is called.</summary>
/// <param name="Term">Its name in its place; the banner has a longer one, and a line about what it does.</param>
sealed record RaidSkillLook(Icon Icon, SKColor Color, string Term)
{
    public static readonly RaidSkillLook[] All =
    [
        new(Icon.Reload, Style.Sky, "RaidFight/Rewind"),
        new(Icon.Arrows, Style.Mint, "RaidFight/Quiver"),
        new(Icon.Flame, Style.Honey, "RaidFight/Fury"),
    ];

    public string FullName => Term + "/Name";
    public string About => Term + "/About";
}
