using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>One of the best weapons or rings, again and again: nobody knows which.</summary>
static class RepeatedGifts
{
    const int Highest = 5;

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
    [
        new("repeatWeaponReward", ink => Pair(ink, [.. Weapons.Bare.Where(static piece => piece.Rank == Highest).Select(static piece => piece.Draw)], 14)),
        new("repeatRingReward", ink => Pair(ink, [.. Rings.Bare.Where(static piece => piece.Rank == Highest).Select(static piece => piece.Draw)], 0)),
    ];

    static void Pair(Ink ink, Action<Ink>[] pieces, float turn)
    {
        ink.At(-9, -7, -turn, .68f, () => pieces[1](ink));
        ink.At(9, -3, turn, .68f, () => pieces[3](ink));
        ink.At(16, 17, 0, .5f, () => IconPictures.General[Icon.Reload](ink));
    }
}
