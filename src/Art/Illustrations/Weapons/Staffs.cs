using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Staffs of wizards.</summary>
static class Staffs
{
    public static void Crystal(Ink ink, Sitter she)
    {
        Poles.Shaft(ink, she, Poles.Ground, -180);
        ink.Glow(0, -262, 118, she.Dyes.Gem.WithAlpha(150));
        ink.Taper(she.Metal, (-2, -176, 9), (-46, -206, 9), (-52, -270, 7), (-22, -322, 0));
        ink.Taper(she.Metal, (2, -176, 9), (46, -206, 9), (52, -270, 7), (22, -322, 0));
        ink.Shape("M0,-330 L25,-272 L14,-208 L-14,-208 L-25,-272Z", she.Dyes.Gem);
        ink.Patch("M0,-322 L-20,-270 L-11,-214 L-2,-214 L-4,-270Z", SKColors.White.WithAlpha(130));
        ink.Stroke("M0,-324 L4,-270 L2,-212 M-23,-272 L4,-270 L24,-272", she.Dyes.Gem.Lit(.7f), 2.4f);
        ink.Oval(0, -186, 14, 10, she.Dyes.Main);
    }

    public static void Sun(Ink ink, Sitter she)
    {
        Poles.Shaft(ink, she, Poles.Ground, -186);
        ink.Glow(0, -266, 130, she.Metal.WithAlpha(170));
        for (int i = 0; i < 12; i++)
            ink.At(0, -266, i * 30, 1, () => ink.Shape(i % 2 == 0 ? "M-9,-46 L0,-88 L9,-46Z" : "M-8,-46 L0,-68 L8,-46Z", she.Metal));
        ink.Oval(0, -266, 46, 46, she.Metal.Lit(.2f));
        ink.Oval(0, -266, 30, 30, she.Dyes.Trim);
        ink.Dot(-9, -277, 9, 6, SKColors.White.WithAlpha(210));
        ink.Taper(she.Dyes.Trim, (0, -200, 5), (24, -160, 8), (18, -110, 7), (34, -70, 0));
    }

    public static void Flame(Ink ink, Sitter she)
    {
        Poles.Shaft(ink, she, Poles.Ground, -176);
        ink.Glow(0, -258, 140, Colors.Hex(0xFF8A3A, 180));
        ink.Shape("M0,-362 C14,-316 58,-300 54,-244 C50,-204 24,-190 0,-190 C-26,-190 -54,-206 -54,-246 C-54,-276 -34,-284 -32,-318 C-18,-306 -12,-296 -10,-284 C2,-306 4,-334 0,-362Z", Colors.Hex(0xF2552E));
        ink.Shape("M4,-304 C14,-274 36,-262 32,-232 C28,-206 12,-200 0,-200 C-16,-200 -30,-210 -30,-234 C-28,-254 -16,-258 -12,-274 C-4,-266 2,-280 4,-304Z", Colors.Hex(0xFFB03A));
        ink.Patch("M0,-252 C12,-234 14,-210 0,-204 C-14,-210 -12,-234 0,-252Z", Colors.Hex(0xFFF0B0));
        ink.Shape("M-44,-206 Q0,-184 44,-206 L30,-176 Q0,-164 -30,-176Z", she.Metal);
    }

    public static void Blossom(Ink ink, Sitter she)
    {
        var twig = Colors.Hex(0x8A5A40);
        ink.Taper(twig, (0, Poles.Ground, 6), (4, 200, 7), (-3, -60, 8), (2, -180, 8), (40, -250, 7), (30, -312, 6), (-14, -318, 4), (-26, -280, 0));
        ink.Taper(twig, (0, -176, 6), (-36, -220, 5), (-40, -256, 0));
        ink.Glow(4, -270, 110, she.Dyes.Gem.WithAlpha(130));
        foreach (var (x, y, size) in ((float, float, float)[])[(44, -246, 1), (16, -322, 1.15f), (-40, -256, .95f), (34, -296, .7f), (-6, -186, .9f), (16, -148, .6f), (-28, -300, .6f)])
            ink.At(x, y, x * 2, size, () => Motifs.Flower(ink, size > .9f ? she.Dyes.Gem.Lit(.35f) : SKColors.White));
        ink.Shape("M4,-120 C24,-130 40,-122 48,-106 C30,-98 14,-104 4,-120Z M-2,-90 C-22,-100 -38,-92 -46,-76 C-28,-68 -12,-74 -2,-90Z", Colors.Hex(0x7CC46A));
    }
}
