/*
 * Paints the hair that falls over the face: side locks, the fringe, its strand lines and a
 * highlight, in that order. Shapes and Strands are both looked up by fringe, so a new fringe needs
 * an entry in each or Draw throws. Of builds each outline from a common crown and the fringe's own
 * lower edge. Whether the hair is bound only decides which highlight is used.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Fringe and side locks, drawn over the face; same coordinates as the hair behind.</summary>
public static class HairFront
{
    /// <summary>
    /// Runs from the left side over the top to the right side. The placeholder is the height at
    /// which both sides end and is filled in by Of.
    /// </summary>
    const string Crown = "M-100,{0} C-122,-58 -76,-119 0,-121 C76,-119 122,-58 100,{0} ";

    /// <summary>
    /// Each edge picks up at 100,side and must come back to -100,side before it closes, or the
    /// outline gets a step at the left. Parted, for example, passes 44 and ends at -100,44.
    /// </summary>
    static readonly Dictionary<Fringe, string> Shapes = new()
    {
        [Fringe.Parted] = Of(44, "C94,22 88,0 78,-20 C68,-2 56,6 42,8 C48,-8 50,-22 46,-34 C34,-10 12,4 -12,6 C-2,-8 2,-20 0,-32 C-16,-10 -38,6 -60,8 C-54,-6 -52,-16 -54,-28 C-76,-8 -92,16 -100,44Z"),
        [Fringe.Blunt] = Of(64, "C92,34 92,-2 86,-12 L62,-4 L58,-14 L34,-2 L26,-14 L2,0 L-8,-14 L-32,-2 L-40,-14 L-62,-4 L-86,-12 C-92,-2 -92,34 -100,64Z"),
        [Fringe.Swept] = Of(50, "C98,10 84,-30 36,-64 C24,-30 -18,4 -62,12 C-52,-4 -46,-16 -46,-30 C-72,-12 -92,16 -100,50Z"),
        [Fringe.Spiky] = Of(44, "C94,20 90,2 84,-14 L68,16 C64,0 60,-12 54,-24 L32,10 C28,-6 24,-18 18,-30 L-6,10 C-10,-6 -14,-16 -20,-26 L-42,16 C-48,0 -52,-10 -58,-20 L-76,18 C-82,0 -86,-6 -88,-12 C-92,10 -96,28 -100,44Z"),
        [Fringe.Curtain] = Of(56, "C100,22 86,-6 64,-22 C40,-40 16,-56 2,-86 C-14,-56 -40,-40 -64,-22 C-86,-6 -100,22 -100,56Z"),
        [Fringe.Back] = Of(44, "C97,12 90,-22 64,-50 C34,-76 -34,-76 -64,-50 C-90,-22 -97,12 -100,44Z"),
        [Fringe.Wisps] = Of(44, "C97,12 90,-18 68,-44 C50,-60 34,-64 22,-66 C28,-40 24,-18 10,0 C6,-22 4,-40 4,-60 C-4,-44 -14,-28 -30,-16 C-26,-34 -24,-46 -24,-64 C-44,-62 -58,-54 -68,-44 C-90,-18 -97,12 -100,44Z"),
        [Fringe.Heart] = Of(50, "C97,24 92,6 84,-6 C62,14 26,4 6,-58 C-14,4 -58,16 -84,-6 C-92,6 -97,24 -100,50Z"),
        [Fringe.OverEye] = Of(48, "C98,8 78,-32 46,-64 C42,-20 16,24 -22,50 C-16,34 -16,24 -20,14 C-36,40 -60,56 -86,62 C-78,44 -84,30 -88,20 C-92,30 -96,40 -100,48Z"),
    };

    /// <summary>
    /// Lines start near the top of the crown and run down to the notches between the tips of the
    /// matching shape. Those of Parted end at 46,-34, at 0,-32 and at -54,-28, which are points on
    /// its edge, so moving a notch means moving its line too.
    /// </summary>
    static readonly Dictionary<Fringe, string> Strands = new()
    {
        [Fringe.Parted] = "M10,-112 C26,-84 40,-60 46,-34 M-4,-112 C4,-84 4,-58 0,-32 M-20,-108 C-40,-84 -52,-58 -54,-28",
        [Fringe.Blunt] = "M30,-108 C52,-80 60,-50 58,-16 M8,-112 C22,-84 28,-50 26,-16 M-12,-112 C-8,-84 -6,-50 -8,-16 M-34,-106 C-44,-80 -44,-50 -40,-16",
        [Fringe.Swept] = "M40,-104 C20,-70 -10,-44 -46,-30 M60,-92 C50,-80 42,-72 36,-64",
        [Fringe.Spiky] = "M22,-110 C44,-84 54,-54 54,-24 M2,-112 C14,-84 18,-58 18,-30 M-14,-110 C-20,-84 -22,-56 -20,-26 M-34,-104 C-50,-80 -58,-50 -58,-20",
        [Fringe.Curtain] = "M4,-110 C30,-80 60,-52 84,-16 M-2,-110 C-30,-80 -60,-52 -84,-16",
        [Fringe.Back] = "M20,-112 C40,-98 54,-80 62,-56 M-2,-114 C0,-98 0,-86 0,-72 M-24,-110 C-42,-98 -54,-80 -62,-56",
        [Fringe.Wisps] = "M22,-110 C44,-98 58,-76 66,-50 M4,-112 C14,-94 16,-60 12,-22 M-10,-112 C-18,-90 -22,-60 -27,-34 M-28,-108 C-46,-96 -58,-76 -66,-50",
        [Fringe.Heart] = "M8,-110 C28,-70 52,-34 82,-12 M4,-110 C-18,-70 -46,-34 -82,-12",
        [Fringe.OverEye] = "M40,-100 C26,-50 6,-14 -20,14 M20,-106 C-20,-70 -60,-30 -88,18",
    };

    public static void Draw(Ink ink, Fringe fringe, SKColor hair, bool isBound)
    {
        // The side locks start at y -36, beneath the fringe that is drawn next, so their upper
        // ends don't show.
        ink.Twice(() => ink.Lock(hair, (90, -36, 12), (97, 30, 15), (92, 66, 11), (80, 112, 0)));
        ink.Shape(Shapes[fringe], hair);
        ink.Stroke(Strands[fringe], hair.Shaded(.45f).WithAlpha(120), 3.5f);
        if (isBound) ShineAbove(ink, hair);
        else Shine(ink, hair);
    }

    /// <summary>The bright band that makes hair look smooth.</summary>
    static void Shine(Ink ink, SKColor hair)
    {
        var light = hair.Lit(.75f).WithAlpha(170);
        // The third number of a point is the thickness there; 0 at both ends makes the band taper
        // off. The paths are disposed when the method ends, after they have been drawn.
        using var wide = Taper.Path((-78, -50, 0), (-54, -80, 6.5f), (-8, -97, 0));
        using var small = Taper.Path((10, -98, 0), (32, -92, 4.5f), (52, -80, 0));
        ink.Canvas.DrawPath(wide, Pens.Fill(light));
        ink.Canvas.DrawPath(small, Pens.Fill(light));
    }

    /// <summary>A band over the brow would leave two patches of that, like brows: the light lies higher, in one piece.</summary>
    static void ShineAbove(Ink ink, SKColor hair)
    {
        // This runs from y -84 to -104, where the usual band starts as low as -50. It is also
        // fainter, with an alpha of 130 against 170.
        using var light = Taper.Path((-62, -84, 0), (-18, -104, 5), (34, -101, 0));
        ink.Canvas.DrawPath(light, Pens.Fill(hair.Lit(.6f).WithAlpha(130)));
    }

    /// <summary>
    /// Only the crown goes through Format; the edge is appended as it is.
    /// </summary>
    static string Of(int side, string edge) => string.Format(Crown, side) + edge;
}
