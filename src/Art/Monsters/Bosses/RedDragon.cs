using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters.Bosses;

/// <summary>The dragon of the crater: broad, horned, with fire in its chest.</summary>
public static class RedDragon
{
    static readonly SKColor Hide = Colors.Hex(0xDE4038), Dark = Colors.Hex(0xA82C3E), Belly = Colors.Hex(0xFFD08A), Horn = Colors.Hex(0xF8E2B4),
        Skin = Colors.Hex(0xF28A4A), Fire = Colors.Hex(0xFF8A2E), Core = Colors.Hex(0xFFE88A);

    public static Figure Make() => new BossParts()
        .Add("body", null, 60, 0, Body)
        .Add("tail", "body", 230, -130, Tail)
        .Add("farWing", "body", -10, -470, FarWing)
        .Add("neck", "body", -40, -430, Neck)
        .Add("power", "neck", -330, -640, ink => Flame(ink, 1), ink => Flame(ink, 1.14f))
        .Add("jaw", "neck", -196, -668, Jaw)
        .Add("head", "neck", -180, -690, ink => Head(ink, true), ink => Head(ink, false))
        .Add("trunk", "body", 60, -200, Trunk)
        .Add("nearWing", "body", 130, -450, NearWing)
        .Add("arm", "body", -80, -330, Arm)
        .Build(model => BossMotions.For(model, "attack5", 2.2f, 4.5f, 0,
            new("tail", 3, -8, 10), new("farWing", 3.5f, 14, -12, .2f), new("nearWing", -4, -16, 14, .2f),
            new("neck", 1.6f, 15, -13, .1f), new("jaw", 1.2f, -3, -24), new("head", 1.2f, 6, -4, .3f), new("arm", 2, 12, -18)));

    static void Body(Ink ink)
    {
        ink.Canvas.DrawOval(60, 4, 380, 34, Pens.Blur(Colors.Hex(0x3A1020, 110), 14));
        ink.Taper(Dark, (-70, -190, 74), (-110, -80, 54), (-130, -26, 44));
        Claws(ink, -196, -8, Dark);
    }

    static void Tail(Ink ink)
    {
        for (int i = 0; i < 6; i++)
            ink.At(330 + i * 52, -146 - i * i * 3, 16 - i * 9, 1.1f - i * .08f, () => ink.Shape("M-26,20 L4,-52 L28,20Z", Skin));
        ink.Taper(Hide, (180, -150, 118), (380, -84, 84), (560, -130, 50), (640, -270, 28), (590, -380, 12));
        ink.Shape("M590,-360 C540,-372 520,-430 560,-500 C580,-470 600,-462 640,-470 C650,-420 636,-372 590,-360Z", Fire);
    }

    static void FarWing(Ink ink)
    {
        ink.Shape("M-10,-470 L-40,-800 Q-200,-930 -420,-930 Q-400,-820 -500,-740 Q-400,-690 -430,-570 Q-300,-590 -240,-470 Q-130,-520 -60,-420Z", Skin.Shaded(.36f));
        Bones(ink, Dark.Shaded(.12f), (-40, -800), (-420, -930), (-500, -740), (-430, -570), (-240, -470));
        ink.Taper(Dark.Shaded(.12f), (-6, -460, 36), (-30, -640, 26), (-40, -806, 20), (-60, -850, 0));
    }

    static void NearWing(Ink ink)
    {
        ink.Shape("M130,-460 L250,-800 Q470,-930 700,-880 Q640,-740 730,-620 Q610,-560 630,-400 Q500,-430 430,-300 Q320,-390 190,-330Z", Skin);
        Bones(ink, Hide, (250, -800), (700, -880), (730, -620), (630, -400), (430, -300));
        ink.Taper(Hide, (130, -440, 44), (200, -640, 32), (250, -806, 24), (236, -862, 0));
    }

    static void Bones(Ink ink, SKColor color, (float X, float Y) wrist, params (float X, float Y)[] tips)
    {
        foreach (var (x, y) in tips)
            ink.Taper(color, (wrist.X, wrist.Y, 17), ((wrist.X + x) / 2, (wrist.Y + y) / 2 - 18, 11), (x, y, 0));
    }

    static void Trunk(Ink ink)
    {
        for (int i = 0; i < 5; i++) ink.At(96 + i * 44, -470 + i * 52, 34 + i * 9, 1.15f, () => ink.Shape("M-26,24 L6,-58 L30,24Z", Skin));
        ink.Shape("M-130,-420 C-100,-520 60,-540 150,-450 C270,-350 330,-210 290,-110 C250,-20 -40,-10 -120,-80 C-190,-170 -170,-320 -130,-420Z", Hide);
        ink.Shape("M-128,-420 C-60,-440 10,-380 30,-280 C50,-180 20,-90 -30,-50 C-100,-50 -150,-110 -164,-190 C-172,-290 -160,-360 -128,-420Z", Belly);
        ink.Glow(-80, -300, 150, Fire.WithAlpha(150));
        ink.Stroke("M-150,-360 Q-70,-380 10,-340 M-162,-300 Q-70,-320 28,-280 M-166,-236 Q-70,-256 34,-216 M-160,-172 Q-70,-190 26,-154 M-140,-112 Q-60,-130 4,-96", Belly.Shaded(.34f), 9);
        ink.Shape("M100,-210 C190,-250 290,-190 280,-90 C276,-40 250,-20 210,-14 L80,-10 C60,-80 60,-170 100,-210Z", Hide.Lit(.06f));
        ink.Shape("M40,4 C40,-50 110,-66 190,-58 C260,-52 270,-10 262,4Z", Hide);
        Claws(ink, 40, 2, Hide);
        Scales(ink, (150, -390), (196, -330), (120, -330), (226, -268), (164, -270));
    }

    static void Scales(Ink ink, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places) ink.Stroke($"M{x - 20},{y} Q{x},{y + 22} {x + 20},{y}", Dark.WithAlpha(170), 7);
    }

    static void Claws(Ink ink, float x, float y, SKColor color)
    {
        for (int i = 0; i < 3; i++) ink.Taper(Horn, (x + i * 44 + 16, y - 16, 16), (x + i * 44 - 8, y - 8, 12), (x + i * 44 - 34, y + 6, 0));
        ink.Oval(x + 66, y - 26, 66, 28, color);
    }

    static void Arm(Ink ink)
    {
        for (int i = 0; i < 3; i++) ink.Taper(Horn, (-240 + i * 26, -206 + i * 18, 13), (-268 + i * 24, -178 + i * 22, 9), (-270 + i * 24, -146 + i * 22, 0));
        ink.Taper(Hide, (-76, -330, 58), (-130, -230, 42), (-214, -212, 34));
        ink.Oval(-222, -206, 42, 34, Hide.Lit(.05f));
    }

    static void Neck(Ink ink)
    {
        (float X, float Y, float Lean)[] spikes = [(86, -470, 46), (34, -556, 52), (-20, -640, 48), (-60, -726, 40)];
        foreach (var (x, y, lean) in spikes) ink.At(x, y, lean, 1.2f, () => ink.Shape("M-24,26 L4,-54 L28,26Z", Skin));
        ink.Taper(Hide, (-10, -400, 124), (-50, -540, 92), (-150, -690, 84));
        ink.Taper(Belly, (-104, -400, 40), (-134, -520, 34), (-196, -620, 26));
        ink.Stroke("M-140,-440 L-76,-450 M-152,-490 L-92,-502 M-168,-540 L-110,-556 M-190,-588 L-138,-606", Belly.Shaded(.34f), 8);
    }

    static void Jaw(Ink ink)
    {
        ink.Shape("M-170,-700 C-220,-640 -330,-610 -450,-624 C-478,-628 -476,-656 -450,-662 L-300,-690Z", Dark);
        ink.Patch("M-210,-690 C-260,-656 -360,-644 -440,-650 L-300,-700Z", Colors.Hex(0x6A1A34));
        ink.Patch("M-230,-680 C-280,-656 -350,-650 -400,-656 C-380,-676 -300,-694 -230,-690Z", Colors.Hex(0xFF7F95));
        for (int i = 0; i < 5; i++) ink.Shape($"M{-448 + i * 40},-650 L{-430 + i * 40},-{690 + i % 2 * 12} L{-414 + i * 40},-652Z", SKColors.White);
    }

    static void Head(Ink ink, bool awake)
    {
        ink.Taper(Horn, (-110, -790, 34), (-30, -850, 28), (60, -850, 18), (120, -910, 0));
        ink.Taper(Horn, (-196, -826, 30), (-150, -910, 25), (-70, -950, 15), (-40, -1020, 0));
        ink.Shape("M-80,-700 L30,-720 L-14,-676 L40,-630 L-40,-636 L-70,-590 L-130,-640Z", Skin);
        for (int i = 0; i < 6; i++) ink.Shape($"M{-470 + i * 42},-706 L{-452 + i * 42},-{654 - i % 2 * 12} L{-432 + i * 42},-706Z", SKColors.White);
        ink.Shape("M-90,-690 C-70,-800 -150,-870 -240,-850 C-290,-840 -320,-800 -370,-790 C-430,-800 -500,-780 -510,-730 C-512,-700 -490,-690 -450,-696 C-380,-706 -300,-700 -230,-660 C-180,-630 -110,-640 -90,-690Z", Hide);
        ink.Shape("M-320,-800 C-280,-860 -210,-870 -170,-836 C-220,-830 -270,-810 -300,-782Z", Dark);
        ink.Dot(-476, -744, 13, 9, Colors.Ink);
        ink.Dot(-430, -756, 10, 8, Colors.Ink);
        Scales(ink, (-150, -730), (-190, -700), (-120, -690));
        if (!awake)
        {
            ink.Stroke("M-300,-764 Q-262,-740 -222,-766", Colors.Ink, 12);
            return;
        }
        ink.Patch("M-312,-772 C-290,-808 -230,-816 -204,-780 C-226,-744 -286,-740 -312,-772Z", Colors.Ink);
        ink.Patch("M-302,-772 C-284,-798 -234,-804 -214,-780 C-232,-752 -282,-750 -302,-772Z", Core);
        ink.Dot(-264, -776, 9, 22, Colors.Ink);
        ink.Dot(-274, -786, 6, 6, SKColors.White);
        ink.Stroke("M-326,-796 L-196,-800", Colors.Ink, 13);
    }

    static void Flame(Ink ink, float size) => ink.At(-460, -660, -20, size, () =>
    {
        ink.Glow(-160, 0, 330, Fire.WithAlpha(170));
        ink.Line = 0;
        ink.Patch("M20,-20 C-80,-110 -190,-80 -240,-150 C-250,-90 -330,-110 -400,-60 C-360,-40 -400,0 -450,20 C-390,30 -380,60 -410,100 C-330,80 -280,110 -230,160 C-200,80 -80,100 20,20Z", Fire);
        ink.Patch("M10,-12 C-70,-70 -150,-50 -210,-90 C-220,-50 -290,-50 -330,-20 C-300,0 -310,30 -330,60 C-260,40 -220,70 -190,90 C-160,50 -70,60 10,14Z", Colors.Hex(0xFFC04A));
        ink.Patch("M0,-6 C-60,-36 -120,-20 -170,-40 C-190,-10 -220,0 -240,14 C-200,14 -180,30 -160,44 C-130,24 -60,30 0,8Z", Core.Lit(.4f));
    });
}
