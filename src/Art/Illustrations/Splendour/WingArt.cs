using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What the highest rank carries on her back; every team has its own.</summary>
static class WingArt
{
    public static void Draw(Ink ink, Sitter she)
    {
        if (she.Look.Rank != Rank.UR) return;
        if (she.Index % 4 == 3) { Ring(ink, she); return; }
        switch (she.Look.Team)
        {
            case Team.Empire: Feathers(ink, she); break;
            case Team.East: Scarf(ink, she); break;
            case Team.Forest: Butterfly(ink, she); break;
            case Team.South: Sun(ink, she); break;
            case Team.Mercenary: Swords(ink, she); break;
            default: Crystals(ink, she); break;
        }
    }

    static void Feathers(Ink ink, Sitter she) => ink.Twice(() =>
    {
        var white = Colors.Mix(SKColors.White, she.Dyes.Gem, .12f);
        for (int i = 0; i < 6; i++)
        {
            float angle = (18 - i * 17) * MathF.PI / 180, length = 186 + i * 17 - (i == 5 ? 20 : 0);
            float x = 42 + MathF.Cos(angle) * length, y = -596 + MathF.Sin(angle) * length;
            ink.Lock(white.Shaded(.12f - i * .02f), (40, -596, 10), (40 + (x - 40) * .5f, -612 + (y + 596) * .42f, 22), (x, y, 0));
        }
        ink.Lock(white, (34, -590, 12), (104, -668, 24), (150, -740, 15), (168, -800, 0));
        ink.Taper(she.Metal, (30, -586, 9), (84, -640, 8), (120, -706, 0));
    });

    static void Scarf(Ink ink, Sitter she)
    {
        var silk = she.Dyes.Trim.Lit(.35f);
        ink.Taper(silk, (-150, -420, 0), (-196, -500, 15), (-206, -640, 16), (-136, -800, 14), (0, -900, 13), (136, -800, 14), (206, -640, 16), (190, -500, 15), (232, -400, 0));
        ink.Taper(silk.Shaded(.14f), (-196, -520, 12), (-234, -420, 17), (-206, -320, 14), (-240, -220, 0));
        for (int i = 0; i < 7; i++)
        {
            float angle = (200 + i * 44) * MathF.PI / 180;
            ink.At(MathF.Cos(angle) * 238, -590 + MathF.Sin(angle) * 300, i * 50, .5f + i % 3 * .12f, () => Motifs.Flower(ink, i % 2 == 0 ? she.Dyes.Trim.Lit(.45f) : SKColors.White));
        }
    }

    static void Butterfly(Ink ink, Sitter she) => ink.Twice(() =>
    {
        var gauze = she.Dyes.Gem.Lit(.45f);
        ink.Shape("M24,-576 C60,-500 130,-440 186,-456 C216,-472 204,-540 150,-580Z", gauze.Shaded(.08f));
        ink.Shape("M24,-590 C60,-720 170,-842 236,-822 C270,-780 236,-630 150,-580 C100,-560 50,-570 24,-590Z", gauze);
        ink.Stroke("M30,-590 C90,-660 160,-740 214,-790 M36,-588 C100,-620 170,-660 232,-700 M34,-580 C90,-560 150,-520 186,-484", she.Dyes.Gem.Shaded(.25f).WithAlpha(150), 3.4f);
        ink.Dot(204, -768, 13, 17, SKColors.White.WithAlpha(200));
        ink.Dot(212, -706, 9, 12, SKColors.White.WithAlpha(180));
        ink.Dot(178, -482, 8, 9, SKColors.White.WithAlpha(180));
    });

    static void Sun(Ink ink, Sitter she)
    {
        ink.Glow(0, -690, 300, she.Metal.WithAlpha(110));
        for (int i = 0; i < 16; i++)
            ink.At(0, -690, i * 22.5f, 1, () => ink.Shape(i % 2 == 0 ? "M-13,-190 L0,-262 L13,-190Z" : "M-9,-190 L0,-228 L9,-190Z", she.Metal));
        Band(ink, -690, 186, she.Metal, 13);
        Band(ink, -690, 160, she.Dyes.Trim, 6);
        for (int i = 0; i < 8; i++)
            ink.At(0, -690, i * 45 + 22.5f, 1, () => ink.Oval(0, -186, 8, 8, she.Dyes.Gem));
    }

    static void Swords(Ink ink, Sitter she) => ink.Twice(() =>
    {
        for (int i = 0; i < 4; i++)
            ink.At(36, -560, 38 + i * 25, 1, () =>
            {
                ink.Glow(0, -190, 60, she.Dyes.Gem.WithAlpha(70));
                ink.Shape("M-9,-138 L-12,-236 L0,-276 L12,-236 L9,-138Z", she.Steel.Lit(.35f));
                ink.Stroke("M0,-146 L0,-240", she.Dyes.Gem, 3);
                ink.Shape("M-24,-142 Q0,-132 24,-142 L20,-128 Q0,-118 -20,-128Z", she.Metal);
                ink.Taper(she.Dyes.Main.Shaded(.2f), (0, -122, 5), (0, -98, 5));
            });
    });

    static void Crystals(Ink ink, Sitter she) => ink.Twice(() =>
    {
        var night = she.Dyes.Gem.Shaded(.1f);
        for (int i = 0; i < 5; i++)
            ink.At(34, -590, 22 + i * 24, 1, () =>
            {
                float length = 252 - MathF.Abs(i - 1) * 30;
                ink.Shape($"M-6,-64 L-20,{-length + 60} L0,{-length} L20,{-length + 60} L6,-64Z", night.Lit(.1f + i * .06f));
                ink.Patch($"M0,-70 L0,{-length + 8} L-17,{-length + 60}Z", SKColors.White.WithAlpha(110));
            });
    });

    static void Ring(Ink ink, Sitter she)
    {
        ink.Glow(0, -640, 290, she.Dyes.Gem.WithAlpha(90));
        Band(ink, -640, 226, she.Metal, 7);
        Band(ink, -640, 202, she.Dyes.Gem.Lit(.3f), 4);
        for (int i = 0; i < 12; i++)
            ink.At(0, -640, i * 30, 1, () => ink.Shape(i % 3 == 0 ? "M0,-262 L13,-226 L0,-196 L-13,-226Z" : "M0,-236 L6,-226 L0,-214 L-6,-226Z", i % 3 == 0 ? she.Dyes.Gem : she.Metal));
    }

    static void Band(Ink ink, float y, float radius, SKColor color, float width)
    {
        ink.Canvas.DrawCircle(0, y, radius, Pens.Stroke(Ink.Outline(color), width + ink.Line * 2));
        ink.Canvas.DrawCircle(0, y, radius, Pens.Stroke(color, width));
    }
}
