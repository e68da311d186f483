/*
 * Draws cloth around the face and the sheer or trailing pieces that go with it. The hoods are one
 * closed outline that runs over the head and back along the face opening, so the face stays
 * uncovered although the hood is painted on top. Ears and fins come before the cloth, eyes and
 * teeth after it. Veil and Tentacles are painted behind the hair, and HeadgearArt completes them
 * in front with Jewels.Chain and Jellyfish.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Hoods and veils: cloth that frames the face.</summary>
static class Hoods
{
    const string Cloth = "M-110,86 C-136,10 -130,-146 0,-152 C130,-146 136,10 110,86 C106,60 100,36 97,12 C92,-52 54,-94 0,-94 C-54,-94 -92,-52 -97,12 C-100,36 -106,60 -110,86Z";
    /// <summary>
    /// Traces the face opening of Cloth, about 2 units inside it at the top (-92 against -94), so
    /// trim along it hides the cut edge.
    /// </summary>
    const string Hem = "M-106,70 C-102,50 -98,30 -96,10 C-90,-52 -52,-92 0,-92 C52,-92 90,-52 96,10 C98,30 102,50 106,70";

    public static void Plain(Ink ink, TeamPalette team)
    {
        // The outer line differs from Cloth, with a peak to one side, but the face opening is the
        // same, so Hem still fits.
        ink.Shape("M-110,86 C-138,10 -130,-140 -10,-164 C10,-172 30,-172 44,-160 C124,-130 136,10 110,86 C106,60 100,36 97,12 C92,-52 54,-94 0,-94 C-54,-94 -92,-52 -97,12 C-100,36 -106,60 -110,86Z", team.Main.Shaded(.12f));
        ink.Stroke(Hem, team.Trim, 6);
    }

    public static void Fur(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            ink.Shape("M34,-132 C46,-186 76,-212 100,-206 C122,-174 118,-122 98,-88Z", team.Main);
            ink.Shape("M60,-138 C68,-168 82,-184 94,-182 C104,-160 100,-132 90,-112Z", Stuff.Bone);
        });
        ink.Shape(Cloth, team.Main);
        // Both passes use the same path and the same last number, so the beads coincide and the
        // larger outline ones show as a border around the bone ones.
        ink.Beads(Hem, Ink.Outline(Stuff.Bone), 39, 25);
        ink.Beads(Hem, Stuff.Bone, 32, 25);
    }

    public static void Frog(Ink ink, TeamPalette team)
    {
        var green = Colors.Hex(0x74C84E);
        ink.Shape(Cloth, green);
        ink.Twice(() =>
        {
            // The eyes are drawn after the cloth because they bulge over its upper edge, reaching
            // y -169 where the cloth stops at -152.
            ink.Oval(62, -134, 37, 35, green);
            ink.Oval(64, -136, 24, 23, SKColors.White);
            ink.Dot(66, -134, 12, 14, Stuff.Night);
            ink.Dot(61, -141, 5, 5, SKColors.White);
            ink.Dot(84, -84, 11, 7, Colors.Hex(0xFF9AA8, 190));
        });
        ink.Stroke("M-30,-116 Q0,-102 30,-116", green.Shaded(.7f), 5);
    }

    public static void Shark(Ink ink, TeamPalette team)
    {
        var hide = Colors.Hex(0x7C9CC4);
        ink.Shape("M-24,-138 C-20,-170 0,-198 36,-202 C26,-178 36,-156 48,-136Z", hide);
        ink.Shape(Cloth, hide);
        // Seven teeth line the opening, each turned 21 further so that its tip points inwards. The
        // middle one sits at 0,-90 and the last at about 83,-26, turned by 63.
        for (int i = -3; i <= 3; i++)
            ink.At(94 * MathF.Sin(i * .36f), -92 * MathF.Cos(i * .42f) + 2, i * 21, 1, () => ink.Shape("M-13,-4 L0,20 L13,-4Z", SKColors.White));
        ink.Twice(() =>
        {
            ink.Dot(72, -104, 8, 9, Stuff.Night);
            ink.Dot(69, -107, 3, 3, SKColors.White);
        });
    }

    /// <summary>Sheer cloth that falls from the crown behind the hair.</summary>
    public static void Veil(Ink ink, TeamPalette team)
    {
        ink.Shape("M0,-134 C96,-138 132,-70 140,20 Q150,110 124,160 Q84,142 60,160 Q30,144 0,158 Q-30,144 -60,160 Q-84,142 -124,160 Q-150,110 -140,20 C-132,-70 -96,-138 0,-134Z", team.Trim.Lit(.3f).WithAlpha(225));
        ink.Stroke("M-122,154 Q-84,134 -60,152 Q-30,136 0,150 Q30,136 60,152 Q84,134 122,154", Stuff.Gold, 5);
    }

    public static void Tentacles(Ink ink, TeamPalette team)
    {
        // The tentacles sway the same way, as the 12 and 8 don't depend on i. The squared term
        // shortens the outer ones: the middle one ends at y 182, the outermost at 137.
        for (int i = -3; i <= 3; i++)
            ink.Taper(team.Gem.Lit(.45f), (i * 36, -60, 9), (i * 40 + 12, 40, 10), (i * 42 - 12, 120, 8), (i * 46 + 8, 182 - i * i * 5, 0));
    }

    public static void Jellyfish(Ink ink, TeamPalette team)
    {
        var bell = team.Gem.Lit(.42f);
        ink.Shape("M-122,-36 C-132,-146 -54,-178 0,-178 C54,-178 132,-146 122,-36 Q104,-62 84,-46 Q64,-74 42,-58 Q22,-84 0,-66 Q-22,-84 -42,-58 Q-64,-74 -84,-46 Q-104,-62 -122,-36Z", bell.WithAlpha(240));
        // The cast is needed because a collection expression has no type of its own to loop over.
        foreach (var (x, y, size) in ((float, float, float)[])[(-58, -112, 13), (6, -132, 17), (62, -106, 12), (-18, -96, 8), (34, -92, 8)])
            ink.Dot(x, y, size, size * .9f, SKColors.White.WithAlpha(170));
        ink.Stroke("M-96,-104 C-84,-136 -56,-154 -34,-160", SKColors.White.WithAlpha(210), 9);
    }
}
