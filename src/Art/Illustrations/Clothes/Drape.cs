using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>
/// Cloth that hangs from a line and falls in folds. A point of it is found by how far round (0 at the left, 1 at the
/// right) and how far down it is, so seams, lace and embroidery follow the folds.
/// </summary>
sealed class Drape(SKPoint left, SKPoint right, SKPoint hemLeft, SKPoint hemRight)
{
    const int SideSteps = 9, FoldSteps = 8;

    /// <summary>What is drawn on each fold: where it begins and ends in parts of the fold, 0 being its ridge.</summary>
    static readonly (float Start, float End, Func<SKColor, SKColor> Tone)[] Modelling =
    [
        (.02f, .46f, static cloth => cloth.Shaded(.62f).WithAlpha(125)),
        (.26f, .45f, static cloth => cloth.Shaded(.9f).WithAlpha(95)),
        (-.3f, -.1f, static cloth => cloth.Lit(.75f).WithAlpha(120)),
    ];

    public int Folds { get; init; } = 5;

    /// <summary>How deep the folds are at the hem.</summary>
    public float Fullness { get; init; } = 9;

    /// <summary>Below 1 it springs out at the waist like a bell, above 1 it opens only near the hem.</summary>
    public float Spring { get; init; } = .72f;

    /// <summary>How much lower the middle of the hem hangs than its ends.</summary>
    public float Belly { get; init; } = 20;

    /// <summary>The same for the line from which it hangs.</summary>
    public float Sag { get; init; } = 16;

    /// <summary>How far the wind takes the hem aside.</summary>
    public float Wind { get; init; }

    /// <summary>Two cloths of different phase don't fold alike.</summary>
    public float Phase { get; init; }

    /// <summary>How far hips and thighs push it out below the waist.</summary>
    public float Hips { get; init; }

    public SKPoint At(float round, float down)
    {
        float side = round * 2 - 1, turned = MathF.Sin(side * MathF.PI / 2), front = MathF.Cos(side * MathF.PI / 2);
        SKPoint top = Between(left, right, turned, Sag * front), hem = Between(hemLeft, hemRight, turned, Belly * front);
        float wave = Turn(round), depth = Fullness * MathF.Pow(down, 1.5f) * (.75f + .25f * MathF.Sin(round * 11 + Phase)), blown = Wind * down * down;
        return new(
            top.X + (hem.X - top.X) * MathF.Pow(down, Spring) + Pushed((hem.Y - top.Y) * down, down) * turned + depth * .42f * MathF.Cos(wave) * front + blown,
            top.Y + (hem.Y - top.Y) * down + depth * .7f * MathF.Sin(wave) - blown * side * .22f);
    }

    /// <param name="edge">How far down the cloth reaches on its way from one side to the other; all the way if not told.</param>
    public void Draw(Ink ink, SKColor cloth, float from = 0, float to = 1, Func<float, float>? edge = null)
    {
        using var path = Path(from, to, edge);
        ink.Shape(path, cloth);
        foreach (var (start, end, tone) in Modelling)
        {
            using var wedges = Wedges(from, to, edge, start, end);
            ink.Canvas.DrawPath(wedges, Pens.Fill(tone(cloth)));
        }
    }

    /// <summary>A line along the hem: 1 lies on it, less above it. With a dash it is a row of beads or lace.</summary>
    public void Line(Ink ink, float down, SKColor color, float width, float from = 0, float to = 1, Func<float, float>? edge = null, float dash = 0)
    {
        int steps = Steps(from, to);
        var line = new SKPoint[steps + 1];
        for (int i = 0; i <= steps; i++) line[i] = At(from + (to - from) * i / steps, down * (edge?.Invoke(i / (float)steps) ?? 1));
        using var path = Poly(line, closed: false);
        var pen = Pens.Stroke(color, width);
        using var dots = dash > 0 ? SKPathEffect.CreateDash([.1f, dash], 0) : null;
        pen.PathEffect = dots;
        ink.Canvas.DrawPath(path, pen);
        pen.PathEffect = null;
    }

    /// <summary>A line from the waist to the hem: the edge of an opening.</summary>
    public void Seam(Ink ink, float round, SKColor color, float width, float top = 0, float bottom = 1)
    {
        var line = new SKPoint[SideSteps + 1];
        for (int i = 0; i <= SideSteps; i++) line[i] = At(round, top + (bottom - top) * i / SideSteps);
        using var path = Poly(line, closed: false);
        ink.Canvas.DrawPath(path, Pens.Stroke(color, width));
    }

    static SKPoint Between(SKPoint one, SKPoint other, float turned, float lower) =>
        new(one.X + (other.X - one.X) * (turned + 1) / 2, one.Y + (other.Y - one.Y) * (turned + 1) / 2 + lower);

    float Pushed(float below, float down) =>
        Hips == 0 ? 0 : Hips * MathF.Exp(-(below - 110) * (below - 110) / 14000) * MathF.Min(1, down * 12);

    /// <summary>Folds are of unequal width.</summary>
    float Turn(float round) => (round * Folds + .16f * MathF.Sin(round * 8 + Phase)) * MathF.Tau + Phase;

    /// <summary>Where a fold lies; the inverse of <see cref="Turn"/> in a few steps.</summary>
    float RoundOf(float fold)
    {
        float aim = fold - Phase / MathF.Tau, round = aim / Folds;
        for (int i = 0; i < 4; i++) round = (aim - .16f * MathF.Sin(round * 8 + Phase)) / Folds;
        return round;
    }

    int Steps(float from, float to) => (int)MathF.Ceiling((to - from) * Folds * FoldSteps) + 6;

    SKPath Path(float from, float to, Func<float, float>? edge)
    {
        var outline = new List<SKPoint>();
        float Low(float round) => edge?.Invoke((round - from) / (to - from)) ?? 1;
        for (int i = 0; i <= SideSteps; i++) outline.Add(At(from, Low(from) * i / SideSteps));
        int steps = Steps(from, to);
        for (int i = 1; i < steps; i++)
        {
            float round = from + (to - from) * i / steps;
            outline.Add(At(round, Low(round)));
        }
        for (int i = SideSteps; i >= 0; i--) outline.Add(At(to, Low(to) * i / SideSteps));
        for (int i = 5; i > 0; i--) outline.Add(At(from + (to - from) * i / 6, 0));
        return Poly([.. outline], closed: true);
    }

    /// <summary>One wedge a fold, narrow near the waist.</summary>
    SKPath Wedges(float from, float to, Func<float, float>? edge, float start, float end)
    {
        var builder = new SKPathBuilder();
        for (int fold = -1; fold <= Folds; fold++)
        {
            float a = Math.Clamp(RoundOf(fold + .25f + start), from, to), b = Math.Clamp(RoundOf(fold + .25f + end), from, to);
            float top = .1f + .22f * MathF.Abs(MathF.Sin(fold * 2.3f + Phase)), low = (edge?.Invoke(((a + b) / 2 - from) / (to - from)) ?? 1) - .012f;
            if (b - a > .01f && low > top + .1f) builder.AddPoly(Wedge(a, b, top, low), true);
        }
        return builder.Detach();
    }

    SKPoint[] Wedge(float a, float b, float top, float low)
    {
        float middle = (a + b) / 2;
        var wedge = new List<SKPoint>();
        for (int i = 0; i <= 7; i++) wedge.Add(At(middle + (a - middle) * i / 7, top + (low - top) * i / 7));
        for (int i = 1; i < 5; i++) wedge.Add(At(a + (b - a) * i / 5, low));
        for (int i = 7; i > 0; i--) wedge.Add(At(middle + (b - middle) * i / 7, top + (low - top) * i / 7));
        return [.. wedge];
    }

    static SKPath Poly(SKPoint[] points, bool closed)
    {
        var builder = new SKPathBuilder();
        builder.AddPoly(points, closed);
        return builder.Detach();
    }
}
