using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

enum Scales { Plain, Belly, Stripes, Bands, Spots, Mask }

/// <summary>One kind of catch: its body plan, its pattern and the colours of body, pattern and fins.</summary>
sealed record FishLook(Action<Ink, FishLook> Plan, Scales Scales, SKColor Body, SKColor Second, SKColor Fin)
{
    public FishLook(Action<Ink, FishLook> plan, Scales scales, uint body, uint second, uint fin)
        : this(plan, scales, Colors.Hex(body), Colors.Hex(second), Colors.Hex(fin)) { }

    /// <summary>The body with its pattern, which ends where the body does.</summary>
    public void Skin(Ink ink, string outline)
    {
        ink.Shape(outline, Body);
        using var path = SKPath.ParseSvgPathData(outline);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(path, antialias: true);
        Pattern(ink, path.Bounds);
        ink.Canvas.Restore();
    }

    void Pattern(Ink ink, SKRect box)
    {
        switch (Scales)
        {
            case Scales.Belly:
                ink.Dot(box.MidX - box.Width * .1f, box.Bottom, box.Width * .62f, box.Height * .36f, Second);
                break;
            case Scales.Stripes:
                for (float x = box.Left + box.Width * .42f; x < box.Right; x += box.Width * .2f)
                    ink.Taper2(x, box.Top - 2, x + 2, box.Bottom + 2, box.Width * .045f, Second);
                break;
            case Scales.Bands:
                ink.Taper2(box.Left + box.Width * .3f, box.MidY - box.Height * .1f, box.Right, box.MidY - box.Height * .06f, box.Height * .09f, Second);
                ink.Taper2(box.Left + box.Width * .3f, box.MidY + box.Height * .2f, box.Right, box.MidY + box.Height * .16f, box.Height * .06f, Second);
                break;
            case Scales.Spots:
                foreach (var (x, y, size) in Spots) ink.Dot(box.Left + box.Width * x, box.Top + box.Height * y, box.Width * size, box.Width * size, Second);
                break;
            case Scales.Mask:
                ink.Dot(box.Left, box.MidY, box.Width * .4f, box.Height, Second);
                break;
        }
    }

    /// <summary>A friendly face seen from the front.</summary>
    public void Front(Ink ink, float y, float apart)
    {
        Eye(ink, -apart, y, 3, 4);
        Eye(ink, apart, y, 3, 4);
        ink.Twice(() => ink.Dot(apart + 5, y + 5.5f, 2.8f, 1.7f, Colors.Hex(0xFF5F7A, 120)));
        ink.Dot(-apart - 1, y - 1.5f, 1.1f, 1.3f, SKColors.White);
        ink.Dot(apart - 1, y - 1.5f, 1.1f, 1.3f, SKColors.White);
        ink.Stroke($"M-2,{y + 4} Q0,{y + 6.5f} 2,{y + 4}", IsDark ? SKColors.White : Colors.Ink, 1.6f);
    }

    static readonly (float X, float Y, float Size)[] Spots = [(.46f, .26f, .075f), (.68f, .34f, .06f), (.56f, .58f, .07f), (.8f, .56f, .05f), (.4f, .78f, .05f), (.72f, .8f, .05f)];

    /// <summary>On a dark skin eyes need a white ring to be seen.</summary>
    bool IsDark => Body.Red * .3f + Body.Green * .59f + Body.Blue * .11f < 105;

    public void Eye(Ink ink, float x, float y, float radiusX, float radiusY)
    {
        if (IsDark) ink.Dot(x, y, radiusX + 1.8f, radiusY + 1.8f, SKColors.White);
        ink.Dot(x, y, radiusX, radiusY, Colors.Ink);
    }

    public void Face(Ink ink, float x, float y, float size = 1) => ink.At(x, y, 0, size, () =>
    {
        Eye(ink, 0, 0, 3.4f, 4.4f);
        ink.Dot(-1.1f, -1.6f, 1.3f, 1.5f, SKColors.White);
        ink.Dot(4, 6, 3, 1.9f, Colors.Hex(0xFF5F7A, 120));
        ink.Stroke("M-7,5.5 Q-4,8 -2,5.5", IsDark ? SKColors.White : Colors.Ink, 1.8f);
    });
}

static class FishInk
{
    public static void Taper2(this Ink ink, float x0, float y0, float x1, float y1, float half, SKColor color) =>
        ink.Canvas.DrawLine(x0, y0, x1, y1, Pens.Stroke(color, half * 2));
}
