using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>Where things lie on a wheel with so many fields, the first one at its top.</summary>
sealed class WheelShape(int fields)
{
    public const float Across = 770, Middle = Across / 2, Rim = 374, Fields = 325, Lamps = 350, Bulb = 13;

    /// <summary>A lamp without light.</summary>
    public static readonly SKColor Glass = Colors.Hex(0xB58A62);

    /// <param name="place">Of a field; a half is the edge after it.</param>
    public SKPoint Point(float place, float reach)
    {
        float angle = MathF.Tau * place / fields - MathF.PI / 2;
        return new(Middle + reach * MathF.Cos(angle), Middle + reach * MathF.Sin(angle));
    }

    public SKPath Field(int field)
    {
        float each = 360f / fields;
        var path = new SKPathBuilder();
        path.MoveTo(Middle, Middle);
        path.ArcTo(SKRect.Create(Middle - Fields, Middle - Fields, 2 * Fields, 2 * Fields), (field - .5f) * each - 90, each, false);
        path.Close();
        return path.Detach();
    }

    /// <param name="colors">From the middle outwards.</param>
    public void PaintField(SKCanvas canvas, int field, SKColor[] colors)
    {
        using var shape = Field(field);
        Radiance.Fill(canvas, shape, new(Middle, Middle), Fields, colors, [.2f, .7f, 1]);
        canvas.DrawPath(shape, Pens.Stroke(Style.PlumDeep, 5));
    }

    public static void PaintLamp(SKCanvas canvas, SKPoint at, float radius, SKColor color)
    {
        canvas.DrawCircle(at, radius + 3, Pens.Fill(Style.PlumDeep));
        canvas.DrawCircle(at, radius, Pens.Fill(color));
        canvas.DrawCircle(at.X - radius * .25f, at.Y - radius * .35f, radius * .3f, Pens.Fill(SKColors.White.WithAlpha(190)));
    }
}
