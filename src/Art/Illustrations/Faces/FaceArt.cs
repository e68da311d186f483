/*
 * Paints the skin of the head with its blush, jaw shadow and nose, and separately the shadow that
 * falls on the brow. Both methods clip to the shared Head outline, so soft edges do not spill past
 * the face. ShadeBrow has to follow Draw, which would paint over it.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>The head without eyes, mouth and fringe. Its centre is at 0,0, half its width is 80.</summary>
static class FaceArt
{
    public const string Head = "M-78,-14 C-81,24 -70,50 -38,74 C-20,87 -9,91 1,91 C11,91 22,86 40,72 C71,48 81,24 78,-14 C76,-92 -76,-92 -78,-14Z";

    public static void Draw(Ink ink, SKColor skin, float turn)
    {
        ink.Shape(Head, skin);
        ink.Canvas.Save();
        using (var head = SKPath.ParseSvgPathData(Head)) ink.Canvas.ClipPath(head, antialias: true);
        // The cheeks slide with the turn: at 10 they lie at -42 and 62, and the clip cuts what
        // passes the outline.
        ink.Glow(-52 + turn, 52, 30, Colors.Hex(0xFF6F86, 150));
        ink.Glow(52 + turn, 52, 30, Colors.Hex(0xFF6F86, 150));
        ink.Patch("M-40,74 C-20,87 -9,91 1,91 C11,91 22,86 40,72 L60,110 L-60,110Z M-26,79 Q2,90 28,78 Q14,88 1,88 Q-12,88 -26,79Z", skin.Shaded(.35f).WithAlpha(70));
        ink.Canvas.Restore();
        ink.Canvas.Save();
        ink.Canvas.Translate(turn, 0);
        ink.Patch("M2,40 Q8,45 3,49 Q0,48 2,40Z", skin.Shaded(.55f).WithAlpha(190));
        ink.Dot(-1, 38, 2.4f, 3.6f, skin.Lit(.8f));
        ink.Canvas.Restore();
    }

    /// <summary>The shadow that hair and hat throw on the brow.</summary>
    public static void ShadeBrow(Ink ink, SKColor skin, string fringe)
    {
        ink.Canvas.Save();
        using (var head = SKPath.ParseSvgPathData(Head)) ink.Canvas.ClipPath(head, antialias: true);
        // Moved after the clip is set, so the shadow shifts while the head's edge stays put. The
        // fringe path is given unshifted.
        ink.Canvas.Translate(4, 13);
        ink.Patch(fringe, skin.Shaded(.5f).WithAlpha(105));
        ink.Canvas.Restore();
    }
}
