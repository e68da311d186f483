using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>Monsters with a hard outside.</summary>
public static class Shelled
{
    public static void Crab(Ink ink, SKColor main, SKColor accent)
    {
        ink.Twice(() =>
        {
            ink.Taper(main.Shaded(.15f), (46, -32, 9), (76, -26, 8), (86, 0, 4));
            ink.Taper(main.Shaded(.15f), (36, -24, 9), (56, -12, 8), (60, 2, 4));
            ink.Taper(main, (56, -56, 10), (88, -72, 10), (92, -92, 10));
            ink.Shape("M88,-88 C58,-104 64,-142 92,-146 L90,-122 L110,-140 C130,-118 116,-90 88,-88Z", main);
            ink.Taper(main, (22, -84, 6), (24, -108, 6));
        });
        ink.Shape("M-76,-46 C-80,-104 80,-104 76,-46 C64,-6 -64,-6 -76,-46Z", main);
        ink.Dot(0, -24, 40, 12, accent);
        ink.Twice(() => ink.Oval(24, -114, 15, 15, SKColors.White));
        ink.Twice(() => ink.Dot(21, -112, 7, 9, Colors.Ink));
        ink.Patch("M-16,-58 Q0,-50 16,-58 Q12,-36 0,-36 Q-12,-36 -16,-58Z", Colors.Hex(0x7C2340));
    }

    public static void Snail(Ink ink, SKColor main, SKColor accent)
    {
        ink.Taper(accent, (86, -6, 5), (20, -14, 17), (-52, -20, 22), (-70, -62, 25));
        ink.Oval(26, -74, 60, 58, main);
        ink.Stroke("M26,-30 C-12,-32 -14,-96 26,-104 C62,-106 72,-62 42,-52 C16,-46 8,-76 28,-80", main.Shaded(.45f), 8);
        ink.Taper(accent, (-82, -82, 6), (-90, -116, 6));
        ink.Taper(accent, (-58, -84, 6), (-56, -120, 6));
        ink.Oval(-91, -122, 12, 12, accent);
        ink.Oval(-56, -126, 12, 12, accent);
        MonsterFace.Draw(ink, -72, -62, .52f, apart: 20);
    }

    public static void Chest(Ink ink, SKColor main, SKColor accent)
    {
        ink.Shape("M-74,-58 L74,-58 L68,0 L-68,0Z", main);
        ink.Shape("M-76,-62 L76,-62 L68,-84 L-68,-84Z", Colors.Hex(0x6A2240));
        ink.Shape("M-30,-70 Q0,-82 30,-70 Q34,-34 10,-22 Q-14,-22 -26,-40Z", Colors.Hex(0xFF7F95));
        for (int tooth = -3; tooth <= 2; tooth++)
            ink.Shape($"M{tooth * 22 + 2},-86 L{tooth * 22 + 22},-86 L{tooth * 22 + 12},-66Z", SKColors.White);
        ink.Shape("M-78,-84 C-84,-156 84,-156 78,-84Z", main);
        ink.Stroke("M-50,-88 C-54,-124 -46,-134 -40,-138 M50,-88 C54,-124 46,-134 40,-138 M-52,-4 L-54,-54 M52,-4 L54,-54", accent, 10);
        ink.Twice(() => ink.Dot(20, -110, 10, 13, accent.Lit(.5f)));
        ink.Twice(() => ink.Dot(19, -108, 5, 8, Colors.Ink));
    }

    public static void Golem(Ink ink, SKColor main, SKColor accent)
    {
        ink.Twice(() => ink.Shape("M14,-30 L46,-30 L50,0 L10,0Z", main.Shaded(.15f)));
        ink.Twice(() => ink.Shape("M58,-104 L96,-92 L108,-44 L92,-18 L66,-26 L62,-62Z", main));
        ink.Shape("M-62,-108 L-40,-148 L16,-156 L58,-126 L66,-64 L42,-22 L-40,-20 L-68,-62Z", main);
        ink.Stroke("M-40,-146 L-26,-126 L-44,-112 M50,-60 L34,-48 L42,-30", main.Shaded(.5f), 4);
        ink.Shape("M-10,-154 L-20,-184 L0,-200 L14,-176 L12,-156Z", accent);
        ink.Shape("M22,-152 L30,-174 L44,-166 L40,-140Z", accent);
        MonsterFace.Draw(ink, 0, -88);
    }
}
