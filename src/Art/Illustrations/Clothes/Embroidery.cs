/*
 * Sews a team's sign at a list of places on a garment. Sew does the rank check itself, so the
 * skirts call it without asking and nothing appears below UR; Sign then draws one emblem around
 * the origin, which Sew has moved to the place and scaled.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The sign of her team, sewn along hems in the metal of her rank. Only the highest wear it.</summary>
static class Embroidery
{
    public static void Sew(Ink ink, Sitter she, float size, params (float X, float Y)[] places)
    {
        if (she.Look.Rank != Rank.UR) return;
        foreach (var (x, y) in places) ink.At(x, y, 0, size, () => Sign(ink, she.Look.Team, she.Metal));
    }

    /// <summary>
    /// Each emblem stays within about 15 units of the origin, so one size suits all teams.
    /// </summary>
    static void Sign(Ink ink, Team team, SKColor thread)
    {
        switch (team)
        {
            case Team.Empire:
                ink.Patch("M0,-15 Q2,-3 13,0 Q2,3 0,15 Q-2,3 -13,0 Q-2,-3 0,-15Z", thread);
                break;
            case Team.East:
                // Five dots, each 8 above the centre and turned by a further 72 degrees, close the
                // circle: 5 * 72 = 360.
                for (int i = 0; i < 5; i++) ink.At(0, 0, i * 72, 1, () => ink.Dot(0, -8, 4.6f, 6, thread));
                break;
            case Team.Forest:
                ink.Patch("M0,12 C-16,8 -16,-8 -12,-14 C-2,-10 2,0 0,12Z M0,12 C16,8 16,-8 12,-14 C2,-10 -2,0 0,12Z", thread);
                break;
            case Team.South:
                ink.Dot(0, 0, 6, 6, thread);
                ink.Stroke("M0,-15 L0,-10 M0,10 L0,15 M-15,0 L-10,0 M10,0 L15,0 M-10,-10 L-7,-7 M10,10 L7,7 M-10,10 L-7,7 M10,-10 L7,-7", thread, 3);
                break;
            case Team.Mercenary:
                ink.Stroke("M-10,-10 L10,10 M10,-10 L-10,10", thread, 4);
                ink.Dot(0, 0, 5, 5, thread);
                break;
            // A team without a case of its own gets this crescent and star.
            default:
                ink.Patch("M5,-13 C-14,-12 -14,12 5,13 C-4,6 -4,-6 5,-13Z M8,-5 L10,0 L14,1 L10,3 L9,8 L6,4 L2,4 L5,0Z", thread);
                break;
        }
    }
}
