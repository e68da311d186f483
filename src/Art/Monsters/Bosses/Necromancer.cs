using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters.Bosses;

/// <summary>The reaper of the graveyard: a hood, a grin and a scythe as long as the road is wide.</summary>
public static class Necromancer
{
    static readonly SKColor Cloth = Colors.Hex(0x4E4A78), Lining = Colors.Hex(0x2A2448), Bone = Colors.Hex(0xF6F0E2), Soul = Colors.Hex(0x74F2C4),
        Gold = Colors.Hex(0xE8B84E), Wood = Colors.Hex(0x6A4A5C), Steel = Colors.Hex(0xC8D2EC);

    public static Figure Make() => new BossParts()
        .Add("body", null, 40, 0, ink => ink.Canvas.DrawOval(40, 6, 250, 28, Pens.Blur(Colors.Hex(0x14101E, 120), 14)))
        .Add("cape", "body", 60, -620, Cape)
        .Add("farArm", "body", 130, -560, FarArm)
        .Add("robe", "body", 40, -560, Robe)
        .Add("head", "body", 20, -660, ink => Head(ink, true), ink => Head(ink, false))
        .Add("nearArm", "body", -60, -560, NearArm)
        .Add("power", "body", -300, -200, ink => Wave(ink, 1), ink => Wave(ink, 1.12f))
        .Build(model => BossMotions.For(model, "attack", 2.2f, 4.5f, 16,
            new("cape", 2.5f, -6, 9, .4f), new("farArm", 4, -16, 10, .2f), new("robe", 1.2f, 3, -5), new("head", 2, 8, -9, .2f), new("nearArm", 2.2f, 42, -54)));

    static void Cape(Ink ink)
    {
        ink.Glow(40, -420, 460, Soul.WithAlpha(60));
        ink.Shape("M40,-700 C180,-700 250,-560 290,-380 C320,-240 380,-120 430,-40 L360,-70 L340,0 L280,-60 L230,10 L180,-50 L60,-40 L-60,-60 L-120,0 L-160,-70 L-220,-30 C-170,-140 -150,-300 -120,-420 C-90,-560 -60,-690 40,-700Z", Lining);
    }

    static void Robe(Ink ink)
    {
        ink.Shape("M-70,-600 C-20,-640 100,-640 150,-590 C190,-470 200,-330 240,-200 C256,-140 280,-90 300,-50 L240,-76 L214,-14 L160,-70 L110,0 L60,-66 L10,-6 L-30,-70 L-90,-16 L-110,-76 L-160,-44 C-130,-160 -110,-320 -100,-430 C-96,-500 -90,-560 -70,-600Z", Cloth);
        ink.Patch("M0,-600 C-40,-520 -30,-420 20,-350 C70,-420 96,-520 84,-600Z", Lining);
        ink.Wire("M30,-596 L26,-372", Bone.Shaded(.08f), 15);
        ink.Wire("M-12,-550 Q28,-570 72,-552 M-14,-508 Q28,-528 74,-510 M-4,-464 Q26,-484 62,-468 M8,-424 Q26,-440 46,-428", Bone, 12);
        ink.Shape("M-112,-380 C-40,-330 120,-330 196,-378 L204,-334 C120,-286 -40,-286 -116,-336Z", Gold);
        ink.Oval(36, -326, 38, 38, Gold.Lit(.15f));
        ink.Glow(36, -326, 60, Soul);
        ink.Dot(36, -326, 19, 19, Soul.Lit(.4f));
        ink.Stroke("M-60,-250 C-64,-180 -76,-130 -90,-90 M30,-240 C34,-170 32,-120 28,-90 M130,-250 C140,-180 160,-130 180,-100", Cloth.Shaded(.5f), 8);
    }

    static void FarArm(Ink ink)
    {
        ink.Wire("M236,-560 L330,-640 L350,-600", Bone, 17);
        ink.Taper(Cloth.Shaded(.2f), (120, -560, 54), (200, -540, 56), (258, -586, 50));
        ink.Wire("M348,-604 L348,-548", Gold, 6);
        ink.Glow(348, -478, 150, Soul.WithAlpha(200));
        ink.Shape("M308,-540 L388,-540 L404,-430 L292,-430Z", Soul.Lit(.35f));
        ink.Stroke("M334,-538 L330,-432 M362,-538 L368,-432", Gold, 7);
        ink.Shape("M300,-536 L320,-566 L376,-566 L396,-536Z", Gold);
        ink.Shape("M284,-434 L412,-434 L396,-410 L300,-410Z", Gold);
        ink.Dot(334, -486, 8, 12, Lining);
        ink.Dot(362, -486, 8, 12, Lining);
    }

    static void Head(Ink ink, bool awake)
    {
        ink.Shape("M-130,-640 C-180,-780 -120,-900 10,-920 C60,-930 130,-980 190,-960 C170,-920 190,-880 200,-830 C220,-740 190,-640 120,-590 C40,-560 -70,-570 -130,-640Z", Cloth);
        ink.Shape("M-120,-660 C-160,-770 -110,-850 -10,-850 C90,-850 140,-770 110,-670 C80,-600 -80,-590 -120,-660Z", Lining);
        ink.Shape("M-104,-740 C-112,-822 70,-830 74,-742 C76,-708 60,-700 56,-676 L50,-634 L-66,-634 L-74,-676 C-92,-690 -102,-708 -104,-740Z", Bone);
        ink.Patch("M-22,-700 L-12,-724 L0,-700Z", Lining);
        ink.Stroke("M-66,-664 Q-8,-650 50,-664 M-44,-672 L-42,-640 M-20,-670 L-18,-636 M6,-670 L8,-636 M30,-672 L30,-640", Lining, 5.5f);
        ink.Oval(-8, -868, 22, 22, Gold);
        ink.Dot(-8, -868, 11, 11, Soul);
        float[] places = [-56, 28];
        foreach (float x in places)
        {
            ink.Dot(x, -740, 31, 33, Lining);
            if (!awake) continue;
            ink.Glow(x - 4, -738, 44, Soul);
            ink.Dot(x - 6, -738, 13, 15, Soul.Lit(.5f));
        }
        ink.Stroke("M-96,-786 L-30,-768 M8,-768 L74,-790", Bone.Shaded(.35f), 10);
    }

    static void NearArm(Ink ink)
    {
        ink.Taper(Wood, (-120, -60, 13), (-176, -400, 13), (-226, -840, 12));
        ink.Stroke("M-146,-250 L-170,-254 M-152,-290 L-176,-294", Gold, 9);
        ink.Shape("M-200,-800 C-290,-890 -450,-900 -590,-760 C-610,-736 -616,-700 -610,-670 C-540,-770 -400,-800 -220,-736Z", Steel);
        ink.Patch("M-224,-812 C-310,-878 -440,-880 -566,-764 C-450,-840 -330,-840 -222,-782Z", SKColors.White.WithAlpha(190));
        ink.Shape("M-250,-850 L-196,-860 L-178,-720 L-236,-712Z", Gold);
        ink.Dot(-214, -786, 17, 17, Soul);
        ink.Taper(Cloth.Lit(.06f), (-50, -550, 56), (-110, -470, 62), (-140, -410, 50));
        ink.Wire("M-150,-420 L-176,-400", Bone, 19);
        for (int i = 0; i < 4; i++) ink.Taper(Bone, (-196, -428 + i * 20, 12), (-160, -424 + i * 20, 10));
    }

    static void Wave(Ink ink, float size) => ink.At(-300, -240, 0, size, () =>
    {
        ink.Line = 0;
        ink.Glow(-120, 0, 380, Soul.WithAlpha(150));
        ink.Patch("M160,-330 C-140,-380 -420,-180 -400,140 C-350,-60 -150,-210 160,-330Z", Soul);
        ink.Patch("M120,-310 C-110,-330 -340,-170 -372,60 C-310,-100 -130,-220 120,-310Z", SKColors.White.WithAlpha(220));
        (float X, float Y)[] skulls = [(-330, -190), (-210, 40), (-430, 60)];
        foreach (var (x, y) in skulls)
        {
            ink.Dot(x, y, 38, 34, Soul.Lit(.55f));
            ink.Dot(x - 14, y, 9, 11, Lining);
            ink.Dot(x + 10, y, 9, 11, Lining);
        }
    });
}
