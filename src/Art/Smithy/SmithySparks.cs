using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Smithy;

/// <summary>The flash where the hammer falls.</summary>
public static class SmithySparks
{
    public const int Frames = 5;

    public static Picture Flash(int frame) => Picture.Around(700, 640, canvas =>
    {
        var ink = new Ink(canvas) { Line = 0 };
        float age = frame / (float)Frames, grown = .8f + .3f * MathF.Sqrt(age);
        byte left = (byte)(255 * (1 - age * age));
        ink.Glow(0, 0, 310, Colors.Hex(0xFFE9A0, (byte)(left * .9f)));
        ink.FlatMark(Marks.Spikes(14, 15, 8.4f), 0, 0, 17 * grown, Colors.Hex(0xFFB02E, left), 8 + frame * 3);
        ink.FlatMark(Marks.Spikes(14, 15, 7.4f), 0, 0, 12 * grown, Colors.Hex(0xFFE27A, left), 8 - frame * 2);
        ink.FlatMark(Marks.Spikes(14, 15, 7.4f), 0, 0, 8 * grown * (1 - .5f * age), Colors.Hex(0xFFFBE6, left), 20);
    });

    /// <summary>The iron was hit beside its middle.</summary>
    public static Picture Puff(int frame) => Picture.Around(360, 260, canvas =>
    {
        var ink = new Ink(canvas) { Line = 0 };
        float age = frame / (float)Frames;
        for (int i = 0; i < 6; i++)
        {
            float angle = MathF.PI * (1 + (i + .5f) / 6), away = 40 + 90 * MathF.Sqrt(age), radius = 34 * (1 - .5f * age);
            ink.Dot(MathF.Cos(angle) * away, MathF.Sin(angle) * away * .6f, radius, radius, Colors.Hex(0xB9A6C4, (byte)(190 * (1 - age))));
        }
    });
}
