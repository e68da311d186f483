using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>One thing of the scenery, standing at 0,0, in the colour of its layer.</summary>
public delegate void Prop(Ink ink, SKColor color);

/// <summary>How often a prop stands on a layer, and how large. What is built stands evenly, what grows does not.</summary>
public readonly record struct Growth(Prop Prop, int Count, float Scale = 1, bool Even = false);

/// <summary>A stretch of land: its edge, how high it rises, its colour and what grows on it.</summary>
public sealed record Band(Ridge Ridge, float Rise, uint Color, params Growth[] Growths);

/// <summary>The road and what lies beside it.</summary>
public sealed record Floor(uint Grass, uint Road, Paving Paving, params Prop[] Details);

/// <summary>A landscape: its sky, three stretches of land from far to near, and the road.</summary>
public sealed record Land(string Name)
{
    public required uint SkyTop { get; init; }
    public required uint SkyMiddle { get; init; }
    public required uint SkyLow { get; init; }

    /// <summary>How far the hour reaches: 1 under the open sky, little in a cave.</summary>
    public float Open { get; init; } = 1;

    /// <summary>What lights it at its own hour; None keeps sun and moon away at every hour.</summary>
    public Heaven Heaven { get; init; }

    /// <summary>What the sky holds besides sun and stars.</summary>
    public required Action<Sky> Sky { get; init; }

    public required Band Far { get; init; }
    public required Band Middle { get; init; }
    public required Band Near { get; init; }
    public required Floor Floor { get; init; }

    /// <summary>One of them stands in the distance; which one changes with the hour.</summary>
    public required Prop[] Landmarks { get; init; }
}
