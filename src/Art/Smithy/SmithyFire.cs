/*
 * Draws one frame of a fire made of six copies of the same tongue, the darker ones behind and the
 * lighter ones in front. Each copy sways and stretches by the frame's share of a full turn, so
 * frame 7 leads smoothly back to 0.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Smithy;

/// <summary>The fire in the hearth, picture by picture. It burns upwards from 0, 0.</summary>
public static class SmithyFire
{
    public const int Frames = 8;

    const string Tongue = "M0,0 C-60,-6 -54,-62 -22,-92 C-20,-72 -8,-66 -4,-76 C-8,-110 8,-132 22,-148 C18,-108 56,-84 50,-40 C46,-10 24,0 0,0Z";

    static readonly (float X, float Size, SKColor Color)[] Tongues =
    [
        (-62, 1, Colors.Hex(0xFF6A3C)), (66, 1.1f, Colors.Hex(0xFF6A3C)), (0, 1.5f, Colors.Hex(0xFF8A3C)),
        (-32, .85f, Colors.Hex(0xFFC84A)), (36, .9f, Colors.Hex(0xFFC84A)), (4, .8f, Colors.Hex(0xFFF3B0)),
    ];

    public static Picture Burning(int frame) => new(new(-190, -270, 190, 20), SKPoint.Empty, canvas =>
    {
        var ink = new Ink(canvas) { Line = 0, Relief = 6 };
        for (int i = 0; i < Tongues.Length; i++)
        {
            var (x, size, color) = Tongues[i];
            // The cast keeps the share from being rounded down to 0. The .37 puts each tongue at
            // another point of the turn.
            float turn = MathF.Tau * (frame / (float)Frames + i * .37f);
            canvas.Save();
            canvas.Translate(x, 0);
            // Skewing from 0 leaves the foot in place and moves the tip most.
            canvas.Skew(-.09f * MathF.Sin(turn), 0);
            canvas.Scale(size * (1 + .04f * MathF.Cos(turn)), size * (1 + .11f * MathF.Sin(turn + i)));
            ink.Shape(Tongue, color);
            canvas.Restore();
        }
    });
}
