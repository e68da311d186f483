using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>Monsters that fly.</summary>
public static class Winged
{
    public static void Bat(Ink ink, SKColor main, SKColor accent)
    {
        ink.Twice(() => ink.Shape("M34,-88 C62,-142 108,-138 122,-104 C104,-106 98,-96 98,-76 C84,-84 72,-76 70,-58 C58,-66 46,-60 40,-46Z", accent.Shaded(.3f)));
        ink.Twice(() => ink.Shape("M14,-112 L34,-156 L52,-96Z", main));
        ink.Oval(0, -74, 56, 50, main);
        ink.Twice(() => ink.Taper(main.Shaded(.2f), (18, -28, 7), (20, -16, 5)));
        ink.Dot(0, -50, 26, 16, accent.WithAlpha(110));
        MonsterFace.Draw(ink, 0, -78, .95f, fangs: true);
    }

    public static void Bird(Ink ink, SKColor main, SKColor accent)
    {
        ink.Taper(main.Shaded(.15f), (52, -50, 14), (92, -76, 12), (108, -110, 0));
        ink.Twice(() => ink.Stroke("M18,-14 L18,0 M8,2 L28,2", accent.Shaded(.3f), 7));
        ink.Oval(0, -70, 66, 60, main);
        ink.Dot(0, -46, 38, 28, main.Lit(.6f));
        ink.Taper(accent, (0, -126, 9), (-10, -148, 8), (-28, -156, 0));
        ink.Taper(accent, (4, -126, 9), (12, -152, 8), (4, -172, 0));
        ink.Taper(main.Shaded(.2f), (56, -66, 17), (66, -44, 13), (62, -20, 0));
        MonsterFace.Draw(ink, -10, -82, .8f, apart: 32);
        ink.Shape("M-30,-72 Q-8,-90 14,-72 Q-2,-44 -14,-44 Q-26,-52 -30,-72Z", accent);
    }

    public static void Bee(Ink ink, SKColor main, SKColor accent)
    {
        ink.Twice(() => ink.At(30, -116, 28, 1, () => ink.Oval(0, -20, 24, 42, Colors.Hex(0xD8F2FF))));
        ink.Taper(accent, (66, -58, 10), (100, -48, 0));
        ink.Oval(0, -64, 74, 54, main);
        ink.Stroke("M32,-108 Q48,-64 32,-18 M56,-94 Q66,-64 56,-34", accent, 12);
        ink.Twice(() => ink.Stroke("M14,-116 Q18,-138 34,-142", accent, 6));
        ink.Twice(() => ink.Dot(35, -143, 8, 8, accent));
        MonsterFace.Draw(ink, -22, -66, .86f);
    }

    public static void Dragon(Ink ink, SKColor main, SKColor accent)
    {
        ink.Taper(main, (40, -24, 20), (88, -18, 14), (112, -48, 7), (104, -76, 0));
        ink.Twice(() => ink.Shape("M34,-74 C58,-138 104,-140 120,-118 C104,-108 104,-94 102,-82 C86,-86 78,-74 76,-62 C62,-66 50,-58 40,-50Z", accent.Shaded(.12f)));
        ink.Twice(() => ink.Oval(28, -8, 22, 13, main));
        ink.Oval(0, -46, 48, 46, main);
        ink.Dot(0, -34, 28, 30, accent);
        ink.Twice(() => ink.Taper(accent, (30, -146, 10), (44, -170, 7), (40, -190, 0)));
        ink.Shape("M-62,-104 C-64,-166 64,-166 62,-104 C62,-72 36,-62 0,-62 C-36,-62 -62,-72 -62,-104Z", main);
        MonsterFace.Draw(ink, 0, -112, .9f, fangs: true);
    }
}
