/*
 * Draws crowns, chains, a halo and feathers, working from the back forward so that stones and
 * bands cover the joints beneath them. Halo and Plumes are painted behind the hair, the rest in
 * front. Chain is also the front half of both Veil and Plumes, so a change to it shows in two
 * headgears.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Headgear that shines.</summary>
static class Jewels
{
    public static void Crown(Ink ink, TeamPalette team)
    {
        ink.Shape("M-48,-100 L-62,-152 L-30,-130 L0,-172 L30,-130 L62,-152 L48,-100 Q0,-86 -48,-100Z", Stuff.Gold);
        ink.Stroke("M-46,-104 Q0,-92 46,-104", team.Main.Shaded(.1f), 6);
        ink.Shape("M0,-136 L9,-122 L0,-108 L-9,-122Z", team.Gem);
        // The beads sit on the points of the crown at 62,-152 and 0,-172, so they must move with
        // them.
        ink.Twice(() => ink.Oval(62, -153, 6, 6, team.Gem));
        ink.Oval(0, -173, 7, 7, team.Gem);
    }

    public static void Tiara(Ink ink, TeamPalette team)
    {
        ink.Shape("M-62,-84 C-40,-100 -24,-102 -14,-126 L0,-146 L14,-126 C24,-102 40,-100 62,-84 C24,-96 -24,-96 -62,-84Z", Stuff.Gold.Lit(.3f));
        ink.Shape("M0,-130 L10,-115 L0,-100 L-10,-115Z", team.Gem);
        ink.Twice(() => ink.Dot(30, -97, 5, 5, team.Gem));
    }

    /// <summary>A fine chain with one stone on the forehead.</summary>
    public static void Chain(Ink ink, TeamPalette team)
    {
        ink.Wire("M-92,-50 C-50,-86 50,-86 92,-50", Stuff.Gold, 5);
        ink.Beads("M-84,-46 C-46,-76 46,-76 84,-46", Stuff.Gold.Lit(.3f), 7, 14);
        ink.Shape("M0,-86 L12,-68 L0,-46 L-12,-68Z", team.Gem);
    }

    public static void WingedCirclet(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            ink.Taper(SKColors.White, (82, -62, 8), (112, -96, 12), (120, -140, 0));
            ink.Taper(SKColors.White, (84, -56, 8), (122, -76, 11), (142, -112, 0));
            ink.Taper(SKColors.White, (84, -50, 8), (122, -54, 10), (150, -78, 0));
        });
        // Drawn after the feathers to cover their feet, which lie near x 84 at its ends.
        ink.Wire("M-88,-56 C-40,-84 40,-84 88,-56", Stuff.Gold, 8);
        ink.Shape("M0,-96 L14,-76 L0,-54 L-14,-76Z", team.Gem);
    }

    public static void Halo(Ink ink)
    {
        // One oval is stroked three times, each time narrower: a faint glow 22 wide, a dark line
        // of 13 and a light one of 8, which leaves 2.5 of dark on either side.
        ink.Canvas.DrawOval(0, -134, 78, 22, Pens.Stroke(Stuff.Gold.WithAlpha(90), 22));
        ink.Canvas.DrawOval(0, -134, 78, 22, Pens.Stroke(Stuff.Gold.Shaded(.35f), 13));
        ink.Canvas.DrawOval(0, -134, 78, 22, Pens.Stroke(Stuff.Gold.Lit(.4f), 8));
    }

    public static void Plumes(Ink ink, TeamPalette team)
    {
        SKColor[] colors = [team.Gem, team.Main.Lit(.1f), team.Trim, team.Main.Lit(.1f), team.Gem];
        // Goes from the outside in, so the middle feather ends up on top. The outer ones stand at
        // x -52 and 52, 20 lower, turned by 48 and scaled to .85 against 1.05. Adding 2 turns i
        // into an index from 0 to 4.
        foreach (int i in (int[])[-2, 2, -1, 1, 0])
            ink.At(i * 26, -92 + i * i * 5, i * 24, 1.05f - i * i * .05f, () => Motifs.Feather(ink, colors[i + 2]));
    }
}
