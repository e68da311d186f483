using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class WarriorOutfits
{
    public static void Armour(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-98 C-42,-76 -58,-56 -66,-42 Q-46,-30 -24,-38 Q0,-28 24,-38 Q46,-30 66,-42 C58,-56 42,-76 28,-98Z", team.Second);
        ink.Stroke("M-58,-46 Q-44,-38 -24,-46 Q0,-36 24,-46 Q44,-38 58,-46", team.Main, 5);
        ink.Twice(() => ink.Shape("M10,-98 L34,-96 Q56,-74 60,-54 Q40,-48 26,-56 Q12,-76 10,-98Z", Stuff.Steel));
        ink.Shape("M-33,-142 Q0,-152 33,-142 Q40,-116 28,-92 Q0,-84 -28,-92 Q-40,-116 -33,-142Z", team.Main);
        ink.Shape("M-30,-128 Q0,-112 30,-128 Q32,-108 24,-100 Q0,-92 -24,-100 Q-32,-108 -30,-128Z", Stuff.Steel);
        ink.Stroke("M-28,-93 Q0,-84 28,-93", Stuff.Gold, 7);
        ink.Shape("M0,-126 L10,-114 L0,-100 L-10,-114Z", team.Gem);
    }

    public static void Plate(Ink ink, TeamPalette team)
    {
        ink.Shape("M-34,-98 C-50,-72 -62,-44 -66,-26 L-34,-34 L0,-20 L34,-34 L66,-26 C62,-44 50,-72 34,-98Z", team.Main);
        ink.Twice(() =>
        {
            ink.Shape("M12,-70 L46,-74 Q62,-52 62,-38 L34,-46 L14,-38Z", Stuff.Steel.Shaded(.1f));
            ink.Shape("M6,-98 L36,-96 Q52,-80 52,-66 Q30,-58 10,-66Z", Stuff.Steel);
        });
        ink.Shape("M-38,-142 Q0,-154 38,-142 Q46,-112 32,-92 Q0,-82 -32,-92 Q-46,-112 -38,-142Z", Stuff.Steel);
        ink.Shape("M-12,-148 L12,-148 L16,-118 L0,-98 L-16,-118Z", team.Main);
        ink.Stroke("M-34,-92 Q0,-82 34,-92 M-15,-118 L0,-99 L15,-118", Stuff.Gold, 5);
        ink.Oval(0, -122, 7, 7, team.Gem);
    }

    public static void Tunic(Ink ink, TeamPalette team)
    {
        ink.Shape("M-30,-100 L-58,-44 L-42,-50 L-34,-34 L-18,-48 L0,-30 L18,-48 L34,-34 L42,-50 L58,-44 L30,-100Z", team.Main);
        ink.Shape("M-34,-142 Q0,-152 34,-142 Q38,-114 29,-90 Q0,-82 -29,-90 Q-38,-114 -34,-142Z", team.Main.Lit(.1f));
        ink.Stroke("M0,-136 L0,-96 M-7,-126 L7,-118 M-7,-114 L7,-106", team.Second, 4);
        ink.Stroke("M-30,-94 Q0,-86 30,-94", team.Trim.Shaded(.2f), 10);
        ink.Oval(0, -90, 9, 8, Stuff.Gold);
        ink.Beads("M-36,-136 Q0,-122 36,-136", Ink.Outline(team.Second), 22, 13);
        ink.Beads("M-36,-136 Q0,-122 36,-136", team.Second, 16, 13);
    }

    /// <summary>A bound top and a cloth tied at the hip, for those who move fast.</summary>
    public static void Wraps(Ink ink, TeamPalette team, SKColor skin)
    {
        ink.Shape("M-30,-142 Q0,-150 30,-142 Q34,-112 27,-78 L-27,-78 Q-34,-112 -30,-142Z", skin);
        ink.Shape("M-34,-136 Q0,-124 34,-136 L33,-106 Q0,-98 -33,-106Z", team.Main);
        ink.Stroke("M-31,-124 Q0,-112 31,-118 M-31,-112 Q0,-102 31,-108", team.Second, 4);
        ink.Shape("M-30,-88 Q0,-80 30,-88 C44,-66 54,-52 58,-38 L30,-48 L8,-30 L-22,-46 L-52,-40 C-46,-58 -40,-70 -30,-88Z", team.Main);
        ink.Shape("M-31,-92 Q0,-82 31,-92 L32,-78 Q0,-68 -32,-78Z", team.Trim);
        ink.Taper(team.Trim, (24, -80, 8), (42, -58, 10), (46, -24, 0));
        ink.Oval(24, -80, 10, 9, Stuff.Gold);
    }

    /// <summary>A long vest full of belts and pouches.</summary>
    public static void Leathers(Ink ink, TeamPalette team)
    {
        ink.Shape("M-30,-100 C-46,-70 -58,-40 -62,-18 L-40,-26 L-20,-14 L-8,-60 L8,-60 L20,-14 L40,-26 L62,-18 C58,-40 46,-70 30,-100Z", team.Main.Shaded(.2f));
        ink.Shape("M-22,-92 L22,-92 L28,-46 Q0,-38 -28,-46Z", team.Second.Shaded(.06f));
        ink.Shape("M-35,-142 Q0,-152 35,-142 Q40,-112 30,-88 Q0,-80 -30,-88 Q-40,-112 -35,-142Z", team.Main.Shaded(.2f));
        ink.Shape("M-14,-146 L14,-146 L7,-104 L-7,-104Z", team.Second);
        ink.Stroke("M-31,-134 L28,-96", Stuff.Leather, 9);
        ink.Stroke("M-31,-92 Q0,-82 31,-92", Stuff.Leather, 10);
        ink.Shape("M-10,-98 L10,-98 L10,-82 L-10,-82Z", Stuff.Gold);
        ink.Shape("M20,-86 L42,-84 L42,-62 Q31,-56 20,-62Z", Stuff.Leather.Lit(.15f));
        ink.Dot(31, -76, 4, 4, Stuff.Gold);
        ink.Oval(-3, -116, 7, 7, team.Gem);
    }
}
