using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Smithy;

/// <summary>What Hilda makes. Each lies with its middle at 0, 0: glowing on the anvil, blue and gold when it is finished.</summary>
public static class SmithyPieces
{
    static readonly SKColor Steel = Colors.Hex(0xC9CEEC), Gold = Colors.Hex(0xFFC23A), Wood = Colors.Hex(0x9A5A3C), Blue = Colors.Hex(0x4FA3E8), Red = Colors.Hex(0xEE5566);
    static readonly SKColor Glowing = Colors.Hex(0xFF9440), White = Colors.Hex(0xFFF3B8, 235);

    static readonly Action<Ink, bool>[] All = [Sword, Shield, Helmet, Axe, Horseshoe];

    /// <summary>How far above the anvil its middle is.</summary>
    public static float Lift(int piece) => Lifts[piece];

    static readonly float[] Lifts = [0, 74, 66, 10, 62];

    static readonly (float Size, float Degrees)[] OnShelf = [(.17f, 118), (.29f, 0), (.34f, 0), (.22f, 74), (.31f, 0)];

    public static Picture Hot(int piece) => Made(canvas =>
    {
        new Ink(canvas).Glow(0, 0, 260, Colors.Hex(0xFFA040, 120));
        All[piece](new(canvas) { Line = 4, Relief = 6 }, true);
    });

    public static Picture Finished(int piece) => Made(canvas => All[piece](new(canvas) { Line = 4, Relief = 6 }, false));

    /// <summary>For the shelf. Its lines are as wide as those of things nearer by.</summary>
    public static Picture Small(int piece) => Picture.Around(110, 110, canvas =>
    {
        var (size, degrees) = OnShelf[piece];
        canvas.RotateDegrees(degrees);
        canvas.Scale(size);
        All[piece](new(canvas) { Line = 2.6f / size, Relief = 3 / size }, false);
    });

    /// <summary>Struck where it shouldn't have been.</summary>
    public static Picture Bent(int piece) => Made(canvas =>
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            canvas.Save();
            canvas.RotateDegrees(-side * 17);
            canvas.ClipRect(side < 0 ? new(-400, -300, 1, 300) : new(-1, -300, 400, 300));
            All[piece](new(canvas) { Line = 4, Relief = 6 }, true);
            canvas.Restore();
        }
    });

    static void Sword(Ink ink, bool isHot)
    {
        ink.Shape("M-250,0 L-206,-21 L210,-21 L210,18 L-206,18Z", isHot ? Glowing : Steel);
        ink.Patch("M-236,-2 L-200,-12 L208,-12 L208,-3Z", isHot ? White : Colors.Hex(0x8FC4F4));
        ink.Shape("M206,-54 L230,-54 L230,48 L206,48Z", Gold);
        ink.Shape("M230,-14 L300,-14 L300,11 L230,11Z", Wood);
        ink.Oval(312, -2, 18, 18, Gold);
    }

    static void Shield(Ink ink, bool isHot)
    {
        const string Outline = "M-150,-70 Q-70,-66 0,-100 Q70,-66 150,-70 Q160,40 0,112 Q-160,40 -150,-70Z";
        ink.Shape(Outline, isHot ? Glowing : Blue);
        ink.At(0, 2, 0, .68f, () => ink.Shape(Outline, isHot ? Colors.Hex(0xFFCB62) : Gold));
        ink.Mark(Marks.Star, 0, -4, 3, isHot ? White.WithAlpha(255) : SKColors.White);
    }

    static void Helmet(Ink ink, bool isHot)
    {
        ink.Shape("M-20,-92 C0,-170 110,-150 128,-86 C90,-112 40,-110 20,-84Z", isHot ? Colors.Hex(0xFFB04A) : Red);
        ink.Shape("M-104,84 C-128,-130 128,-130 104,84 L44,84 L40,10 L-40,10 L-44,84Z", isHot ? Glowing : Steel);
        ink.Shape("M-112,-14 Q0,-40 112,-14 L112,14 Q0,-12 -112,14Z", isHot ? Colors.Hex(0xFFCB62) : Gold);
        ink.Patch("M-70,-40 C-64,-70 -40,-84 -16,-86 C-36,-72 -48,-58 -52,-42Z", isHot ? White : Colors.Hex(0xFFFFFF, 200));
    }

    static void Axe(Ink ink, bool isHot)
    {
        ink.Shape("M-100,-8 L290,-8 L290,18 L-100,18Z", Wood);
        ink.Shape("M-66,26 L-66,-14 C-110,-40 -140,-84 -136,-128 C-76,-98 14,-98 74,-128 C78,-84 48,-40 4,-14 L4,26Z", isHot ? Glowing : Steel);
        ink.Patch("M-126,-114 C-76,-88 14,-88 64,-114 C62,-104 60,-96 56,-88 C8,-70 -70,-70 -118,-88 C-122,-96 -124,-104 -126,-114Z", isHot ? White : SKColors.White);
        ink.Dot(-31, 5, 9, 9, isHot ? White : Gold);
    }

    static void Horseshoe(Ink ink, bool isHot)
    {
        ink.Shape("M-118,-76 L-66,-84 C-72,60 72,60 66,-84 L118,-76 C140,140 -140,140 -118,-76Z", isHot ? Glowing : Steel);
        foreach (var (x, y) in new[] { (-90f, -36f), (90, -36), (-84, 16), (84, 16), (-44, 60), (44, 60) }) ink.Dot(x, y, 8, 8, isHot ? White : Colors.Hex(0x6A6890));
    }

    static Picture Made(Action<SKCanvas> paint) => new(new(-350, -270, 350, 270), SKPoint.Empty, paint);
}
