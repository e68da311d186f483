using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The hair before the face: crown, fringe and the locks beside the cheeks.</summary>
static class FringeArt
{
    const string Crown = "M-97,34 C-113,-62 -74,-124 0,-126 C74,-124 113,-62 97,34 ";

    /// <summary>The edge of each fringe from right to left, and the notches where strands part.</summary>
    static readonly Dictionary<Fringe, (string Edge, SKPoint[] Notches)> Kinds = new()
    {
        [Fringe.Parted] = ("C94,8 90,-10 82,-24 C80,-4 70,8 54,14 C60,-2 62,-18 58,-34 C52,-14 40,0 22,6 C32,-8 34,-24 30,-42 C22,-22 6,-8 -16,-4 C-4,-16 0,-30 0,-46 C-14,-22 -34,-4 -60,6 C-50,-10 -48,-22 -50,-36 C-66,-20 -86,0 -97,34Z",
            [new(82, -24), new(58, -34), new(30, -42), new(0, -46), new(-50, -36)]),
        [Fringe.Blunt] = ("C96,6 94,-4 88,-16 C80,-8 72,-6 63,-6 L60,-20 C54,-8 44,-4 33,-3 L28,-18 C22,-6 10,-2 -1,-2 L-6,-17 C-12,-5 -24,-3 -35,-4 L-40,-19 C-46,-8 -56,-6 -65,-7 L-69,-20 C-75,-12 -81,-13 -88,-16 C-94,-4 -96,6 -97,34Z",
            [new(60, -20), new(28, -18), new(-6, -17), new(-40, -19), new(-69, -20)]),
        [Fringe.Swept] = ("C95,2 84,-32 46,-70 C42,-46 30,-26 8,-14 C14,-24 16,-34 14,-44 C0,-20 -26,-2 -56,8 C-48,-4 -45,-15 -47,-27 C-64,-12 -86,6 -97,34Z",
            [new(46, -70), new(14, -44), new(-47, -27)]),
        [Fringe.Spiky] = ("C95,10 91,-6 85,-20 C82,-6 78,4 69,14 C66,-2 61,-18 52,-34 C50,-16 44,-2 33,10 C30,-8 25,-24 16,-40 C14,-22 8,-6 -5,8 C-8,-8 -14,-22 -21,-36 C-24,-16 -30,0 -42,14 C-46,-2 -52,-14 -59,-27 C-62,-10 -68,4 -78,16 C-83,2 -86,-6 -89,-14 C-93,4 -95,16 -97,34Z",
            [new(52, -34), new(16, -40), new(-21, -36), new(-59, -27)]),
        [Fringe.Curtain] = ("C98,10 92,-10 79,-24 C81,-12 81,-2 78,8 C68,-18 38,-44 4,-92 C-26,-44 -62,-20 -78,8 C-81,-2 -81,-12 -79,-24 C-92,-10 -98,10 -97,34Z",
            [new(79, -24), new(4, -92), new(-79, -24)]),
        [Fringe.Back] = ("C97,6 90,-28 62,-56 C36,-80 -36,-80 -62,-56 C-90,-28 -97,6 -97,34Z",
            [new(56, -60), new(20, -74), new(-20, -74), new(-56, -60)]),
        [Fringe.Wisps] = ("C97,6 92,-24 70,-48 C54,-62 38,-70 24,-72 C32,-44 26,-18 8,4 C8,-22 4,-44 2,-66 C-6,-46 -16,-28 -34,-14 C-28,-36 -26,-52 -26,-71 C-46,-68 -58,-60 -70,-48 C-92,-24 -97,6 -97,34Z",
            [new(70, -48), new(24, -72), new(2, -66), new(-26, -71), new(-70, -48)]),
        [Fringe.Heart] = ("C98,14 94,0 86,-10 C80,4 66,10 52,8 C28,2 14,-28 6,-66 C-4,-28 -20,4 -46,10 C-62,12 -78,4 -86,-10 C-94,0 -98,14 -97,34Z",
            [new(86, -10), new(6, -66), new(-86, -10)]),
        [Fringe.OverEye] = ("C96,4 80,-36 50,-70 C46,-34 28,-4 -2,24 C2,8 0,-4 -5,-16 C-14,14 -34,40 -64,56 C-56,38 -58,20 -63,6 C-70,20 -84,28 -97,34Z",
            [new(50, -70), new(-5, -16), new(-63, 6)]),
    };

    public static string Shape(Fringe fringe) => Crown + Of(fringe).Edge;

    public static void Draw(Ink ink, HeroineLook look, SKColor hair)
    {
        SideLocks(ink, look.Cut, hair);
        var (edge, notches) = Of(look.Fringe);
        using var path = SKPath.ParseSvgPathData(Crown + edge);
        ink.Shape(path, hair);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(path, antialias: true);
        ink.Canvas.DrawRect(-120, -130, 240, 200, Pens.Ramp(hair.Lit(.5f).WithAlpha(0), hair.Lit(.5f).WithAlpha(150), -50, 30));
        foreach (var notch in notches) Parting(ink, notch, hair);
        Ring(ink, hair);
        ink.Canvas.Restore();
    }

    static (string Edge, SKPoint[] Notches) Of(Fringe fringe) => Kinds.TryGetValue(fringe, out var kind) ? kind : Kinds[Fringe.Parted];

    static void SideLocks(Ink ink, Cut cut, SKColor hair)
    {
        float length = cut switch { Cut.Short or Cut.Cloud => 66, Cut.Hime => 96, Cut.Bob => 98, Cut.Buns => 128, Cut.Long or Cut.Wavy => 176, _ => 146 };
        ink.Twice(() =>
        {
            ink.Lock(hair.Shaded(.08f), (92, -30, 10), (100, 24, 14), (96, length * .62f, 12), (101, length, 0));
            ink.Lock(hair, (84, -34, 9), (88, 20, 11), (84, length * .5f, 8), (76, length * .78f, 0));
        });
    }

    static void Parting(Ink ink, SKPoint notch, SKColor hair)
    {
        float x = notch.X, y = notch.Y;
        using var line = Taper.Path((x, y, 3.2f), (x * .82f, y - 24, 2), (x * .5f, -98, 0));
        ink.Canvas.DrawPath(line, Pens.Fill(hair.Shaded(.62f).WithAlpha(150)));
    }

    /// <summary>The bright band, made of many short strokes along the strands, that makes hair look smooth and round.</summary>
    static void Ring(Ink ink, SKColor hair)
    {
        var band = new SKPathBuilder();
        for (int i = 0; i < 11; i++)
        {
            float angle = (208 + i * 8) * MathF.PI / 180, length = .1f + .05f * (i * 5 % 3), thick = i is 0 or 10 ? 4 : 8;
            using var stroke = Taper.Path(OnRing(angle, 1 + length, 0), OnRing(angle, 1, thick), OnRing(angle, 1 - length * 1.4f, 0));
            band.AddPath(stroke);
        }
        using var whole = band.Detach();
        ink.Canvas.DrawPath(whole, Pens.Fill(hair.Lit(.8f).WithAlpha(140)));
    }

    static Knot OnRing(float angle, float reach, float radius) =>
        new(MathF.Cos(angle) * 82 * reach, MathF.Sin(angle) * 88 * reach, radius);
}
