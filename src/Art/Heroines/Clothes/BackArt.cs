using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What rises behind a heroine: wings, tails, crystals. Her shoulders are at 0, -130.</summary>
public static class BackArt
{
    public static void Draw(Ink ink, Back back, TeamPalette team, SKColor hair)
    {
        switch (back)
        {
            case Back.Feathers: Feathers(ink, team.Gem.Lit(.66f)); break;
            case Back.DarkFeathers: Feathers(ink, Stuff.Night.Lit(.14f)); break;
            case Back.FairyWings: FairyWings(ink, team.Gem.Lit(.4f), team.Trim.Lit(.4f)); break;
            case Back.BatWings: BatWings(ink, Stuff.Night.Lit(.08f), team.Trim); break;
            case Back.DragonWings: BatWings(ink, team.Trim, Stuff.Gold); break;
            case Back.Crystals: Crystals(ink, team.Gem); break;
            case Back.Sunwheel: Sunwheel(ink, team); break;
            case Back.Scarf: Scarf(ink, team.Trim); break;
            case Back.FoxTails: FoxTails(ink, hair, team.Trim); break;
            case Back.BushyTail: BushyTail(ink, hair); break;
            case Back.ThinTail: ThinTail(ink, hair); break;
            case Back.Gears: Gears(ink, team.Gem); break;
            case Back.Blossoms: Blossoms(ink, team); break;
            case Back.Ribbons: Ribbons(ink, team); break;
        }
    }

    public static void Feathers(Ink ink, SKColor feather) => ink.Twice(() =>
    {
        ink.Lock(feather, (30, -110, 12), (104, -96, 17), (136, -54, 0));
        ink.Lock(feather, (30, -114, 13), (122, -120, 19), (168, -84, 0));
        ink.Lock(feather, (30, -120, 14), (126, -148, 20), (190, -128, 0));
    });

    static void FairyWings(Ink ink, SKColor wing, SKColor spot) => ink.Twice(() =>
    {
        ink.Shape("M10,-104 C70,-106 128,-70 134,-36 C120,-8 60,-30 10,-92Z", wing.Shaded(.08f).WithAlpha(235));
        ink.Shape("M10,-112 C60,-180 156,-216 188,-176 C200,-130 110,-92 10,-100Z", wing.WithAlpha(240));
        ink.Stroke("M16,-110 C70,-150 130,-176 172,-168 M16,-106 C70,-120 120,-130 164,-144 M18,-96 C60,-80 96,-56 118,-36", SKColors.White.WithAlpha(200), 3.5f);
        ink.Dot(162, -164, 11, 9, spot);
        ink.Dot(112, -48, 9, 8, spot);
    });

    static void BatWings(Ink ink, SKColor skin, SKColor bone) => ink.Twice(() =>
    {
        ink.Shape("M20,-108 C60,-172 120,-196 184,-190 C178,-168 182,-146 194,-124 Q164,-128 150,-98 Q126,-112 104,-78 Q76,-98 30,-84Z", skin);
        ink.Stroke("M24,-108 C60,-164 116,-188 178,-186 M178,-186 L190,-128 M150,-180 L148,-104 M112,-168 L104,-86", bone, 5);
        ink.Shape("M178,-186 L198,-212 L194,-182Z", Stuff.Bone);
    });

    static void Crystals(Ink ink, SKColor gem)
    {
        (float X, float Y, float Size, float Turn)[] shards = [(116, -92, .8f, 22), (150, -148, 1.05f, 28), (124, -206, .75f, 20)];
        ink.Twice(() =>
        {
            foreach (var (x, y, size, turn) in shards)
                ink.At(x, y, turn, size, () =>
                {
                    ink.Glow(0, 0, 52, gem.WithAlpha(110));
                    ink.Shape("M0,-38 L15,-8 L0,38 L-15,-8Z", gem.Lit(.25f));
                    ink.Patch("M0,-32 L4,-8 L0,30 L-10,-8Z", SKColors.White.WithAlpha(150));
                });
        });
    }

    static void Sunwheel(Ink ink, TeamPalette team)
    {
        ink.Glow(0, -150, 200, Colors.Hex(0xFFDD6A, 120));
        for (int i = 0; i < 16; i++)
            ink.At(0, -150, i * 22.5f, 1, () => ink.Shape(i % 2 == 0 ? "M-13,-142 L0,-190 L13,-142Z" : "M-9,-142 L0,-168 L9,-142Z", i % 2 == 0 ? Stuff.Gold : team.Trim));
        ink.Canvas.DrawCircle(0, -150, 140, Pens.Stroke(Ink.Outline(Stuff.Gold), 20));
        ink.Canvas.DrawCircle(0, -150, 140, Pens.Stroke(Stuff.Gold, 12));
    }

    static void Scarf(Ink ink, SKColor cloth)
    {
        ink.Lock(cloth.Shaded(.16f), (-14, -132, 11), (-80, -128, 18), (-136, -92, 20), (-196, -112, 9));
        ink.Lock(cloth, (-14, -136, 11), (-84, -146, 19), (-142, -130, 21), (-204, -162, 10));
    }

    static void FoxTails(Ink ink, SKColor fur, SKColor tip)
    {
        foreach (int i in (int[])[-3, 3, -2, 2, -1, 1, 0])
            ink.At(0, -60, i * 27, 1, () =>
            {
                ink.Lock(fur, (0, 0, 10), (i * 4, -70, 27), (i * 5, -134, 25), (i * 3, -186, 0));
                ink.Taper(tip, (i * 5, -142, 13), (i * 4.4f, -164, 10), (i * 3, -184, 0));
            });
    }

    static void BushyTail(Ink ink, SKColor fur)
    {
        ink.Lock(fur, (-14, -56, 12), (-84, -40, 30), (-140, -84, 38), (-148, -150, 26), (-112, -186, 0));
        ink.Taper(fur.Lit(.7f), (-148, -136, 16), (-140, -164, 15), (-114, -184, 0));
    }

    static void ThinTail(Ink ink, SKColor fur)
    {
        ink.Taper(fur, (-14, -56, 9), (-80, -30, 9), (-122, -70, 9), (-116, -124, 9), (-146, -150, 9));
        ink.Taper(fur.Shaded(.45f), (-130, -140, 11), (-150, -154, 11));
    }

    static void Gears(Ink ink, SKColor light)
    {
        ink.At(-124, -112, 12, 1, () => Gear(ink, 42, Stuff.Gold, light));
        ink.At(132, -166, 0, 1, () => Gear(ink, 34, Stuff.Steel, light));
        ink.At(-92, -44, 8, 1, () => Gear(ink, 26, Stuff.Iron.Lit(.2f), light));
    }

    static void Gear(Ink ink, float radius, SKColor metal, SKColor light)
    {
        for (int i = 0; i < 8; i++) ink.At(0, 0, i * 45, 1, () => ink.Shape($"M-8,{-radius + 4} L-6,{-radius - 12} L6,{-radius - 12} L8,{-radius + 4}Z", metal));
        ink.Oval(0, 0, radius, radius, metal);
        ink.Oval(0, 0, radius * .45f, radius * .45f, light);
    }

    static void Blossoms(Ink ink, TeamPalette team)
    {
        (float X, float Y, float Size)[] places = [(-150, -150, 1.15f), (-122, -74, .8f), (-176, -96, .6f), (150, -188, 1), (172, -120, .65f), (122, -40, .75f)];
        ink.Wire("M-90,-40 C-150,-70 -176,-130 -140,-196 M92,-30 C156,-70 180,-140 146,-212", Stuff.Leaf.Shaded(.3f), 6);
        foreach (var (x, y, size) in places)
        {
            ink.At(x + 10, y + 12, x < 0 ? -70 : 70, size * .9f, () => Motifs.Leaf(ink, Stuff.Leaf));
            ink.At(x, y, x, size * 1.35f, () => Motifs.Flower(ink, team.Trim.Lit(.25f)));
        }
    }

    static void Ribbons(Ink ink, TeamPalette team) => ink.Twice(() =>
    {
        ink.Lock(team.Gem.Lit(.2f), (16, -96, 9), (96, -60, 14), (128, -104, 15), (176, -76, 0));
        ink.Lock(team.Trim.Lit(.1f), (16, -104, 10), (94, -112, 15), (126, -166, 15), (184, -168, 0));
    });
}
