/*
 * Paints blades and fist weapons in their own space: the hand is at 0,0 and the blade points to
 * negative y. Held weapons start with the handle and end with guard and gem, so the guard hides
 * the foot of the blade. Fist weapons are painted around the origin itself, where they cover the
 * hand. Nothing is kept between calls; turning and scaling are left to the caller.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Blades and what is worn on the fist.</summary>
static class Blades
{
    /// <summary>
    /// Needs a length above 56: the gem-coloured stripe runs from y -22 up to 34 short of the tip,
    /// and at 56 it has no height left. The blade's shoulders lie 30 below the tip and are a fifth
    /// wider than its foot.
    /// </summary>
    public static void Sword(Ink ink, TeamPalette team, float half, float length)
    {
        ink.Taper(team.Main, (0, -4, 7), (0, 28, 7));
        ink.Oval(0, 34, 9, 9, Stuff.Gold);
        ink.Shape($"M{-half},-14 L{-half * 1.2f},{-length + 30} L0,{-length} L{half * 1.2f},{-length + 30} L{half},-14Z", Stuff.Steel);
        ink.Stroke($"M0,-22 L0,{-length + 34}", team.Gem.Lit(.2f), half * .45f);
        ink.Shape($"M{-half * 2.3f},-28 Q0,-12 {half * 2.3f},-28 L{half * 2},-8 Q0,4 {-half * 2},-8Z", Stuff.Gold);
        ink.Oval(0, -14, 7, 7, team.Gem);
    }

    public static void Katana(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main.Shaded(.3f), (0, -4, 7), (-4, 36, 7));
        ink.Shape("M-9,-12 C-8,-70 -2,-130 20,-182 C20,-120 14,-64 9,-12Z", Stuff.Steel);
        ink.Stroke("M0,-20 C1,-70 6,-120 16,-160", SKColors.White, 3);
        ink.Oval(0, -10, 17, 7, Stuff.Gold);
        ink.Taper(team.Trim, (-4, 38, 4), (-16, 54, 5), (-12, 74, 0));
    }

    /// <summary>
    /// The guard is painted last because it has to cover the blade's foot at y -14.
    /// </summary>
    public static void Dagger(Ink ink, TeamPalette team)
    {
        ink.Taper(Stuff.Leather, (0, -4, 7), (0, 22, 7));
        ink.Shape("M-13,-14 C-18,-50 -6,-86 24,-112 C24,-70 20,-40 12,-14Z", Stuff.Steel);
        ink.Stroke("M0,-22 C0,-50 8,-76 18,-94", team.Gem.Lit(.1f), 5);
        ink.Shape("M-24,-22 Q0,-10 24,-22 L20,-6 Q0,2 -20,-6Z", team.Trim);
    }

    public static void Rapier(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main, (0, -2, 6), (0, 24, 6));
        ink.Shape("M-9,-14 L-7,-152 L0,-186 L7,-152 L9,-14Z", Stuff.Steel);
        ink.Shape("M-26,-18 Q0,-36 26,-18 Q30,4 0,8 Q-30,4 -26,-18Z", Stuff.Gold);
        ink.Dot(0, -10, 6, 6, team.Gem);
    }

    public static void Chakram(Ink ink, TeamPalette team)
    {
        // The rim comes from two strokes on one circle: 27 wide in the outline colour, then 20
        // wide in steel, which leaves 3.5 showing on both the inner and the outer edge.
        ink.Canvas.DrawCircle(0, -46, 42, Pens.Stroke(Ink.Outline(Stuff.Steel), 27));
        ink.Canvas.DrawCircle(0, -46, 42, Pens.Stroke(Stuff.Steel, 20));
        ink.Canvas.DrawCircle(0, -46, 36, Pens.Stroke(Stuff.Gold, 7));
        // Six teeth stand at 30, 90, 150, 210, 270 and 330 degrees. Their roots are about 50 from
        // the centre, inside the ring's outer edge at 52, so they seem to grow out of it.
        for (int i = 0; i < 6; i++)
            ink.At(0, -46, 30 + i * 60, 1, () => ink.Shape("M-10,-50 Q4,-56 14,-72 Q14,-56 10,-49Z", Stuff.Steel));
        // The ring's centre line passes y -4 at the bottom, so this grip wraps it right where the
        // hand is.
        ink.Taper(team.Main, (-9, -3, 7), (9, -3, 7));
    }

    public static void Claws(Ink ink, TeamPalette team)
    {
        // The middle claw comes last to lie over its neighbours. The added 16 bends them to one
        // side: the roots are at x -13, 13 and 0, the tips at -1, 33 and 16.
        foreach (int i in (int[])[-1, 1, 0])
            ink.Taper(Stuff.Steel, (i * 13, -4, 7), (i * 19, -38, 7), (i * 17 + 16, -74, 0));
        ink.Shape("M-24,-20 Q0,-30 24,-20 L22,14 Q0,22 -22,14Z", Stuff.Leather.Lit(.1f));
        ink.Stroke("M-20,-10 Q0,-18 20,-10", Stuff.Gold, 5);
        ink.Dot(0, 3, 6, 6, team.Gem);
    }

    public static void Gauntlet(Ink ink, TeamPalette team)
    {
        ink.Shape("M-22,18 Q0,28 22,18 L24,36 Q0,46 -24,36Z", Stuff.Gold);
        ink.Shape("M-32,-14 C-34,-44 34,-44 34,-12 C36,14 22,26 0,26 C-22,26 -32,12 -32,-14Z", team.Main);
        ink.Stroke("M-14,-34 L-14,-14 M2,-37 L2,-15 M18,-34 L18,-14", team.Main.Shaded(.6f), 4);
        ink.At(0, 8, 0, .42f, () => Motifs.Star(ink, Stuff.Gold));
    }
}
