using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>Abilities have no UC, so their saved grades count differently from those that all rolled values share.</summary>
static class AbilityGrade
{
    /// <summary>An empty place first.</summary>
    static readonly string[] Sounds = ["Sounds/SFX/Buff 1", "Sounds/SFX/Gacha0", "Sounds/SFX/Gacha1", "Sounds/SFX/Gacha2", "Sounds/SFX/Gacha3", "Sounds/SFX/Gacha4"];

    public static RolledGrade Of(int saved) => saved switch
    {
        >= 5 => RolledGrade.UR,
        4 => RolledGrade.SR,
        3 => RolledGrade.R,
        2 => RolledGrade.C,
        _ => RolledGrade.N,
    };

    public static void Sound(int saved) => SoundManager.instance.Play(Sounds[saved], useRewind: true);
}
