namespace Tarnwick.Engine;

/// <summary>
/// One part of a figure. Its joint, in the figure's units, is the point it turns around; it follows its parent.
/// A part with variants shows one of them at a time: open and closed eyes, an open hand and a fist.
/// </summary>
public sealed record FigurePart(string Name, string? Parent, SKPoint Joint, params Picture[] Variants);

/// <summary>A figure cut into parts, in the order they are drawn from back to front. It stands at 0,0.</summary>
public sealed record FigureModel(SKRect Box, IReadOnlyList<FigurePart> Parts)
{
    public int IndexOf(string part)
    {
        for (int i = 0; i < Parts.Count; i++)
            if (Parts[i].Name == part) return i;
        return -1;
    }
}

/// <summary>How one part stands at a moment: turned and stretched about its joint, then moved.</summary>
public struct PartPose
{
    public float Degrees, X, Y;
    public float StretchX, StretchY;
    public int Variant;

    /// <summary>A variant of -1 hides the part.</summary>
    public static readonly PartPose Rest = new() { StretchX = 1, StretchY = 1 };
}

/// <summary>A movement: writes the pose of each part (by its index in the model) at a time since the movement began.</summary>
public delegate void Motion(float seconds, Span<PartPose> parts);

/// <summary>A figure with its movements by name: "idle", "walk", "attack", "hit".</summary>
public sealed record Figure(FigureModel Model, IReadOnlyDictionary<string, Motion> Motions);

/// <summary>Figures by name.</summary>
public interface IFigureBook
{
    IEnumerable<string> Names { get; }
    Figure? Find(string name);
}
