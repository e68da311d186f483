/*
 * Draws both eyes and brows from an Expression, in head coordinates. Pair shifts the set with the
 * turn of the head and calls One for either eye, which draws a closed lid itself or hands over to
 * Opened and Iris. Every shape is written for the right eye, with its outer corner at positive x,
 * and outward = -1 mirrors it for the left. Each method restores the canvas it changes, so the
 * next starts from the same place.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Eyes worth a close look: deep at the top, bright at the bottom, under a heavy lash.</summary>
static class EyeArt
{
    const string White = "M-21,6 C-21,-13 -9,-25 4,-25 C17,-25 24,-13 23,1 C22,17 12,27 0,27 C-12,27 -20,18 -21,6Z";
    const string Lash = "M-25,6 C-24,-19 -10,-33 5,-33 C19,-33 27,-21 28,-10 L37,-17 C37,-8 33,-2 27,2 L34,1 C31,7 27,9 22,8 C24,-9 16,-23 4,-23 C-9,-23 -18,-12 -22,6Z";

    /// <param name="slant">Degrees by which the outer corner is higher: above 0 sharp, below 0 gentle.</param>
    public static void Pair(Ink ink, Expression face, SKColor color, SKColor hair, SKColor skin, float turn, float slant)
    {
        ink.Canvas.Save();
        // Eyes move by 1.5 times the turn, more than the mouth (1.2) or nose (1), which gives the
        // head depth. At turn = 10 they shift 15, and the widths are .92 for the left and .88 for
        // the right.
        ink.Canvas.Translate(turn * 1.5f, 0);
        One(ink, -36, -1, 1 - turn * .008f, face.Left, color, skin, slant);
        One(ink, 36, 1, 1 - MathF.Abs(turn) * .012f, face.Right, color, skin, slant);
        Brow(ink, -36, -1, face, hair);
        Brow(ink, 36, 1, face, hair);
        ink.Canvas.Restore();
    }

    static void One(Ink ink, float x, float outward, float width, EyeForm form, SKColor color, SKColor skin, float slant)
    {
        ink.Canvas.Save();
        ink.Canvas.Translate(x, 18);
        ink.Canvas.Scale(outward * width * 1.04f, 1.06f);
        // Rotation comes after the mirroring scale, so a positive slant raises the outer corner of
        // either eye.
        ink.Canvas.RotateDegrees(-slant);
        switch (form)
        {
            case EyeForm.Happy:
                ink.Patch("M-24,12 C-14,-14 14,-18 27,8 L33,6 C28,14 24,15 20,13 C10,-6 -10,-4 -24,12Z", Colors.Ink);
                break;
            case EyeForm.Shut:
                ink.Patch("M-24,6 C-12,20 12,22 28,4 L35,5 C30,12 27,14 24,14 L27,19 C14,28 -12,26 -24,6Z", Colors.Ink);
                ink.Stroke("M-18,-8 Q2,2 22,-8", skin.Shaded(.6f).WithAlpha(150), 2);
                break;
            default:
                Opened(ink, outward, form, color, skin);
                break;
        }
        ink.Canvas.Restore();
    }

    static void Opened(Ink ink, float outward, EyeForm form, SKColor color, SKColor skin)
    {
        // How far the upper lid is lowered, in units; below 0 it is raised. The sums that follow
        // place lid, iris and lash from this one number.
        float lid = form switch { EyeForm.Soft => 6, EyeForm.Half => 14, EyeForm.Wide => -3, _ => 0 };
        ink.Canvas.Save();
        // Eyeball, iris and lid skin are all larger than the opening, and this clip trims them. It
        // must be lifted before the lash, which reaches outside.
        using (var opening = SKPath.ParseSvgPathData(White)) ink.Canvas.ClipPath(opening, antialias: true);
        ink.Canvas.DrawRect(-30, -30, 60, 64, Pens.Ramp(Colors.Hex(0xC9C2DE), SKColors.White, -24 + lid, 6 + lid));
        // The iris sinks by half the lid's drop, but does not rise when the eye is wide.
        ink.At(0, MathF.Max(0, lid) * .5f, 0, 1, () => Iris(ink, color, form == EyeForm.Wide ? .92f : 1, outward));
        float flat = -25 + lid * 1.35f;
        if (lid > 0) ink.Patch($"M-30,-40 L30,-40 L30,{-2 + lid} C18,{flat} -12,{flat} -22,{4 + lid * .4f} L-30,8Z", skin);
        ink.Canvas.Restore();

        ink.Canvas.Save();
        // Lowers and flattens the lash to meet the lid. For Half (14) it moves 10.1 and shrinks to
        // .524, so its lower edge at -23 lands near -2, where the middle of the lid's curve also
        // falls.
        ink.Canvas.Translate(0, lid * .72f);
        ink.Canvas.Scale(1, 1 - Math.Max(0, lid) * .034f);
        ink.Patch(Lash, Colors.Ink);
        ink.Patch("M2,-31 C14,-31 23,-23 26,-12 C20,-20 12,-26 2,-27Z", Colors.Hex(0x9A5570, 190));
        ink.Canvas.Restore();
        ink.Stroke("M2,30 Q13,28 20,18", Colors.Ink.WithAlpha(200), 2.4f);
        ink.Stroke($"M-15,{-33 + lid * .5f} Q4,{-43 + lid * .5f} 22,{-31 + lid * .5f}", skin.Shaded(.75f).WithAlpha(170), 2);
    }

    static void Iris(Ink ink, SKColor color, float size, float outward)
    {
        ink.Canvas.Save();
        ink.Canvas.Translate(1, 2);
        ink.Canvas.Scale(size);
        ink.Dot(0, 0, 19, 27, color.Shaded(1).Shaded(.35f));
        ink.Canvas.DrawOval(0, 1, 17, 24.5f, Pens.Ramp(color.Shaded(.85f), color.Lit(.5f), -15, 24));
        ink.Canvas.DrawOval(0, 15, 12, 8.5f, Pens.Ramp(color.Lit(.3f).WithAlpha(0), color.Lit(.85f).WithAlpha(230), 6, 23));
        ink.Dot(0, -1, 6.5f, 10, color.Shaded(1).Shaded(.5f));
        ink.Patch("M-18,-26 L18,-26 L18,-8 C8,-17 -8,-17 -18,-8Z", Colors.Ink.WithAlpha(95));
        // Mirrors a second time and so undoes the mirroring of the left eye: the highlights fall
        // on the same side in both, as from one light.
        ink.Canvas.Scale(outward, 1);
        ink.Canvas.RotateDegrees(-14);
        ink.Dot(-6, -11, 6.2f, 8, SKColors.White);
        // Undoes the tilt, which was meant for the large highlight alone.
        ink.Canvas.RotateDegrees(14);
        ink.Dot(8, 10, 3.6f, 4.4f, SKColors.White.WithAlpha(235));
        ink.Dot(-9, 9, 1.8f, 2.2f, SKColors.White.WithAlpha(200));
        ink.Canvas.Restore();
    }

    static void Brow(Ink ink, float x, float outward, Expression face, SKColor hair)
    {
        // Lift moves the brow, with negative values going up, and slope turns it in degrees. Stern
        // lowers it by 4 and, at -9, drops the inner end; Worried does the reverse with both.
        var (lift, slope) = face.Brows switch
        {
            BrowForm.Raised => (-6f, 2f),
            BrowForm.Stern => (4f, -9f),
            BrowForm.Worried => (-3f, 9f),
            _ => (0f, 0f),
        };
        ink.Canvas.Save();
        ink.Canvas.Translate(x, -27 + lift);
        ink.Canvas.Scale(outward, 1);
        ink.Canvas.RotateDegrees(slope);
        using var path = Taper.Path((-19, 3, 1.5f), (0, -4, 3), (22, 3, 0));
        ink.Canvas.DrawPath(path, Pens.Fill(hair.Shaded(.75f)));
        ink.Canvas.Restore();
    }
}
