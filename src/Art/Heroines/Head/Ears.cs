/*
 * Paints animal and elf ears, and a band of leaves, on a head centred on 0,0. Furry picks the ears
 * that are coloured from her hair by Headgear value, while Bunny and LeafBand are called directly.
 * Ears are written for positive x and mirrored by Ink.Twice, with the inner ear painted after the
 * fur.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class Ears
{
    static readonly SKColor Inner = Colors.Hex(0xFFB0C2);

    /// <summary>Ears with the fur of her own hair.</summary>
    public static void Furry(Ink ink, Headgear headgear, SKColor hair)
    {
        // There is no default, so other headgear paints nothing here.
        switch (headgear)
        {
            case Headgear.CatEars: Cat(ink, hair); break;
            case Headgear.WolfEars: Wolf(ink, hair); break;
            case Headgear.FoxEars: Fox(ink, hair); break;
            case Headgear.RoundEars: Round(ink, hair); break;
            case Headgear.ElfEars: Elf(ink, hair); break;
        }
    }

    static void Cat(Ink ink, SKColor hair) => ink.Twice(() =>
    {
        ink.Shape("M36,-106 C52,-152 82,-172 94,-166 C108,-136 106,-96 92,-66Z", hair);
        ink.Patch("M58,-108 C66,-132 80,-148 88,-146 C94,-126 92,-104 86,-88Z", Inner);
    });

    static void Wolf(Ink ink, SKColor hair) => ink.Twice(() =>
    {
        ink.Shape("M28,-108 C44,-150 74,-176 96,-180 C112,-160 116,-130 110,-106 L118,-98 L106,-92 L110,-78 L94,-68Z", hair);
        ink.Patch("M58,-112 C66,-136 80,-154 92,-158 C100,-140 100,-118 94,-100 L86,-108 L80,-96 L72,-108Z", hair.Lit(.7f));
    });

    static void Fox(Ink ink, SKColor hair) => ink.Twice(() =>
    {
        ink.Shape("M26,-106 C44,-164 84,-196 104,-190 C120,-150 118,-100 98,-62Z", hair);
        // The dark tip lies on the fur and is painted before the inner ear.
        ink.Patch("M84,-178 C94,-188 102,-188 104,-186 C110,-170 112,-158 112,-146 C100,-152 90,-160 84,-178Z", Stuff.Night.Lit(.12f));
        ink.Patch("M56,-110 C66,-140 80,-160 90,-162 C98,-134 96,-104 88,-86Z", Inner);
    });

    /// <summary>Bears have ears like their fur; white ones with black ears are pandas.</summary>
    static void Round(Ink ink, SKColor hair) => ink.Twice(() =>
    {
        // The sum runs to 765 for pure white, so only very pale hair passes 700: 240, 240, 240
        // gives 720 and dark ears, while 230, 230, 230 gives 690 and keeps the hair colour.
        var fur = hair.Red + hair.Green + hair.Blue > 700 ? Stuff.Night : hair;
        ink.Oval(74, -104, 35, 34, fur);
        // The comparison tells which fur was chosen: pink suits her own colour, a lighter grade of
        // the fur suits the dark ears.
        ink.Dot(75, -100, 19, 18, fur == hair ? Inner.Shaded(.1f) : fur.Lit(.25f));
    });

    public static void Bunny(Ink ink, SKColor hair) => ink.Twice(() =>
    {
        ink.Taper(hair, (40, -90, 18), (52, -160, 25), (74, -214, 12));
        ink.Taper(Inner, (45, -110, 7), (55, -164, 11), (69, -200, 5));
    });

    /// <summary>They come out between her hair.</summary>
    static void Elf(Ink ink, SKColor hair) => ink.Twice(() =>
    {
        ink.Shape("M80,-6 C112,-12 140,-32 160,-40 C156,-4 128,34 84,44Z", Colors.Hex(Skins.Fair));
        ink.Patch("M98,12 C118,4 134,-10 146,-20 C138,4 120,24 98,30Z", Inner.WithAlpha(150));
        // This strand must be last, as it covers the root of the ear.
        ink.Taper(hair, (84, -34, 7), (95, 2, 11), (93, 40, 10), (84, 78, 0));
    });

    public static void LeafBand(Ink ink, TeamPalette team)
    {
        ink.Wire("M-88,-56 C-40,-82 40,-82 88,-56", Stuff.Gold, 6);
        // The square lowers the outer leaves along the curve of the band: i = 0 sits at y = -74
        // upright, i = 2 at x = 60, y = -62, turned by 44 degrees.
        for (int i = -2; i <= 2; i++) ink.At(i * 30, -74 + i * i * 3, i * 22, .75f, () => Motifs.Leaf(ink, team.Main.Lit(.15f)));
    }
}
