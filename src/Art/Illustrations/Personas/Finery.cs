using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Pieces that only one heroine wears. Collars are drawn in the frame of the chest, the rest in that of the head.</summary>
static class Finery
{
    static readonly SKColor Fur = Colors.Hex(0xFFF3DC), Down = Colors.Hex(0xFFF4E2);

    /// <summary>A thick collar of fur that lies on both shoulders.</summary>
    public static void FurCollar(Ink ink, Sitter she)
    {
        const string Ring = "M-74,-614 C-58,-652 -34,-652 -18,-640 Q0,-618 18,-640 C34,-652 58,-652 74,-614";
        ink.Beads(Ring, Ink.Outline(Fur), 41, 19);
        ink.Beads(Ring, Fur.Shaded(.1f), 35, 19);
        ink.Beads(Ring, Fur, 24, 14);
    }

    /// <summary>The hood has slipped down and lies in folds behind her neck.</summary>
    public static void HoodDown(Ink ink, Sitter she)
    {
        var cloth = she.Dyes.Main.Shaded(.14f);
        ink.Shape("M-70,-622 C-74,-664 -40,-684 -20,-674 Q0,-650 20,-674 C40,-684 74,-664 70,-622 C50,-608 28,-618 0,-592 C-28,-618 -50,-608 -70,-622Z", cloth);
        ink.Stroke("M-62,-630 C-48,-656 -30,-660 -20,-654 Q0,-630 20,-654 C30,-660 48,-656 62,-630 M-44,-622 Q-22,-636 0,-610 Q22,-636 44,-622", cloth.Shaded(.6f).WithAlpha(190), 3);
        ink.Stroke("M-20,-674 Q0,-650 20,-674", she.Accent, 5);
    }

    /// <summary>The pale disc of feathers around an owl's eyes.</summary>
    public static void OwlFace(Ink ink, Sitter she) => ink.Twice(() =>
    {
        for (int i = 0; i < 7; i++)
            ink.At(36, 18, -30 - i * 30, 1, () => ink.Lock(i % 2 == 0 ? Down : Down.Shaded(.08f), (0, 26, 9), (2, 40, 9), (0, 56, 0)));
    });

    /// <summary>A hood with ears, pushed back so that her own hair is seen.</summary>
    public static void DogHood(Ink ink, Sitter she)
    {
        const string Rim = "M-112,74 C-140,-10 -128,-138 0,-142 C128,-138 140,-10 112,74";
        ink.Twice(() =>
        {
            ink.Shape("M40,-140 C52,-196 84,-222 108,-216 C130,-184 126,-132 104,-96Z", she.Dyes.Main);
            ink.Shape("M66,-146 C74,-178 90,-194 102,-192 C112,-170 108,-140 96,-118Z", Fur);
        });
        ink.Shape("M-128,90 C-158,-10 -146,-160 0,-164 C146,-160 158,-10 128,90Z", she.Dyes.Main);
        ink.Beads(Rim, Ink.Outline(Fur), 45, 26);
        ink.Beads(Rim, Fur, 38, 26);
    }

    /// <summary>Small lights that follow her.</summary>
    public static void Wisps(Ink ink, Sitter she)
    {
        foreach (var (x, y, size) in ((float, float, float)[])[(-190, -60, 1), (-150, 96, .7f), (-214, 190, .8f), (168, -150, .8f), (-96, -196, .6f)])
            ink.At(x, y, 0, size, () =>
            {
                ink.Glow(0, 0, 62, Colors.Hex(0xA8FFD8, 200));
                ink.Shape("M0,-34 C4,-16 18,-8 16,8 C14,22 -14,22 -16,8 C-17,-2 -6,-8 0,-34Z", Colors.Hex(0xB8FFE2));
            });
    }

    /// <summary>Warm light from the lantern that she holds beside her face.</summary>
    public static void LanternLight(Ink ink, Sitter she)
    {
        ink.Canvas.Save();
        using (var head = SKPath.ParseSvgPathData(FaceArt.Head)) ink.Canvas.ClipPath(head, antialias: true);
        ink.Glow(96, 30, 150, Colors.Hex(0xFFC24A, 190));
        ink.Canvas.Restore();
    }
}
