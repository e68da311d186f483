using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>Lanterns on a string between little flags, as far apart as there is room; below each hang its gifts.</summary>
public sealed class LanternString : Node
{
    const float Ends = 18, Deep = 34, Below = 116, FlagWidth = 34, BetweenFlags = 46, SecondsToDark = .8f;

    static readonly SKColor[] Colours = [Style.Coral, Style.Honey, Style.Mint, Style.Sky];

    readonly Lantern[] _lanterns;
    readonly Node[] _gifts;
    readonly Painting _string;
    int _lit;

    /// <param name="gifts">Makes what hangs below a lantern.</param>
    public LanternString(int lanterns, Func<int, Node> gifts)
    {
        _string = Add(new Painting(PaintString) { Fills = true, Line = 2.4f });
        _lanterns = [.. Enumerable.Range(0, lanterns).Select(i => Add(new Lantern(i)))];
        _gifts = [.. Enumerable.Range(0, lanterns).Select(i => Add(gifts(i)))];
    }

    /// <summary>Another lantern has been lit before the player's eyes.</summary>
    public event Action? Lit;

    /// <summary>When all begin anew, they go out one after another from the right.</summary>
    public void Show(int lantern, string goal, bool isLit)
    {
        var one = _lanterns[lantern];
        one.Goal = goal;
        if (isLit && !one.IsLit && one.IsLive) Lit?.Invoke();
        one.Show(isLit, SecondsToDark * (_lanterns.Length - 1 - lantern) / _lanterns.Length);
        int lit = _lanterns.Count(static one => one.IsLit);
        if (lit == _lit) return;
        _lit = lit;
        _string.PaintAnew();
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        for (int i = 0; i < _lanterns.Length; i++)
        {
            float x = room.Width * (i + .5f) / _lanterns.Length, y = Hangs(x, room.Width);
            var gifts = _gifts[i].Measure(room.Size);
            _lanterns[i].Arrange(x - _lanterns[i].Width / 2, y, _lanterns[i].Width, _lanterns[i].Height);
            _gifts[i].Arrange(x - gifts.Width / 2, y + Below, gifts.Width, gifts.Height);
        }
    }

    /// <summary>How low the string is there.</summary>
    static float Hangs(float x, float width) => Ends + Deep * (1 - MathF.Pow(2 * x / width - 1, 2));

    void PaintString(Ink ink, SKSize size)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(0, Hangs(0, size.Width));
        for (float x = 40; x < size.Width + 40; x += 40) outline.LineTo(x, Hangs(x, size.Width));
        using var line = outline.Detach();
        ink.Canvas.DrawPath(line, Pens.Stroke(Style.PlumDeep, 9));
        ink.Canvas.DrawPath(line, Pens.Stroke(Style.Bronze.Lit(.4f), 4));
        ink.Relief = 3;
        for (int gap = 0; gap <= _lanterns.Length; gap++)
            for (int flag = -1; flag <= 1; flag++) PaintFlag(ink, size.Width, gap, flag);
    }

    void PaintFlag(Ink ink, float width, int gap, int flag)
    {
        float x = width * gap / _lanterns.Length + flag * BetweenFlags, half = FlagWidth / 2;
        var color = Colours[(gap * 3 + flag + 1) % Colours.Length];
        if (gap > _lit) color = Colors.Mix(color, Style.Plum, .55f);
        ink.At(x, Hangs(x, width), 0, 1, () => ink.Shape(FormattableString.Invariant($"M{-half},0 L{half},0 L0,{FlagWidth}Z"), color));
    }
}
