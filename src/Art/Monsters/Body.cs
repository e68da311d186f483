using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>A part that swings around a joint: wings, a tail, an arm.</summary>
public sealed record Limb(float X, float Y, Action<Ink> Draw);

/// <summary>Where something sits on a body, and how large it is there.</summary>
public readonly record struct Spot(float X, float Y, float Scale = 1);

/// <summary>What a body plan makes of a coat. It stands at 0,0, is about 160 wide and looks to the left.</summary>
public sealed record Body
{
    /// <summary>The outline of the trunk; markings stay inside it.</summary>
    public required string Hide { get; init; }
    public required SKColor Color { get; init; }

    public Action<Ink>? Under { get; init; }
    public Action<Ink>? Over { get; init; }

    public required Spot Face { get; init; }
    /// <summary>How far the eyes stand from the middle; 0 shows one eye, from the side.</summary>
    public float Apart { get; init; } = 24;

    /// <summary>How much lower the mouth sits than usual; null where the body has a mouth of its own.</summary>
    public float? Chin { get; init; } = 0;

    public Spot Crown { get; init; } = new(0, -120);

    public Limb? Behind { get; init; }
    public Limb? Before { get; init; }

    /// <summary>How far it floats above the ground.</summary>
    public float Lift { get; init; }
}

/// <summary>A way to be built.</summary>
public delegate Body Plan(Coat coat);
