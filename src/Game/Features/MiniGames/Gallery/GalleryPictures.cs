/*
 * Gives the gallery's drawing code its pictures from a shelf, at the present density. Targets and
 * aiming poses lie in flat arrays with two variants a number; Pairs fills them and Which finds the
 * place, so the two must keep the same order. Prepare asks for the fixed pictures ahead of play,
 * and Density has to be set before it.
 */
using Tarnwick.Art.Gallery;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The finished pictures of the gallery, by what they show. All are small, and asked for before the game begins.</summary>
sealed class GalleryPictures(PictureShelf shelf)
{
    /// <summary>Dolly is larger than she was drawn.</summary>
    public const float ShooterSize = 1.12f;

    /// <summary>Pixels a unit.</summary>
    public float Density { get; set; } = 1;

    public PictureShelf.Finished? Target(bool isFriend, float seconds, bool looksLeft)
    {
        // Time runs round the frames: one whole GalleryTargets.Seconds leads back to frame 0.
        int frame = (int)(seconds / GalleryTargets.Seconds * GalleryTargets.Frames) % GalleryTargets.Frames;
        return isFriend ? Floating[Which(frame, !looksLeft)].On(shelf, Density) : Flying[Which(frame, !looksLeft)].On(shelf, Density);
    }

    public PictureShelf.Finished? Beaten(bool isFriend) => (isFriend ? Dropped : Fallen).On(shelf, Density);
    public PictureShelf.Finished? Half(bool left) => Halves[left ? 0 : 1].On(shelf, Density);
    public PictureShelf.Finished? Crash => Crashes.On(shelf, Density);
    public PictureShelf.Finished? Flash => Flashes.On(shelf, Density);
    public PictureShelf.Finished? Sight => Sights.On(shelf, Density);

    /// <summary>
    /// The numbers depend on the stage and on what a hit counts, so these have no fixed entry and
    /// Prepare doesn't cover them; the name holds the number to keep them apart.
    /// </summary>
    public PictureShelf.Finished? Points(int points) => shelf.Get($"gallery/points/{points}", GalleryPoints.Of(points), Density);

    /// <summary>
    /// Shooter pictures are asked for at the larger density, and Prepare must use the same one, or
    /// it would ready a size that isn't drawn.
    /// </summary>
    public PictureShelf.Finished? Aiming(int aim, bool isBack) => Aims[Which(aim, isBack)].On(shelf, Density * ShooterSize);
    public PictureShelf.Finished? Mood(bool isHappy) => Moods[isHappy ? 1 : 0].On(shelf, Density * ShooterSize);

    /// <summary>Has all of them painted.</summary>
    public void Prepare()
    {
        // The results are dropped; only the asking matters. A new fixed picture has to be added to
        // one of these two lists.
        foreach (var picture in (IEnumerable<StillPicture>)[.. Flying, .. Floating, .. Halves, Fallen, Dropped, Crashes, Flashes, Sights]) picture.On(shelf, Density);
        foreach (var picture in (IEnumerable<StillPicture>)[.. Aims, .. Moods]) picture.On(shelf, Density * ShooterSize);
    }

    static readonly StillPicture[]
        Flying = Pairs("bat", GalleryTargets.Frames, GalleryTargets.Flying),
        Floating = Pairs("friend", GalleryTargets.Frames, GalleryTargets.Floating),
        Aims = Pairs("aim", GalleryShooter.Aims, GalleryShooter.Aiming),
        Halves = [new("gallery/half/0", GalleryTargets.Half(true)), new("gallery/half/1", GalleryTargets.Half(false))],
        Moods = [new("gallery/sorry", GalleryShooter.Sorry), new("gallery/happy", GalleryShooter.Happy)];

    static readonly StillPicture
        Fallen = new("gallery/beaten", GalleryTargets.Beaten), Dropped = new("gallery/dropped", GalleryTargets.Dropped), Crashes = new("gallery/crash", GalleryTargets.Crash),
        Flashes = new("gallery/flash", GalleryPoints.Flash), Sights = new("gallery/sight", GalleryPoints.Sight);

    /// <summary>
    /// Number 3 lies at 6 and, in its second variant, at 7; Pairs turns 7 back into make(3, true).
    /// </summary>
    static int Which(int number, bool isSecond) => 2 * number + (isSecond ? 1 : 0);

    static StillPicture[] Pairs(string name, int count, Func<int, bool, Picture> make) =>
        [.. Enumerable.Range(0, 2 * count).Select(i => new StillPicture($"gallery/{name}/{i}", make(i / 2, i % 2 == 1)))];
}
