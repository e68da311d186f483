using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Odd things that serve as weapons all the same.</summary>
static class Trinkets
{
    public static void Lantern(Ink ink, Sitter she)
    {
        ink.Taper(WeaponBook.Wood, (0, 40, 6), (0, -70, 6), (24, -104, 5), (50, -92, 4));
        ink.Glow(52, 6, 130, Colors.Hex(0xFFD070, 210));
        ink.Wire("M50,-92 L52,-62", she.Metal, 4);
        ink.Shape("M26,-50 Q52,-76 78,-50Z", she.Metal);
        ink.Shape("M24,-48 L80,-48 L74,44 L30,44Z", Colors.Hex(0xFFE49A));
        ink.Shape("M52,-22 C66,0 66,22 52,30 C38,22 38,0 52,-22Z", she.Dyes.Gem);
        ink.Stroke("M42,-48 L44,44 M62,-48 L60,44", she.Metal.Shaded(.1f), 4);
        ink.Shape("M22,42 L82,42 L76,58 L28,58Z", she.Metal);
    }

    /// <summary>Paper charms, one in the hand and the others in the air.</summary>
    public static void Talisman(Ink ink, Sitter she)
    {
        ink.Glow(0, -80, 120, she.Dyes.Gem.WithAlpha(130));
        foreach (var (x, y, turn) in ((float, float, float)[])[(58, -150, 16), (104, -30, 26), (-6, -214, -6), (0, -52, -4)])
            ink.At(x, y, turn, 1, () =>
            {
                ink.Shape("M-22,-46 L22,-46 L22,46 L-22,46Z", WeaponBook.Paper);
                ink.Stroke("M-14,-34 L14,-34 M0,-34 L0,-8 M-12,-16 Q0,-26 12,-14 M-10,4 L10,4 M-10,4 Q0,18 10,30 M10,4 Q0,18 -10,30", Colors.Hex(0xD8323F), 3.4f);
            });
    }

    public static void Cards(Ink ink, Sitter she)
    {
        for (int i = 0; i < 5; i++)
            ink.At(0, 20, -30 + i * 21, 1, () =>
            {
                ink.Shape("M-24,-128 Q-24,-134 -18,-134 L18,-134 Q24,-134 24,-128 L24,-50 L-24,-50Z", i % 2 == 0 ? WeaponBook.Paper : she.Dyes.Main);
                ink.At(0, -100, 0, .4f, () => Motifs.Star(ink, i % 2 == 0 ? she.Dyes.Trim : she.Metal));
            });
        ink.At(36, -196, -20, .7f, () => ink.Shape("M-24,-36 L24,-36 L24,36 L-24,36Z", she.Dyes.Gem));
        ink.At(122, -130, 24, .6f, () => ink.Shape("M-24,-36 L24,-36 L24,36 L-24,36Z", she.Dyes.Trim));
    }

    /// <summary>It stands on the palm.</summary>
    public static void Flask(Ink ink, Sitter she)
    {
        var brew = she.Dyes.Gem;
        ink.Glow(0, -50, 110, brew.WithAlpha(150));
        ink.Shape("M-14,-132 L14,-132 L13,-88 C46,-76 54,-30 34,-6 Q0,6 -34,-6 C-54,-30 -46,-76 -13,-88Z", Colors.Hex(0xE8F6FF, 190));
        ink.Patch("M-45,-50 Q-20,-40 0,-50 Q20,-60 45,-50 C46,-30 40,-14 32,-9 Q0,2 -32,-9 C-40,-14 -46,-30 -45,-50Z", brew);
        ink.Dot(-14, -28, 6, 6, brew.Lit(.7f));
        ink.Dot(12, -36, 4, 4, brew.Lit(.7f));
        ink.Stroke("M-32,-62 C-36,-46 -34,-30 -28,-20", SKColors.White, 5);
        ink.Shape("M-12,-152 L12,-152 L13,-128 L-13,-128Z", WeaponBook.Wood);
        foreach (var (x, y, r) in ((float, float, float)[])[(-30, -172, 9), (14, -194, 12), (38, -160, 6)]) ink.Oval(x, y, r, r, brew.Lit(.4f));
    }

    public static void Mirror(Ink ink, Sitter she)
    {
        ink.Taper(she.Metal, (0, 52, 8), (0, -40, 8));
        ink.Glow(0, -112, 120, she.Dyes.Gem.WithAlpha(140));
        ink.Oval(0, -112, 64, 74, she.Metal);
        ink.Oval(0, -112, 48, 58, she.Dyes.Gem.Lit(.65f));
        ink.Patch("M-34,-96 L12,-156 L30,-148 L-22,-76Z M-10,-68 L36,-128 L40,-116 L0,-62Z", SKColors.White.WithAlpha(170));
        ink.Shape("M0,-206 L15,-184 L0,-162 L-15,-184Z", she.Dyes.Gem);
        ink.Twice(() => ink.Taper(she.Metal, (50, -66, 8), (72, -46, 7), (66, -24, 0)));
    }

    /// <summary>A plush bear that sits on her arm.</summary>
    public static void Doll(Ink ink, Sitter she)
    {
        var plush = Colors.Hex(0xD9A06A);
        ink.Twice(() => { ink.Oval(34, -10, 17, 22, plush); ink.Taper(plush, (30, -62, 13), (50, -40, 12)); ink.Oval(30, -150, 17, 17, plush); });
        ink.Oval(0, -36, 38, 42, plush);
        ink.Oval(0, -30, 22, 26, plush.Lit(.35f));
        ink.Oval(0, -112, 46, 42, plush);
        ink.Oval(0, -100, 20, 15, plush.Lit(.45f));
        ink.Twice(() => ink.Dot(18, -118, 5, 6, Colors.Ink));
        ink.Dot(0, -106, 6, 4.4f, Colors.Ink);
        ink.Stroke("M24,-142 L36,-128 M36,-142 L24,-128", she.Dyes.Trim, 3.4f);
        ink.At(0, -72, 0, .6f, () => Motifs.Bow(ink, she.Dyes.Main));
    }

    /// <summary>Open, the shaft on her shoulder.</summary>
    public static void Parasol(Ink ink, Sitter she)
    {
        ink.Taper(WeaponBook.Wood, (0, 90, 6), (0, -330, 5));
        ink.Shape("M-170,-206 C-150,-330 -60,-372 0,-374 C60,-372 150,-330 170,-206 Q142,-234 114,-208 Q86,-236 57,-210 Q28,-238 0,-212 Q-28,-238 -57,-210 Q-86,-236 -114,-208 Q-142,-234 -170,-206Z", she.Dyes.Main);
        ink.Patch("M-57,-210 C-56,-290 -30,-350 0,-374 C-10,-330 -4,-260 0,-212 Q-28,-238 -57,-210Z M57,-210 C56,-290 30,-350 0,-374 C60,-360 104,-290 114,-208 Q86,-236 57,-210Z M-170,-206 C-150,-330 -60,-372 0,-374 C-70,-340 -108,-280 -114,-208 Q-142,-234 -170,-206Z", she.Dyes.Second.WithAlpha(190));
        ink.Beads("M-170,-203 Q-142,-231 -114,-205 Q-86,-233 -57,-207 Q-28,-235 0,-209 Q28,-235 57,-207 Q86,-233 114,-205 Q142,-231 170,-203", SKColors.White, 10, 9);
        ink.Taper(she.Metal, (0, -374, 5), (0, -396, 3));
        ink.Wire("M0,90 C0,116 26,116 26,98", WeaponBook.Wood, 7);
    }
}
