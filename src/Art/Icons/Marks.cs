/*
 * Holds the emblems as SVG path texts, so that other icons can put the same sign on a coin, ticket
 * or seal by passing a string. Shapes with curves of their own are written out as constants, while
 * regular ones are computed once by Petals, Ray and Spikes when the class is first used. Teams and
 * Classes pair an emblem with a colour and are read by index, so the order of their entries is
 * part of their meaning. In these paths y grows downwards, so a negative y lies above the centre.
 */
using System.Globalization;
using System.Text;

namespace Tarnwick.Art.Icons;

/// <summary>Small emblems, about 26 wide around 0,0, that tell members of a family apart: coins, tickets, keys, seals.</summary>
static class Marks
{
    /// <summary>
    /// Holes depend on direction: the inner circle of Ring and the eyes of Wolf run against their
    /// outer line, so a non-zero fill leaves them open. Ring's arcs end .01 beside their start,
    /// because an arc that ends where it starts draws nothing.
    /// </summary>
    public const string
        Star = Palette.Star,
        Heart = "M0,13 C-24,-4 -11,-18 0,-7 C11,-18 24,-4 0,13Z",
        Leaf = "M-12,12 C-15,-8 -3,-15 13,-13 C15,4 6,15 -7,9Z",
        Moon = "M5,-13 C-13,-12 -18,8 -2,13 C5,15 11,11 13,5 C3,9 -6,-2 5,-13Z",
        Crown = "M-11,10 L-14,-8 L-6,-1 L0,-13 L6,-1 L14,-8 L11,10Z",
        Chevrons = "M-12,-3 L0,-15 L12,-3 L12,5 L0,-7 L-12,5Z M-12,8 L0,-4 L12,8 L12,16 L0,4 L-12,16Z",
        Wolf = "M-13,-15 L-3,-8 L3,-8 L13,-15 L14,-2 L10,4 L5,7 L4,12 L0,15 L-4,12 L-5,7 L-10,4 L-14,-2Z M-9,-3 L-7,1 L-3,1Z M9,-3 L3,1 L7,1Z",
        Sword = "M14,-14 L12,-5 L0,7 L4,11 L1,14 L-4,9 L-10,15 L-15,10 L-9,4 L-14,-1 L-11,-4 L-7,0 L5,-12Z",
        Flag = "M-10,-14 L-6,-14 L-6,-12 Q4,-15 13,-10 L9,-4 L13,3 Q4,-1 -6,2 L-6,14 L-10,14Z",
        Hat = "M4,-15 L8,4 L14,8 Q0,14 -14,8 L-7,4 Q-4,-8 4,-15Z",
        Bolt = "M4,-15 L-10,3 L-2,3 L-5,15 L10,-4 L2,-4Z",
        Ring = "M0,-13 A13,13 0 1,0 .01,-13Z M0,-6 A6,6 0 1,1 -.01,-6Z",
        Gem = "M-8,-10 L8,-10 L13,-3 L0,13 L-13,-3Z",
        Drop = "M0,-15 C3,-7 11,-1 11,5 A11,10 0 0,1 -11,5 C-11,-1 -3,-7 0,-15Z",
        Skull = "M-12,-3 C-13,-17 13,-17 12,-3 C12,3 8,4 7,6 L7,12 L-7,12 L-7,6 C-8,4 -12,3 -12,-3Z",
        Arrow = "M0,-14 L13,0 L5,0 L5,13 L-5,13 L-5,0 L-13,0Z",
        Note = "M-4,-14 L11,-11 L11,7 A5,4 0 1,1 7,3 L7,-5 L0,-7 L0,10 A5,4 0 1,1 -4,6Z",
        Paw = "M0,-1 C8,-1 12,7 9,11 C6,14 3,11 0,11 C-3,11 -6,14 -9,11 C-12,7 -8,-1 0,-1Z M-11,-7 a3.4,4.4 0 1,0 .1,0Z M11,-7 a3.4,4.4 0 1,0 .1,0Z M-4,-14 a3.6,5 0 1,0 .1,0Z M4,-14 a3.6,5 0 1,0 .1,0Z";

    /// <summary>
    /// Static fields are filled from top to bottom, so these must stay above Teams, which copies
    /// Blossom and Sun.
    /// </summary>
    public static readonly string
        Blossom = Petals(5, 7.5f, 6.4f),
        Clover = Petals(4, 7, 6.6f),
        Sun = Petals(1, 0, 7.5f) + string.Concat(Enumerable.Range(0, 8).Select(Ray)),
        Spark = Spikes(4, 15, 4.5f),
        Burst = Spikes(8, 15, 7);

    /// <summary>In the order in which the game counts its teams: Forest, East, South, Mercenary, Empire, OtherWorld.</summary>
    public static readonly (string Mark, SKColor Color)[] Teams =
    [
        (Leaf, Colors.Hex(0x4FB368)), (Blossom, Colors.Hex(0x5B7CE0)), (Sun, Colors.Hex(0x1FB5B0)),
        (Wolf, Colors.Hex(0x8C82A6)), (Crown, Colors.Hex(0xE34A5F)), (Moon, Colors.Hex(0x8A5CD8)),
    ];

    /// <summary>Warrior, Commander, Wizard.</summary>
    public static readonly (string Mark, SKColor Color)[] Classes =
        [(Sword, Colors.Hex(0xF0634F)), (Flag, Colors.Hex(0x3F9BE8)), (Hat, Colors.Hex(0x9A63E4))];

    /// <summary>Overlapping circles on a ring and one in their middle, to be drawn flat.</summary>
    static string Petals(int count, float away, float radius)
    {
        // The middle circle closes the hole that the petals leave: Clover's reach inwards only to
        // 7 - 6.6 = .4 from the centre.
        var path = new StringBuilder("M-4,0 A4,4 0 1,0 4,0 A4,4 0 1,0 -4,0Z ");
        for (int i = 0; i < count; i++)
        {
            // The quarter turn back puts the first petal at the top.
            float angle = MathF.Tau * i / count - MathF.PI / 2;
            float x = MathF.Cos(angle) * away, y = MathF.Sin(angle) * away;
            // Two half arcs make each circle. The invariant culture keeps a decimal comma from
            // being read as a separator between coordinates.
            path.Append(CultureInfo.InvariantCulture, $"M{x - radius},{y} A{radius},{radius} 0 1,0 {x + radius},{y} A{radius},{radius} 0 1,0 {x - radius},{y}Z ");
        }
        return path.ToString();
    }

    static string Ray(int number)
    {
        // The base lies 10 from the centre and Sun's disc ends at 7.5, so the rays float free of
        // it.
        float angle = MathF.Tau * number / 8, away = 10, tip = 15.5f, half = .26f;
        SKPoint left = Out(away, angle - half), top = Out(tip, angle), right = Out(away, angle + half);
        return string.Create(CultureInfo.InvariantCulture, $" M{left.X},{left.Y} L{top.X},{top.Y} L{right.X},{right.Y}Z");

        static SKPoint Out(float away, float angle) => new(MathF.Cos(angle) * away, MathF.Sin(angle) * away);
    }

    public static string Spikes(int count, float outer, float inner)
    {
        var path = new StringBuilder();
        for (int i = 0; i < count * 2; i++)
        {
            // Corners are half a spike apart and alternate between tip and notch, beginning with a
            // tip at the top. Spark has 4 spikes, hence 8 corners 45 degrees apart.
            float angle = MathF.PI * i / count - MathF.PI / 2, radius = i % 2 == 0 ? outer : inner;
            path.Append(CultureInfo.InvariantCulture, $"{(i == 0 ? 'M' : 'L')}{MathF.Cos(angle) * radius},{MathF.Sin(angle) * radius} ");
        }
        return path.Append('Z').ToString();
    }
}
