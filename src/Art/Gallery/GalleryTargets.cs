using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Monsters;

namespace Tarnwick.Art.Gallery;

/// <summary>Who flies over the toy sea, in a few still pictures each: many move at once.</summary>
public static class GalleryTargets
{
    /// <summary>Pictures of one flap of the wings, and how long that takes.</summary>
    public const int Frames = 8;
    public const float Seconds = 1.848f;

    const string Bat = "Sprites/Enemy/forest/9", Chick = "Sprites/Enemy/sweets/8";
    const float BoardSize = 47;

    static readonly IFigureBook Monsters = new MonsterPictures();
    static readonly SKColor Wood = Colors.Hex(0xE9B077), Red = Colors.Hex(0xEE4B5E), White = Colors.Hex(0xFFF8EA), Purple = Colors.Hex(0x7C58C0);
    static readonly SKRect Box = new(-150, -130, 150, 130);

    /// <summary>A bat that holds a board before itself.</summary>
    public static Picture Flying(int frame, bool toRight) => Made(ink =>
    {
        Put(ink.Canvas, Bat, "idle", frame * Seconds / Frames, 66, .92f, toRight);
        PaintBoard(ink, 26);
        foreach (float side in (ReadOnlySpan<float>)[-40, 40]) ink.Oval(side, -4, 10, 9, Purple);
    });

    /// <summary>It has lost its board.</summary>
    public static Picture Beaten { get; } = Made(static ink => Put(ink.Canvas, Bat, "hit", .05f, 56, .92f, false));

    /// <summary>Half a board, with its broken edge.</summary>
    public static Picture Half(bool left) => Made(ink =>
    {
        ink.Canvas.Save();
        using var piece = SKPath.ParseSvgPathData(left
            ? "M-80,-80 L6,-80 L-8,-40 L8,-12 L-8,18 L6,48 L-2,80 L-80,80Z"
            : "M80,-80 L6,-80 L-8,-40 L8,-12 L-8,18 L6,48 L-2,80 L80,80Z");
        ink.Canvas.ClipPath(piece, antialias: true);
        PaintBoard(ink, 0);
        ink.Stroke("M-3,-42 L8,-12 L-8,18 L4,42", Colors.Hex(0x6A3A34), 7);
        ink.Canvas.Restore();
    });

    /// <summary>A chick on a heart-shaped balloon.</summary>
    public static Picture Floating(int frame, bool toRight) => Made(ink =>
    {
        ink.Stroke("M0,-12 Q6,20 0,46", SKColors.White, 3);
        PaintBalloon(ink);
        Put(ink.Canvas, Chick, "idle", frame * Seconds / Frames, 112, .5f, toRight);
    });

    /// <summary>Its balloon is gone.</summary>
    public static Picture Dropped { get; } = Made(static ink => Put(ink.Canvas, Chick, "hit", .05f, 112, .5f, false));

    /// <summary>What flies apart where a cork hits.</summary>
    public static Picture Crash { get; } = Made(static ink =>
    {
        ink.FlatMark(Marks.Spikes(12, 15, 9), 0, 0, 8f, Colors.Hex(0xFFD15C, 235));
        ink.FlatMark(Marks.Spikes(12, 15, 8), 0, 0, 6f, Colors.Hex(0xFFF8DC));
    });

    public static void PaintBoard(Ink ink, float y)
    {
        ink.Oval(0, y, BoardSize, BoardSize, Wood);
        foreach (var (share, color) in new[] { (.82f, Red), (.6f, White), (.38f, Red), (.15f, White) }) ink.Dot(0, y, BoardSize * share, BoardSize * share, color);
    }

    public static void PaintBalloon(Ink ink)
    {
        ink.Shape("M0,-12 C-78,-58 -52,-124 0,-88 C52,-124 78,-58 0,-12Z", Colors.Hex(0xFF8FB4));
        ink.Dot(-26, -80, 11, 8, Colors.Hex(0xFFFFFF, 190));
    }

    static Picture Made(Action<Ink> paint) => new(Box, SKPoint.Empty, canvas => paint(new Ink(canvas) { Line = 4, Relief = 6 }));

    static void Put(SKCanvas canvas, string monster, string motion, float seconds, float feet, float size, bool toRight)
    {
        canvas.Save();
        canvas.Translate(0, feet);
        canvas.Scale(toRight ? -size : size, size);
        FigureFilm.Paint(canvas, Monsters.Find(monster)!, motion, seconds);
        canvas.Restore();
    }
}
