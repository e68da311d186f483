/*
 * Paints a cart with goods and the ram that pulls it, as single moments of a motion, and a wheel
 * apart from them. Walking and Waiting turn the number of a frame into seconds and leave the
 * painting to Pulled; Spokes is made once and kept. A pulled picture has no wheels: Spokes is
 * drawn around its own 0, 0, and AxleX and AxleY give its place on the cart.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Monsters;

namespace Tarnwick.Art.Trading;

/// <summary>A sleepy ram brings the goods of the day. It walks to the right; its wheels turn around 0, 0 of their picture.</summary>
public static class TradingCart
{
    /// <summary>Pictures of one of its hops, and how long that takes.</summary>
    public const int Frames = 8;
    public const float Seconds = .9f;

    /// <summary>How long one breath takes while it waits.</summary>
    public const float WaitingSeconds = 1.848f;

    /// <summary>Where the axle is.</summary>
    public const float AxleX = -6, AxleY = -4, WheelRadius = 36;

    const string Ram = "Sprites/Enemy/field/6";

    static readonly IFigureBook Monsters = new MonsterPictures();
    static readonly SKColor Wood = Colors.Hex(0xC8864E), Dark = Colors.Hex(0x8C5432), Cloth = Colors.Hex(0xFFF3DC), Red = Colors.Hex(0xF4697A);

    /// <summary>
    /// Frame 3 shows the motion at 3 * .9 / 8 = .3375 seconds.
    /// </summary>
    public static Picture Walking(int frame) => Pulled("walk", frame * Seconds / Frames);
    public static Picture Waiting(int frame) => Pulled("idle", frame * WaitingSeconds / Frames);

    public static Picture Spokes { get; } = Made(static ink =>
    {
        ink.Oval(0, 0, WheelRadius, WheelRadius, Dark);
        ink.Dot(0, 0, WheelRadius - 9, WheelRadius - 9, Cloth.Shaded(.12f));
        // Each stroke crosses the whole wheel, so four of them, 45 degrees apart, make eight
        // spokes.
        for (int i = 0; i < 4; i++) ink.At(0, 0, i * 45, 1, () => ink.Stroke("M-26,0 L26,0", Wood, 7));
        ink.Oval(0, 0, 8, 8, Wood.Lit(.2f));
    });

    static Picture Pulled(string motion, float seconds) => Made(ink =>
    {
        // The ram is mirrored, its x becomes 220 - x; Restore ends that before the cart is drawn.
        ink.Canvas.Save();
        ink.Canvas.Translate(220, 34);
        ink.Canvas.Scale(-1, 1);
        FigureFilm.Paint(ink.Canvas, Monsters.Find(Ram)!, motion, seconds);
        ink.Canvas.Restore();
        ink.Stroke("M96,-34 L196,-30", Dark, 10);
        // The goods come before the box, which then hides whatever of them reaches below its rim.
        Put(ink, "itemimg0_0", -74, -92, .9f);
        Put(ink, "itemimg2_4", 66, -100, .9f);
        Put(ink, "itemimg0_1", 20, -88, .9f);
        Put(ink, "itemimg1_4", -26, -92, .9f);
        ink.Shape("M-112,-74 L104,-74 L92,-16 L-100,-16Z", Wood);
        ink.Stroke("M-104,-46 L98,-46", Dark, 4);
        ink.Shape("M-118,-82 L110,-82 L110,-66 L-118,-66Z", Wood.Lit(.2f));
        ink.Shape("M-116,-20 L-108,-140 L-104,-140 L-100,-20Z", Dark);
        ink.Shape("M-104,-140 L-50,-126 L-102,-108Z", Red);
    });

    static Picture Made(Action<Ink> paint) => new(new(-130, -200, 400, 60), SKPoint.Empty, canvas => paint(new Ink(canvas) { Line = 4, Relief = 6 }));

    static void Put(Ink ink, string good, float x, float y, float size) => ink.At(x, y, 0, size, () => new IconPictures().Find(good)!.Paint(ink.Canvas));
}
