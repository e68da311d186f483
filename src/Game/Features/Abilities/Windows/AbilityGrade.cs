using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>Abilities have no UC, so their saved grades count differently from those that all rolled values share.</summary>
static class AbilityGrade
{
    public static RolledGrade Of(int saved) => saved switch
    {
        >= 5 => RolledGrade.UR,
        4 => RolledGrade.SR,
        3 => RolledGrade.R,
        2 => RolledGrade.C,
        _ => RolledGrade.N,
    };
}
