/*
 * Draws a number centred on x out of one picture per digit. It goes over the number twice, edges
 * first and then faces, so that no edge covers the face of a neighbour. Callers pass Pictures to
 * StillPicture.Prepare beforehand.
 */
using Tarnwick.Art.Rhythm;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A number made of finished digits: it changes several times a second.</summary>
static class RhythmCombo
{
    static readonly StillPicture[]
        Faces = [.. Enumerable.Range(0, 10).Select(static digit => new StillPicture($"rhythm/digit/{digit}", RhythmDigits.Face(digit)))],
        Edges = [.. Enumerable.Range(0, 10).Select(static digit => new StillPicture($"rhythm/edge/{digit}", RhythmDigits.Around(digit)))];

    public static IEnumerable<StillPicture> Pictures => Faces.Concat(Edges);

    /// <param name="size">1 fits two digits onto the moon.</param>
    public static void Draw(in Stamps stamps, PictureShelf shelf, int number, float x, float y, float size, float alpha = 1)
    {
        // Longer numbers shrink: 85 keeps its size, 850 is drawn at .78 of it, 1000 and more at
        // .6.
        size *= number switch { < 100 => 1, < 1000 => .78f, _ => .6f };
        Draw(stamps, shelf, Edges, number, x, y, size, alpha);
        Draw(stamps, shelf, Faces, number, x, y, size, alpha);
    }

    static void Draw(in Stamps stamps, PictureShelf shelf, StillPicture[] digits, int number, float x, float y, float size, float alpha)
    {
        float width = 0;
        for (int rest = number; rest > 0; rest /= 10) width += RhythmDigits.Width(rest % 10) * size;
        x += width / 2;
        // The last digit comes off first, so it runs from right to left: 42 puts the 2, then the
        // 4. For 0 neither loop runs and nothing is drawn.
        for (int rest = number; rest > 0; rest /= 10)
        {
            float half = RhythmDigits.Width(rest % 10) * size / 2;
            x -= half;
            stamps.Put(digits[rest % 10].On(shelf, stamps.Density), x, y, size, alpha);
            x -= half;
        }
    }
}
