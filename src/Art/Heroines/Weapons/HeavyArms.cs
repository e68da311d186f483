/*
 * Paints weighty weapons and a whip around a hand at 0,0, with the heavy end at negative y. The
 * handle usually comes first and runs on into the head, so that the head covers its end; bands,
 * discs and spikes then cover the joints. The whip turns this round and paints its cord before the
 * handle. The methods share no state, only the fixed material colours and the palette they are
 * given.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What hits because it is heavy, and a whip.</summary>
static class HeavyArms
{
    public static void Axe(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 44, 7), (0, -140, 7));
        ink.Shape("M4,-150 C36,-186 78,-172 88,-130 C90,-98 80,-70 64,-52 C52,-80 26,-92 4,-90Z", Stuff.Steel);
        ink.Stroke("M72,-158 C84,-128 80,-90 64,-64", SKColors.White, 5);
        ink.Shape("M-6,-138 C-22,-150 -36,-144 -44,-132 C-34,-112 -20,-102 -6,-102Z", Stuff.Steel.Shaded(.15f));
        // The disc is 26 across and hides the inner edges of both blades, which start 4 right and
        // 6 left of the shaft's middle.
        ink.Oval(0, -120, 13, 13, team.Main);
    }

    public static void Hammer(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 44, 7), (0, -120, 7));
        ink.Shape("M-56,-168 Q0,-182 56,-168 Q64,-138 56,-106 Q0,-94 -56,-106 Q-64,-138 -56,-168Z", team.Main);
        ink.Twice(() => ink.Shape("M40,-174 L62,-170 Q70,-138 62,-102 L40,-98Z", Stuff.Gold));
        ink.At(0, -138, 0, .55f, () => Motifs.Star(ink, Stuff.Gold));
    }

    public static void Club(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Iron, (0, 34, 7), (0, -30, 10), (0, -96, 22), (0, -152, 25));
        ink.Stroke("M-8,14 L8,4 M-8,2 L8,-8", team.Trim, 6);
        // Spikes sit in pairs at y -62, -89, -116 and -143. Their distance from the middle grows
        // from 9 to 15.6 because the club gets thicker towards the top, and a turn of 24 degrees
        // outwards makes them lean away from it.
        for (int row = 0; row < 4; row++)
            foreach (int side in (int[])[-1, 1])
                ink.At(side * (9 + row * 2.2f), -62 - row * 27, side * 24, 1, () => ink.Shape("M-7,5 L0,-9 L7,5Z", Stuff.Gold));
        ink.Oval(0, 36, 11, 8, Stuff.Gold);
    }

    public static void Anchor(Ink ink, TeamPalette team)
    {
        // The ring is a wide stroke in the outline colour under a narrower gold one, which leaves
        // 3.5 as a rim. Its top, 40 - 14 = 26, is where the shank begins, so moving one means
        // moving the other.
        ink.Canvas.DrawCircle(0, 40, 14, Pens.Stroke(Ink.Outline(Stuff.Steel), 15));
        ink.Canvas.DrawCircle(0, 40, 14, Pens.Stroke(Stuff.Gold, 8));
        ink.Taper(Stuff.Steel, (0, 26, 8), (0, -142, 9));
        ink.Shape("M0,-160 C-34,-158 -58,-138 -64,-106 L-86,-96 L-46,-62 L-34,-112 C-26,-126 -14,-132 0,-132 C14,-132 26,-126 34,-112 L46,-62 L86,-96 L64,-106 C58,-138 34,-158 0,-160Z", Stuff.Steel.Shaded(.08f));
        ink.Taper(team.Trim, (-30, 8, 6), (30, 8, 6));
    }

    public static void Pickaxe(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 44, 7), (0, -134, 8));
        ink.Shape("M-86,-94 C-60,-138 -30,-150 0,-150 C30,-150 60,-138 86,-94 C56,-120 28,-122 0,-122 C-28,-122 -56,-120 -86,-94Z", Stuff.Steel);
        // The block covers the place where the shaft, which ends at -134, runs into the curved
        // head.
        ink.Shape("M-15,-156 L15,-156 L15,-116 L-15,-116Z", team.Main);
    }

    public static void FryingPan(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Wood, (0, 38, 8), (0, -20, 7));
        // The iron neck reaches up to -52 while the pan's edge is at -100 + 54 = -46, so the two
        // overlap by 6 and the pan hides the end.
        ink.Taper(Stuff.Iron, (0, -14, 7), (0, -52, 7));
        ink.Oval(0, -100, 54, 54, Stuff.Iron);
        ink.Dot(0, -100, 42, 42, Stuff.Night);
        ink.Patch("M-4,-130 C18,-136 34,-118 28,-104 C38,-86 18,-70 2,-76 C-18,-66 -36,-84 -28,-100 C-34,-118 -18,-132 -4,-130Z", SKColors.White);
        ink.Dot(2, -102, 13, 12, Stuff.Gold);
        ink.Dot(-2, -107, 4, 3, SKColors.White);
    }

    public static void Whip(Ink ink, TeamPalette team)
    {
        // The cord starts inside the handle's top, which is painted later and covers it. It ends
        // at 92,-74, and the gem-coloured tip begins at that same point, so both paths must change
        // together.
        const string Lash = "M0,-24 C8,-92 60,-130 96,-98 C126,-68 92,-30 66,-48 C40,-68 74,-96 92,-74";
        ink.Wire(Lash, team.Main.Shaded(.2f), 8);
        ink.Wire("M92,-74 L84,-62", team.Gem, 9);
        ink.Taper(Stuff.Leather, (0, 32, 8), (0, -26, 8));
        ink.Oval(0, -24, 10, 7, Stuff.Gold);
        ink.Oval(0, 34, 9, 8, Stuff.Gold);
    }
}
