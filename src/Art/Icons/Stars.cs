using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>The awakening of a heroine, 0 to 10: five stars that light up, then light up again in red.</summary>
static class Stars
{
    static readonly (float X, float Y, float Turn)[] Places = [(-24, 5, -24), (-12.5f, -3, -12), (0, -6, 0), (12.5f, -3, 12), (24, 5, 24)];
    static readonly SKColor Dark = Colors.Hex(0x8A7890), First = Colors.Hex(0xFFD23E), Second = Colors.Hex(0xFF5C7C);

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        Enumerable.Range(0, 11).Select(level => KeyValuePair.Create<string, Action<Ink>>($"awakeningStar_{level}", ink => Draw(ink, level)));

    static void Draw(Ink ink, int level)
    {
        foreach (int place in new[] { 0, 4, 1, 3, 2 })
        {
            var (x, y, turn) = Places[place];
            var color = level > place + 5 ? Second : level > place ? First : Dark;
            ink.Mark(Marks.Star, x, y, place == 2 ? .78f : .68f, color, turn);
        }
    }
}
