/*
 * Draws both legs, from bare skin or leggings up to the shoes. Draw takes the hip, knee and ankle
 * points for the stance, moves the hips with the tilt of the body, and paints the leg that lies
 * behind first. Leg then lays the legwear over the finished leg and ends with the foot. Feet are
 * drawn around the ankle with the toes towards positive x, and At places, turns and mirrors them.
 * Positions along a leg run from 0 at the hip through 1 at the knee to 2 at the ankle.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Legs and shoes. Hips are at y = -440, soles at 0.</summary>
static class LegArt
{
    static readonly SKColor White = Colors.Hex(0xFFF8EE), Wood = Colors.Hex(0xB4764A);

    public static void Draw(Ink ink, Sitter she)
    {
        var (left, right) = Places(she.Stance.Legs);
        var hips = Frames.Hips(she.Stance);
        // Only the root follows the hips; knee and ankle stay where the pose puts them, so a tilt
        // of the hips doesn't slide the feet over the ground.
        left = left with { Root = hips.MapPoint(left.Root) };
        right = right with { Root = hips.MapPoint(right.Root) };
        // What is painted second lies on top. That is the right leg, except when the legs are
        // crossed and the left one passes in front. The sign goes with the leg and not with the
        // order: -1 for the left, 1 for the right.
        bool leftBehind = she.Stance.Legs != LegPose.Crossed;
        Leg(ink, she, leftBehind ? left : right, leftBehind ? -1 : 1);
        Leg(ink, she, leftBehind ? right : left, leftBehind ? 1 : -1);
    }

    /// <summary>
    /// A standing ankle lies near y = -44 because the shoes reach 44 below it, which puts the sole
    /// at 0. An ankle above -80 counts as lifted in Leg: both in Float (-92 and -112) and the right
    /// one in Skip (-112).
    /// </summary>
    static (Limb Left, Limb Right) Places(LegPose pose) => pose switch
    {
        LegPose.Crossed => (new(new(-26, -440), new(-10, -222), new(16, -44)), new(new(26, -440), new(22, -222), new(-6, -46))),
        LegPose.Wide => (new(new(-28, -440), new(-36, -222), new(-46, -44)), new(new(28, -440), new(40, -226), new(58, -48))),
        LegPose.Lunge => (new(new(-28, -440), new(-66, -236), new(-112, -44)), new(new(28, -440), new(74, -262), new(72, -46))),
        LegPose.Float => (new(new(-26, -440), new(-20, -268), new(-26, -92)), new(new(26, -440), new(44, -272), new(22, -112))),
        LegPose.Skip => (new(new(-26, -440), new(-18, -222), new(-14, -44)), new(new(26, -440), new(38, -232), new(74, -112))),
        _ => (new(new(-25, -440), new(-18, -222), new(-18, -44)), new(new(25, -440), new(34, -228), new(44, -46))),
    };

    static void Leg(Ink ink, Sitter she, Limb leg, float outward)
    {
        bool lifted = leg.End.Y < -80;
        // The whole leg is painted first, down to the ankle, so each kind of legwear needs to
        // cover only its own part.
        ink.Taper(Tights(she), leg.At(0, 35), leg.At(.45f, 31), leg.At(.9f, 21), leg.At(1.06f, 19.5f), leg.At(1.35f, 20.5f), leg.At(1.75f, 13), leg.At(2, 10.5f));
        // Greaves, boots and stockings share one shoe in different colours, painted after them so
        // that it overlaps their lower end. Geta and sandals draw their own feet.
        switch (she.Costume.Legs)
        {
            case Legwear.Greaves: Greaves(ink, she, leg); Shoe(ink, leg, outward, lifted, she.Steel); break;
            case Legwear.Boots: Boots(ink, she, leg); Shoe(ink, leg, outward, lifted, Boot(she)); break;
            case Legwear.Stockings: Stockings(ink, she, leg); Shoe(ink, leg, outward, lifted, she.Dyes.Main.Shaded(.25f)); break;
            case Legwear.Geta: Geta(ink, she, leg, outward, lifted); break;
            default: Sandals(ink, she, leg, outward, lifted); break;
        }
    }

    /// <summary>Under shorts she wears long leggings.</summary>
    static SKColor Tights(Sitter she) => she.Costume is { Skirt: Skirt.Shorts, Legs: not Legwear.Sandals } ? Colors.Mix(she.Dyes.Main, Colors.Hex(0x2B2440), .7f) : she.Skin;

    /// <summary>
    /// Boots and Leg both ask here, so shaft and shoe get the same colour. Even indices take the
    /// fixed brown, odd ones a dark shade of her main dye.
    /// </summary>
    static SKColor Boot(Sitter she) => she.Index % 2 == 0 ? Colors.Hex(0x6A4450) : she.Dyes.Main.Shaded(.45f);

    static void Greaves(Ink ink, Sitter she, Limb leg)
    {
        // The cloth starts at .5, higher than the .62 given to Beyond, and the metal rim below is
        // set at that same .62; move both numbers together.
        leg.Beyond(ink, .62f, () => ink.Taper(she.Dyes.Main.Shaded(.35f), leg.At(.5f, 31), leg.At(.9f, 23), leg.At(1.1f, 22)));
        leg.Across(ink, .62f, () => ink.Stroke("M-27,0 Q0,9 27,0", she.Metal, 4));
        ink.Taper(she.Steel, leg.At(1.08f, 23), leg.At(1.35f, 23), leg.At(1.75f, 15.5f), leg.At(1.98f, 13));
        leg.Across(ink, 1.5f, () => ink.Stroke("M-9,-40 Q-9,10 -5,50", SKColors.White.WithAlpha(150), 4.5f));
        // The knee plate comes last because it hides the joint, where the cloth ends at 1.1 and
        // the steel begins at 1.08.
        leg.Across(ink, 1, () =>
        {
            ink.Shape("M-25,-14 Q0,-34 25,-14 L21,12 Q10,24 0,32 Q-10,24 -21,12Z", she.Steel.Lit(.1f));
            ink.Stroke("M-24,-13 Q0,-33 24,-13 M-20,12 Q-10,24 0,31 Q10,24 20,12", she.Metal, 3.6f);
            ink.Shape("M0,-14 L7,0 L0,14 L-7,0Z", she.Dyes.Gem);
        });
    }

    static void Boots(Ink ink, Sitter she, Limb leg)
    {
        var boot = Boot(she);
        // Every third index gets boots that reach over the knee (.66 is on the thigh), the others
        // end below it at 1.14. With the colour changing by twos the looks repeat after six: index
        // 0 is tall and brown, 3 tall and dyed, 4 short and brown.
        float top = she.Index % 3 == 0 ? .66f : 1.14f;
        // The cuff is as wide as the leg where it sits, so it must change along with the top.
        float width = top < 1 ? 28 : 23;
        leg.Beyond(ink, top, () => ink.Taper(boot, leg.At(.5f, 31), leg.At(.92f, 23), leg.At(1.08f, 22), leg.At(1.35f, 22.5f), leg.At(1.75f, 15), leg.At(1.98f, 12.5f)));
        leg.Across(ink, top + .04f, () =>
        {
            ink.Shape($"M{-width - 2},-10 Q0,2 {width + 2},-10 L{width},12 Q0,26 {-width},12Z", she.Dyes.Second);
            ink.Stroke($"M{-width},12 Q0,26 {width},12", she.Metal, 3.4f);
        });
        leg.Across(ink, 1.5f, () => ink.Stroke("M-9,-34 Q-9,10 -5,46", SKColors.White.WithAlpha(110), 4.5f));
        if (she.Rich) leg.Across(ink, 1.82f, () => { ink.Stroke("M-14,-2 Q0,5 14,-2", she.Metal, 4); ink.Oval(0, 2, 4.6f, 4.6f, she.Dyes.Gem); });
    }

    static void Stockings(Ink ink, Sitter she, Limb leg)
    {
        // The team is asked first, so in OtherWorld the index has no say in the colour.
        var silk = she.Look.Team == Heroines.Team.OtherWorld ? Colors.Hex(0x4A3A66) : she.Index % 2 == 0 ? White : Colors.Hex(0x5A4660);
        leg.Beyond(ink, .6f, () => ink.Taper(silk, leg.At(.4f, 32), leg.At(.9f, 22), leg.At(1.06f, 20.5f), leg.At(1.35f, 21.5f), leg.At(1.75f, 14), leg.At(2, 11.5f)));
        leg.Across(ink, .6f, () => { ink.Beads("M-27,-2 Q0,9 27,-2", SKColors.White, 10, 8); ink.Stroke("M-28,5 Q0,16 28,5", she.Dyes.Trim, 5); });
        leg.Across(ink, 1.3f, () => ink.Stroke("M-9,-50 Q-11,0 -7,50", silk.Lit(.8f).WithAlpha(120), 5));
    }

    static void Shoe(Ink ink, Limb leg, float outward, bool lifted, SKColor color) => At(ink, leg, outward, lifted, () =>
    {
        ink.Shape("M-12,-10 C-15,10 -16,20 -13,43 L-5,43 L-3,27 C6,38 14,43 24,44 L40,44 C47,34 34,24 24,14 C17,6 14,0 13,-10Z", color);
        ink.Stroke("M-2,26 Q16,37 42,38", color.Shaded(.6f).WithAlpha(170), 2.6f);
        ink.Stroke("M8,4 Q16,16 28,24", SKColors.White.WithAlpha(130), 3.4f);
    });

    static void Geta(Ink ink, Sitter she, Limb leg, float outward, bool lifted)
    {
        leg.Beyond(ink, 1.52f, () => ink.Taper(White, leg.At(1.3f, 21), leg.At(1.75f, 14), leg.At(2, 11.5f)));
        At(ink, leg, outward, lifted, () =>
        {
            // The teeth go first and the board last but for the straps, so that it covers both the
            // tops of the teeth and the sole of the sock.
            ink.Shape("M-6,34 L2,34 L2,44 L-6,44Z M22,34 L30,34 L30,44 L22,44Z", Wood.Shaded(.3f));
            ink.Shape("M-12,-8 C-14,10 -16,18 -14,28 L36,30 C40,20 28,14 20,8 C14,2 12,-2 12,-8Z", White);
            ink.Shape("M-18,27 L42,27 L42,35 L-18,35Z", Wood);
            ink.Stroke("M4,8 Q14,18 30,26 M22,10 L26,26", she.Dyes.Trim, 4);
        });
    }

    static void Sandals(Ink ink, Sitter she, Limb leg, float outward, bool lifted)
    {
        At(ink, leg, outward, lifted, () =>
        {
            ink.Shape("M-11,-8 C-13,10 -14,20 -13,36 L34,38 C42,30 30,20 21,12 C14,4 12,-2 11,-8Z", she.Skin);
            ink.Stroke("M30,30 L31,36 M24,30 L25,37", she.Skin.Shaded(.6f), 2);
            ink.Shape("M-15,34 L38,36 Q42,44 34,44 L-15,44Z", Wood);
            ink.Stroke("M-12,16 Q4,22 16,10 M4,30 Q16,26 26,18", she.Metal, 5);
        });
        // Times 20 the four places give 29, 32, 35 and 38, with remainders 1, 0, 1, 0 by 2, so the
        // straps slant in turn. A different spacing can break this: steps of .1 would give the
        // same remainder each time.
        foreach (float way in (float[])[1.45f, 1.6f, 1.75f, 1.9f])
            leg.Across(ink, way, () => ink.Stroke(way * 20 % 2 < 1 ? "M-17,-6 L15,7" : "M17,-6 L-15,7", she.Metal, 4));
        leg.Across(ink, 1.36f, () => ink.Stroke("M-20,0 Q0,7 20,0", she.Metal, 5));
    }

    /// <summary>
    /// Skia applies the last transform first: a foot is mirrored, then turned, then moved to the
    /// ankle. The turn therefore isn't mirrored and needs the sign of outward itself. For a left
    /// ankle at (-18, -44) the toe point (40, 44) lands at (-58, 0).
    /// </summary>
    static void At(Ink ink, Limb leg, float outward, bool lifted, Action draw)
    {
        ink.Canvas.Save();
        ink.Canvas.Translate(leg.End.X, leg.End.Y);
        // A foot on the ground isn't turned, however the leg leans, so its sole stays level.
        if (lifted) ink.Canvas.RotateDegrees(leg.Degrees + 24 * outward);
        ink.Canvas.Scale(outward, 1);
        draw();
        ink.Canvas.Restore();
    }
}
