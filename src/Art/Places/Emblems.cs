/*
 * Holds thirteen small drawings, one for each land, and Draw picks one by its number. A drawing
 * gets two colours: the sign itself, and the ground on which it lies. What looks like a hole or a
 * cut is mostly painted over the sign in the colour of the ground, so the caller has to pass the
 * colour that is really behind it, as Flags does with its cloth.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Places;

/// <summary>The sign of each land, in one colour, about 30 wide around 0,0.</summary>
static class Emblems
{
    /// <summary>
    /// The place in this list is the land's number, 0 to 12, and has to keep step with the colours
    /// in Flags.Cloths. A drawing that needs no ground ignores its third argument.
    /// </summary>
    static readonly Action<Ink, SKColor, SKColor>[] Signs =
    [
        (ink, sign, ground) =>
        {
            // Six petals, 60 degrees apart. Each reaches from about 3 to 16 from the middle, so
            // they run together there until the next dot cuts out a ring.
            for (int i = 0; i < 6; i++) ink.At(0, 0, i * 60, 1, () => ink.Dot(0, -9.5f, 5.6f, 6.4f, sign));
            ink.Dot(0, 0, 5.5f, 5.5f, ground);
            ink.Dot(0, 0, 3, 3, sign);
        },
        (ink, sign, _) => ink.Patch("M0,-17 L10,-4 L5.5,-4 L14,8 L3,8 L3,16 L-3,16 L-3,8 L-14,8 L-5.5,-4 L-10,-4Z", sign),
        (ink, sign, ground) =>
        {
            ink.Dot(7, -9, 5.5f, 5.5f, sign);
            ink.Patch("M-17,13 L-3,-10 L15,13Z", sign);
            // Covers the right slope about half (130 of 255), so that it looks shaded without a
            // third colour.
            ink.Patch("M-3,-10 L15,13 L4,13Z", ground.WithAlpha(130));
        },
        (ink, sign, _) =>
        {
            // One arm with two barbs, turned six times. The arms meet at 0,0, so the strokes leave
            // no gap there.
            for (int i = 0; i < 6; i++) ink.At(0, 0, i * 60, 1, () => ink.Stroke("M0,0 L0,-15 M0,-8 L-5,-13 M0,-8 L5,-13", sign, 3.4f));
        },
        (ink, sign, ground) =>
        {
            ink.Patch("M-12,6 C-15,-6 -7,-7 -5,-17 C3,-12 3,-7 5,-4 C7,-6 8,-9 8,-12 C15,-5 15,6 10,12 C5,17 -8,17 -12,6Z", sign);
            ink.Patch("M-4,10 C-6,3 -1,2 0,-4 C6,1 7,8 3,12 C1,14 -3,14 -4,10Z", ground);
        },
        (ink, sign, ground) =>
        {
            ink.Patch("M-17,0 C-9,-12 5,-11 10,-2 L17,-9 L15,0 L17,9 L10,2 C5,11 -9,12 -17,0Z", sign);
            ink.Dot(-8, -2, 2.4f, 2.4f, ground);
        },
        (ink, sign, ground) =>
        {
            ink.Patch("M-16,2 C-16,-18 16,-18 16,2 Q0,8 -16,2Z M-5,5 L5,5 L7,15 L-7,15Z", sign);
            ink.Dot(-7, -4, 3, 3, ground);
            ink.Dot(3, -7, 3.4f, 3.2f, ground);
            ink.Dot(10, -1, 2.2f, 2.2f, ground);
        },
        (ink, sign, _) => ink.Patch("M-13,10 C-20,8 -18,-3 -11,-2 C-10,-12 4,-14 7,-5 C15,-8 21,5 14,10Z", sign),
        (ink, sign, ground) =>
        {
            ink.Patch("M-15,-4 L-8,-13 L8,-13 L15,-4 L0,15Z", sign);
            ink.Stroke("M-15,-4 L15,-4 M-5,-4 L0,14 M5,-4 L0,14", ground, 2);
        },
        (ink, sign, _) => ink.Patch("M-15,15 L-15,10 L-11,10 L-11,-8 L-15,-8 L-15,-14 L-8,-14 L-8,-10 L-3,-10 L-3,-14 L3,-14 L3,-10 L8,-10 L8,-14 L15,-14 L15,-8 L11,-8 L11,10 L15,10 L15,15 L4,15 L4,5 C4,-1 -4,-1 -4,5 L-4,15Z", sign),
        (ink, sign, ground) =>
        {
            // The wrappers end at 9, where the round middle still reaches about 9.5 at their
            // height, so no gap shows between them.
            ink.Patch("M-18,-8 L-9,-3 L-9,3 L-18,8Z M18,-8 L9,-3 L9,3 L18,8Z", sign);
            ink.Dot(0, 0, 10, 10, sign);
            ink.Stroke("M-5,-6 Q3,0 -5,6 M2,-8 Q10,0 2,8", ground, 2.6f);
        },
        (ink, sign, _) => ink.Patch("M-17,-14 Q0,-9 17,-14 L16,-8 Q0,-4 -16,-8Z M-12,-3 L12,-3 L12,1 L9,1 L10,15 L6,15 L5,1 L-5,1 L-6,15 L-10,15 L-9,1 L-12,1Z M-9,-7 L-5,-7 L-5,-2 L-9,-2Z M5,-7 L9,-7 L9,-2 L5,-2Z", sign),
        (ink, sign, ground) =>
        {
            // The lids rise to 10.5 and the dot on them has a radius of 8, which leaves a rim of
            // the sign.
            ink.Patch("M-18,0 C-9,-14 9,-14 18,0 C9,14 -9,14 -18,0Z", sign);
            ink.Dot(0, 0, 8, 8, ground);
            ink.Dot(0, 0, 3.4f, 5, sign);
        },
    ];

    public static void Draw(Ink ink, int land, SKColor sign, SKColor ground) => Signs[land](ink, sign, ground);
}
