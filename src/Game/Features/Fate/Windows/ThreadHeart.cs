using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The thread from the leader's hand around the heart, with a knot a level and twelve stars; dots show what is still to be spun.</summary>
sealed class ThreadHeart : Control
{
    const string Star = "M0,-13 L4,-4 L13,-4 L6,2 L8,11 L0,6 L-8,11 L-6,2 L-13,-4 L-4,-4Z";

    const float DotEvery = 15, Glow = 74, NextGlow = 110;

    /// <summary>The hands that hold it, and how far its ends hang down.</summary>
    static readonly SKPoint Hand = new(250, 690), FriendsHand = new(960, 690);

    static readonly SKColor Edge = Colors.Hex(0x5A1838), Red = Colors.Hex(0xF0405E), Halo = Colors.Hex(0xFF5C7E, 90), Sheen = Colors.Hex(0xFFB0BE, 190);
    static readonly SKColor DotEdge = Colors.Hex(0x4A2A70, 150), Dot = Colors.Hex(0xFFF3F8, 230), Untied = Colors.Hex(0x9A86B8), Dark = Colors.Hex(0x2A1848, 225);
    static readonly SKColor LitStar = Colors.Hex(0xFFD94A), NextStar = Colors.Hex(0xFFF9E0), Ring = Colors.Hex(0xFFF3B0);

    public int Level { get; set => Show(ref field, value); }

    bool IsWhole => Level >= FateGrowth.FullLevel;

    protected override void Paint(SKCanvas canvas)
    {
        if (!IsWhole) PaintDots(canvas);
        using (var thread = Thread())
            foreach (var (color, width) in new[] { (Halo, 30f), (Edge, 17), (Red, 11), (Sheen, 3) }) canvas.DrawPath(thread, Pens.Stroke(color, width));
        if (!IsWhole) PaintKnots(canvas);
        for (int star = 1; star <= FateStars.Count; star++) PaintStar(canvas, star);
    }

    SKPath Thread()
    {
        var tip = HeartCurve.Tip;
        using var path = new SKPathBuilder();
        path.MoveTo(Hand);
        path.CubicTo(360, 760, tip.X - 70, tip.Y + 110, tip.X, tip.Y);
        using var spun = HeartCurve.To(Level);
        path.AddPath(spun, SKPathAddMode.Extend);
        if (IsWhole) path.CubicTo(tip.X + 70, tip.Y + 110, 862, 760, FriendsHand.X, FriendsHand.Y);
        return path.Detach();
    }

    static void PaintDots(SKCanvas canvas)
    {
        var tip = HeartCurve.Tip;
        using var way = new SKPathBuilder();
        way.MoveTo(tip);
        way.CubicTo(tip.X + 70, tip.Y + 110, 862, 760, FriendsHand.X, FriendsHand.Y);
        using var away = way.Detach();
        using var heart = HeartCurve.Whole();
        using var dots = SKPathEffect.CreateDash([.1f, DotEvery], 0);
        foreach (var (color, width) in new[] { (DotEdge, 10f), (Dot, 5.5f) })
        {
            var pen = Pens.Stroke(color, width);
            pen.PathEffect = dots;
            canvas.DrawPath(heart, pen);
            canvas.DrawPath(away, pen);
            pen.PathEffect = null;
        }
    }

    /// <summary>Only those before the next star, or nobody could count them.</summary>
    void PaintKnots(SKCanvas canvas)
    {
        int first = Level / FateStars.Levels * FateStars.Levels;
        for (int step = 1; step < FateStars.Levels; step++)
        {
            var at = HeartCurve.At(first + step);
            canvas.DrawCircle(at, 8, Pens.Fill(Edge));
            canvas.DrawCircle(at, 5.5f, Pens.Fill(first + step <= Level ? Style.StarLit : Untied));
        }
    }

    void PaintStar(SKCanvas canvas, int star)
    {
        var at = HeartCurve.StarAt(star);
        bool opensPlace = FateSkills.Stars.Contains(star);
        int lit = Level / FateStars.Levels;
        if (star <= lit) PaintLit(canvas, at, opensPlace ? 2.9f : 2.2f, LitStar, Glow, Colors.Hex(0xFFF2A8, 235));
        else if (star == lit + 1)
        {
            canvas.DrawCircle(at, 50, Pens.Stroke(Ring, 6));
            PaintLit(canvas, at, 3.1f, NextStar, NextGlow, Colors.Hex(0xFFE890));
        }
        else
        {
            float radius = opensPlace ? 27 : 20;
            canvas.DrawCircle(at, radius, Pens.Fill(Dark));
            canvas.DrawCircle(at, radius, Pens.Stroke(SKColors.White.WithAlpha(190), 4));
            new Ink(canvas).At(at.X, at.Y, 0, radius / 23, () => new Ink(canvas).Patch(Star, SKColors.White.WithAlpha(120)));
        }
    }

    static void PaintLit(SKCanvas canvas, SKPoint at, float size, SKColor color, float glow, SKColor light)
    {
        canvas.DrawCircle(at, glow, Pens.Glow(light, at.X, at.Y, glow));
        var ink = new Ink(canvas) { Line = 4 / size, Relief = 4 };
        ink.At(at.X, at.Y, 0, size, () => ink.Shape(Star, color));
    }
}
