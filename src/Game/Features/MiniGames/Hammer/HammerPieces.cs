/*
 * Holds four sets of pictures, each indexed by the round's piece number from 0 to 4, for
 * HammerAnvil and HammerThrow to draw.
 */
using Tarnwick.Art.Smithy;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The finished pictures of what is made.</summary>
static class HammerPieces
{
    /// <summary>
    /// Names under play/ are dropped when HammerWorld is hidden; Small has none, and the shelf
    /// shows it before play begins.
    /// </summary>
    public static readonly StillPicture[]
        Hot = Each("play/hot", SmithyPieces.Hot), Finished = Each("play/finished", SmithyPieces.Finished),
        Small = Each("small", SmithyPieces.Small), Bent = Each("play/bent", SmithyPieces.Bent);

    public static void Prepare(PictureShelf shelf, float density) => StillPicture.Prepare([.. Hot, .. Finished, .. Small, .. Bent], shelf, density);

    static StillPicture[] Each(string name, Func<int, Picture> make) =>
        [.. Enumerable.Range(0, HammerRound.Pieces).Select(piece => new StillPicture($"smithy/{name}/{piece}", make(piece)))];
}
