using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Stands where no heroine has been chosen yet: a shadow with a question on it.</summary>
public static class Stranger
{
    /// <summary>The number under which her pictures are asked for.</summary>
    public const int Number = 999;

    static readonly SKColor Shadow = Colors.Hex(0x5A4470), Light = Colors.Hex(0xFFE9B0);

    /// <param name="question">Where the sign stands, in the picture's units, and how large.</param>
    public static Picture Of(Picture heroine, SKPoint question, float size) => heroine with
    {
        Paint = canvas =>
        {
            using var shade = SKColorFilter.CreateBlendMode(Shadow, SKBlendMode.SrcIn);
            using var paint = new SKPaint { ColorFilter = shade };
            canvas.SaveLayer(heroine.Box, paint);
            heroine.Paint(canvas);
            canvas.Restore();
            using var sign = Lettering.Path("?", 4);
            var ink = new Ink(canvas) { Line = 1.2f, Relief = 1 };
            ink.At(question.X, question.Y, 0, size, () => ink.Shape(sign, Light));
        },
    };
}
