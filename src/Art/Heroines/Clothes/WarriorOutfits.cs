using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class WarriorOutfits
{
    public static void Armour(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-98 C-42,-76 -58,-56 -66,-42 Q-46,-30 -24,-38 Q0,-28 24,-38 Q46,-30 66,-42 C58,-56 42,-76 28,-98Z", team.Second);
        ink.Stroke("M-58,-46 Q-44,-38 -24,-46 Q0,-36 24,-46 Q44,-38 58,-46", team.Main, 5);
        ink.Twice(() => ink.Shape("M10,-98 L34,-96 Q56,-74 60,-54 Q40,-48 26,-56 Q12,-76 10,-98Z", team.Steel));
        ink.Shape("M-33,-142 Q0,-152 33,-142 Q40,-116 28,-92 Q0,-84 -28,-92 Q-40,-116 -33,-142Z", team.Main);
        ink.Shape("M-30,-128 Q0,-112 30,-128 Q32,-108 24,-100 Q0,-92 -24,-100 Q-32,-108 -30,-128Z", team.Steel);
        ink.Stroke("M-28,-93 Q0,-84 28,-93", Stuff.Gold, 7);
        ink.Shape("M0,-126 L10,-114 L0,-100 L-10,-114Z", team.Gem);
    }

    public static void Plate(Ink ink, TeamPalette team)
    {
        ink.Shape("M-34,-98 C-50,-72 -62,-44 -66,-26 L-34,-34 L0,-20 L34,-34 L66,-26 C62,-44 50,-72 34,-98Z", team.Main);
        ink.Twice(() =>
        {
            ink.Shape("M12,-70 L46,-74 Q62,-52 62,-38 L34,-46 L14,-38Z", team.Steel.Shaded(.1f));
            ink.Shape("M6,-98 L36,-96 Q52,-80 52,-66 Q30,-58 10,-66Z", team.Steel);
        });
        ink.Shape("M-38,-142 Q0,-154 38,-142 Q46,-112 32,-92 Q0,-82 -32,-92 Q-46,-112 -38,-142Z", team.Steel);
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

    /// <summary>A cloth tied at the hip over a skirt, for those who move fast.</summary>
    public static void Wraps(Ink ink, TeamPalette team, SKColor skin)
    {
        ink.Shape("M-30,-92 C-44,-70 -54,-50 -58,-36 Q-42,-27 -28,-34 Q-14,-25 0,-32 Q14,-25 28,-34 Q42,-27 58,-36 C54,-50 44,-70 30,-92Z", team.Cloth(team.Second, skin));
        ink.Shape("M-30,-92 L30,-92 C46,-68 56,-52 60,-40 C30,-42 -14,-50 -47,-66 Q-40,-80 -30,-92Z", team.Cloth(team.Main, skin));
        ink.Stroke("M57,-44 C30,-46 -12,-54 -44,-69", Stuff.Gold, 4);
        Crossed(ink, team, skin);
    }

    /// <summary>The same top over shorts, half of them covered.</summary>
    public static void Shorts(Ink ink, TeamPalette team, SKColor skin)
    {
        ink.Shape("M-31,-92 L31,-92 Q40,-70 40,-48 Q22,-42 4,-46 L0,-60 L-4,-46 Q-22,-42 -40,-48 Q-40,-70 -31,-92Z", team.Main.Shaded(.3f));
        ink.Shape("M8,-90 L31,-92 C46,-68 54,-46 56,-22 L40,-28 L24,-20 C22,-46 18,-68 8,-90Z", team.Cloth(team.Main, skin));
        ink.Stroke("M54,-27 L40,-33 L26,-26", Stuff.Gold, 4);
        Crossed(ink, team, skin);
    }

    /// <summary>Two cloths crossed over the chest, with a sash below.</summary>
    static void Crossed(Ink ink, TeamPalette team, SKColor skin)
    {
        ink.Shape("M-30,-142 Q0,-150 30,-142 Q35,-114 29,-90 L-29,-90 Q-35,-114 -30,-142Z", skin);
        ink.Shape("M-31,-108 Q0,-98 31,-108 L33,-86 Q0,-76 -33,-86Z", team.Accent);
        ink.Shape("M-4,-146 C-20,-140 -33,-130 -33,-108 Q-10,-100 14,-102 L2,-146Z", team.Cloth(team.Second, skin));
        ink.Shape("M4,-146 C20,-140 33,-130 33,-108 Q0,-97 -31,-107 C-14,-116 4,-130 4,-146Z", team.Cloth(team.Main, skin));
        ink.Stroke("M4,-142 C2,-128 -14,-115 -29,-107 Q0,-97 32,-108", Stuff.Gold, 3.6f);
        ink.Stroke("M-32,-87 Q0,-77 32,-87", Stuff.Leather, 7);
        ink.Oval(0, -82, 8, 8, Stuff.Gold);
        ink.Dot(0, -82, 4, 4, team.Gem);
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
