/*
 * Paints four waters seen from the shore and what belongs to them: small round views, the shade of
 * what swims below, and what drifts on top. Looks holds the colours of each water and, in Far, the
 * method that paints its sky and shore; Paint hands over to WaterLook, which calls Far after the
 * air and before haze and sea. A water is a number from 0 to 3, and Looks, Shadow and
 * PaintDrifting have to agree on it. Lens is the shape that waves, glints, clouds and reflections
 * share.
 */
using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Backdrops.Scenery;
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Waters;

/// <summary>The four waters, from their shore: garden ponds by day, tides under the moon, a lagoon of sweets, and the night without a ground.</summary>
public static class Waters
{
    public const float Horizon = 330, LightX = 905, LightY = 178;

    /// <summary>
    /// Has to stay above Rounds, whose initialiser counts the looks: static members are initialised
    /// in the order of the text.
    /// </summary>
    static readonly WaterLook[] Looks =
    [
        new([0x4FA8EC, 0x86CBF4, 0xCDEBF0, 0xFFF6D8], [0xD6F0D0, 0x86D0BC, 0x48A8A4, 0x2C7F8C, 0x215F78], 0xFFFBE6, 0x1E6A78, 0xC8F4E0, 0xFFF7D0) { Far = Ponds },
        new([0x141238, 0x2F2A72, 0x6F62B8, 0xC3B6EE], [0xB9B0EA, 0x7C79CE, 0x4650A6, 0x262F78, 0x1A1F58], 0xE6DEFF, 0x151A50, 0x9FA4F0, 0xEDE6FF) { Far = Tides },
        new([0xF08CC4, 0xFFB0D0, 0xFFD6D2, 0xFFF3CC], [0xFFEBDC, 0xB8F0E0, 0x74DAD4, 0x46B8CC, 0x3C8FBC], 0xFFF4E0, 0x3A96B8, 0xF0FFF4, 0xFFF4D8) { Far = Lagoon },
        new([0x07051A, 0x150D36, 0x321C5C, 0x5C3478], [0x5A3A80, 0x2E2058, 0x1A1440, 0x100C2C, 0x0A081E], 0x8C5AA0, 0x060416, 0x5C4AA0, 0x8CF4DC) { Far = Night },
    ];

    /// <param name="water">0 to 3, in the order in which they open.</param>
    public static void Paint(int water, SKCanvas canvas, SKSize size) => Looks[water].Paint(canvas, size);

    /// <summary>The heart of each water in a round of 64, for a place to choose.</summary>
    public static IReadOnlyList<Picture> Rounds { get; } =
        [.. Enumerable.Range(0, Looks.Length).Select(static water => new Picture(new(0, 0, 64, 64), SKPoint.Empty, canvas => PaintRound(water, canvas)))];

    static void PaintRound(int water, SKCanvas canvas)
    {
        const float Across = 560, Down = 500, Top = 74;
        canvas.Save();
        // 58 wide with a radius of 29, which makes it a circle. The clip is set before the scale,
        // hence in units of the round.
        using var round = new SKRoundRect(new SKRect(3, 3, 61, 61), 29);
        canvas.ClipRoundRect(round, antialias: true);
        canvas.Scale(64 / Down);
        // Shows x from 655 to 1155 and y from 74 to 574. The light comes to (905 - 655) * .128 =
        // 32, the middle, and the horizon to 256 * .128 = 32.8, about half way down.
        canvas.Translate(-LightX + Across / 2 - 30, -Top);
        Paint(water, canvas, new(LightX + Across, Top + Down + 60));
        canvas.Restore();
    }

    /// <summary>How what swims below shows: dark, and as a faint glow where the water itself is black.</summary>
    public static SKColor Shadow(int water) => water == Looks.Length - 1 ? Hex(0x8CF4DC, 70) : Colors.Ink.Shaded(.6f).WithAlpha(128);

    /// <summary>What drifts on it, around where it touches the water.</summary>
    public static void PaintDrifting(int water, Ink ink)
    {
        // The ink is the caller's, and both values stay at 0 afterwards.
        ink.Relief = 0;
        ink.Line = 0;
        // In the order of Looks; a number outside 0 to 3 throws.
        Action<Ink>[] drifting = [Lily, Lantern, Candle, Jelly];
        drifting[water](ink);
    }

    /// <summary>A glint or a wave: pointed at both ends.</summary>
    public static void Lens(SKCanvas canvas, float x, float y, float half, float high, SKColor color)
    {
        // A quadratic curve comes only half way to its control point, so high is the whole height
        // while half is half the width: 34 and 6 give a lens 68 wide and 6 high.
        var builder = new SKPathBuilder();
        builder.MoveTo(x - half, y);
        builder.QuadTo(x, y - high, x + half, y);
        builder.QuadTo(x, y + high, x - half, y);
        builder.Close();
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Fill(color));
    }

    static SKColor Hex(uint color, byte alpha = 255) => Colors.Hex(color, alpha);

    /// <summary>
    /// The ink comes with Line and Relief at 0, so sky and hills are flat. Relief goes up only for
    /// what stands on the shore, where later things cover earlier ones.
    /// </summary>
    static void Ponds(Ink ink, float width)
    {
        Sun(ink, 0xFFF3B0, 0xFFFDEE, 62);
        Clouds(ink, width, 0xFFFFFF, 170);
        Hills(ink, width, 0xB4DCB8, 0x7CBF86);
        ink.Relief = 4;
        Stand(ink, Trees.Willow, 560, .5f, 0x6FBE6A);
        Stand(ink, Buildings.Cottage, 1180, .42f, 0xE8B07A);
        Stand(ink, Trees.Round, 1268, .42f, 0x62B262);
        Stand(ink, Trees.Blossom, 1086, .4f, 0xF2A6C4);
        Stand(ink, Trees.Round, 1380, .5f, 0x54A65C);
        Stand(ink, Trees.Bush, 640, .5f, 0x7AC46A);
        Stand(ink, Trees.Tall, 60, .46f, 0x5CAE64);
        Stand(ink, Details.Reeds, 700, .7f, 0x6CA85A);
        Stand(ink, Details.Reeds, 1020, .6f, 0x6CA85A);
    }

    static void Tides(Ink ink, float width)
    {
        ink.At(0, -40, 0, .74f, () => new Sky(ink, Hex(0x6F62B8), Hex(0xC3B6EE), Hex(0xE9E4FF), 11).Stars());
        ink.Glow(LightX, LightY, 430, Hex(0xBFB4FF, 120));
        ink.Glow(LightX, LightY, 210, Hex(0xF4EEFF, 150));
        ink.Dot(LightX, LightY, 84, 84, Hex(0xFFFBEF));
        // Spots, placed from the middle of the moon. The lowest reaches 56 + 7 = 63, so they stay
        // inside its radius of 84.
        foreach (var (x, y, size) in new[] { (-28f, -18f, 17f), (26f, 24f, 22f), (22f, -38f, 9f), (-36f, 30f, 10f), (2f, 56f, 7f) })
            ink.Dot(LightX + x, LightY + y, size, size * .92f, Hex(0xE4DCF4));
        Clouds(ink, width, 0xE3DBFF, 110);
        Hills(ink, width, 0x8F86CF, 0x5A529E);
        // The -38 lifts it from the shore onto the slope of the near hill.
        Stand(ink, Trees.CliffPine, 92, .34f, 0x52498F, -38);
        Lighthouse(ink);
    }

    static void Lagoon(Ink ink, float width)
    {
        Sun(ink, 0xFFE0EC, 0xFFFFFF, 54);
        Clouds(ink, width, 0xFFF6FA, 190);
        ink.At(LightX + 20, Horizon, 0, .95f, () => Wonders.Rainbow(ink, Hex(0xFFC8DC)));
        Hills(ink, width, 0xF7B4D2, 0xEE94BE);
        ink.Relief = 4;
        Stand(ink, Treats.CakeCastle, 1240, .62f, 0xFFC0DC);
        Stand(ink, Treats.Lollipop, 1090, .42f, 0xFF9CC4);
        Stand(ink, Treats.MintLollipop, 1390, .52f, 0xA8E8D0);
        Stand(ink, Treats.Pudding, 640, .46f, 0xFFD890);
        Stand(ink, Treats.Cane, 566, .46f, 0xFF90B0);
        Stand(ink, Treats.Swirl, 80, .5f, 0xFFB8D8);
        Stand(ink, Treats.MintLollipop, 706, .32f, 0xA8E8D0);
    }

    static void Night(Ink ink, float width)
    {
        ink.At(0, -40, 0, .74f, () =>
        {
            var sky = new Sky(ink, Hex(0x321C5C), Hex(0x5C3478), Hex(0x9CF0E0), 23);
            sky.Stars();
            sky.Aurora();
        });
        ink.Glow(LightX, LightY, 260, Hex(0x58E8C8, 90));
        ink.Glow(LightX, LightY, 120, Hex(0xA8FFE8, 120));
        // A crescent from two arcs: three quarters of a circle of 60 around 0, 0, then back along
        // a circle of 47 that is shifted towards the gap. It is about 35 thick at its broadest.
        ink.At(LightX, LightY, -24, 1, () => ink.Patch("M0,-60 A60,60 0 1 0 60,0 A47,47 0 1 1 0,-60Z", Hex(0xD8FFF0)));
        Hills(ink, width, 0x3A2464, 0x241644);
        ink.Relief = 3;
        Stand(ink, Wonders.CurlTree, 600, .5f, 0x2E1C54);
        Stand(ink, Rocks.Crystals, 690, .42f, 0x6CE8D8);
        Stand(ink, Wonders.BigMushroom, 1130, .5f, 0x8C5CD0);
        Stand(ink, Rocks.Spike, 1240, .6f, 0x2A1A4E);
        Stand(ink, Ruins.BrokenTower, 1340, .5f, 0x3A2860);
        Stand(ink, Details.GlowCaps, 1060, .7f, 0x8CF4DC);
        Stand(ink, Rocks.Spike, 70, .6f, 0x2A1A4E);
    }

    /// <summary>
    /// From wide to narrow: a size of 62 gives a glow of 372, one of about 149, then the disc.
    /// </summary>
    static void Sun(Ink ink, uint light, uint heart, float size)
    {
        ink.Glow(LightX, LightY, size * 6, Hex(light, 150));
        ink.Glow(LightX, LightY, size * 2.4f, Hex(light, 190));
        ink.Dot(LightX, LightY, size, size, Hex(heart));
    }

    static void Clouds(Ink ink, float width, uint color, byte strength)
    {
        foreach (var (x, y, size) in new[] { (720f, 236f, 190f), (1010f, 222f, 150f), (1190f, 120f, 130f), (420f, 120f, 170f), (160f, 200f, 150f), (560f, 60f, 90f), (1500f, 210f, 200f), (2000f, 150f, 180f) })
        {
            // The left end of the cloud is x - size, so only clouds wholly beyond the right edge
            // are left out: at a width of 1465 the one at 1500 is painted, the one at 2000 is not.
            if (x - size > width) continue;
            Lens(ink.Canvas, x, y, size, 11, Hex(color, strength));
            Lens(ink.Canvas, x + size * .35f, y - 11, size * .55f, 8, Hex(color, strength));
            Lens(ink.Canvas, x - size * .4f, y + 9, size * .5f, 6, Hex(color, (byte)(strength * .8f)));
        }
    }

    /// <summary>Two rows at both sides; between them the sea is open.</summary>
    static void Hills(Ink ink, float width, uint far, uint near)
    {
        // The foot lies 6 below the horizon, and the sea, painted later, covers that strip, so no
        // gap shows.
        float end = width + 10, foot = Horizon + 6;
        // The left hills end at 350 and the right ones begin at 1080, which leaves the light at
        // 905 over open sea. The last curve on the right runs from 1350 to the width, so the
        // picture has to be wider than that.
        ink.Patch(FormattableString.Invariant($"M-10,{foot} L-10,238 C40,226 70,244 104,262 C150,250 190,270 226,296 C270,300 300,312 350,{foot}Z"), Hex(far));
        ink.Patch(FormattableString.Invariant($"M1080,{foot} C1130,306 1160,300 1200,272 C1250,236 1300,246 1350,232 C1420,214 1500,250 {end},220 L{end},{foot}Z"), Hex(far));
        ink.Patch(FormattableString.Invariant($"M-10,{foot} L-10,280 C40,272 90,288 130,304 C170,308 200,318 232,{foot}Z"), Hex(near));
        ink.Patch(FormattableString.Invariant($"M1190,{foot} C1230,312 1270,306 1310,286 C1360,270 1420,284 {end},262 L{end},{foot}Z"), Hex(near));
    }

    /// <summary>
    /// Here above is added to the horizon: 4 puts the foot below it, where the sea will cover it,
    /// and a negative value lifts the prop. In SeaFloor a positive one lifts.
    /// </summary>
    static void Stand(Ink ink, Prop prop, float x, float size, uint color, float above = 4) =>
        ink.At(x, Horizon + above, 0, size, () => prop(ink, Hex(color)));

    static void Lighthouse(Ink ink)
    {
        ink.Glow(1262, 196, 130, Hex(0xFFD98A, 130));
        ink.Patch("M1250,302 L1254,206 L1270,206 L1274,302Z", Hex(0xEDE6FF));
        ink.Patch("M1252,262 L1253,240 L1271,240 L1272,262Z M1250.6,296 L1251.4,280 L1272.8,280 L1273.5,296Z", Hex(0xC56A93));
        ink.Patch("M1252,206 L1252,188 L1272,188 L1272,206Z", Hex(0xFFE9A8));
        ink.Patch("M1247,190 L1262,172 L1277,190Z M1247,209 L1277,209 L1277,204 L1247,204Z", Hex(0x4A3F86));
    }

    static void Lily(Ink ink)
    {
        ink.Dot(0, 3, 46, 11, Hex(0x1E6A78, 110));
        ink.Patch("M-44,0 C-40,-14 40,-14 44,0 C40,13 -40,13 -44,0Z", Hex(0x57B35C));
        // The notch in the leaf is no hole but a wedge in a tone close to the sea of the ponds, so
        // it has to change with that.
        ink.Patch("M2,-1 L46,-7 L44,3Z", Hex(0x3E9A94));
        ink.Stroke("M-2,-1 L-34,-4 M-2,-1 L-24,7", Hex(0x8AD27A), 2);
        ink.Patch("M-20,-8 C-34,-22 -18,-26 -12,-14 C-14,-32 2,-32 0,-14 C8,-26 20,-20 6,-7 C0,-2 -14,-2 -20,-8Z", Hex(0xFFA8C6));
        ink.Dot(-6, -11, 5, 4, Hex(0xFFE680));
    }

    static void Lantern(Ink ink)
    {
        Reflect(ink, 0xFFC870);
        ink.Patch("M-18,-34 L18,-34 L14,6 L-14,6Z", Hex(0xFFD27A));
        ink.Patch("M-9,-30 L9,-30 L7,2 L-7,2Z", Hex(0xFFF6D4));
        ink.Patch("M-24,4 L24,4 L16,14 L-16,14Z", Hex(0x6A3F6A));
    }

    /// <summary>A candle in a paper cup.</summary>
    static void Candle(Ink ink)
    {
        Reflect(ink, 0xFFF0A8);
        // Reaches 2 below the rim of the cup, which is painted later and hides its foot.
        ink.Patch("M-5,-10 L5,-10 L5,-30 L-5,-30Z", Hex(0xFFFFFF));
        ink.Patch("M0,-48 C8,-38 6,-31 0,-31 C-6,-31 -8,-38 0,-48Z", Hex(0xFFC24E));
        ink.Patch("M-26,-12 L26,-12 L17,10 L-17,10Z", Hex(0xFF86B4));
        ink.Patch("M-14,-12 L-5,-12 L-4,10 L-10,10Z M8,-12 L17,-12 L11,10 L5,10Z", Hex(0xFFD6E6));
    }

    /// <summary>It glows below the water.</summary>
    static void Jelly(Ink ink)
    {
        ink.Glow(0, 6, 70, Hex(0x6CF4E0, 130));
        ink.Patch("M-24,4 C-24,-20 24,-20 24,4 C18,9 12,4 8,8 C3,4 -3,4 -8,8 C-12,4 -18,9 -24,4Z", Hex(0x9CFFEC, 190));
        ink.Stroke("M-14,10 Q-18,22 -11,32 M0,10 Q4,24 -1,38 M14,10 Q18,22 12,32", Hex(0x9CFFEC, 120), 3);
    }

    static void Reflect(Ink ink, uint light)
    {
        // Three columns in turn, each lens 9 lower, narrower and weaker than the last: the
        // strength falls from 190 to 38. It would be 0 at the eleventh and negative, which a byte
        // cannot hold, at the twelfth.
        for (int i = 0; i < 9; i++) Lens(ink.Canvas, (i % 3 - 1) * 5, 10 + i * 9, 19 - i, 2.6f, Hex(light, (byte)(190 - i * 19)));
        ink.Glow(0, -12, 74, Hex(light, 150));
    }
}
