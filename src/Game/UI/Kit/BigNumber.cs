using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>A number that is a picture of its own: the sum of a game or a fight. It stands around its middle.</summary>
public sealed class BigNumber(float size) : Control
{
    const float Capital = 27, Weight = 6, Edge = 5.2f, Gap = 3;

    /// <summary>A unit that isn't a letter: its size beside the digits, how far it stands from them and how low.</summary>
    const float UnitSize = 28, UnitGap = 5, UnitDown = 10.5f;

    /// <summary>The height of its digits.</summary>
    public float Capitals { get; set => Show(ref field, value); } = size;

    public SKColor Top { get; init; } = Colors.Hex(0xFFD05A);

    public SKColor Bottom { get; init; } = Colors.Hex(0xFF5E78);

    public SKColor Around { get; init; } = Colors.Hex(0x5A1E58);

    /// <summary>Digits, and a unit behind them if it has one.</summary>
    public string Text { get; set => Show(ref field, value); } = "0";

    public long Number { set => Text = Words.Whole(value); }

    /// <summary>It may be wider than its box: no digit is wider than high.</summary>
    protected override SKRect Painted => SKRect.Inflate(Bounds, Capitals * (Text.Length + 1) / 2, Capitals);

    protected override void Paint(SKCanvas canvas)
    {
        using var digits = Write();
        canvas.Save();
        canvas.Translate(Size.Width / 2, Size.Height / 2);
        canvas.Scale(Capitals / Capital);
        canvas.Translate(0, 1.6f);
        canvas.DrawPath(digits, Pens.Stroke(Around, Edge));
        canvas.Translate(0, -1.6f);
        canvas.DrawPath(digits, Pens.Stroke(Around, Edge));
        canvas.DrawPath(digits, Pens.Ramp(Top, Bottom, -12, 12));
        canvas.Restore();
    }

    SKPath Write()
    {
        int letters = Text.TakeWhile(Lettering.Has).Count();
        var digits = Lettering.Path(Text[..letters], Weight, Gap);
        if (letters == Text.Length) return digits;
        using var unit = WordShape.Of(Text[letters..], UnitSize, Scene.Terms.Language);
        var (left, right) = (digits.TightBounds, unit.TightBounds);
        float middle = (left.Width + UnitGap + right.Width) / 2;
        var both = new SKPathBuilder();
        both.AddPath(digits, -middle - left.Left, 0);
        both.AddPath(unit, middle - right.Right, UnitDown);
        digits.Dispose();
        return both.Detach();
    }
}
