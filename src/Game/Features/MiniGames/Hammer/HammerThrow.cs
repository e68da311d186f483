/*
 * Draws a struck piece from its age alone: it stays on the anvil for .12 seconds, then travels
 * until .5, when HammerAnvil drops it from its list.
 */
using Tarnwick.Art.Smithy;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A piece leaves the anvil: to the shelf, into the barrel, or to the floor.</summary>
readonly record struct HammerThrow(int Piece, HammerStrike Strike, SKPoint To, float Born)
{
    public const float Seconds = .5f;

    const float Stays = .12f, Arc = 150, AtEnd = .3f, Gravity = 2600, Lift = 520;

    public void Draw(in Stamps stamps, PictureShelf shelf, float now)
    {
        // While the piece stays, age is below 0 and the clamp gives exactly 0, which the test for
        // the hot picture needs.
        float age = now - Born - Stays, way = Math.Clamp(age / (Seconds - Stays), 0, 1);
        var from = SmithyRoom.Anvil - new SKSize(0, SmithyPieces.Lift(Piece));
        if (Strike == HammerStrike.Miss)
        {
            float fallen = Math.Max(0, age);
            // It hops before it falls: 26 up after .1 seconds, level again after .2. To plays no
            // part here.
            float x = from.X + 420 * fallen, y = from.Y - Lift * fallen + Gravity * fallen * fallen;
            stamps.PutTurned(HammerPieces.Bent[Piece].On(shelf, stamps.Density), x, y, 160 * fallen, default, alpha: 1 - way * way * way);
            return;
        }
        if (way == 0)
        {
            stamps.Put(HammerPieces.Hot[Piece].On(shelf, stamps.Density), from.X, from.Y);
            return;
        }
        // The piece shrinks to .3 of its size, and the arc lifts it by 150 halfway.
        float size = 1 + (AtEnd - 1) * way, height = Arc * MathF.Sin(MathF.PI * way);
        var (across, down) = (from.X + (To.X - from.X) * way, from.Y + (To.Y - from.Y) * way - height);
        stamps.PutTurned(HammerPieces.Finished[Piece].On(shelf, stamps.Density), across, down, 300 * way, default, size, size);
    }
}
