/*
 * Paints five things to hold, each around the point 0,0 where the grip lies, with the business end
 * towards negative y. Moving a shape away from that origin moves it relative to the grip. Parts
 * that join overlap, and the later one hides the joint.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Arms and signs of those who lead.</summary>
static class CommanderWeapons
{
    static readonly SKColor Steel = Colors.Hex(0xDDEBF7), Gold = Colors.Hex(0xFFC845), Wood = Colors.Hex(0xA8683C);

    public static void Rapier(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main, (0, -2, 6), (0, 24, 6));
        ink.Shape("M-6,-14 L-5,-150 L0,-176 L5,-150 L6,-14Z", Steel);
        // The guard is last because it covers both the foot of the blade and the top of the grip.
        ink.Shape("M-26,-18 Q0,-36 26,-18 Q30,4 0,8 Q-30,4 -26,-18Z", Gold);
    }

    /// <summary>
    /// Drawn level with the muzzle to the right, then turned as a whole by -44 degrees, which lifts
    /// the muzzle up and to the right.
    /// </summary>
    public static void Pistol(Ink ink, TeamPalette team) => ink.At(0, 0, -44, 1, () =>
    {
        ink.Shape("M-9,16 L-12,-16 L12,-18 L8,18 Q0,24 -9,16Z", Wood);
        ink.Shape("M-20,-40 L52,-38 L52,-18 L12,-14 L-16,-14 Q-24,-26 -20,-40Z", team.Main);
        ink.Shape("M50,-44 L70,-48 L70,-8 L50,-12Z", Gold);
        ink.Taper(Gold, (-16, -40, 5), (-24, -54, 4));
        ink.Dot(6, -28, 6, 6, team.Gem);
    });

    public static void Banner(Ink ink, TeamPalette team)
    {
        ink.Taper(Wood, (0, 84, 6), (0, -206, 6));
        ink.Shape("M6,-200 C40,-186 70,-214 112,-196 L96,-160 L112,-120 C70,-138 40,-110 6,-124Z", team.Main);
        ink.At(50, -160, 0, .62f, () => Motifs.Star(ink, Gold));
        // The finial reaches down to y = -200 and so covers the end of the pole at -206.
        ink.Shape("M0,-238 L12,-214 L0,-200 L-12,-214Z", Gold);
    }

    public static void Bow(Ink ink, TeamPalette team)
    {
        // The string is painted before the limbs, so the limb tips at y = -108 and 108 lie over
        // its ends.
        ink.Stroke("M-24,-104 L-24,104", SKColors.White, 3);
        ink.Taper(team.Trim, (-26, -108, 4), (18, -66, 9), (14, 0, 10), (18, 66, 9), (-26, 108, 4));
        ink.Taper(team.Main, (14, -18, 13), (14, 18, 13));
    }

    public static void Baton(Ink ink, TeamPalette team)
    {
        ink.Taper(team.Main, (0, 24, 7), (0, -92, 7));
        ink.Taper(Gold, (0, -86, 10), (0, -98, 10));
        ink.At(0, -124, 0, .8f, () => Motifs.Star(ink, Gold));
    }
}
