/*
 * Describes armoured and stony bodies from a coat's main and accent colours. Often the outline is
 * just the hard piece, such as a shell, wing case or helmet, and the softer parts are painted by
 * layer callbacks around it. Each method stands alone and keeps no state; its callbacks hold the
 * coat and paint only when given an ink. Inside a callback the order of calls is the stacking
 * order, so joints are hidden by drawing the covering part later.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies with a hard outside.</summary>
public static class Shelled
{
    public static Body Crab(Coat c) => new()
    {
        Hide = "M-76,-46 C-82,-104 80,-104 76,-46 C64,-6 -64,-6 -76,-46Z",
        Color = c.Main,
        Under = ink => ink.Twice(() =>
        {
            // Two legs on the right side only, each thinning towards a foot at about y 0. Their
            // upper ends lie inside the shell's outline.
            ink.Taper(c.Main.Shaded(.15f), (46, -32, 9), (76, -26, 8), (88, 0, 3));
            ink.Taper(c.Main.Shaded(.15f), (36, -24, 9), (56, -12, 8), (62, 2, 3));
        }),
        Over = ink => ink.Dot(-4, -22, 40, 10, c.Accent),
        Behind = new(60, -60, ink =>
        {
            // The arm ends at (94, -90) and the pincer starts at (88, -88), covering the wrist.
            // The inner corner at (90, -118), lower than the tips on either side, is what opens
            // the claw.
            ink.Taper(c.Main, (56, -56, 10), (90, -70, 10), (94, -90, 10));
            ink.Shape("M88,-88 C62,-102 66,-136 92,-140 L90,-118 L108,-134 C124,-114 114,-90 88,-88Z", c.Main);
        }),
        Before = new(-60, -56, ink =>
        {
            // The front claw follows the same scheme as the rear one but is larger, about 72 high
            // against 52, which makes it look nearer.
            ink.Taper(c.Main, (-56, -52, 11), (-88, -66, 11), (-94, -88, 11));
            ink.Shape("M-88,-84 C-52,-104 -58,-152 -94,-156 L-90,-126 L-118,-148 C-140,-120 -122,-86 -88,-84Z", c.Main);
        }),
        Face = new(-8, -60, .86f),
        Crown = new(0, -88, .8f),
    };

    /// <summary>
    /// The outline is the head end alone; the rest of the trunk is two ovals in `Under`, and the
    /// tail rises in `Behind`.
    /// </summary>
    public static Body Scorpion(Coat c) => new()
    {
        Hide = "M-78,-36 C-80,-74 -44,-84 -18,-76 C6,-70 12,-34 -10,-22 C-34,-12 -74,-14 -78,-36Z",
        Color = c.Main,
        Behind = new(56, -30, ink =>
        {
            // Tail segments run from base to tip, each overlapping the one before. Alternating
            // plain and slightly lit colour keeps neighbours distinguishable. The sting starts
            // inside the last oval and narrows to 0.
            ink.Oval(80, -40, 18, 16, c.Main);
            ink.Oval(98, -68, 16, 17, c.Main.Lit(.05f));
            ink.Oval(94, -100, 16, 16, c.Main);
            ink.Oval(72, -124, 17, 15, c.Main.Lit(.05f));
            ink.Taper(c.Accent, (58, -128, 14), (34, -128, 9), (22, -102, 0));
        }),
        Under = ink =>
        {
            // The steps of 22, 24 and 26 for hip, knee and foot make the legs fan out: the first
            // foot lies 14 left of its hip (-28 against -14), the last only 2 (50 against 52). The
            // two ovals that follow cover the hips.
            for (int i = 0; i < 4; i++) ink.Taper(c.Main.Shaded(.2f), (-14 + i * 22, -28, 7), (-18 + i * 24, -14, 6), (-28 + i * 26, 2, 2));
            ink.Oval(52, -32, 26, 20, c.Main);
            ink.Oval(22, -36, 28, 23, c.Main.Lit(.05f));
        },
        Before = new(-56, -30, ink =>
        {
            ink.Taper(c.Main, (-62, -20, 8), (-88, -12, 9));
            ink.Shape("M-78,-8 C-74,-40 -100,-46 -122,-30 L-104,-22 L-126,-12 C-116,8 -84,10 -78,-8Z", c.Accent);
        }),
        Face = new(-40, -52, .66f),
        Apart = 22,
        Crown = new(-30, -76, .7f),
    };

    /// <summary>
    /// The outline is the wing case. The head is an oval in `Under`, reaching out to the left, and
    /// the face is centred near it at (-53, -54), so head and face must move together.
    /// </summary>
    public static Body Beetle(Coat c) => new()
    {
        Hide = "M-30,-30 C-40,-118 78,-126 92,-36 Q34,-10 -30,-30Z",
        Color = c.Main,
        Under = ink =>
        {
            // Hips are 36 apart but feet 44, so the stance widens: feet fall at x -30, 14 and 58
            // for hips at -16, 20 and 56.
            for (int i = 0; i < 3; i++) ink.Taper(c.Accent.Lit(.06f), (-16 + i * 36, -30, 9), (-22 + i * 40, -14, 8), (-30 + i * 44, 0, 6));
            // The horn is rooted inside the head oval, which is drawn after it and hides the root.
            // The shorter prong begins close to the horn's middle point, (-86, -116).
            ink.Taper(c.Accent.Lit(.12f), (-62, -80, 14), (-86, -116, 11), (-74, -158, 4));
            ink.Taper(c.Accent.Lit(.12f), (-82, -112, 8), (-104, -132, 6), (-104, -148, 0));
            ink.Oval(-48, -56, 45, 40, c.Accent.Lit(.12f));
        },
        Over = ink =>
        {
            ink.Stroke("M4,-98 Q36,-62 40,-22", c.Main.Shaded(.55f), 5);
            ink.Dot(50, -88, 14, 8, SKColors.White.WithAlpha(150));
            ink.Dot(66, -72, 5, 5, SKColors.White.WithAlpha(130));
        },
        Face = new(-53, -54, .74f),
        Apart = 21,
        Crown = new(34, -102, .8f),
    };

    /// <summary>
    /// Straight segments alone give the chipped look, so a curve would soften it. The leg tops at y
    /// -30 lie above the lower edge at about -21, which hides the join.
    /// </summary>
    public static Body Golem(Coat c) => new()
    {
        Hide = "M-66,-104 L-44,-148 L14,-156 L56,-126 L66,-64 L42,-22 L-40,-20 L-70,-62Z",
        Color = c.Main,
        Behind = new(58, -96, ink => ink.Shape("M52,-108 L92,-96 L108,-50 L96,-20 L66,-26 L62,-62Z", c.Main.Shaded(.12f))),
        Under = ink => ink.Twice(() => ink.Shape("M14,-30 L46,-30 L50,0 L10,0Z", c.Main.Shaded(.2f))),
        Over = ink =>
        {
            ink.Stroke("M-36,-146 L-24,-128 L-42,-116 M52,-64 L36,-50 L42,-32", c.Main.Shaded(.5f), 4);
            // This light facet runs 4 below the outline's upper left edge: (-44, -144) and (12,
            // -152) echo (-44, -148) and (14, -156).
            ink.Patch("M-44,-144 L12,-152 L30,-140 L-30,-130Z", c.Main.Lit(.5f).WithAlpha(120));
        },
        Before = new(-60, -98, ink => ink.Shape("M-56,-112 L-92,-104 L-118,-66 L-112,-30 L-78,-26 L-66,-62Z", c.Main.Lit(.05f))),
        Face = new(-12, -86),
        Crown = new(-4, -150),
    };

    public static Body Crystal(Coat c) => new()
    {
        Hide = "M-46,0 L-60,-84 L-22,-150 L26,-140 L54,-78 L42,0Z",
        Color = c.Main,
        Behind = new(0, -10, ink =>
        {
            // The side crystals stand on y 0 like the main one, while the third starts at y -110,
            // well below the main tip, so its base is out of sight.
            ink.Shape("M30,-8 L62,-96 L92,-112 L94,-76 L66,0Z", c.Accent);
            ink.Shape("M-30,-8 L-84,-70 L-102,-72 L-92,-34 L-54,0Z", c.Accent.Shaded(.1f));
            ink.Shape("M0,-110 L20,-184 L44,-192 L46,-110Z", c.Accent.Lit(.15f));
        }),
        Over = ink =>
        {
            // Both facets reuse corners of the outline, such as (26, -140) and (54, -78), and
            // share the edge from (26, -140) to (4, -108). Changing the outline's corners without
            // these would leave the shading misaligned.
            ink.Patch("M-22,-150 L26,-140 L4,-108 L-40,-104Z", SKColors.White.WithAlpha(110));
            ink.Patch("M26,-140 L54,-78 L42,0 L20,0 L22,-80 L4,-108Z", c.Main.Shaded(.35f).WithAlpha(120));
        },
        Face = new(-14, -62, .92f),
        Apart = 21,
        Crown = new(0, -146, .8f),
    };

    /// <summary>
    /// The outline is the borrowed shell, in the main colour; the creature itself, in the accent
    /// colour, is made of layers.
    /// </summary>
    public static Body Hermit(Coat c) => new()
    {
        Hide = "M-22,-48 C-30,-112 22,-138 60,-128 L96,-152 L98,-104 C112,-66 88,-26 50,-24 C14,-22 -16,-26 -22,-48Z",
        Color = c.Main,
        Under = ink =>
        {
            ink.Taper(c.Accent, (0, -26, 9), (-6, -2, 5));
            ink.Taper(c.Accent, (32, -24, 9), (36, -2, 5));
            ink.Taper(c.Accent, (62, -26, 9), (74, -2, 5));
            // The head comes after the legs and overlaps the root of the first. The face is placed
            // on this oval, not on the shell.
            ink.Oval(-38, -50, 46, 38, c.Accent);
        },
        Over = ink => ink.Stroke("M70,-30 C10,-26 -4,-84 36,-100 C72,-108 82,-60 52,-54 C34,-52 30,-72 44,-76 M62,-126 Q84,-116 98,-104", c.Main.Shaded(.42f).WithAlpha(210), 6.5f),
        Before = new(-62, -22, ink =>
        {
            ink.Taper(c.Accent, (-60, -16, 9), (-86, -10, 9));
            ink.Shape("M-80,2 C-68,-30 -92,-46 -126,-34 L-106,-20 L-130,-8 C-116,12 -88,14 -80,2Z", c.Accent);
        }),
        Face = new(-53, -54, .74f),
        Apart = 21,
        Crown = new(46, -126, .8f),
    };

    public static Body Armor(Coat c) => new()
    {
        Hide = "M-58,-104 C-58,-164 48,-168 48,-106 L44,-78 Q-6,-62 -52,-78Z",
        Color = c.Main,
        Behind = new(46, -66, ink =>
        {
            // The shield goes first, since its star is centred on the same point and would vanish
            // beneath it.
            ink.Oval(62, -50, 33, 38, c.Accent);
            ink.Shape("M62,-74 L70,-56 L86,-52 L72,-42 L74,-24 L62,-34 L48,-24 L52,-42 L38,-52 L54,-56Z", c.Main.Lit(.4f));
        }),
        Under = ink =>
        {
            // Legs, torso, belt: the torso's lower edge sags below the leg tops at y -28 and
            // covers them, and the belt needs the torso under it.
            ink.Shape("M-34,-28 L-8,-28 L-6,0 L-42,0Z", c.Main.Shaded(.25f));
            ink.Shape("M6,-28 L32,-28 L38,0 L4,0Z", c.Main.Shaded(.25f));
            ink.Shape("M-44,-74 L38,-74 L42,-24 Q-2,-10 -46,-24Z", c.Main);
            ink.Stroke("M-44,-46 Q-2,-36 40,-46", c.Accent, 8);
            // The plume is rooted at the helmet's top edge, swells from 8 to 13 and ends in a
            // point.
            ink.Taper(c.Accent, (-4, -152, 8), (24, -186, 13), (68, -176, 0));
        },
        Over = ink => ink.Patch("M-50,-120 L30,-120 Q32,-88 20,-84 L-42,-84 Q-52,-90 -50,-120Z", Colors.Hex(0x2E1A3A)),
        Before = new(-44, -60, ink =>
        {
            // The blade ends at y -52, within the guard's -58 to -46, so the guard hides its
            // square end. The arm comes last and its hand closes over the sword. Blade and visor
            // have fixed colours; guard and arm follow the coat.
            ink.Shape("M-80,-52 L-88,-136 L-78,-154 L-68,-136 L-68,-52Z", Colors.Hex(0xE8EEFA));
            ink.Shape("M-94,-58 L-54,-58 L-54,-46 L-94,-46Z", c.Accent);
            ink.Taper(c.Main, (-42, -62, 11), (-72, -40, 11));
        }),
        Face = new(-10, -104, .8f),
        Apart = 18,
        Crown = new(-4, -156, .8f),
    };
}
