/*
 * Builds dessert-shaped figures, with one factory per shape that turns a Coat into a new Body.
 * Each Body carries an outline as SVG path text, a colour and callbacks that draw the details on
 * the ink they are handed. The callbacks capture the coat and work out its tints each time they
 * run, not when the Body is made. The factories do not call each other and share only two
 * read-only colours. Paths use a y axis that grows downwards, so a figure rises from about y 0
 * into negative values. Properties a factory leaves out keep Body's own defaults.
 */
namespace Tarnwick.Art.Monsters.Plans;

/// <summary>Bodies from the baker's shop.</summary>
public static class Sweets
{
    /// <summary>
    /// These two do not follow the coat: Crust colours Donut and Cone, Cream colours Ginger's
    /// piping and Lolly's stick, so a change here reaches those four whatever coat is passed.
    /// </summary>
    static readonly SKColor Crust = Colors.Hex(0xE0A060), Cream = Colors.Hex(0xFFF4E0);

    public static Body Cupcake(Coat c) => new()
    {
        Hide = "M-74,-62 C-92,-88 -66,-104 -52,-100 C-54,-130 -26,-136 -14,-130 C-10,-156 16,-162 16,-140 C40,-134 48,-122 44,-102 C72,-104 84,-80 66,-62 Q0,-44 -74,-62Z",
        Color = c.Main,
        Under = ink =>
        {
            // The outline's bottom edge sags only to about y -53, so this shape supplies the rest
            // down to y 0. Its top sits at y -68 to overlap the outline; lowering it past -53
            // would open a gap.
            ink.Shape("M-58,-68 L52,-68 L40,0 L-46,0Z", c.Accent);
            ink.Stroke("M-32,-56 L-26,-4 M-4,-54 L-3,-4 M24,-56 L20,-4", c.Accent.Shaded(.25f), 5);
            ink.Oval(4, -160, 14, 14, Colors.Hex(0xE8486A));
        },
        Over = ink => ink.Stroke("M-44,-92 Q-4,-78 40,-92 M-20,-122 Q6,-112 26,-124", c.Main.Shaded(.2f).WithAlpha(130), 5),
        Face = new(-9, -44, .72f),
        Apart = 21,
        Crown = new(0, -140, .6f),
    };

    public static Body Ginger(Coat c) => new()
    {
        Hide = "M-50,-118 C-54,-166 44,-168 44,-118 C44,-98 36,-90 28,-84 C52,-84 88,-98 94,-78 C98,-58 64,-54 40,-52 C44,-30 62,-14 48,-2 C28,8 12,-8 0,-22 C-12,-6 -28,8 -48,-2 C-62,-14 -42,-30 -40,-52 C-66,-54 -100,-58 -96,-78 C-92,-98 -56,-84 -34,-84 C-44,-92 -50,-102 -50,-118Z",
        Color = c.Main,
        Over = ink =>
        {
            ink.Stroke("M-84,-84 Q-78,-72 -84,-62 M84,-86 Q76,-74 82,-62 M-46,-16 Q-36,-22 -28,-12 M28,-12 Q36,-22 46,-16 M-34,-148 Q-22,-158 -12,-150 Q0,-160 10,-150 Q22,-158 30,-148", Cream, 6);
            ink.Oval(-2, -70, 7, 7, c.Accent);
            ink.Oval(-2, -46, 7, 7, c.Accent);
        },
        Face = new(-8, -118, .74f),
        Apart = 22,
        Crown = new(0, -152, .7f),
    };

    public static Body Donut(Coat c) => new()
    {
        Hide = "M-76,-74 C-76,-146 76,-146 76,-74 C78,-56 62,-46 56,-54 C48,-40 36,-42 30,-52 C20,-36 6,-38 0,-50 C-12,-36 -22,-40 -30,-52 C-40,-40 -52,-42 -56,-54 C-66,-48 -76,-58 -76,-74Z",
        Color = c.Main,
        Under = ink =>
        {
            ink.Twice(() => ink.Taper(Crust, (24, -16, 9), (28, 0, 8)));
            // The 76 matches the outline's reach of x -76 to 76, while 54 below a centre at y -62
            // goes down to y -8, well past the wavy lower edge, so the crust shows beneath it.
            ink.Oval(0, -62, 76, 54, Crust);
        },
        Over = ink =>
        {
            ink.Oval(8, -114, 24, 9, Crust.Shaded(.4f));
            // Each M lifts the pen, so this one call leaves five separate marks that must share a
            // colour and width.
            ink.Stroke("M-56,-82 L-48,-90 M-42,-108 L-33,-113 M62,-82 L54,-74 M42,-96 L50,-90 M-22,-100 L-14,-94", c.Accent, 6);
        },
        Face = new(-16, -74, .84f),
        Crown = new(0, -122, .7f),
    };

    public static Body Gummy(Coat c) => new()
    {
        Hide = "M-56,-112 C-72,-118 -70,-146 -50,-146 C-44,-146 -38,-142 -36,-138 Q-4,-152 26,-138 C30,-148 56,-148 58,-128 C58,-116 50,-112 46,-110 C48,-92 44,-86 40,-82 C58,-66 62,-20 46,-4 C26,6 10,-2 0,-8 C-10,-2 -26,6 -46,-4 C-64,-20 -60,-66 -42,-82 C-50,-88 -56,-98 -56,-112Z",
        Color = c.Main.WithAlpha(238),
        Over = ink =>
        {
            ink.Dot(26, -126, 9, 6, SKColors.White.WithAlpha(170));
            ink.Dot(28, -60, 8, 18, SKColors.White.WithAlpha(120));
            ink.Stroke("M-36,-60 Q-20,-46 -8,-58 M10,-58 Q22,-46 36,-60", c.Main.Shaded(.4f), 5);
            ink.Dot(-2, -28, 17, 13, c.Accent.WithAlpha(150));
        },
        Face = new(-9, -108, .74f),
        Apart = 22,
        Crown = new(-4, -142, .75f),
    };

    public static Body Cone(Coat c) => new()
    {
        Hide = "M-62,-72 C-76,-118 -40,-132 -34,-130 C-34,-164 -4,-172 4,-190 C20,-174 38,-156 34,-130 C52,-128 72,-110 58,-72 C50,-58 38,-70 30,-62 C20,-50 10,-64 0,-60 C-10,-50 -20,-66 -32,-60 C-44,-54 -54,-60 -62,-72Z",
        Color = c.Main,
        Under = ink =>
        {
            ink.Shape("M-50,-74 L46,-74 L4,2 L-8,2Z", Crust);
            ink.Stroke("M-36,-62 L10,-10 M-8,-66 L20,-34 M32,-62 L-12,-10 M6,-66 L-26,-32", Crust.Shaded(.3f), 3.5f);
        },
        Over = ink => ink.Stroke("M-40,-120 Q0,-104 42,-122 M-22,-148 Q4,-138 24,-150", c.Main.Shaded(.22f).WithAlpha(140), 5),
        Before = new(-52, -92, ink =>
        {
            ink.Wire("M-52,-92 L-88,-108", c.Accent, 7);
            ink.Oval(-92, -110, 9, 9, c.Accent);
        }),
        Behind = new(50, -92, ink =>
        {
            ink.Wire("M50,-92 L84,-78", c.Accent, 7);
            ink.Oval(88, -76, 9, 9, c.Accent);
        }),
        Face = new(-10, -96, .82f),
        Crown = new(0, -160, .7f),
    };

    public static Body Lolly(Coat c) => new()
    {
        Hide = "M-66,-118 C-66,-200 66,-200 66,-118 C66,-38 -66,-38 -66,-118Z",
        Color = c.Main,
        Under = ink =>
        {
            // The outline's lowest point works out at y -58 (a quarter of -118 plus three quarters
            // of -38), so a stick ending at -60 overlaps it by two units.
            ink.Wire("M0,0 L0,-60", Cream, 10);
            ink.Shape("M0,-44 L-34,-58 L-34,-28Z", c.Accent);
            ink.Shape("M0,-44 L34,-58 L34,-28Z", c.Accent);
        },
        Over = ink => ink.Stroke("M0,-118 C10,-134 26,-122 20,-106 C10,-84 -30,-90 -32,-120 C-32,-156 20,-162 42,-136 C52,-122 52,-100 42,-84", c.Accent.Lit(.35f).WithAlpha(190), 11),
        Face = new(-12, -118, .95f),
        Crown = new(0, -176, .7f),
    };
}
