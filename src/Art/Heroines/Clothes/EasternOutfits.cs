using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Clothes that wrap and tie.</summary>
static class EasternOutfits
{
    public static void Kimono(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-98 L-60,-26 Q-30,-14 -4,-24 L0,-60 L4,-24 Q30,-14 60,-26 L28,-98Z", team.Main);
        ink.Stroke("M-14,-80 L-28,-28 M14,-80 L28,-28 M-22,-84 L-44,-32 M22,-84 L44,-32", team.Main.Shaded(.45f), 3);
        ink.Shape("M-34,-142 Q0,-152 34,-142 Q40,-114 30,-90 L-30,-90 Q-40,-114 -34,-142Z", team.Second);
        ink.Stroke("M-16,-146 L12,-96 M16,-146 L-4,-112", team.Trim, 8);
        ink.Shape("M-33,-104 Q0,-96 33,-104 L32,-82 Q0,-74 -32,-82Z", team.Trim);
        ink.Stroke("M-32,-92 Q0,-84 32,-92", Stuff.Gold, 4);
        ink.Oval(0, -88, 7, 7, team.Gem);
    }

    /// <summary>An open jacket over pleated trousers.</summary>
    public static void Haori(Ink ink, TeamPalette team)
    {
        ink.Shape("M-26,-96 L-48,-16 Q-26,-8 -3,-16 L0,-50 L3,-16 Q26,-8 48,-16 L26,-96Z", team.Second.Shaded(.06f));
        ink.Stroke("M-10,-78 L-18,-20 M10,-78 L18,-20 M-20,-78 L-34,-20 M20,-78 L34,-20", team.Second.Shaded(.5f), 3);
        ink.Shape("M-22,-146 L22,-146 L18,-88 L-18,-88Z", SKColors.White);
        ink.Stroke("M-10,-146 L6,-100 M10,-146 L-3,-114", team.Trim, 6);
        ink.Twice(() =>
        {
            ink.Shape("M14,-146 L36,-141 Q48,-100 64,-40 Q50,-30 34,-36 Q20,-90 14,-146Z", team.Main);
            ink.Stroke("M60,-44 Q48,-36 36,-41", team.Trim, 6);
            ink.At(44, -66, 0, .42f, () => Motifs.Flower(ink, team.Gem));
        });
        ink.Wire("M-18,-104 Q0,-92 18,-104", Stuff.Gold, 4);
        ink.Taper(Stuff.Gold, (0, -98, 5), (0, -80, 7), (0, -72, 0));
    }

    /// <summary>The white jacket and coloured skirt of a shrine.</summary>
    public static void Shrine(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-98 C-44,-66 -62,-36 -70,-14 Q-36,2 0,-6 Q36,2 70,-14 C62,-36 44,-66 28,-98Z", team.Main);
        ink.Stroke("M-8,-82 L-16,-10 M8,-82 L16,-10 M-18,-84 L-40,-12 M18,-84 L40,-12", team.Main.Shaded(.5f), 3);
        ink.Shape("M-35,-142 Q0,-152 35,-142 Q40,-114 30,-88 L-30,-88 Q-40,-114 -35,-142Z", SKColors.White);
        ink.Stroke("M-15,-146 L8,-98 M15,-146 L-3,-112", team.Trim, 7);
        ink.Shape("M-31,-100 Q0,-92 31,-100 L31,-84 Q0,-76 -31,-84Z", team.Main.Shaded(.15f));
        ink.At(0, -88, 0, .5f, () => Motifs.Bow(ink, team.Trim));
        ink.Stroke("M0,-80 L-6,-52 M0,-80 L8,-50", team.Trim, 5);
    }
}
