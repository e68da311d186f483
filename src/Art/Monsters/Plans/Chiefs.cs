/*
 * Describes figures that are unlike the common enemies: a horned fighter with a club, a chest shut
 * and open, a rock with crystals and a straw dummy. Each method turns a coat into a new Body,
 * whose drawings mix the coat's colours with fixed ones for metal, wood and straw. Both chests
 * share Coins and the same box outline. Several details repeat points of the hide or cover a seam,
 * so an outline can't be changed alone.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Those that stand alone: the captain of a stage, and what the side modes strike at.</summary>
public static class Chiefs
{
    /// <summary>
    /// The same for every coat: a tint changes the figure's own colours but leaves gold, steel,
    /// wood and straw as they are.
    /// </summary>
    static readonly SKColor Gold = Colors.Hex(0xFFC845), Steel = Colors.Hex(0xC4CCE2), Wood = Colors.Hex(0x9A6238), Straw = Colors.Hex(0xF0CC78);

    public static Body Warlord(Coat c) => new()
    {
        Hide = "M-58,-114 C-60,-154 30,-158 34,-116 C36,-88 20,-74 -12,-74 C-44,-74 -56,-88 -58,-114Z",
        Color = c.Main,
        Behind = new(40, -84, ink =>
        {
            // The cape comes first and the far arm over it; both are one part and move together.
            ink.Shape("M-30,-98 C20,-116 66,-100 88,-60 C98,-34 104,-14 118,0 L92,-4 L80,8 L62,-6 L40,4 L20,-20Z", c.Accent);
            ink.Taper(c.Main, (48, -80, 17), (78, -62, 16), (82, -36, 15));
        }),
        Under = ink =>
        {
            ink.Shape("M-44,-34 L-10,-34 L-8,0 L-52,0Z", Colors.Hex(0x5A3E58));
            ink.Shape("M6,-34 L42,-34 L52,0 L6,0Z", Colors.Hex(0x5A3E58));
            // Covers the tops of the two trouser legs, which begin at -34. Belly, belt and buckle
            // follow in that order, each lying on the one before.
            ink.Shape("M-60,-82 Q0,-100 58,-82 C74,-56 64,-26 50,-22 Q0,-10 -52,-22 C-66,-30 -72,-58 -60,-82Z", c.Main);
            ink.Dot(-6, -52, 36, 20, c.Main.Lit(.4f));
            ink.Shape("M-60,-38 Q-2,-22 60,-38 L58,-20 Q-2,-4 -56,-20Z", Colors.Hex(0x7A4A3C));
            ink.Oval(-8, -24, 14, 13, Gold);
            ink.Oval(48, -88, 23, 17, Steel);
            ink.Taper(Steel, (46, -98, 8), (54, -122, 0));
            // The horns start inside the outline of the head and narrow to 0 at the tip.
            ink.Taper(Colors.Hex(0xF6E3B8), (-44, -134, 11), (-66, -148, 9), (-68, -178, 0));
            ink.Taper(Colors.Hex(0xF6E3B8), (20, -138, 11), (44, -152, 9), (48, -182, 0));
        },
        Over = ink =>
        {
            ink.Taper(SKColors.White, (-36, -84, 5), (-40, -98, 0));
            ink.Taper(SKColors.White, (2, -84, 5), (6, -98, 0));
        },
        Before = new(-58, -74, ink =>
        {
            // The club widens from 8 at the grip to 22 at its head.
            ink.Taper(Wood, (-78, -34, 8), (-92, -92, 13), (-100, -138, 22));
            ink.Stroke("M-108,-92 L-80,-96 M-114,-116 L-82,-120", Steel, 7);
            ink.Taper(Steel, (-116, -138, 7), (-136, -146, 0));
            ink.Taper(Steel, (-102, -156, 7), (-106, -180, 0));
            ink.Oval(-56, -84, 21, 17, Steel);
            // The arm is drawn last so that its hand, at (-80, -54), lies over the grip. Club and
            // arm share one part, so the hand can't slip off when it swings.
            ink.Taper(c.Main, (-62, -72, 15), (-80, -54, 15));
        }),
        Face = new(-14, -112, .8f),
        Crown = new(-12, -146, .8f),
    };

    /// <summary>A chest that holds more than it can.</summary>
    public static Body Hoard(Coat c) => new()
    {
        Hide = "M-80,-66 C-88,-146 86,-146 80,-66Z",
        Color = c.Main,
        Behind = new(0, -10, ink => Coins(ink, 0)),
        Under = ink => ink.Shape("M-76,-64 L76,-64 L70,0 L-70,0Z", c.Main.Shaded(.06f)),
        Over = ink =>
        {
            // The bands run over lid and box alike, which are separate shapes.
            ink.Stroke("M-52,-70 C-56,-112 -48,-120 -42,-124 M52,-70 C56,-112 48,-120 42,-124 M-54,-4 L-57,-58 M54,-4 L57,-58", c.Accent, 13);
            // Hides the seam: the lid ends at -66 and the box begins at -64, while this rim
            // reaches from -72 to -58.
            ink.Shape("M-82,-72 L82,-72 L80,-58 L-80,-58Z", c.Accent);
            ink.Shape("M-16,-80 L16,-80 L14,-46 Q0,-36 -14,-46Z", c.Accent.Lit(.3f));
            ink.Dot(0, -64, 5, 6, Colors.Ink);
            ink.Patch("M-3,-62 L3,-62 L4,-50 L-4,-50Z", Colors.Ink);
            ink.Shape("M-32,-36 L-24,-46 L-16,-36 L-24,-24Z", Colors.Hex(0xE8486A));
            ink.Shape("M16,-36 L24,-46 L32,-36 L24,-24Z", Colors.Hex(0x4FC3F0));
        },
        Face = new(-4, -100, .66f),
        Apart = 28,
        Chin = null,
        Crown = new(0, -126, .9f),
    };

    /// <summary>
    /// Here the box is the hide, with the same outline that the shut chest draws under its lid, so
    /// the box keeps its shape when it opens. The face moves down from the lid to the box, from
    /// -100 to -34.
    /// </summary>
    public static Body OpenHoard(Coat c) => new()
    {
        Hide = "M-76,-64 L76,-64 L70,0 L-70,0Z",
        Color = c.Main,
        Behind = new(0, -10, ink =>
        {
            // From back to front: glow, lid, dark lining, coins, gems. The glow would wash over
            // the lid if it came later.
            ink.Glow(0, -96, 140, Colors.Hex(0xFFE070, 210));
            ink.Shape("M-72,-74 C-60,-176 90,-186 92,-96 L80,-66Z", c.Main.Shaded(.25f));
            ink.Shape("M-64,-76 C-54,-156 76,-166 80,-92 L74,-70Z", Colors.Hex(0x5A2040));
            // Lifts the heap by 62, so its middle coin rises from -32 to -94 and shows above the
            // box's edge at -64.
            Coins(ink, -62);
            ink.Shape("M-30,-84 L-18,-104 L0,-104 L12,-84 L-9,-60Z", Colors.Hex(0x4FC3F0));
            ink.Shape("M24,-84 L34,-98 L48,-98 L58,-84 L41,-64Z", Colors.Hex(0xE8486A));
        }),
        Over = ink =>
        {
            ink.Stroke("M-54,-4 L-57,-58 M54,-4 L57,-58", c.Accent, 13);
            ink.Shape("M-80,-70 L80,-70 L78,-56 L-78,-56Z", c.Accent);
        },
        Face = new(-4, -34, .56f),
        Apart = 28,
        Crown = new(0, -126, .9f),
    };

    /// <summary>A boulder that would rather keep its ore.</summary>
    public static Body Ore(Coat c) => new()
    {
        Hide = "M-84,0 L-92,-44 L-64,-94 L-20,-116 L34,-108 L76,-70 L88,-26 L76,0Z",
        Color = c.Main,
        Behind = new(10, -90, ink =>
        {
            // The crystals begin below the top edge of the rock, which covers their lower ends and
            // lets them seem to grow out of it.
            ink.Shape("M-4,-96 L2,-150 L20,-172 L36,-146 L36,-92Z", c.Accent);
            ink.Shape("M30,-92 L46,-132 L68,-136 L66,-80Z", c.Accent.Shaded(.12f));
            ink.Shape("M-44,-88 L-48,-124 L-30,-136 L-14,-98Z", c.Accent.Lit(.2f));
        }),
        Over = ink =>
        {
            // The lit top face. Its first three points are corners of the hide, so they must
            // change with it.
            ink.Patch("M-64,-94 L-20,-116 L34,-108 L4,-92 L-46,-84Z", c.Main.Lit(.45f).WithAlpha(130));
            ink.Shape("M46,-62 L60,-76 L74,-58 L68,-40 L50,-42Z", c.Accent);
            ink.Shape("M34,-18 L46,-30 L60,-22 L56,-6 L38,-6Z", c.Accent.Lit(.2f));
            ink.Shape("M-78,-34 L-70,-46 L-58,-38 L-62,-24 L-76,-24Z", c.Accent);
        },
        Face = new(-12, -58, .95f),
        Crown = new(0, -112, .9f),
    };

    /// <summary>Straw and a target: it is there to be struck.</summary>
    public static Body Dummy(Coat c) => new()
    {
        Hide = "M-42,-130 C-44,-170 38,-172 38,-130 C38,-104 24,-94 -2,-94 C-28,-94 -42,-104 -42,-130Z",
        Color = c.Main,
        Behind = new(0, -78, ink =>
        {
            // Post and crossbar stand behind the sack: the post shows only beneath it, and the bar
            // only at the sides, out to 88.
            ink.Wire("M0,0 L0,-90", Wood, 11);
            ink.Wire("M-88,-78 L88,-78", Wood, 10);
            ink.Shape("M-40,0 Q0,-22 40,0Z", Wood);
        }),
        Under = ink =>
        {
            ink.Shape("M-46,-94 L42,-94 L50,-30 Q0,-14 -52,-30Z", c.Main);
            // Three rings round one centre, 31, 20 and 8 across the radius. The largest has to
            // come first or it would cover the others.
            ink.Oval(-4, -58, 31, 31, SKColors.White);
            ink.Oval(-4, -58, 20, 20, c.Accent);
            ink.Oval(-4, -58, 8, 8, SKColors.White);
            ink.Taper(Straw, (-50, -94, 4), (-62, -84, 4), (-60, -70, 0));
            ink.Taper(Straw, (46, -94, 4), (58, -84, 4), (56, -70, 0));
            ink.Wire("M-38,-94 L34,-94", c.Accent, 5);
        },
        Face = new(-9, -130, .72f),
        Apart = 20,
        Crown = new(-2, -162, .8f),
    };

    /// <summary>
    /// The heap of both chests. y shifts it as a whole, and a negative value lifts it.
    /// </summary>
    static void Coins(Hand.Ink ink, float y)
    {
        (float X, float Y)[] places = [(-78, -6), (78, -6), (-52, -16), (56, -18), (-28, -24), (30, -26), (0, -32), (-92, 0), (94, 0)];
        foreach (var (x, up) in places)
        {
            // The places run from the sides to the middle, so the top coin overlaps its
            // neighbours: 28 to 30 lie between centres, and a coin is 34 wide.
            ink.Oval(x, y + up, 17, 12, Gold);
            ink.Dot(x - 2, y + up - 2, 8, 5, Gold.Lit(.5f));
        }
    }
}
