using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>One kind of rocket: its colour, how hard it flies off, and its lights at the start and at the end.</summary>
sealed record RocketKind(SKColor Color, float Force, string MuzzleFx, string ImpactFx)
{
    public const float Width = 46, Height = 92;

    public static readonly RocketKind[] All =
    [
        new(Style.Coral, 1, "Prefabs/GunEffects/GunEffectF0", "Prefabs/HitEffects/BulletCriticalHit0"),
        new(Style.Sky, 1.2f, "Prefabs/GunEffects/GunEffectE1", "Forge/Flash4"),
        new(Style.Mint, .85f, "Prefabs/GunEffects/GunEffectGreen2", "Forge/Flash2"),
        new(Style.Violet, 1.1f, "Prefabs/GunEffects/GunEffectWP2", "Forge/Flash8"),
    ];

    /// <summary>Its nose points up.</summary>
    public Painting Picture() => new(Paint, spill: 4) { Width = Width, Height = Height };

    void Paint(Ink ink, SKSize size)
    {
        ink.Shape("M12 52L1 74L2 84L15 76Z M34 52L45 74L44 84L31 76Z", Color.Shaded(.25f));
        ink.Shape("M17 76H29L27 86H19Z", Style.Plum);
        ink.Shape("M23 3C35 14 38 32 35 54L31 78H15L11 54C8 32 11 14 23 3Z", Style.Paper);
        ink.Shape("M23 3C30 9 34 17 35.5 27H10.5C12 17 16 9 23 3Z", Color);
        ink.Shape("M23 35A8.5 8.5 0 1 1 22.9 35Z", Style.Sky.Lit(.3f));
    }
}
