using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters.Bosses;

/// <summary>The queen of the frozen court: she would rather not have been disturbed.</summary>
public static class IceEmpress
{
    static readonly SKColor Gown = Colors.Hex(0x6AB4F0), Light = Colors.Hex(0xD2F2FF), Deep = Colors.Hex(0x3A68C0), Hair = Colors.Hex(0xB8E2FF),
        Skin = Colors.Hex(0xF4EAF8), Ice = Colors.Hex(0xA6ECFF), Silver = Colors.Hex(0xE6EEFC), Lips = Colors.Hex(0xC45A9A);

    public static Figure Make() => new BossParts()
        .Add("body", null, 40, 0, ink => ink.Canvas.DrawOval(40, 6, 330, 30, Pens.Blur(Colors.Hex(0x1A2A5A, 110), 14)))
        .Add("hairBack", "body", 20, -740, HairBack)
        .Add("farArm", "body", 90, -560, FarArm)
        .Add("gown", "body", 40, -420, DrawGown)
        .Add("head", "body", 16, -640, ink => Head(ink, true), ink => Head(ink, false))
        .Add("nearArm", "body", -44, -560, NearArm)
        .Add("power", "body", -420, 0, ink => Shards(ink, 1), ink => Shards(ink, 1.07f))
        .Build(model => BossMotions.For(model, "attack1", .6f, 2.8f, 0,
            new("hairBack", 2.4f, -6, 8, .4f), new("farArm", 3, -34, -10, .2f), new("gown", .7f, 2, -2), new("head", 1.5f, 6, -7, .2f), new("nearArm", 2, 26, -34)));

    static void HairBack(Ink ink)
    {
        ink.Strands = 3;
        ink.Lock(Hair.Shaded(.14f), (60, -820, 80), (200, -700, 74), (230, -500, 66), (330, -330, 44), (300, -200, 0));
        ink.Lock(Hair.Shaded(.08f), (30, -820, 90), (130, -660, 84), (150, -470, 66), (220, -260, 46), (180, -120, 0));
        ink.Lock(Hair.Shaded(.14f), (-40, -800, 70), (-140, -660, 58), (-130, -500, 46), (-190, -380, 0));
    }

    static void DrawGown(Ink ink)
    {
        float[] shards = [-330, -250, 300, 390];
        foreach (float x in shards) ink.Shape($"M{x - 46},8 L{x - 20},-130 L{x + 6},-{170 + Math.Abs(x) % 60} L{x + 34},-110 L{x + 52},8Z", Ice);
        ink.Shape("M-50,-430 C-90,-300 -190,-150 -290,0 Q-210,30 -150,4 Q-80,34 -20,6 Q50,36 120,6 Q190,34 250,6 Q310,26 370,0 C260,-150 160,-300 130,-430Z", Gown);
        ink.Shape("M-10,-430 C-20,-300 -60,-130 -110,8 Q-60,30 -10,8 Q50,34 110,6 Q150,22 180,10 C130,-130 100,-300 90,-430Z", Light);
        ink.Stroke("M-70,-300 C-110,-200 -170,-90 -220,-10 M150,-300 C190,-200 250,-90 300,-10 M30,-380 C24,-240 10,-110 -10,-10 M62,-380 C70,-240 90,-110 110,-10", Deep.WithAlpha(120), 7);
        ink.Beads("M-270,-14 Q-210,12 -150,-10 Q-80,16 -20,-8 Q50,20 120,-8 Q190,16 250,-8 Q310,8 350,-12", SKColors.White, 15, 30);
        ink.Shape("M-60,-580 C-30,-610 110,-610 140,-580 C150,-510 126,-470 134,-420 C90,-396 -10,-396 -54,-420 C-46,-470 -70,-510 -60,-580Z", Deep);
        ink.Shape("M-58,-580 C-20,-552 100,-552 138,-580 C120,-606 90,-612 76,-640 L4,-640 C-10,-612 -40,-606 -58,-580Z", Skin);
        Fur(ink);
        ink.Shape("M-56,-440 C-10,-410 90,-410 136,-440 L142,-404 C90,-374 -10,-374 -62,-404Z", Silver);
        ink.Shape("M38,-450 L66,-408 L38,-360 L10,-408Z", Ice);
        ink.Shape("M41,-560 L58,-532 L41,-500 L24,-532Z", Ice);
        ink.Stroke("M-30,-500 L8,-450 M112,-500 L74,-450", Light, 8);
    }

    static void Fur(Ink ink)
    {
        (float X, float Y)[] tufts = [(-70, -590), (148, -590), (-52, -562), (132, -562), (-24, -542), (104, -542), (10, -530), (72, -530), (41, -526)];
        foreach (var (x, y) in tufts) ink.Oval(x, y, 27, 23, SKColors.White);
    }

    static void FarArm(Ink ink)
    {
        ink.Taper(Skin.Shaded(.06f), (110, -570, 28), (210, -520, 23), (290, -580, 18));
        ink.Shape("M96,-600 C170,-610 230,-540 236,-470 C290,-400 300,-330 280,-270 C230,-300 180,-380 160,-460 C130,-490 100,-540 96,-600Z", Gown.Shaded(.12f));
        ink.Taper(Skin, (288, -580, 17), (310, -622, 9), (318, -652, 5));
        ink.Taper(Skin, (292, -580, 15), (330, -604, 8), (348, -626, 5));
        ink.Glow(332, -690, 90, Ice);
        Flake(ink, 332, -694, 1);
    }

    static void Flake(Ink ink, float x, float y, float size) => ink.At(x, y, 12, size, () =>
    {
        for (int i = 0; i < 6; i++)
            ink.At(0, 0, i * 60, 1, () => ink.Stroke("M0,0 L0,-46 M0,-26 L-13,-38 M0,-26 L13,-38", SKColors.White, 7));
    });

    static void Head(Ink ink, bool awake)
    {
        float[] lean = [-44, -22, 0, 22, 44];
        foreach (float way in lean)
            ink.At(16, -800, way, 1, () => ink.Shape($"M-26,-90 L0,-{250 - Math.Abs(way) * 1.9f} L26,-90Z", way % 44 == 0 ? Ice : Ice.Lit(.35f)));
        ink.Patch("M4,-650 L0,-600 Q38,-576 80,-600 L74,-650Z", Skin.Shaded(.14f));
        ink.Shape("M-118,-760 C-124,-880 150,-890 150,-760 C150,-680 90,-636 10,-620 C-60,-640 -112,-690 -118,-760Z", Skin);
        ink.Strands = 3;
        ink.Lock(Hair, (110, -850, 46), (164, -770, 42), (146, -660, 32), (176, -560, 0));
        ink.Lock(Hair, (-90, -850, 36), (-142, -770, 32), (-130, -670, 24), (-156, -590, 0));
        ink.Shape("M-132,-770 C-150,-920 60,-960 130,-880 C170,-840 172,-790 160,-750 C130,-790 100,-830 60,-850 C40,-810 -10,-790 -50,-786 C-20,-810 0,-830 4,-850 C-60,-840 -110,-810 -132,-770Z", Hair);
        ink.Stroke("M-96,-810 C-60,-850 -20,-870 20,-872 M60,-872 C100,-860 126,-836 140,-806", SKColors.White.WithAlpha(190), 7);
        ink.Shape("M-124,-822 C-70,-880 110,-890 152,-822 L146,-792 C100,-846 -60,-842 -122,-794Z", Silver);
        ink.Shape("M12,-888 L36,-848 L12,-806 L-12,-848Z", Deep.Lit(.2f));
        ink.Wire("M146,-720 L150,-690", Silver, 4);
        ink.Shape("M150,-692 L162,-668 L150,-640 L138,-668Z", Ice);
        Eye(ink, -62, .84f, awake);
        Eye(ink, 44, 1, awake);
        ink.Stroke("M-100,-790 Q-66,-800 -34,-776 M18,-778 Q52,-802 92,-788", Hair.Shaded(.5f), 8);
        ink.Stroke("M-16,-694 L-22,-684", Skin.Shaded(.5f), 5);
        ink.Patch("M-30,-664 Q-18,-672 -10,-667 Q-2,-672 14,-664 Q-6,-648 -30,-664Z", Lips);
        ink.Dot(-84, -690, 20, 10, Colors.Hex(0xE88AC8, 80));
        ink.Dot(82, -690, 22, 10, Colors.Hex(0xE88AC8, 80));
    }

    static void Eye(Ink ink, float x, float wide, bool awake) => ink.At(x, -732, 0, 1, () =>
    {
        ink.Canvas.Scale(wide, 1);
        if (!awake)
        {
            ink.Stroke("M-32,0 Q0,18 32,0", Colors.Ink, 9);
            return;
        }
        ink.Patch("M-34,-4 C-20,-34 24,-34 36,-8 C28,24 -18,30 -34,-4Z", SKColors.White);
        ink.Dot(-4, -3, 20, 25, Deep);
        ink.Dot(-4, 6, 14, 14, Ice);
        ink.Dot(-4, -5, 8, 11, Colors.Ink);
        ink.Dot(-12, -14, 7, 8, SKColors.White);
        ink.Stroke("M-36,-4 C-20,-36 24,-36 38,-8 L52,-20", Colors.Ink, 9);
    });

    static void NearArm(Ink ink)
    {
        ink.Taper(Silver, (-210, 0, 10), (-214, -400, 10), (-218, -760, 10));
        ink.Glow(-218, -830, 160, Ice.WithAlpha(190));
        ink.Shape("M-218,-940 L-184,-850 L-218,-756 L-252,-850Z", Ice);
        ink.Shape("M-300,-880 L-262,-812 L-238,-762 L-290,-800Z", Ice.Shaded(.1f));
        ink.Shape("M-136,-880 L-174,-812 L-198,-762 L-146,-800Z", Ice.Shaded(.1f));
        ink.Patch("M-218,-930 L-246,-850 L-218,-840Z", SKColors.White.WithAlpha(200));
        ink.Taper(Skin, (-40, -566, 28), (-120, -480, 22), (-200, -470, 19));
        ink.Shape("M-26,-604 C-100,-600 -150,-530 -160,-470 C-210,-400 -190,-300 -150,-250 C-110,-300 -84,-390 -80,-460 C-50,-490 -24,-550 -26,-604Z", Gown);
        ink.Stroke("M-150,-450 C-170,-390 -160,-320 -146,-280", Light, 8);
        ink.Oval(-212, -468, 25, 24, Skin);
        ink.Stroke("M-232,-480 L-200,-482 M-234,-466 L-200,-468", Skin.Shaded(.4f), 4);
    }

    static void Shards(Ink ink, float size) => ink.At(-420, 0, 0, size, () =>
    {
        ink.Glow(-60, -120, 420, Ice.WithAlpha(130));
        (float X, float Lean, float Tall)[] spikes = [(-330, -26, 260), (-200, -14, 360), (190, 22, 250), (90, 10, 330), (-60, -4, 470)];
        foreach (var (x, lean, tall) in spikes)
            ink.At(x, 10, lean, 1, () =>
            {
                ink.Shape($"M-54,0 L-42,{-tall * .66f} L0,{-tall} L44,{-tall * .62f} L54,0Z", Ice);
                ink.Patch($"M0,{-tall} L44,{-tall * .62f} L54,0 L16,0 L10,{-tall * .5f}Z", Gown.WithAlpha(150));
                ink.Patch($"M0,{-tall} L-42,{-tall * .66f} L-6,{-tall * .6f}Z", SKColors.White.WithAlpha(220));
            });
    });
}
