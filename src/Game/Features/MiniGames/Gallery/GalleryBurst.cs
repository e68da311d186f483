/*
 * Draws one short effect at the place of a target, worked out from its age alone, so nothing has
 * to be stepped. A hit shows a crash and falling pieces, a cheer shows the target hopping away,
 * and either can carry points that rise and fade.
 */
using Tarnwick.Art.Gallery;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What flies apart, falls and is counted where something was hit or has stayed up.</summary>
/// <param name="Points">Jump up there; 0 shows none.</param>
readonly record struct GalleryBurst(SKPoint At, bool IsFriend, bool IsHit, int Points, float Born)
{
    public const float Seconds = 1.2f;

    const float Fall = .5f, Fade = .6f, CrashSeconds = .16f, Jump = 40, AboveTarget = 118, Highest = 236, Gravity = 1500, Lift = 260;

    public void Draw(in Stamps stamps, GalleryPictures pictures, float now)
    {
        float age = now - Born;
        if (IsHit) DrawHit(stamps, pictures, age);
        else DrawCheer(stamps, pictures, age);
        if (Points == 0 || age > Fade) return;
        float way = Ease.OutCubic(Math.Min(1, age / Fade));
        // Highest keeps the points from starting too far up: for a target at y 236 they start at
        // 236, not 118, and rise to 196.
        stamps.Put(pictures.Points(Points), At.X, Math.Max(Highest, At.Y - AboveTarget) - Jump * way, alpha: 1 - Ease.InQuart(age / Fade));
    }

    void DrawHit(in Stamps stamps, GalleryPictures pictures, float age)
    {
        if (age < CrashSeconds) stamps.Put(pictures.Crash, At.X, At.Y + 20, alpha: 1 - age / CrashSeconds * .6f);
        if (age > Fall) return;
        // Thrown up a little before it falls: about 11 units above the start after .09 s, level
        // again after .17 s, and 245 below at .5 s, where it ends.
        float down = age * age * Gravity - age * Lift;
        stamps.PutTurned(pictures.Beaten(IsFriend), At.X, At.Y + down, age * 500, default);
        if (IsFriend) return;
        stamps.PutTurned(pictures.Half(left: true), At.X - age * 260, At.Y + 26 + down * .8f, -age * 300, default);
        stamps.PutTurned(pictures.Half(left: false), At.X + age * 260, At.Y + 26 + down * .8f, age * 340, default);
    }

    /// <summary>The stage is won, and she is still up: she hops and sails away.</summary>
    void DrawCheer(in Stamps stamps, GalleryPictures pictures, float age)
    {
        // Hops of up to 26 units; after .7 s it also climbs at 700 a second, which makes 350 by
        // the end.
        float hop = MathF.Abs(MathF.Sin(age * 9)) * 26, away = Math.Max(0, age - .7f) * 700;
        stamps.Put(pictures.Target(IsFriend, age * 2 % GalleryTargets.Seconds, looksLeft: false), At.X, At.Y - hop - away);
    }
}
