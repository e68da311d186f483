/*
 * Paints one arm with the sleeve her costume asks for, and supplies the hand and cloth colours
 * that other drawing must match. Draw lays skin along the whole limb, lets one sleeve routine
 * paint over it, then calls ShoulderArt. Positions along the arm run from 0 at the shoulder
 * through 1 at the elbow to 2 at the wrist, and the second number given to At sets the thickness
 * there. Later paint covers earlier paint, so the order of calls decides what lies on top.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>An arm and its sleeve, from the shoulder to the wrist.</summary>
static class SleeveArt
{
    static readonly SKColor Leather = Colors.Hex(0x7C4A50), White = Colors.Hex(0xFFF8EE);

    /// <summary>
    /// The colour has to agree with the end of the sleeve: Plate paints the forearm in the same
    /// Main.Shaded(.4f), and Glove, which serves Sleeve.Puff, uses the same White. Change one alone
    /// and the hand no longer matches the arm.
    /// </summary>
    public static SKColor Hand(Sitter she) => she.Costume.Sleeve switch
    {
        Sleeve.Plate => she.Dyes.Main.Shaded(.4f),
        Sleeve.Cuffed or Sleeve.Puff => White,
        _ => she.Skin,
    };

    /// <summary>Priestesses wear white above; all others the colour of their team.</summary>
    public static SKColor Cloth(Sitter she) => she.Look.Wear == Wear.Shrine ? White : she.Dyes.Main;

    public static void Draw(Ink ink, Sitter she, Limb arm)
    {
        GrownOut(ink, arm, () =>
        {
            // Skin goes down first over the full length, so wherever a sleeve stops short or
            // leaves a gap the arm shows through.
            Along(ink, she.Skin, arm.At(0, 14), arm.At(.5f, 13), arm.At(1, 11.5f), arm.At(1.35f, 12), arm.At(2, 8));
            switch (she.Costume.Sleeve)
            {
                case Sleeve.Plate: Plate(ink, she, arm); break;
                case Sleeve.Puff: Glove(ink, she, arm); break;
                case Sleeve.Bell: Bell(ink, she, arm); break;
                case Sleeve.Kimono: Kimono(ink, she, arm); break;
                case Sleeve.Cuffed: Cuffed(ink, she, arm); break;
                default: Bare(ink, she, arm); break;
            }
        });
        // Called outside GrownOut, so the fade at the joint does not touch it.
        ShoulderArt.Draw(ink, she, arm);
    }

    /// <summary>The round end of the arm fades, so that it grows out of the shoulder; an arm across the chest hides it.</summary>
    static void GrownOut(Ink ink, Limb arm, Action draw)
    {
        // The elbow lies more than 12 units nearer the middle than the shoulder, or on the other
        // side of it. With Root.X = 50, an elbow at 30 is drawn plainly (30 < 38), while one at 45
        // goes on to the fade.
        if (MathF.Abs(arm.Middle.X) < MathF.Abs(arm.Root.X) - 12 || arm.Middle.X * arm.Root.X < 0)
        {
            draw();
            return;
        }
        var whole = SKRect.Create(arm.Root, SKSize.Empty);
        whole.Union(SKRect.Create(arm.Middle, SKSize.Empty));
        whole.Union(SKRect.Create(arm.End, SKSize.Empty));
        // The box must hold all that the sleeve draws, not just the three joints. The kimono bag
        // sets the need: it reaches 82 units below the lower of its two points.
        whole.Inflate(100, 100);
        // The separate layer lets Fade erase parts of the arm alone; on the bare canvas it would
        // also erase what was painted before.
        ink.Canvas.SaveLayer(whole, null);
        draw();
        // The centre of the fade sits 15 units inward from the shoulder: Root.X = 50 gives 35, and
        // -50 gives -35.
        Fade(ink.Canvas, new(arm.Root.X - MathF.Sign(arm.Root.X) * 15, arm.Root.Y + 1));
        ink.Canvas.Restore();
    }

    static void Fade(SKCanvas canvas, SKPoint joint)
    {
        using var soft = SKShader.CreateRadialGradient(joint, 21, [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, .55f, 1], SKShaderTileMode.Clamp);
        // DstOut removes paint by the alpha of the gradient, so its black is never seen. Erasure
        // is complete out to .55 of the radius, about 11.5 units, and dies away at 21.
        using var paint = new SKPaint { Shader = soft, BlendMode = SKBlendMode.DstOut, IsAntialias = true };
        canvas.DrawCircle(joint, 21, paint);
    }

    /// <summary>A taper that may bend sharply: where it would cross itself it is made one shape.</summary>
    static void Along(Ink ink, SKColor color, params Knot[] knots)
    {
        using var bent = Taper.Path(knots);
        using var whole = bent.Simplify();
        // Simplify gives null when it cannot resolve the path; the unsimplified one is then drawn.
        ink.Shape(whole ?? bent, color);
    }

    static void Plate(Ink ink, Sitter she, Limb arm)
    {
        Along(ink, she.Dyes.Main.Shaded(.4f), arm.At(1, 12.5f), arm.At(2, 9.5f));
        arm.Beyond(ink, 1.1f, () => ink.Taper(she.Steel, arm.At(1, 16), arm.At(1.45f, 15), arm.At(1.86f, 11.5f)));
        arm.Across(ink, 1.86f, () => ink.Stroke("M-11,0 Q0,4 11,0", she.Metal, 4));
        arm.Across(ink, 1.14f, () => ink.Stroke("M-15,0 Q0,5 15,0", she.Metal, 4));
        arm.Across(ink, 1, () => { ink.Oval(0, 0, 14, 13, she.Steel); ink.Oval(0, 0, 5, 5, she.Dyes.Gem); });
    }

    static void Glove(Ink ink, Sitter she, Limb arm)
    {
        // The glove's path starts at .7, short of the .86 given to Beyond, and the trim below lies
        // at that same .86 to cover the edge. Move both together.
        arm.Beyond(ink, .86f, () => Along(ink, White, arm.At(.7f, 13.5f), arm.At(1.1f, 12.5f), arm.At(2, 9.5f)));
        arm.Across(ink, .86f, () => ink.Stroke("M-13,0 Q0,5 13,0", she.Dyes.Trim, 6));
    }

    /// <summary>Wide at the hand. Without a shoulder to hang on, it begins below a ring on the upper arm.</summary>
    static void Bell(Ink ink, Sitter she, Limb arm)
    {
        // A start above 0 also switches on the ring. With .5 the cloth's path begins at .3, ahead
        // of the ring.
        float start = she.Costume.Top is Top.Wrap or Top.Corset ? .5f : 0;
        void Sleeve() => Along(ink, she.Cloth(she.Dyes.Main), arm.At(start * .6f, 16), arm.At(.6f, 16), arm.At(1, 17), arm.At(1.4f, 24), arm.At(1.78f, 34));
        if (start > 0) arm.Beyond(ink, start, Sleeve);
        else Sleeve();
        if (start > 0) arm.Across(ink, start, () => { ink.Stroke("M-16,0 Q0,6 16,0", Ink.Outline(she.Metal), 10); ink.Stroke("M-16,0 Q0,6 16,0", she.Metal, 5.5f); });
        arm.Across(ink, 1.84f, () =>
        {
            ink.Canvas.DrawOval(0, 6, 31, 13, Pens.Fill(she.Accent.Shaded(.4f)));
            ink.Canvas.DrawOval(0, 6, 33, 14, Pens.Stroke(she.Metal, 4));
        });
        // The wrist is painted again because the dark opening has just covered it; now it seems to
        // come out of the sleeve.
        ink.Taper(she.Skin, arm.At(1.82f, 9), arm.At(2, 8));
    }

    /// <summary>A bag hangs from the forearm, whatever the arm does.</summary>
    static void Kimono(Ink ink, Sitter she, Limb arm)
    {
        var cloth = Cloth(she);
        Knot inner = arm.At(1.05f, 0), wrist = arm.At(1.72f, 0);
        // Sorted by X so that the bag's upper corners do not cross when the forearm points inward.
        var (left, right) = inner.X < wrist.X ? (inner, wrist) : (wrist, inner);
        // Measured on the page, not along the arm, so the bag hangs straight down. For points
        // (100,-500) and (140,-440) on the right arm, x0 = 83, x1 = 157, drift = 8 and low = -362.
        float x0 = left.X - 17, x1 = right.X + 17, drift = MathF.Sign(arm.Root.X) * 8, low = Math.Max(left.Y, right.Y) + 78;
        ink.Shape($"M{x0},{left.Y - 6} L{x1},{right.Y - 6} L{x1 + drift},{low - 6} Q{x1 + drift - 4},{low + 4} {x1 + drift - 14},{low + 4} L{x0 + drift + 12},{low + 4} Q{x0 + drift},{low + 4} {x0 + drift},{low - 8}Z", cloth);
        ink.Stroke($"M{x0 + drift + 3},{low - 9} L{x1 + drift - 3},{low - 9}", she.Accent, 6);
        if (she.Rich) ink.At((x0 + x1) / 2 + drift, low - 34, 20, .56f, () => Motifs.Flower(ink, she.Accent.Lit(.35f)));
        Along(ink, cloth, arm.At(0, 17), arm.At(.6f, 17), arm.At(1, 18), arm.At(1.72f, 18));
        arm.Across(ink, 1.76f, () => ink.Stroke("M-17,0 Q0,6 17,0", she.Dyes.Second, 6));
        ink.Taper(she.Skin, arm.At(1.82f, 9), arm.At(2, 8));
    }

    static void Cuffed(Ink ink, Sitter she, Limb arm)
    {
        Along(ink, she.Dyes.Main, arm.At(0, 17), arm.At(.5f, 16), arm.At(1, 14.5f), arm.At(1.4f, 15), arm.At(1.8f, 13));
        // The cuff is thicker than the cloth and runs to 1.82, past the cloth's end at 1.8, so it
        // hides that end.
        ink.Taper(she.Dyes.Second, arm.At(1.5f, 17), arm.At(1.82f, 16));
        arm.Across(ink, 1.5f, () => ink.Stroke("M-16,0 Q0,5 16,0", she.Metal, 4));
        arm.Across(ink, 1.68f, () => ink.Oval(0, 0, 3.4f, 3.4f, she.Metal));
    }

    static void Bare(Ink ink, Sitter she, Limb arm)
    {
        // The same line is drawn twice, 11 wide in the outline colour and 6 in metal, which leaves
        // a rim of 2.5 on either side.
        arm.Across(ink, .55f, () => { ink.Stroke("M-13,0 Q0,5 13,0", Ink.Outline(she.Metal), 11); ink.Stroke("M-13,0 Q0,5 13,0", she.Metal, 6); });
        ink.Taper(Leather, arm.At(1.34f, 14), arm.At(1.78f, 11));
        arm.Across(ink, 1.56f, () => ink.Stroke("M-11,-12 L11,-4 M11,-12 L-11,-4 M-11,2 L10,9 M10,2 L-10,9", she.Metal, 2.4f));
    }
}
