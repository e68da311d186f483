/*
 * Paints five elaborate weapons under the names Gun_23 to Gun_27. Each has a method that draws it
 * straight, in coordinates of its own, and its entry in All then shifts, tilts and scales the
 * whole. The methods work in layers: what is called later covers what came before, so joints are
 * hidden by drawing the collar, orb or stone last. Wings, grips, bands and cut stones are shared
 * helpers, so a change to one of them shows on several weapons.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Art.Icons;

/// <summary>The last common weapon and the EX weapons have ornaments that no icon has room for.</summary>
static class Masterpieces
{
    static readonly SKColor
        Gold = Hex(0xFFCB4A), PaleGold = Hex(0xFFF3C4), Ruby = Hex(0xF04E5E), Leather = Hex(0xB8443C), Scarlet = Hex(0xE8384E), Flame = Hex(0xFF9A3C),
        Blade = Hex(0x8A5CF0), Rose = Hex(0xFF8ADA), Ice = Hex(0x9CFFF2), Night = Hex(0x5B44A8), Ivory = Hex(0xFFF4DC), Sky = Hex(0x5FD0FF), Sea = Hex(0x2FB8DC), Deep = Hex(0x27509C);

    /// <summary>
    /// Four weapons are drawn upright and lean by 14 to 32 degrees. Gun_26 is drawn lying, with its
    /// arrow pointing right, and therefore needs the turn of -45.
    /// </summary>
    public static readonly Dictionary<string, Action<Ink>> All = new()
    {
        ["Gun_23"] = ink => ink.At(0, -3, 14, .76f, () => SunStaff(ink)),
        ["Gun_24"] = ink => ink.At(0, 0, 26, .84f, () => ScarletMorning(ink)),
        ["Gun_25"] = ink => ink.At(2, -4, 24, .72f, () => LastEclipse(ink)),
        ["Gun_26"] = ink => ink.At(-5, 5, -45, .78f, () => GoldenHeavens(ink)),
        ["Gun_27"] = ink => ink.At(0, 0, 32, .72f, () => SeaOfThunder(ink)),
    };

    static void SunStaff(Ink ink)
    {
        // The wings come first so that shaft and collar cover their roots.
        Feathers(ink, 0, 1);
        ink.Taper(Leather.Shaded(.1f), (0, 50, 2.5f), (0, -4, 3));
        // Seven bands from 14 end at 14 + 6 * 3.3 = 33.8, between the gold rings at 9 and 39.
        Bands(ink, PaleGold.Shaded(.16f), 14, 7);
        foreach (float y in new[] { 9f, 39f }) ink.Taper(Gold, (-4, y, 1.8f), (4, y, 1.8f));
        ink.Shape("M0,59 L-4.4,52 L0,47.5 L4.4,52Z", Ruby);
        // the sun: ten flames around a ring that is open above
        for (int i = -5; i <= 5; i++)
        {
            // Angle 0 points straight up, where the ring is open. The bottom, at 180 degrees, is
            // outside the loop because the shaft joins there.
            if (i == 0) continue;
            // Odd steps get the long golden flames, even ones the short. The test is against 0
            // because -5 % 2 is -1 in C#, so a test for 1 would miss the left side.
            var (flame, color) = i % 2 != 0
                ? ("M-3.4,-16 C-3,-20 -1.6,-23 0,-27 C1.6,-23 3,-20 3.4,-16Z", Gold.Lit(.1f))
                : ("M-2.8,-16 C-2,-18.6 -1,-20.4 0,-22.6 C1,-20.4 2,-18.6 2.8,-16Z", Flame);
            ink.At(0, -24, i * 30, 1, () => ink.Shape(flame, color));
        }
        ink.Wire("M-6.5,-39.4 A16.6,16.6 0 1,0 6.5,-39.4", Gold, 4.6f);
        // The beads follow the same circle as the ring but start further from the opening, which
        // leaves its ends free for the two rubies.
        ink.Beads("M-9.4,-37.6 A16.6,16.6 0 1,0 9.4,-37.6", Ruby, 1.7f, 5.2f);
        ink.Twice(() => ink.Oval(7, -40, 2.7f, 2.7f, Ruby));
        CutStone(ink, 0, -24, 1, Ruby);
        // The collar spans -9 to 6 and so hides where the ring, whose lowest point is about -7.4,
        // meets the shaft.
        ink.Shape("M-6,-4 C-4,-9 4,-9 6,-4 L4,3 L0,6 L-4,3Z", Gold);
        ink.Oval(0, -2, 2.4f, 2.4f, Sky);
    }

    static void ScarletMorning(Ink ink)
    {
        ink.Shape("M-8,12 L-12,-5 L-8,-10 L-14,-28 L0,-48 L14,-28 L8,-10 L12,-5 L8,12Z", Gold);
        // The same outline drawn narrower leaves a golden edge, 4 wide at the broadest place (14
        // against 10).
        ink.Shape("M-5.4,12 L-8.6,-4.4 L-4.6,-10 L-10,-27 L0,-42 L10,-27 L4.6,-10 L8.6,-4.4 L5.4,12Z", Scarlet);
        // a sun rises in the blade
        for (int ray = -3; ray <= 3; ray++) ink.At(0, -13, ray * 24, 1, () => ink.Patch("M-.8,-6.4 L0,-11.4 L.8,-6.4Z", PaleGold.WithAlpha(230)));
        // Only the upper half of the disc is drawn, with its flat side at the point around which
        // the rays turn.
        ink.Patch("M-5,-13 A5,5 0 0,1 5,-13Z", PaleGold);
        ink.Stroke("M-6,-11.4 L6,-11.4 M-4,-9 L4,-9 M0,-5 L0,9", PaleGold.WithAlpha(190), .9f);
        ink.Patch("M0,-42 L-10,-27 L-4.6,-10 L-3,-10 L-6.6,-26Z", SKColors.White.WithAlpha(80));
        // Wings lie over the blade but under the grip and guard, which follow and hide their
        // roots.
        Feathers(ink, 19, .8f);
        Grip(ink, Leather, 20, 42);
        ink.Shape("M-9,12 C-6,9 6,9 9,12 C8,19 4,21 0,24 C-4,21 -8,19 -9,12Z", Gold);
        CutStone(ink, 0, 16, .38f, Flame);
        ink.Oval(0, 46, 4, 4, Gold);
        ink.Oval(0, 46, 1.9f, 1.9f, Scarlet);
    }

    static void LastEclipse(Ink ink)
    {
        const string blade = "M12,-41 C-10,-56 -47,-42 -45,12 C-38,-10 -20,-23 9,-22Z";
        ink.Taper(Night, (6, 56, 2.3f), (0, 14, 2.8f), (2, -8, 2.9f), (8, -34, 2.7f));
        // Bands can't be used here, as the shaft leans: it moves 6 to the right over 42 down,
        // which is .5 for each step of 3.5.
        for (int i = 0; i < 6; i++) ink.Taper(Rose.Shaded(.1f), (-2.4f + i * .5f, 18 + i * 3.5f, .8f), (3.3f + i * .5f, 16.2f + i * 3.5f, .8f));
        ink.Taper(Rose, (-3.4f, 13, 1.8f), (4.2f, 12.6f, 1.8f));
        ink.Taper(Rose, (.6f, 42, 1.7f), (8, 41, 1.7f));
        ink.Shape("M7,66 L2.4,58 L6.4,53.5 L10.6,57.4Z", Ice);
        ink.Shape("M10,-31 C20,-38 29,-37 35,-28 C28,-30 20,-28 11,-22Z", Blade.Shaded(.25f));
        ink.Shape(blade, Blade);
        // The pale edge follows the blade's outer curve and returns along an inner one. The next
        // stroke repeats that inner curve, so the two have to be changed together.
        ink.Patch("M12,-41 C-10,-56 -47,-42 -45,12 C-44,4 -42,-2 -39.6,-7 C-35,-34 -12,-46 11,-36Z", Ice.WithAlpha(200));
        ink.Stroke("M-39.6,-7 C-35,-34 -12,-46 11,-36", Blade.Shaded(.5f), .8f);
        ink.Stroke("M-43,5 C-36,-12 -19,-24 10,-23.6", Rose, 1.3f);
        // the moon on its way through the shadow
        foreach (var (x, y, shade) in new[] { (-33.2f, -14f, 3.4f), (-26, -22, 2), (-17.2f, -28, .9f), (-7.4f, -31.2f, -1.1f) }) Moon(ink, x, y, shade);
        // The socket and its dark, ringed jewel come last to cover the place where blade, shaft
        // and back spike meet.
        ink.Shape("M1,-42 L9,-50 L15,-42 L18,-30 L12,-20 L3,-21 L-1,-31Z", Night.Lit(.12f));
        ink.Oval(8.6f, -31.6f, 7.4f, 7.4f, Rose);
        ink.Oval(8.6f, -31.6f, 5.3f, 5.3f, Hex(0x21123F));
        ink.Stroke("M4.9,-31.6 A3.7,3.7 0 1,1 8.6,-27.9", Ice, 1.3f);
        ink.Dot(6.9f, -33.8f, 1.1f, .9f, SKColors.White);
    }

    static void GoldenHeavens(Ink ink)
    {
        // A wide dark line under a narrow pale one gives the bowstring its outline. It already
        // spans both halves, so it stays outside Mirrored.
        ink.Stroke("M-16,-40 L-16,40", Hand.Ink.Outline(Gold), 2.2f);
        ink.Stroke("M-16,-40 L-16,40", PaleGold, 1);
        // Only the upper half is described. The limb has to end on the axis, at y 0, or the two
        // halves would not join.
        Mirrored(ink, () =>
        {
            // feathers along the limb, the longest outside
            foreach (var (x, y, turn, size) in new[] { (4f, -27f, -34f, 1f), (11, -20, -16, .9f), (16, -12, 2, .78f) })
                ink.At(x, y, turn, size, () => ink.Shape("M0,0 C2,-7 8,-13 17,-15 C17,-7 12,1 3,3Z", Ivory.Shaded(.06f)));
            ink.Taper(Gold, (-17, -41, 1.2f), (-2, -33, 3.2f), (12, -17, 4.2f), (14, 0, 4.4f));
            ink.Stroke("M-8,-36 C2,-31 10,-20 12,-6", PaleGold, 1.1f);
            ink.Beads("M-5,-34 C3,-29 10,-20 12.6,-7", Sky, 1.5f, 5);
            ink.Oval(-16, -41, 2.6f, 2.6f, Sky);
        });
        ink.Taper(Ivory, (-30, 0, 1.5f), (40, 0, 1.5f));
        ink.Shape("M52,0 L37,-7.4 L40.4,0 L37,7.4Z", Sky);
        // Lit on the upper side only, hence not mirrored.
        ink.Patch("M52,0 L37,-7.4 L40.4,0Z", SKColors.White.WithAlpha(120));
        Mirrored(ink, () => ink.Shape("M-22,-.6 L-27,-8 L-38,-8 L-33,-.6Z", Sky));
        // Covers the middle, where both limbs end and the arrow passes.
        ink.Shape("M14,-9 L22,0 L14,9 L6,0Z", Gold);
        CutStone(ink, 14, 0, .36f, Sky);
    }

    static void SeaOfThunder(Ink ink)
    {
        Grip(ink, Deep, -8, 54);
        foreach (float y in new[] { 6f, 40f }) ink.Taper(Gold, (-4, y, 1.7f), (4, y, 1.7f));
        ink.Shape("M0,62 L-4.4,55 L0,50 L4.4,55Z", PaleGold);
        // The prongs are drawn for one side and doubled; the central blade and the orb, painted
        // afterwards, hide their inner ends.
        ink.Twice(() =>
        {
            ink.Shape("M2,-6 C14,-4 21,-12 19,-24 C18,-32 20,-38 23,-43 C28,-32 31,-18 25,-8 C20,1 10,4 2,2Z", Sea);
            ink.Patch("M22.6,-40 C19.6,-34 20,-28 20.6,-22 C21,-12 14,-5 6,-4 C16,-6 24,-14 23.4,-26Z", SKColors.White.WithAlpha(120));
            // a wave breaks at each side
            ink.Shape("M4,4 C12,10 24,8 27,-1 C29,-6 25,-10 21,-7 C24,-6 23,-1 19,0 C13,1 8,-1 4,-3Z", Deep.Lit(.2f));
            ink.Beads("M7,5 C13,8 22,7 25,0", SKColors.White, 1.5f, 3.4f);
        });
        ink.Shape("M-5,-6 L-6,-28 L0,-50 L6,-28 L5,-6Z", Sea.Lit(.12f));
        ink.Patch("M0,-50 L-6,-28 L-5,-6 L-2.6,-6 L-3,-28Z", SKColors.White.WithAlpha(130));
        ink.Shape("M1.6,-40 L-3,-25 L.4,-25 L-1.8,-12 L4,-28.6 L.8,-28.6Z", Hex(0xFFF08A));
        ink.Oval(0, -1, 7.4f, 7.4f, Gold);
        // A radius of 5.4 inside 7.4 leaves a golden rim 2 wide.
        ink.Oval(0, -1, 5.4f, 5.4f, Hex(0xF2FFFF));
        ink.Stroke("M-3,-.4 C-3,-4 2.4,-4.6 2.8,-1.4 C3,1 -.6,1.6 -.8,-.4", Sea, 1.1f);
    }

    /// <summary>A pair of wings, the longest feathers behind.</summary>
    static void Feathers(Ink ink, float down, float size) => ink.At(0, down, 0, size, () => ink.Twice(() =>
    {
        // The three layers get lighter towards the front, which keeps the feathers apart.
        ink.Shape("M3,-9 C12,-14 24,-14 35,-24 C33,-12 24,-4 11,-3Z", PaleGold.Shaded(.12f));
        ink.Shape("M3,-7 C12,-9 22,-8 31,-14 C29,-4 20,1 9,1Z", PaleGold.Shaded(.05f));
        ink.Shape("M3,-5 C10,-5 17,-3 25,-6 C22,2 14,5 6,4Z", PaleGold);
        ink.Stroke("M10,-8 C17,-10 25,-13 31,-19 M10,-4 C16,-5 22,-6 27,-10 M9,-1 C13,-1 17,-1 20,-2", Gold.Shaded(.25f).WithAlpha(170), .7f);
    }));

    static void Grip(Ink ink, SKColor color, float top, float bottom)
    {
        ink.Taper(color, (0, bottom, 2.8f), (0, top, 3.1f));
        // Bands begin 5 below the top, and 8 is kept free in all. From 20 to 42 this gives 14 /
        // 3.4, cut to 4 bands; a grip shorter than 8 gets none.
        Bands(ink, color.Lit(.45f), top + 5, (int)((bottom - top - 8) / 3.4f));
    }

    static void Bands(Ink ink, SKColor color, float top, int count)
    {
        // The right end lies 1.7 higher than the left, so the bands look like a wound strap.
        for (int i = 0; i < count; i++) ink.Taper(color, (-2.8f, top + i * 3.3f, .7f), (2.8f, top - 1.7f + i * 3.3f, .7f));
    }

    /// <summary>
    /// Sized keeps the outline as wide as elsewhere, even where the stone is shrunk to .36.
    /// </summary>
    static void CutStone(Ink ink, float x, float y, float size, SKColor color) => ink.Sized(x, y, 0, size, () =>
    {
        ink.Shape("M0,-15 L8.6,0 L0,15 L-8.6,0Z", color);
        ink.Patch("M0,-15 L-8.6,0 L-3,0Z", SKColors.White.WithAlpha(150));
        ink.Patch("M0,-15 L3,0 L-3,0Z", SKColors.White.WithAlpha(75));
        ink.Patch("M0,15 L8.6,0 L3,0Z", color.Shaded(.7f).WithAlpha(130));
    });

    /// <summary>
    /// The phase comes from a shadow disc moved sideways by shade: a positive value leaves light on
    /// the left, a negative one on the right, and values near 0 leave a thin crescent.
    /// </summary>
    static void Moon(Ink ink, float x, float y, float shade)
    {
        ink.Dot(x, y, 3.7f, 3.7f, Blade.Shaded(.5f));
        ink.Canvas.Save();
        using var disc = new SKRoundRect(SKRect.Create(x - 3.1f, y - 3.1f, 6.2f, 6.2f), 3.1f);
        // Without the clip the shadow would stick out: moved by 3.4 it reaches 6.5 from the
        // centre, while the rim ends at 3.7.
        ink.Canvas.ClipRoundRect(disc, antialias: true);
        ink.Dot(x, y, 3.2f, 3.2f, Rose.Lit(.45f));
        ink.Dot(x + shade, y, 3.1f, 3.1f, Blade.Shaded(.5f));
        // Ends the clip, or all later layers would be cut to this small disc.
        ink.Canvas.Restore();
    }

    /// <summary>The same above and below.</summary>
    static void Mirrored(Ink ink, Action draw)
    {
        // Runs twice, so the action should do nothing but paint. Highlights in it are flipped as
        // well.
        draw();
        ink.Canvas.Save();
        // The flip is around y 0 of the current drawing, before the tilt given in All is applied.
        ink.Canvas.Scale(1, -1);
        draw();
        ink.Canvas.Restore();
    }
}
