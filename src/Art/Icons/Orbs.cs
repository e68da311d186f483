/*
 * Paints the orbs of six qualities and a locked one. The position in Qualities is the quality, and
 * it decides colour, emblem and how many effects Draw adds. All names the pictures orb_0 to orb_5
 * and orb_closed, while Look gives other code the same colour and sign without painting.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Orbs from clouded to perfect: each quality has a clearer light and a richer heart.</summary>
static class Orbs
{
    /// <summary>
    /// An empty heart marks the clouded orb, which gets streaks in place of an emblem.
    /// </summary>
    static readonly (uint Color, string Heart)[] Qualities =
        [(0xA79CB4, ""), (0x6CC47E, Marks.Leaf), (0x4FA8EC, Marks.Drop), (0xA870F0, Marks.Moon), (0xFF8A3C, Marks.Sun), (0xFF5F9A, Marks.Star)];

    /// <summary>
    /// The names follow the length of Qualities, so a further row gets its picture by itself.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        Enumerable.Range(0, Qualities.Length).Select(static quality => KeyValuePair.Create<string, Action<Ink>>($"orb_{quality}", ink => Draw(ink, quality)))
            .Append(new("orb_closed", DrawClosed));

    /// <summary>An orb's colour, and the sign in its heart.</summary>
    public static (SKColor Color, string Heart) Look(int quality) => (Colors.Hex(Qualities[quality].Color), Qualities[quality].Heart);

    /// <summary>
    /// Expects 0 to 5; other numbers fail in Look with an index error.
    /// </summary>
    public static void Draw(Ink ink, int quality)
    {
        var (color, heart) = Look(quality);
        // Strength grows from 150 at quality 2 to 240 at 5. A quality of 6 would give 270, which
        // the cast to byte turns into 14, almost invisible.
        if (quality >= 2) ink.Glow(0, 0, 32, color.WithAlpha((byte)(90 + quality * 30)));
        ink.Oval(0, 0, 24, 24, color);
        ink.Glow(4, 6, 20, color.Lit(.7f).WithAlpha((byte)(80 + quality * 30)));
        if (heart == "") ink.Stroke("M-14,6 C-4,-4 4,14 15,0 M-8,14 C0,8 6,16 10,10", color.Lit(.4f), 3);
        else ink.FlatMark(heart, 1, 2, .98f, SKColors.White.WithAlpha(235));
        // The reflection comes after the heart, so that the emblem seems to lie inside the glass.
        ink.Dot(-10, -13, 7, 4.6f, SKColors.White.WithAlpha(215));
        if (quality >= 4) Ring(ink, quality == 5 ? Palette.Gold : Palette.Cream);
        if (quality == 5) { ink.Sparkle(-22, -22, .5f); ink.Sparkle(23, 16, .42f); }
    }

    static void DrawClosed(Ink ink)
    {
        ink.Oval(0, 0, 20, 20, Colors.Hex(0x4A4488));
        // Borrows the general lock icon. The lookup waits until painting, and IconPictures fills
        // General before it builds its pictures.
        ink.At(0, 0, 0, .58f, () => IconPictures.General[Icon.Lock](ink));
    }

    static void Ring(Ink ink, SKColor color) => ink.At(0, 3, -14, 1, () =>
    {
        // The arc is open at the top, between two ends near the orb's edge, so the ring seems to
        // pass behind it.
        ink.Wire("M-23,-4 C-34,2 -24,11 0,11 C24,11 34,2 23,-4", color, 2.6f);
    });
}
