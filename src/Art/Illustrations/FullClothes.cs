using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The dress under all classes: a long train behind, a short pleated skirt in front, a fitted bodice.</summary>
public static class FullClothes
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);

    const string TrainHem = "M-206,-84 Q-170,-112 -134,-76 Q-98,-106 -62,-72 M62,-72 Q98,-106 134,-76 Q170,-112 206,-84";
    const string SkirtHem = "M-124,-348 Q-94,-324 -64,-340 Q-32,-316 0,-336 Q32,-316 64,-340 Q94,-324 124,-348";

    public static void Train(Ink ink, TeamPalette team)
    {
        ink.Shape("M-40,-500 C-84,-400 -120,-240 -128,-104 L-20,-150 L0,-400 L20,-150 L128,-104 C120,-240 84,-400 40,-500Z", team.Second.Shaded(.25f));
        ink.Beads(TrainHem, SKColors.White, 17, 15);
        ink.Twice(() =>
        {
            ink.Shape("M36,-512 C108,-420 178,-260 206,-84 Q170,-112 134,-76 Q98,-106 62,-72 C66,-220 52,-380 14,-470Z", team.Main);
            ink.Stroke("M56,-462 C110,-350 140,-220 150,-104 M40,-450 C84,-330 100,-210 102,-110", team.Main.Shaded(.5f).WithAlpha(150), 4);
            ink.Stroke("M74,-450 C130,-340 164,-220 180,-112", team.Main.Lit(.5f).WithAlpha(120), 5);
        });
        ink.Stroke(TrainHem, Gold, 7);
        ink.Canvas.Save();
        ink.Canvas.Translate(0, -20);
        ink.Stroke(TrainHem, Gold.Lit(.2f), 3);
        ink.Canvas.Restore();
    }

    public static void Skirt(Ink ink, TeamPalette team)
    {
        ink.Beads(SkirtHem, SKColors.White, 19, 13);
        ink.Shape("M-44,-514 C-74,-462 -108,-404 -124,-348 Q-94,-324 -64,-340 Q-32,-316 0,-336 Q32,-316 64,-340 Q94,-324 124,-348 C108,-404 74,-462 44,-514Z", team.Second);
        ink.Twice(() =>
        {
            ink.Stroke("M14,-490 Q28,-420 32,-334 M30,-490 Q58,-420 66,-348 M38,-494 Q80,-420 96,-342", team.Second.Shaded(.45f).WithAlpha(150), 3.5f);
            ink.Stroke("M22,-470 Q40,-410 47,-344", SKColors.White.WithAlpha(170), 5);
        });
        ink.Canvas.Save();
        ink.Canvas.Translate(0, -15);
        ink.Stroke(SkirtHem, team.Main, 6);
        ink.Canvas.Restore();
        ink.Stroke(SkirtHem, Gold, 4);
    }

    public static void Bodice(Ink ink, TeamPalette team, SKColor skin)
    {
        ink.Taper(skin, (0, -704, 15), (0, -650, 18));
        ink.Patch("M-13,-694 Q0,-672 13,-694 L14,-680 Q0,-662 -14,-680Z", skin.Shaded(.45f).WithAlpha(150));
        ink.Shape("M-17,-664 Q-36,-652 -62,-646 L-56,-606 L56,-606 L62,-646 Q36,-652 17,-664 Q0,-654 -17,-664Z", skin);
        ink.Stroke("M-34,-640 Q-18,-636 -8,-630 M34,-640 Q18,-636 8,-630", skin.Shaded(.5f), 2.5f);
        ink.Shape("M-58,-634 C-66,-596 -50,-556 -38,-522 Q-44,-506 -48,-494 Q0,-476 48,-494 Q44,-506 38,-522 C50,-556 66,-596 58,-634 Q30,-642 0,-616 Q-30,-642 -58,-634Z", team.Main);
        ink.Shape("M-14,-606 L14,-606 L18,-486 Q0,-480 -18,-486Z", team.Second);
        ink.Stroke("M-12,-576 L12,-564 M12,-576 L-12,-564 M-13,-552 L13,-540 M13,-552 L-13,-540 M-14,-528 L14,-516 M14,-528 L-14,-516", Gold, 3);
        ink.Stroke("M-57,-633 Q-30,-641 0,-616 Q30,-641 57,-633", Gold, 5);
        ink.Stroke("M-16,-672 Q0,-660 16,-672", team.Main.Shaded(.3f), 8);
    }

    public static void Belt(Ink ink, TeamPalette team)
    {
        ink.Stroke("M-46,-500 Q0,-482 46,-500", Ink.Outline(Gold), 19);
        ink.Stroke("M-46,-500 Q0,-482 46,-500", Colors.Hex(0x7C4A50), 13);
        ink.Beads("M-42,-498 Q0,-482 44,-499", Gold, 5, 11);
        ink.Shape("M0,-512 L17,-491 L0,-468 L-17,-491Z", Gold);
        ink.Shape("M0,-503 L10,-491 L0,-477 L-10,-491Z", team.Gem);
    }
}
