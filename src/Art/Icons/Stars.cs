using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>The awakening of a heroine, 0 to 10: five stars that light up, then light up again in red.</summary>
static class Stars
{
    static readonly (float X, float Y, float Turn)[] Places = [(-36, 3, -16), (-19, -1, -8), (0, -2, 0), (19, -1, 8), (36, 3, 16)];
    static readonly SKColor Dark = Colors.Hex(0x8A7890), First = Colors.Hex(0xFFD23E), Second = Colors.Hex(0xFF5C7C);

    /// <summary>A row is wider than an icon, so it has a box of its own.</summary>
    public static IEnumerable<KeyValuePair<string, Picture>> All =>
        Enumerable.Range(0, 11).Select(level => KeyValuePair.Create($"awakeningStar_{level}",
            Picture.Around(102, 34, canvas => Draw(new Ink(canvas) { Line = 2.2f, Relief = 3 }, level))));

    static void Draw(Ink ink, int level)
    {
        foreach (int place in new[] { 0, 4, 1, 3, 2 })
        {
            var (x, y, turn) = Places[place];
            var color = level > place + 5 ? Second : level > place ? First : Dark;
            ink.Mark(Marks.Star, x, y, place == 2 ? .92f : .8f, color, turn);
        }
    }
}
