/*
 * Hangs one lantern for each daily run along a sagging string and lights as many as there are runs
 * left. Each lantern's painter compares its index with the shared count, so Show has to repaint
 * only those whose state changes. LayOut places them on the same curve that the string is drawn
 * with.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.TeamDungeon;

/// <summary>A paper lantern for each run of the day. A won or swept run puts one out.</summary>
sealed class RunLanterns : Node
{
    const float Spill = 40, Tall = 150, Wide = 110, Deep = 16, OutSeconds = .3f;

    readonly Painting[] _lanterns;
    int _lit = DungeonOfTeam.RunsOfDay;

    public RunLanterns()
    {
        Height = Tall + Deep;
        Add(new Painting(PaintString) { Fills = true });
        _lanterns = [.. Enumerable.Range(0, DungeonOfTeam.RunsOfDay).Select(MakeLantern)];
    }

    /// <summary>
    /// The pivot is at the top middle, so a lantern that is scaled stays hung at its string.
    /// </summary>
    Painting MakeLantern(int i) => Add(new Painting((ink, size) => PaintLantern(ink, size, i < _lit), Spill)
    {
        Line = 3,
        Width = Wide,
        Height = Tall,
        Pivot = new(.5f, 0),
    });

    public void Show(int lit)
    {
        if (lit == _lit) return;
        // Needs the old count, which is why _lit is set after the loop. From 3 to 2 only the
        // lantern at index 2 differs: 2 < 2 is false, 2 < 3 is true.
        for (int i = 0; i < _lanterns.Length; i++)
            if (i < lit != i < _lit) Change(_lanterns[i]);
        _lit = lit;
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        for (int i = 0; i < _lanterns.Length; i++)
        {
            float x = room.Width * (i + .5f) / _lanterns.Length;
            _lanterns[i].Arrange(x - Wide / 2, Hangs(x, room.Width), Wide, Tall);
        }
    }

    static void Change(Painting lantern)
    {
        lantern.PaintAnew();
        // A lantern that isn't live is repainted without the bounce.
        if (!lantern.IsLive) return;
        lantern.Scale = 1.14f;
        lantern.ScaleTo(1, OutSeconds, Ease.OutBack);
    }

    /// <summary>
    /// A parabola: 0 at both ends and 16 in the middle. The first of three lanterns, at a sixth of
    /// the width, hangs 16 * (1 - 4/9), about 8.9.
    /// </summary>
    static float Hangs(float x, float width) => Deep * (1 - MathF.Pow(2 * x / width - 1, 2));

    /// <summary>
    /// A quadratic curve reaches half the depth of its control point, so 2 * Deep gives the sag of
    /// Hangs, 2 lower throughout. Invariant text keeps decimal commas out of the path.
    /// </summary>
    static void PaintString(Ink ink, SKSize size) =>
        ink.Wire(FormattableString.Invariant($"M0,2 Q{size.Width / 2},{2 * Deep + 2} {size.Width},2"), Style.Bronze.Shaded(.35f), 4);

    static void PaintLantern(Ink ink, SKSize size, bool isLit) => ink.At(size.Width / 2, 8, 0, 1.2f, () =>
    {
        var paper = isLit ? Style.Coral : Style.Idle;
        if (isLit) ink.Glow(0, 50, 66, Style.Honey.WithAlpha(150));
        ink.Wire("M0,-6 L0,6", Style.Bronze.Shaded(.35f), 3);
        ink.Shape("M-16,4 L16,4 L16,14 L-16,14Z", Style.Plum);
        ink.Shape("M-18,14 L18,14 C46,24 46,76 18,86 L-18,86 C-46,76 -46,24 -18,14Z", paper);
        if (isLit) ink.Glow(0, 50, 40, Style.StarLit.WithAlpha(220));
        ink.Stroke("M-14,16 C-26,30 -26,70 -14,84 M14,16 C26,30 26,70 14,84 M0,16 L0,84", paper.Shaded(.3f).WithAlpha(120), 2.4f);
        ink.Shape("M-16,86 L16,86 L16,95 L-16,95Z", Style.Plum);
        ink.Wire("M0,97 L0,108", isLit ? Style.Honey : Style.Idle, 4);
        if (!isLit) ink.Stroke("M-12,50 L-3,60 L14,40", Style.White, 6);
    });
}
