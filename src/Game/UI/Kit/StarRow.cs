namespace Tarnwick.Game.UI;

/// <summary>Five stars; past the fifth a second colour goes over the first.</summary>
public sealed class StarRow : Control
{
    const int Count = 5;

    public StarRow() => Width = 92;

    public int Lit { get; set => Show(ref field, value); }

    protected override SKRect Painted => SKRect.Inflate(Bounds, 3, 3);

    protected override void Paint(SKCanvas canvas)
    {
        float each = Size.Width / Count;
        for (int i = 0; i < Count; i++)
            DrawStar(canvas, each * (i + .5f), Size.Height / 2, Math.Min(each, Size.Height) * .56f, ColorOf(i));
    }

    SKColor ColorOf(int star)
    {
        if (star >= Lit) return Style.Plum;
        return Lit - Count > star ? Style.Coral : Style.StarLit;
    }

    static void DrawStar(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var star = Star(x, y, radius);
        canvas.DrawPath(star, Pens.Stroke(Style.PlumDeep, 3));
        canvas.DrawPath(star, Pens.Fill(color));
    }

    public static SKPath Star(float x, float y, float radius)
    {
        var builder = new SKPathBuilder();
        for (int i = 0; i < 10; i++)
        {
            float reach = i % 2 == 0 ? radius : radius * .5f, angle = MathF.PI * (i / 5f - .5f);
            var corner = new SKPoint(x + reach * MathF.Cos(angle), y + reach * MathF.Sin(angle));
            if (i == 0) builder.MoveTo(corner);
            else builder.LineTo(corner);
        }
        builder.Close();
        return builder.Detach();
    }
}
