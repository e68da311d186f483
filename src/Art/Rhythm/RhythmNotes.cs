/*
 * Makes the pictures of the notes, of the burst where one is hit and of the singers' songs. Left,
 * Right and Gold are made once and share the frame and pen that Note gives them; Burst and Song
 * make a new picture at each call, from a frame or a number counted from 0.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Rhythm;

/// <summary>What comes down the road, and what flies up where it was hit.</summary>
public static class RhythmNotes
{
    /// <summary>Pictures of a burst of light, one after the other.</summary>
    public const int BurstFrames = 6;

    /// <summary>Round to the left, pointed to the right: the colour isn't all that tells them apart.</summary>
    public static Picture Left { get; } = Note(static ink =>
    {
        ink.Oval(0, -14, 80, 46, RhythmRoad.Blue);
        ink.At(0, -14, 0, 1.35f, () => PaintArrow(ink, -1, SKColors.White));
    });

    public static Picture Right { get; } = Note(static ink =>
    {
        ink.Shape("M0,-66 L92,-14 L0,38 L-92,-14Z", RhythmRoad.Pink);
        ink.At(0, -14, 0, 1.35f, () => PaintArrow(ink, 1, SKColors.White));
    });

    public static Picture Gold { get; } = Note(static ink =>
    {
        ink.Canvas.Scale(1.2f, 1);
        ink.Canvas.Translate(0, -14);
        // Lines grow with the canvas, so the next line sets them small: 1.3 * 4 = 5.2 and 1.8 * 4
        // = 7.2, close to the 5 and 8 of the other notes.
        ink.Canvas.Scale(4);
        (ink.Line, ink.Relief) = (1.3f, 1.8f);
        ink.Shape(Marks.Star, RhythmRoad.Gold);
    });

    /// <summary>A ring that grows, and stars that leave it.</summary>
    public static Picture Burst(int frame, SKColor color) => Picture.Around(480, 380, canvas =>
    {
        var ink = new Ink(canvas) { Line = 3, Relief = 3 };
        // The middle of each frame's share of time, so age runs from .08 to .92 and neither end is
        // reached. The root makes the ring grow fast at first, from .83 to 1.37.
        float age = (frame + .5f) / BurstFrames, grown = .6f + .8f * MathF.Sqrt(age);
        byte left = (byte)(255 * (1 - age * age));
        ink.Canvas.Scale(1, .68f);
        ink.Glow(0, 0, 190 * grown, color.Lit(.6f).WithAlpha((byte)(left * .8f)));
        canvas.DrawCircle(0, 0, 122 * grown, Pens.Stroke(SKColors.White.WithAlpha(left), 9 * (1 - age) + 2));
        canvas.DrawCircle(0, 0, 150 * grown, Pens.Stroke(color.Lit(.6f).WithAlpha((byte)(left * .6f)), 6 * (1 - age) + 1));
        // Undoes the flattening that lays glow and rings on the road. The stars keep their shape,
        // and only their paths are flattened, by .72 below.
        ink.Canvas.Scale(1, 1 / .68f);
        for (int i = 0; i < 7; i++)
        {
            // Every second star is turned on by .3 of a step, so that the seven don't stand
            // evenly.
            float angle = MathF.Tau * (i + .3f * (i % 2)) / 7, away = 70 + 130 * MathF.Sqrt(age);
            float x = MathF.Cos(angle) * away, y = MathF.Sin(angle) * away * .72f - 20 * age;
            ink.Mark(Marks.Star, x, y, (1.5f - .4f * (i % 3)) * (1.1f - age), Colors.Hex(0xFFE27A), i * 40 + age * 90);
        }
    });

    /// <summary>What a singer sends into the sky.</summary>
    public static Picture Song(int number) => Picture.Around(90, 90, canvas =>
        new Ink(canvas) { Line = 4, Relief = 4 }.Mark(Marks.Note, 0, 0, 2.2f, Songs[number], number * 14 - 14));

    static readonly SKColor[] Songs = [Colors.Hex(0xBFEBFF), Colors.Hex(0xFFE9A8), Colors.Hex(0xFFC0D8)];

    public static int SongCount => Songs.Length;

    /// <summary>
    /// Points right for side 1 and left for -1, which mirrors the canvas. The stage's podiums use
    /// it too.
    /// </summary>
    public static void PaintArrow(Ink ink, int side, SKColor color)
    {
        ink.Canvas.Save();
        ink.Canvas.Scale(side, .85f);
        ink.Patch("M-24,-9 L2,-9 L2,-24 L28,0 L2,24 L2,9 L-24,9Z", color);
        ink.Canvas.Restore();
    }

    static Picture Note(Action<Ink> paint) => new(new(-104, -80, 104, 56), SKPoint.Empty, canvas => paint(new Ink(canvas) { Line = 5, Relief = 8 }));
}
