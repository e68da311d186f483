using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

static class CommanderOutfits
{
    public static void Coat(Ink ink, TeamPalette team)
    {
        ink.Shape("M-32,-138 C-50,-92 -66,-50 -74,-24 Q-46,-10 -22,-24 L22,-24 Q46,-10 74,-24 C66,-50 50,-92 32,-138Z", team.Main);
        ink.Stroke("M-68,-28 Q-44,-17 -24,-29 M68,-28 Q44,-17 24,-29", Stuff.Gold, 5);
        ink.Shape("M-24,-92 L-42,-44 Q0,-34 42,-44 L24,-92Z", team.Second);
        ink.Stroke("M-12,-84 L-20,-44 M12,-84 L20,-44 M0,-84 L0,-42", team.Second.Shaded(.4f), 3);
        ink.Shape("M-34,-140 Q0,-152 34,-140 Q38,-112 30,-88 Q0,-80 -30,-88 Q-38,-112 -34,-140Z", team.Main);
        ink.Shape("M-16,-146 L0,-118 L16,-146 L8,-86 L-8,-86Z", team.Second);
        ink.Stroke("M-30,-94 Q0,-86 30,-94", Stuff.Leather, 9);
        ink.Dot(0, -90, 7, 6, Stuff.Gold);
        ink.Twice(() => ink.Dot(19, -114, 4, 4, Stuff.Gold));
        ink.Twice(() => ink.Dot(17, -102, 4, 4, Stuff.Gold));
        ink.Shape("M0,-134 L-12,-142 L-12,-124Z M0,-134 L12,-142 L12,-124Z", team.Trim);
    }

    public static void Jacket(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-96 L-60,-40 Q-30,-26 0,-34 Q30,-26 60,-40 L28,-96Z", team.Trim.Shaded(.08f));
        ink.Stroke("M-10,-84 L-18,-36 M10,-84 L18,-36 M-20,-84 L-40,-40 M20,-84 L40,-40", team.Trim.Shaded(.5f), 3);
        ink.Shape("M-33,-142 Q0,-152 33,-142 Q36,-112 28,-88 L-28,-88 Q-36,-112 -33,-142Z", team.Second);
        ink.Twice(() => ink.Shape("M12,-146 L34,-141 Q42,-116 36,-92 L16,-98Z", team.Main));
        ink.Stroke("M-30,-136 L24,-92", Stuff.Leather, 8);
        ink.Dot(-4, -114, 5, 5, Stuff.Gold);
        ink.Stroke("M-29,-90 Q0,-82 29,-90", Stuff.Leather, 9);
        ink.Shape("M-12,-140 L12,-140 L4,-126 L8,-106 L0,-98 L-8,-106 L-4,-126Z", team.Gem);
    }

    /// <summary>A parade dress with two rows of buttons.</summary>
    public static void Uniform(Ink ink, TeamPalette team)
    {
        ink.Shape("M-28,-96 L-62,-38 L-42,-32 L-22,-38 L0,-30 L22,-38 L42,-32 L62,-38 L28,-96Z", team.Main);
        ink.Stroke("M-8,-84 L-14,-36 M8,-84 L14,-36 M-18,-84 L-36,-36 M18,-84 L36,-36", team.Main.Shaded(.5f), 3);
        ink.Stroke("M-56,-42 L-42,-37 L-22,-43 L0,-36 L22,-43 L42,-37 L56,-42", Stuff.Gold, 4.5f);
        ink.Shape("M-35,-142 Q0,-152 35,-142 Q38,-112 29,-86 Q0,-78 -29,-86 Q-38,-112 -35,-142Z", team.Main.Lit(.06f));
        ink.Shape("M-19,-146 L19,-146 L13,-92 L-13,-92Z", team.Second);
        for (int row = 0; row < 3; row++)
            ink.Twice(() => ink.Dot(11 - row * 1.5f, -124 + row * 13, 3.6f, 3.6f, Stuff.Gold));
        ink.Stroke("M-29,-90 Q0,-82 29,-90", SKColors.White, 8);
        ink.Shape("M-8,-94 L8,-94 L8,-80 L-8,-80Z", Stuff.Gold);
        ink.Wire("M30,-134 C26,-112 16,-108 2,-112", Stuff.Gold, 3.5f);
    }
}
