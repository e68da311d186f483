/*
 * Builds a picture of a sitting heroine with a rod, and the point where the line starts. The
 * constructor bends the spine of the rod to suit the deed, puts the rod in place of the weapon in
 * a copy of the model, and sets a pose for each part. Picture and Tip both come from these poses,
 * which do not change afterwards, so an Angler is one still moment; another deed or swing needs a
 * new one.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Waters;

/// <summary>What she does with the rod.</summary>
public enum AnglerDeed { Waits, Blinks, Throws, Pulls, Rejoices, Regrets }

/// <summary>A heroine who sits on a jetty with a rod in place of her weapon.</summary>
public sealed class Angler
{
    /// <summary>How far her legs swing to each side.</summary>
    public const int Swings = 2;

    const float DegreesOfSwing = 5;

    static readonly SKPoint Hand = new(76, -82);
    static readonly SKRect Box = new(-360, -540, 480, 120);

    readonly PartPose[] _poses;

    Angler(int heroine, int rod, AnglerDeed deed, int swing)
    {
        var model = HeroinePictures.Living(heroine).Model;
        var (arm, blade, bend, lids) = Pose(deed);
        // From the butt to the tip: x, y, thickness. Only the last two knots follow the bend, so
        // the rod curves towards its end; the 52 of Pulls lowers the tip from -296 to -244.
        Knot[] spine =
        [
            (Hand.X - 26, Hand.Y + 44, 6),
            (Hand.X + 10, Hand.Y - 16, 5.4f),
            (Hand.X + 78, Hand.Y - 118, 4),
            (Hand.X + 172, Hand.Y - 196 + bend * .2f, 2.8f),
            (Hand.X + 262, Hand.Y - 214 + bend, 1.6f),
        ];
        var picture = new Picture(new(-60, -420, 480, 60), SKPoint.Empty, canvas => PaintRod(HeroineModel.Pen(canvas), spine, rod));
        var held = new FigurePart(HeroineModel.Weapon, HeroineModel.Arm, Hand, picture);
        model = model with { Parts = [.. model.Parts.Select(Changed)] };
        _poses = new PartPose[model.Parts.Count];
        // Has to come before the turns, which it would wipe out.
        Array.Fill(_poses, PartPose.Rest);
        Turn(HeroineModel.Arm, arm);
        Turn(HeroineModel.Weapon, blade);
        Turn(HeroineModel.FreeArm, 16);
        // The legs swing against each other: a swing of 2 gives 0 and -2 degrees, one of -2 gives
        // 20 and -22.
        Turn(HeroineModel.FarLeg, 10 - DegreesOfSwing * swing);
        Turn(HeroineModel.NearLeg, -12 + DegreesOfSwing * swing);
        // The number of the lids picks the variant of the head, so both have to keep the same
        // order.
        _poses[model.IndexOf(HeroineModel.Head)].Variant = (int)lids;
        // Taken after the turns, since they decide where the rod ends up.
        Tip = FigurePlaces.Of(model, _poses, model.IndexOf(HeroineModel.Weapon)).MapPoint(new(spine[^1].X, spine[^1].Y));
        var figure = new Figure(model, new Dictionary<string, Motion> { ["sit"] = (_, parts) => _poses.CopyTo(parts) });
        Picture = new(Box, SKPoint.Empty, canvas => FigureFilm.Paint(canvas, figure, "sit", 0));

        void Turn(string part, float degrees) => _poses[model.IndexOf(part)].Degrees = degrees;

        // The shadow loses its variants but keeps its place among the parts, so no index moves.
        FigurePart Changed(FigurePart part) => part.Name switch
        {
            HeroineModel.Weapon => held,
            HeroineModel.Shadow => part with { Variants = [] },
            _ => part,
        };
    }

    /// <summary>She sits around 0, 0.</summary>
    public Picture Picture { get; }

    /// <summary>Where the line leaves the rod.</summary>
    public SKPoint Tip { get; }

    /// <param name="rod">0 to 4, the better the later.</param>
    public static Angler Of(int heroine, int rod, AnglerDeed deed, int swing = 0) => new(heroine, rod, deed, swing);

    /// <summary>
    /// Waits takes the last case. Blinks differs from it only in the lids, so nothing else moves in
    /// a blink.
    /// </summary>
    static (float Arm, float Blade, float Bend, Lids Lids) Pose(AnglerDeed deed) => deed switch
    {
        AnglerDeed.Blinks => (-24, 22, 10, Lids.Closed),
        AnglerDeed.Throws => (-74, -22, -12, Lids.Open),
        AnglerDeed.Pulls => (-38, 16, 52, Lids.Open),
        AnglerDeed.Rejoices => (-52, 6, 0, Lids.Happy),
        AnglerDeed.Regrets => (-8, 26, 0, Lids.Hurt),
        _ => (-24, 22, 10, Lids.Open),
    };

    static void PaintRod(Ink ink, Knot[] spine, int rod)
    {
        var made = FishingTackle.Rods[rod];
        ink.Taper(made.Body, spine);
        ink.Taper(made.Trim, (Hand.X - 29, Hand.Y + 49, 7), (Hand.X + 4, Hand.Y - 6, 6.6f));
        // Knots 2 and 3, as the end of a range is left out; the tip gets no ring.
        foreach (var ring in spine[2..4]) ink.Oval(ring.X + 3, ring.Y + 6, 4, 4, made.Trim);
        ink.Oval(Hand.X + 16, Hand.Y + 14, 13, 13, made.Trim);
        ink.Oval(Hand.X + 16, Hand.Y + 14, 5.5f, 5.5f, made.Gem);
        ink.Wire(FormattableString.Invariant($"M{Hand.X + 16},{Hand.Y + 14} L{Hand.X + 30},{Hand.Y + 24}"), made.Trim, 3);
    }
}
