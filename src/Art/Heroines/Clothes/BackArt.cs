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
            case Back.BatWings: BatWings(ink, team.Trim, Stuff.Night); break;
            case Back.DragonWings: BatWings(ink, Colors.Hex(0xF2A04A), Colors.Hex(0xA8323A)); break;
            case Back.Crystals: Crystals(ink, team.Gem); break;
            case Back.Sunwheel: Sunwheel(ink, team); break;
            case Back.Scarf: Scarf(ink, team.Trim); break;
            case Back.FoxTails: FoxTails(ink, hair, team.Trim); break;
            case Back.BushyTail: BushyTail(ink, hair); break;
            case Back.ThinTail: ThinTail(ink, hair); break;
            case Back.Gears: Gears(ink, team.Gem); break;
            case Back.Blossoms: Blossoms(ink); break;
            case Back.Ribbons: Ribbons(ink, team); break;
        }
    }

    static void Feathers(Ink ink, SKColor feather) => ink.Twice(() =>
    {
        ink.Lock(feather.Shaded(.08f), (30, -104, 12), (110, -88, 17), (150, -48, 0));
        ink.Lock(feather, (30, -110, 13), (126, -120, 19), (184, -88, 0));
        ink.Lock(feather, (30, -116, 13), (130, -160, 21), (202, -148, 0));
        ink.Lock(feather, (30, -122, 14), (124, -192, 21), (200, -216, 0));
    });

    static void FairyWings(Ink ink, SKColor wing, SKColor spot) => ink.Twice(() =>
    {
        ink.Shape("M10,-104 C80,-110 150,-80 158,-40 C144,-6 60,-26 10,-92Z", wing.Shaded(.08f).WithAlpha(235));
        ink.Shape("M10,-112 C56,-220 150,-286 196,-250 C222,-196 130,-110 10,-100Z", wing.WithAlpha(240));
        ink.Stroke("M16,-112 C64,-190 130,-242 180,-238 M16,-106 C80,-140 140,-176 186,-206 M18,-96 C60,-80 96,-56 118,-36", SKColors.White.WithAlpha(200), 3.5f);
        ink.Dot(172, -228, 13, 11, spot);
        ink.Dot(132, -50, 10, 9, spot);
    });

    static void BatWings(Ink ink, SKColor skin, SKColor bone) => ink.Twice(() =>
    {
        ink.Shape("M20,-108 C56,-190 112,-234 180,-236 C178,-204 184,-176 200,-150 Q168,-150 156,-116 Q130,-124 108,-84 Q78,-100 30,-84Z", skin);
        ink.Stroke("M24,-108 C56,-182 110,-228 174,-232 M174,-232 L194,-154 M148,-222 L154,-122 M110,-198 L108,-92", bone, 5);
        ink.Shape("M172,-230 L194,-262 L190,-226Z", Stuff.Bone);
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
        ink.Glow(0, -206, 220, Colors.Hex(0xFFDD6A, 120));
        for (int i = 0; i < 8; i++)
        {
            ink.At(0, -206, i * 45, 1, () => ink.Shape("M-13,-142 L0,-190 L13,-142Z", Stuff.Gold));
            ink.At(0, -206, i * 45 + 22.5f, 1, () => ink.Shape("M-9,-142 L0,-168 L9,-142Z", team.Trim));
        }
        ink.Canvas.DrawCircle(0, -206, 140, Pens.Stroke(Ink.Outline(Stuff.Gold), 20));
        ink.Canvas.DrawCircle(0, -206, 140, Pens.Stroke(Stuff.Gold, 12));
    }

    static void Scarf(Ink ink, SKColor cloth)
    {
        ink.Lock(cloth.Shaded(.16f), (-14, -132, 11), (-80, -128, 18), (-130, -92, 20), (-182, -112, 9));
        ink.Lock(cloth, (-14, -136, 11), (-84, -146, 19), (-136, -130, 21), (-188, -162, 10));
    }

    static void FoxTails(Ink ink, SKColor fur, SKColor tip)
    {
        foreach (int i in (int[])[-4, 4, -3, 3, -2, 2, -1, 1])
            ink.At(0, -74, i * 25, .9f, () =>
            {
                ink.Lock(fur, (0, 0, 10), (i * 5, -90, 30), (i * 7, -172, 30), (i * 3, -236, 0));
                ink.Taper(tip, (i * 6.6f, -186, 17), (i * 5.4f, -208, 13), (i * 3, -235, 0));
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

    static void Blossoms(Ink ink)
    {
        (float X, float Y, float Size)[] places = [(-150, -150, 1.15f), (-122, -74, .8f), (-176, -96, .6f), (150, -188, 1), (172, -120, .65f), (122, -40, .75f)];
        ink.Wire("M-90,-40 C-150,-70 -176,-130 -140,-196 M92,-30 C156,-70 180,-140 146,-212", Stuff.Leaf.Shaded(.3f), 6);
        foreach (var (x, y, size) in places)
        {
            ink.At(x + 10, y + 12, x < 0 ? -70 : 70, size * .9f, () => Motifs.Leaf(ink, Stuff.Leaf));
            ink.At(x, y, x, size * 1.35f, () => Motifs.Flower(ink, Stuff.Rosy));
        }
    }

    static void Ribbons(Ink ink, TeamPalette team) => ink.Twice(() =>
    {
        var silk = team.Trim.Lit(.1f);
        ink.Shape("M4,-100 C60,-92 112,-66 146,-16 L118,-20 L108,2 C84,-36 40,-70 4,-88Z", silk.Shaded(.2f));
        ink.Shape("M4,-108 C44,-176 112,-232 166,-226 C196,-206 198,-150 178,-122 C130,-96 60,-88 4,-98Z", silk);
        ink.Shape("M60,-146 C96,-178 132,-194 158,-196 C170,-180 170,-156 160,-142 C128,-128 90,-126 56,-128Z", silk.Shaded(.3f));
    });
}
