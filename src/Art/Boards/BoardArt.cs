using Tarnwick.Art.Effects;
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Boards;

/// <summary>A figure in the night sky, which appears where its stars are lit.</summary>
/// <param name="Links">Which stars are joined.</param>
/// <param name="Reach">How far the light of a star shows the figure.</param>
sealed record BoardArt(BoardSky Sky, Action<Ink> Figure, SKPoint[] Stars, (int From, int To)[] Links, float Reach = 96)
{
    /// <summary>The figure's own room. The sky goes on around it.</summary>
    public const float Width = 672, Height = 280;

    const float Halo = 120;

    static readonly SKColor StarColor = Colors.Hex(0xFFE45C), StarEdge = Colors.Hex(0x3B2446), Warm = Colors.Hex(0xFFF6CC);

    /// <param name="lit">How many stars shine; the next one shows a ring.</param>
    public void Paint(SKCanvas canvas, int lit, float starSize)
    {
        Sky.Paint(canvas);
        var ink = new Ink(canvas) { Line = 3.2f, Relief = 6 };
        if (Stars.Length == 0)
        {
            Figure(ink);
            return;
        }
        PaintGhost(canvas, ink);
        if (lit > 0) PaintLit(canvas, ink, lit);
        foreach (var (from, to) in Links) PaintLink(canvas, Stars[from], Stars[to], from < lit && to < lit, starSize);
        for (int i = 0; i < Stars.Length; i++)
        {
            if (i < lit) PaintStar(canvas, Stars[i], starSize);
            else PaintSocket(canvas, Stars[i], starSize, i == lit);
        }
    }

    /// <summary>Only the outlines, in the light of the board.</summary>
    void PaintGhost(SKCanvas canvas, Ink ink)
    {
        var light = Sky.Light;
        using var paint = new SKPaint
        {
            Color = SKColors.White.WithAlpha(205),
            ColorFilter = SKColorFilter.CreateColorMatrix(
                [0, 0, 0, 0, light.Red / 255f, 0, 0, 0, 0, light.Green / 255f, 0, 0, 0, 0, light.Blue / 255f, -.42f, -.7f, -.28f, 1.2f, 0]),
        };
        canvas.SaveLayer(paint);
        Figure(ink);
        canvas.Restore();
    }

    void PaintHalo(SKCanvas canvas, SKPoint star)
    {
        float size = Math.Min(Halo, star.Y + BoardSky.Above - BoardSky.Clear);
        canvas.DrawCircle(star, size, Pens.Glow(Sky.Light.WithAlpha(70), star.X, star.Y, size));
    }

    void PaintLit(SKCanvas canvas, Ink ink, int lit)
    {
        foreach (var star in Stars.AsSpan(0, lit)) PaintHalo(canvas, star);
        canvas.SaveLayer();
        Figure(ink);
        if (lit < Stars.Length) KeepNearStars(canvas, lit);
        canvas.Restore();
        for (int i = 0; i < 26; i++)
        {
            var near = Stars[(int)(Strokes.Noise(i, 9) * lit)];
            float x = near.X + (Strokes.Noise(i, 10) - .5f) * 150, y = near.Y + (Strokes.Noise(i, 11) - .6f) * 110, size = 1.4f + Strokes.Noise(i, 12) * 2.2f;
            canvas.DrawCircle(x, y, size * 3, Pens.Glow(Sky.Light.WithAlpha(190), x, y, size * 3));
            canvas.DrawCircle(x, y, size, Pens.Fill(Warm));
        }
    }

    void KeepNearStars(SKCanvas canvas, int lit)
    {
        using var mask = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer(mask);
        foreach (var star in Stars.AsSpan(0, lit))
        {
            using var shader = SKShader.CreateRadialGradient(star, Reach, [SKColors.White, SKColors.White, SKColors.Transparent], [0, .42f, 1], SKShaderTileMode.Clamp);
            using var near = new SKPaint { Shader = shader };
            canvas.DrawCircle(star, Reach, near);
        }
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 22);
        using var way = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = Reach * .9f,
            StrokeCap = SKStrokeCap.Round,
            Color = SKColors.White,
            MaskFilter = soft,
            IsAntialias = true,
        };
        foreach (var (from, to) in Links)
            if (from < lit && to < lit) canvas.DrawLine(Stars[from], Stars[to], way);
        canvas.Restore();
    }

    static void PaintLink(SKCanvas canvas, SKPoint from, SKPoint to, bool isLit, float size)
    {
        if (isLit)
        {
            canvas.DrawLine(from, to, Pens.Stroke(Warm.WithAlpha(110), size * .62f));
            canvas.DrawLine(from, to, Pens.Stroke(Warm, size * .2f));
            return;
        }
        var pen = Pens.Stroke(SKColors.White.WithAlpha(110), size * .14f);
        using var dots = SKPathEffect.CreateDash([size * .2f, size * .6f], 0);
        pen.PathEffect = dots;
        canvas.DrawLine(from, to, pen);
        pen.PathEffect = null;
    }

    static void PaintStar(SKCanvas canvas, SKPoint at, float size)
    {
        canvas.DrawCircle(at, size * 2.3f, Pens.Glow(Warm.WithAlpha(220), at.X, at.Y, size * 2.3f));
        var ink = new Ink(canvas) { Line = 0, Relief = 0 };
        ink.At(at.X, at.Y, 0, size / 15, () =>
        {
            using var star = SKPath.ParseSvgPathData("M0,-15 L4.4,-6.1 L14.3,-4.6 L7.1,2.3 L8.8,12.1 L0,7.5 L-8.8,12.1 L-7.1,2.3 L-14.3,-4.6 L-4.4,-6.1Z");
            canvas.DrawPath(star, Pens.Stroke(StarEdge, 8));
            canvas.DrawPath(star, Pens.Fill(StarColor));
        });
    }

    static void PaintSocket(SKCanvas canvas, SKPoint at, float size, bool isNext)
    {
        canvas.DrawCircle(at, size * .62f, Pens.Fill(StarEdge.WithAlpha(210)));
        canvas.DrawCircle(at, size * .62f, Pens.Stroke(isNext ? StarColor : SKColors.White.WithAlpha(170), size * .16f));
    }
}
