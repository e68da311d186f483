using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What the class wears over the dress: plates, a coat or a mantle.</summary>
public static class FullOverwear
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);
    static readonly SKColor Steel = Colors.Hex(0xD8E6F6);

    public static void Draw(Ink ink, HeroClass heroClass, TeamPalette team)
    {
        switch (heroClass)
        {
            case HeroClass.Warrior: Plates(ink, team); break;
            case HeroClass.Commander: Coat(ink, team); break;
            case HeroClass.Wizard: Mantle(ink, team); break;
        }
    }

    static void Plates(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            ink.Shape("M30,-504 C62,-500 96,-452 104,-398 Q88,-376 70,-372 Q44,-420 30,-504Z", Steel);
            ink.Stroke("M98,-402 Q84,-384 72,-380 M44,-486 Q72,-452 84,-404", Gold, 4.5f);
            ink.Oval(64, -452, 7, 7, team.Gem);
        });
        ink.Shape("M-60,-622 C-66,-584 -52,-562 -40,-552 Q0,-530 40,-552 C52,-562 66,-584 60,-622 Q30,-640 0,-604 Q-30,-640 -60,-622Z", Steel);
        ink.Stroke("M-60,-621 Q-30,-639 0,-604 Q30,-639 60,-621 M-39,-553 Q0,-531 39,-553", Gold, 5);
        ink.Stroke("M-46,-604 C-30,-614 -16,-596 -24,-580 C-32,-572 -40,-582 -34,-590 M46,-604 C30,-614 16,-596 24,-580 C32,-572 40,-582 34,-590", Gold.Shaded(.1f), 3.5f);
        ink.Shape("M0,-598 L13,-578 L0,-552 L-13,-578Z", team.Gem);
        ink.Patch("M0,-592 L4,-578 L0,-560 L-8,-578Z", SKColors.White.WithAlpha(150));
    }

    static void Coat(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            ink.Shape("M22,-650 Q48,-654 62,-640 C70,-598 54,-556 44,-520 C76,-450 122,-360 140,-270 Q112,-262 92,-276 C72,-370 40,-450 24,-512 Q36,-580 22,-650Z", team.Main);
            ink.Stroke("M24,-512 C40,-450 72,-370 92,-278", Gold, 5);
            ink.Shape("M14,-662 L38,-650 L30,-592 L8,-620Z", team.Main.Lit(.18f));
            ink.Dot(34, -574, 6, 6, Gold);
            ink.Dot(32, -548, 6, 6, Gold);
            ink.Dot(30, -522, 6, 6, Gold);
        });
        ink.Stroke("M-52,-628 Q-20,-580 14,-600 M-54,-618 Q-16,-564 14,-594", Gold, 4);
        ink.At(0, -628, 0, .6f, () => Motifs.Bow(ink, team.Trim));
    }

    static void Mantle(Ink ink, TeamPalette team)
    {
        ink.Twice(() =>
        {
            ink.Shape("M4,-640 Q40,-664 72,-638 Q98,-590 86,-556 Q48,-552 4,-600Z", team.Main.Lit(.15f));
            ink.Stroke("M85,-564 Q48,-562 6,-608", Gold, 5);
            ink.At(52, -600, 12, .4f, () => Motifs.Star(ink, Gold));
        });
        ink.At(0, -622, 0, .72f, () => Motifs.Bow(ink, team.Trim));
        ink.Shape("M0,-636 L11,-621 L0,-604 L-11,-621Z", team.Gem);
    }
}
