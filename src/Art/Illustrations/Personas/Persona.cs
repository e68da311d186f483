using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What a heroine has of her own in her tall picture, beyond what her look tells.</summary>
sealed record Persona
{
    public Func<Stance, Stance> Pose { get; init; } = static stance => stance;
    public Func<Costume, Costume> Dress { get; init; } = static costume => costume;
    public Func<TeamPalette, TeamPalette> Dye { get; init; } = static dyes => dyes;

    /// <summary>The colours of her headgear alone.</summary>
    public Func<TeamPalette, TeamPalette> HatDye { get; init; } = static dyes => dyes;

    public SKColor? Feathers { get; init; }

    /// <summary>What she took off for her tall picture.</summary>
    public Headgear? Headgear { get; init; }

    /// <summary>How her headgear sits: moved, turned and resized about the middle of her head.</summary>
    public SKMatrix Tipped { get; init; } = SKMatrix.Identity;

    /// <summary>Lies around her neck, before her clothes and behind her chin.</summary>
    public Action<Ink, Sitter>? Collar { get; init; }

    /// <summary>Around her hair, behind her face.</summary>
    public Action<Ink, Sitter>? BehindHead { get; init; }

    /// <summary>On her skin, below her eyes and her hair.</summary>
    public Action<Ink, Sitter>? OnFace { get; init; }
}
