using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What a rank adds behind the figure: nothing for C, a ribbon for R, a cape for SR, a long cape with a golden hem for UR.</summary>
public static class RankOrnament
{
    public static void Draw(Ink ink, Rank rank, TeamPalette team)
    {
        switch (rank)
        {
            case Rank.R:
                ink.At(0, -96, 0, .95f, () => Motifs.Bow(ink, team.Accent));
                ink.Twice(() => ink.Taper(team.Accent, (14, -92, 8), (54, -70, 11), (80, -34, 0)));
                break;
            case Rank.SR:
                Cape(ink, team.Accent, 0);
                break;
            case Rank.UR:
                Cape(ink, team.Accent, 14);
                ink.Stroke("M-103,-14 Q-70,-26 -52,-9 Q-26,-21 0,-7 Q26,-21 52,-9 Q70,-26 103,-14", Stuff.Gold.Lit(.2f), 6);
                break;
        }
    }

    static void Cape(Ink ink, SKColor color, float wider) => ink.Shape(
        $"M-34,-138 C-70,-104 {-92 - wider},-52 {-96 - wider},-8 Q-70,-18 -52,-2 Q-26,-14 0,0 Q26,-14 52,-2 Q70,-18 {96 + wider},-8 C{92 + wider},-52 70,-104 34,-138Z",
        color);
}
