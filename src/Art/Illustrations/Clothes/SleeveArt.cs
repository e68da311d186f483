using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>An arm and its sleeve, from the shoulder to the wrist.</summary>
static class SleeveArt
{
    static readonly SKColor Leather = Colors.Hex(0x7C4A50), White = Colors.Hex(0xFFF8EE);

    public static SKColor Hand(Sitter she) => she.Costume.Sleeve switch
    {
        Sleeve.Plate => she.Dyes.Main.Shaded(.4f),
        Sleeve.Cuffed or Sleeve.Puff => White,
        _ => she.Skin,
    };

    /// <summary>Priestesses wear white above; all others the colour of their team.</summary>
    public static SKColor Cloth(Sitter she) => she.Look.Wear == Heroines.Wear.Shrine ? White : she.Dyes.Main;

    public static void Draw(Ink ink, Sitter she, Limb arm)
    {
        ink.Taper(she.Skin, arm.At(0, 14), arm.At(.5f, 13), arm.At(1, 11.5f), arm.At(1.35f, 12), arm.At(2, 8));
        switch (she.Costume.Sleeve)
        {
            case Sleeve.Plate: Plate(ink, she, arm); break;
            case Sleeve.Puff: Puff(ink, she, arm); break;
            case Sleeve.Bell: Bell(ink, she, arm); break;
            case Sleeve.Kimono: Kimono(ink, she, arm); break;
            case Sleeve.Cuffed: Cuffed(ink, she, arm); break;
            default: Bare(ink, she, arm); break;
        }
    }

    static void Plate(Ink ink, Sitter she, Limb arm)
    {
        ink.Taper(she.Dyes.Main.Shaded(.4f), arm.At(1, 12.5f), arm.At(2, 9.5f));
        arm.Beyond(ink, 1.1f, () => ink.Taper(she.Steel, arm.At(1, 16), arm.At(1.45f, 15), arm.At(1.86f, 11.5f)));
        arm.Across(ink, 1.86f, () => ink.Stroke("M-11,0 Q0,4 11,0", she.Metal, 4));
        arm.Across(ink, 1.14f, () => ink.Stroke("M-15,0 Q0,5 15,0", she.Metal, 4));
        arm.Across(ink, 1, () => { ink.Oval(0, 0, 14, 13, she.Steel); ink.Oval(0, 0, 5, 5, she.Dyes.Gem); });
        float side = MathF.Sign(arm.Root.X);
        ink.At(arm.Root.X, arm.Root.Y, 0, 1, () =>
        {
            ink.Canvas.Scale(side, 1);
            ink.Shape("M-14,-2 C-2,-34 42,-28 44,18 C30,12 8,14 -6,22Z", she.Steel);
            ink.Shape("M-16,-10 C2,-42 40,-34 42,0 C26,-6 6,-4 -10,6Z", she.Dyes.Main);
            ink.Stroke("M-10,5 C6,-5 26,-7 42,-1 M-5,21 C8,13 30,11 43,17", she.Metal, 4);
            if (she.Rich) ink.Oval(14, -18, 6.5f, 6.5f, she.Dyes.Gem);
        });
    }

    static void Puff(Ink ink, Sitter she, Limb arm)
    {
        arm.Beyond(ink, .86f, () => ink.Taper(White, arm.At(.7f, 13.5f), arm.At(1.1f, 12.5f), arm.At(2, 9.5f)));
        arm.Across(ink, .86f, () => ink.Stroke("M-13,0 Q0,5 13,0", she.Dyes.Trim, 6));
        ink.Taper(she.Dyes.Main.Lit(.1f), arm.At(0, 17), arm.At(.22f, 26), arm.At(.48f, 17));
        arm.Across(ink, .5f, () => { ink.Beads("M-16,2 Q0,8 16,2", SKColors.White, 8, 7); ink.Stroke("M-16,-3 Q0,3 16,-3", she.Metal, 4); });
        arm.Across(ink, .2f, () => ink.Stroke("M-10,-14 Q-14,4 -8,18 M8,-14 Q12,4 7,18", she.Dyes.Main.Shaded(.45f).WithAlpha(160), 2.4f));
    }

    static void Bell(Ink ink, Sitter she, Limb arm)
    {
        ink.Taper(she.Dyes.Trim.Shaded(.35f), arm.At(1.5f, 22), arm.At(1.9f, 31));
        ink.Taper(she.Dyes.Main, arm.At(0, 16), arm.At(.6f, 16), arm.At(1, 17), arm.At(1.4f, 24), arm.At(1.78f, 34));
        arm.Across(ink, 1.84f, () =>
        {
            ink.Canvas.DrawOval(0, 6, 31, 13, Pens.Fill(she.Dyes.Trim.Shaded(.4f)));
            ink.Canvas.DrawOval(0, 6, 33, 14, Pens.Stroke(she.Metal, 4));
        });
        ink.Taper(she.Skin, arm.At(1.82f, 9), arm.At(2, 8));
    }

    /// <summary>The sleeve hangs from the forearm, whatever the arm does.</summary>
    static void Kimono(Ink ink, Sitter she, Limb arm)
    {
        var cloth = Cloth(she);
        Knot elbow = arm.At(.9f, 0), wrist = arm.At(1.72f, 0);
        float drop = Math.Clamp(150 - MathF.Abs(wrist.Y - elbow.Y) * .5f, 84, 150), out_ = MathF.Sign(arm.Root.X) * 12;
        float low = Math.Max(elbow.Y, wrist.Y) + drop;
        ink.Shape($"M{elbow.X},{elbow.Y - 12} L{wrist.X},{wrist.Y - 12} L{wrist.X + out_},{low} Q{(wrist.X + elbow.X) / 2 + out_},{low + 14} {elbow.X + out_ * .4f},{low - 10}Z", cloth);
        ink.Stroke($"M{wrist.X + out_ * .9f},{low - 12} Q{(wrist.X + elbow.X) / 2 + out_},{low + 2} {elbow.X + out_ * .5f},{low - 22}", she.Dyes.Trim, 7);
        if (she.Rich) ink.At((elbow.X + wrist.X) / 2 + out_ * .6f, low - 46, 20, .62f, () => Heroines.Motifs.Flower(ink, she.Dyes.Trim.Lit(.35f)));
        ink.Taper(cloth, arm.At(0, 17), arm.At(.6f, 17), arm.At(1, 18), arm.At(1.72f, 18));
        Sew(ink, arm, cloth);
        arm.Across(ink, 1.76f, () => ink.Stroke("M-17,0 Q0,6 17,0", she.Dyes.Second, 6));
        ink.Taper(she.Skin, arm.At(1.82f, 9), arm.At(2, 8));
    }

    static void Cuffed(Ink ink, Sitter she, Limb arm)
    {
        ink.Taper(she.Dyes.Main, arm.At(0, 17), arm.At(.5f, 16), arm.At(1, 14.5f), arm.At(1.4f, 15), arm.At(1.8f, 13));
        Sew(ink, arm, she.Dyes.Main);
        arm.Across(ink, 1, () => ink.Stroke("M-8,-4 Q2,2 10,-2 M-7,5 Q2,8 9,5", she.Dyes.Main.Shaded(.5f).WithAlpha(160), 2.4f));
        ink.Taper(she.Dyes.Second, arm.At(1.5f, 17), arm.At(1.82f, 16));
        arm.Across(ink, 1.5f, () => ink.Stroke("M-16,0 Q0,5 16,0", she.Metal, 4));
        arm.Across(ink, 1.68f, () => ink.Oval(0, 0, 3.4f, 3.4f, she.Metal));
        if (!she.Rich) return;
        float side = MathF.Sign(arm.Root.X);
        ink.At(arm.Root.X, arm.Root.Y, 0, 1, () =>
        {
            ink.Canvas.Scale(side, 1);
            ink.Beads("M4,2 Q20,2 32,12", she.Metal.Shaded(.12f), 9, 8);
            ink.Beads("M4,8 Q20,8 31,18", she.Metal.Shaded(.2f), 6, 8);
            ink.Shape("M-20,-14 C0,-30 32,-22 36,4 C20,-4 4,-4 -14,2Z", she.Metal);
        });
    }

    /// <summary>Covers the round end of a sleeve where it grows out of a top of the same cloth.</summary>
    static void Sew(Ink ink, Limb arm, SKColor cloth)
    {
        float side = MathF.Sign(arm.Root.X);
        ink.At(arm.Root.X - side * 9, arm.Root.Y + 1, 0, 1, () => ink.Dot(0, 0, 11, 14, cloth.Lit(.08f)));
    }

    static void Bare(Ink ink, Sitter she, Limb arm)
    {
        arm.Across(ink, .55f, () => { ink.Stroke("M-13,0 Q0,5 13,0", Ink.Outline(she.Metal), 11); ink.Stroke("M-13,0 Q0,5 13,0", she.Metal, 6); });
        ink.Taper(Leather, arm.At(1.34f, 14), arm.At(1.78f, 11));
        arm.Across(ink, 1.56f, () => ink.Stroke("M-11,-12 L11,-4 M11,-12 L-11,-4 M-11,2 L10,9 M10,2 L-10,9", she.Metal, 2.4f));
    }
}
