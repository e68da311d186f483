/*
 * Builds sweets and cakes as scenery, tinting fixed candy hues with the caller's color. Both
 * lollipops go through Sweet and differ in hue alone, while CakeCastle stacks tiers and has Icing
 * dress each one. Sauce, cream and candles rely on being painted after what they lie on. Cane is
 * the exception in technique, as it changes a pen for its stripes and sets it back afterwards.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops.Scenery;

/// <summary>A land from the baker's shop.</summary>
public static class Treats
{
    static readonly SKColor Cream = Colors.Hex(0xFFF8EC), Rose = Colors.Hex(0xFF94B8), Mint = Colors.Hex(0x94E4CC), Cocoa = Colors.Hex(0x9A6450);

    public static void Lollipop(Ink ink, SKColor color) => Sweet(ink, Colors.Mix(color, Rose, .8f));

    public static void MintLollipop(Ink ink, SKColor color) => Sweet(ink, Colors.Mix(color, Mint, .8f));

    static void Sweet(Ink ink, SKColor candy)
    {
        ink.Shape("M-7,8 L-6,-110 L6,-110 L7,8Z", Cream);
        // The disc's lower edge is at -156 + 60 = -96, so it covers the top 14 units of the stick,
        // which ends at -110.
        ink.Oval(0, -156, 60, 60, candy);
        ink.Stroke("M0,-156 C8,-170 26,-158 20,-142 C10,-122 -28,-128 -30,-158 C-30,-190 18,-198 38,-172 C50,-152 46,-132 36,-120", Cream.WithAlpha(220), 11);
    }

    public static void Cane(Ink ink, SKColor color)
    {
        var red = Colors.Mix(color, Colors.Hex(0xF0506A), .84f);
        const string Bow = "M0,8 L0,-130 C0,-186 62,-186 62,-134";
        // The same curve is stroked twice, 27 wide and then 23, which leaves an outline of two
        // units on each side.
        ink.Stroke(Bow, red.Shaded(.2f), 27);
        ink.Stroke(Bow, Cream, 23);
        using var path = SKPath.ParseSvgPathData(Bow);
        using var stripes = SKPathEffect.CreateDash([13, 17], 0);
        var pen = Pens.Stroke(red, 23);
        // Dashes are 13 long with gaps of 17. Round caps would add 11.5 at both ends of each dash,
        // 23 in all, and close the gaps.
        pen.StrokeCap = SKStrokeCap.Butt;
        pen.PathEffect = stripes;
        ink.Canvas.DrawPath(path, pen);
        // The dash effect is disposed when the method returns, so the pen must let go of it after
        // drawing. The round cap is restored too, in case Pens hands out the same paint again.
        pen.PathEffect = null;
        pen.StrokeCap = SKStrokeCap.Round;
    }

    public static void Pudding(Ink ink, SKColor color)
    {
        var body = Colors.Mix(color, Colors.Hex(0xFFE0A0), .7f);
        ink.Patch("M-190,20 C-180,-60 -150,-140 -120,-170 L120,-170 C150,-140 180,-60 190,20Z", body);
        ink.Patch("M-140,-150 C-130,-196 130,-196 140,-150 C150,-120 132,-90 116,-112 C100,-130 92,-70 70,-74 C48,-80 60,-124 34,-120 C12,-116 14,-50 -10,-54 C-34,-58 -20,-116 -46,-118 C-70,-118 -62,-84 -84,-86 C-104,-90 -96,-128 -112,-120 C-130,-108 -148,-124 -140,-150Z", Colors.Mix(color, Cocoa, .72f));
        ink.Dot(0, -206, 28, 28, Colors.Hex(0xF0506A));
        ink.Dot(-9, -215, 8, 7, SKColors.White.WithAlpha(180));
        // Comes after the cherry, so that the cream laps over its lower part.
        ink.Patch("M-60,-180 C-66,-206 -20,-204 0,-192 C20,-204 66,-206 60,-180Z", Cream);
    }

    public static void CakeCastle(Ink ink, SKColor color)
    {
        var sponge = Colors.Mix(color, Colors.Hex(0xFFD9A8), .7f);
        (float Width, float Foot, float Top)[] tiers = [(190, 20, -80), (132, -80, -170), (78, -170, -246)];
        // Works from the bottom up, each foot equal to the top before it (-80, then -170). A
        // higher tier thereby covers the icing and cherries behind it: of the lowest row's seven
        // cherries only those at x = -164 and 148 stay visible.
        foreach (var (width, foot, top) in tiers)
        {
            ink.Patch($"M{-width},{foot} L{-width},{top} L{width},{top} L{width},{foot}Z", sponge);
            ink.Patch($"M{-width},{foot - 34} L{width},{foot - 34} L{width},{foot - 18} L{-width},{foot - 18}Z", Colors.Mix(color, Rose, .75f));
            Icing(ink, width + 8, top);
            for (float x = -width + 26; x < width - 10; x += 52) ink.Dot(x, top - 12, 13, 13, Colors.Hex(0xF0607E));
        }
        for (int i = -1; i <= 1; i++)
        {
            ink.Shape($"M{i * 44 - 6},-246 L{i * 44 - 6},-296 L{i * 44 + 6},-296 L{i * 44 + 6},-246Z", i == 0 ? Mint : Rose);
            // The glow goes before the flame and is centred at -312, inside the flame's span from
            // -332 to -298.
            ink.Glow(i * 44, -312, 40, Colors.Hex(0xFFE08A, 190));
            ink.Patch($"M{i * 44},-332 C{i * 44 + 14},-312 {i * 44 + 8},-298 {i * 44},-298 C{i * 44 - 8},-298 {i * 44 - 14},-312 {i * 44},-332Z", Colors.Hex(0xFFC24A));
        }
        ink.Patch("M-26,20 L-26,-26 C-26,-56 26,-56 26,-26 L26,20Z", Colors.Mix(color, Cocoa, .8f));
    }

    static void Icing(Ink ink, float width, float top)
    {
        ink.Patch($"M{-width},{top - 12} L{width},{top - 12} L{width},{top + 10} L{-width},{top + 10}Z", Cream);
        // Drips are 22 wide in steps of 26, leaving gaps of 4. Their length comes from x and stays
        // from 20 to just under 44: at width 198 the first, x = -186, gets 20 + 1302 % 24 = 26 and
        // the next 36.
        for (float x = -width + 12; x < width; x += 26) ink.Canvas.DrawRoundRect(x - 11, top, 22, 20 + MathF.Abs(x * 7) % 24, 11, 11, Pens.Fill(Cream));
    }

    public static void IceMountain(Ink ink, SKColor color)
    {
        ink.At(44, -180, 24, 1, () => ink.Patch("M-16,0 L-16,-140 L16,-140 L16,0Z", Colors.Mix(color, Cocoa, .7f)));
        (float X, float Y, float Size, SKColor Color)[] scoops = [(-96, -30, 1.1f, Mint), (100, -24, 1.05f, Colors.Hex(0xFFE6A0)), (0, -120, 1.3f, Rose)];
        // The table lists the two lower scoops first, so the one on top overlaps them; all three
        // hide the foot of the wafer drawn before.
        foreach (var (x, y, size, scoop) in scoops)
            ink.At(x, y, 0, size, () => ink.Patch("M-100,40 C-124,20 -104,-4 -92,-8 C-92,-110 92,-110 92,-8 C104,-4 124,20 100,40 C84,56 68,30 50,44 C32,56 16,34 0,46 C-18,56 -34,32 -52,46 C-70,56 -84,52 -100,40Z", Colors.Mix(color, scoop, .76f)));
    }

    /// <summary>A dollop of strawberry cream.</summary>
    public static void Swirl(Ink ink, SKColor color)
    {
        var cream = Colors.Mix(color, Colors.Hex(0xFFD2DE), .74f);
        ink.Shape("M-76,10 C-100,-16 -74,-38 -60,-38 C-70,-62 -40,-78 -32,-76 C-34,-100 -14,-112 0,-114 C14,-112 38,-98 34,-76 C58,-74 66,-54 58,-38 C84,-34 94,-10 76,10Z", cream);
        ink.Stroke("M-56,-30 Q0,-10 56,-32 M-32,-68 Q2,-52 32,-70", Colors.Hex(0xF49AB6).WithAlpha(170), 6);
        ink.Dot(0, -124, 17, 17, Colors.Hex(0xF0506A));
        ink.Dot(-6, -130, 5, 4, SKColors.White.WithAlpha(190));
    }
}
