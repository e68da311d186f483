using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>A number that is a picture of its own: the sum of a game or a fight. It stands around its middle.</summary>
public sealed class BigNumber(float size) : Control
{
    const float Capital = 27, Weight = 6, Edge = 5.2f, Gap = 3;

    static readonly SKColor Top = Colors.Hex(0xFFD05A), Bottom = Colors.Hex(0xFF5E78), Around = Colors.Hex(0x5A1E58);

    /// <summary>The height of its digits.</summary>
    public float Capitals { get; set => Show(ref field, value); } = size;

    public long Number { get; set => Show(ref field, value); }

    protected override SKRect Painted => SKRect.Inflate(Bounds, Capitals, Capitals);

    protected override void Paint(SKCanvas canvas)
    {
        using var digits = Lettering.Path($"{Number}", Weight, Gap);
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
}
