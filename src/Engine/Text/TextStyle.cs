namespace Tarnwick.Engine;

/// <summary>How text looks. An outline is for text that stands on a picture.</summary>
public sealed record TextStyle(float Size, SKColor Color, SKColor Outline = default, float OutlineWidth = 0)
{
    public bool Bold { get; init; } = true;

    /// <summary>From one baseline to the next, in sizes.</summary>
    public float LineHeight { get; init; } = 1.25f;
}
