using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>
/// The light on the wheel: one field shines, its lamp too, and those behind it still glow. Each part is painted once and
/// then only shown or moved, since the light runs many fields a second.
/// </summary>
sealed class WheelLight : Node
{
    /// <summary>How brightly the lamps shine, from the present one back.</summary>
    static readonly float[] Afterglow = [1, .6f, .3f];

    readonly WheelShape _shape;
    readonly LitField[] _fields;
    readonly Lamp[] _lamps;

    public WheelLight(WheelShape shape, IReadOnlyList<SKColor> colors)
    {
        Fills = true;
        _shape = shape;
        _fields = [.. colors.Select((color, i) => Add(new LitField(shape, i, color)))];
        _lamps = [.. Afterglow.Select(light => Add(new Lamp(light)))];
    }

    public void Stand(int lit)
    {
        for (int i = 0; i < _fields.Length; i++) _fields[i].Alpha = i == lit ? 1 : 0;
        for (int behind = 0; behind < _lamps.Length; behind++)
        {
            var at = _shape.Point(lit - behind, WheelShape.Lamps);
            (_lamps[behind].X, _lamps[behind].Y) = (at.X, at.Y);
        }
    }

    sealed class LitField(WheelShape shape, int number, SKColor color) : Control
    {
        const float Edge = 10;

        protected override SKRect Painted
        {
            get
            {
                using var path = shape.Field(number);
                return SKRect.Inflate(path.TightBounds, Edge, Edge);
            }
        }

        protected override void Paint(SKCanvas canvas)
        {
            shape.PaintField(canvas, number, [SKColors.White, color.Lit(.55f), color.Lit(.2f)]);
            using var edge = shape.Field(number);
            canvas.DrawPath(edge, Pens.Stroke(Style.StarLit, Edge));
            canvas.DrawPath(edge, Pens.Stroke(SKColors.White, 3.5f));
        }
    }

    sealed class Lamp(float light) : Control
    {
        protected override SKRect Painted => new(-70, -70, 70, 70);

        protected override void Paint(SKCanvas canvas)
        {
            new Ink(canvas).Glow(0, 0, 56 * light + 12, Style.StarLit.Faded(light));
            WheelShape.PaintLamp(canvas, default, WheelShape.Bulb, Colors.Mix(WheelShape.Glass, Style.Glare, light));
        }
    }
}
