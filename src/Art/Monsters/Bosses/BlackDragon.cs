/*
 * Builds the dragon from named parts, each with a joint and one or more drawings, and has
 * BossMotions set them moving. Drawings and joints share one space in which up is negative y, so a
 * shape that is shifted needs its joint shifted too. Near wing, jaw, head and power hang on the
 * neck, the other parts on the body. Within a drawing later shapes cover earlier ones, which hides
 * roots and ends.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters.Bosses;

/// <summary>The dragon of the reef: a serpent behind a mask of bone, with wings like torn sails.</summary>
public static class BlackDragon
{
    static readonly SKColor Hide = Colors.Hex(0x4A4868), Dark = Colors.Hex(0x322E4C), Belly = Colors.Hex(0x9A92C0), Bone = Colors.Hex(0xF4EBDD),
        Sail = Colors.Hex(0x6E5AA8), Glow = Colors.Hex(0xB27CFF), Spark = Colors.Hex(0xF0DCFF);

    /// <summary>
    /// Names tie the parts together: a parent is added before what hangs on it, and the swings at
    /// the end name their parts again, so a new name must go into both places. The body itself
    /// draws only the shadow on the ground; Coil draws the trunk.
    /// </summary>
    public static Figure Make() => new BossParts()
        .Add("body", null, 60, 0, ink => ink.Canvas.DrawOval(40, 4, 400, 34, Pens.Blur(Colors.Hex(0x14101E, 120), 14)))
        .Add("tail", "body", 240, -60, Tail)
        .Add("farWing", "body", 40, -470, FarWing)
        .Add("neck", "body", 90, -300, Neck)
        .Add("nearWing", "neck", 130, -440, NearWing)
        .Add("coil", "body", 40, -40, Coil)
        .Add("jaw", "neck", -150, -650, Jaw)
        .Add("head", "neck", -120, -690, ink => Head(ink, true), ink => Head(ink, false))
        .Add("power", "neck", -420, -600, ink => Storm(ink, 0, 1), ink => Storm(ink, 40, 1.12f), ink => Storm(ink, 80, .95f))
        .Build(model => BossMotions.For(model, "attack5", 2.2f, 4.5f, 0,
            new("tail", 5, -12, 14), new("farWing", 4, 16, -16, .2f), new("nearWing", -4, -18, 18, .2f),
            new("neck", 2.2f, 13, -12), new("head", 1.6f, 8, -6, .3f), new("jaw", 1.4f, -4, -26)));

    static void Tail(Ink ink)
    {
        ink.Taper(Hide, (200, -60, 62), (400, -50, 52), (540, -130, 36), (560, -270, 24), (480, -350, 14));
        ink.Shape("M486,-336 L440,-330 L470,-372 L420,-420 L486,-404 L500,-470 L528,-398 L580,-400 L530,-352Z", Bone);
        // The fins climb with the tail: i * i * 11 lifts them by 0, 11, 44 and 99, while their
        // turn goes from 20 to -46.
        for (int i = 0; i < 4; i++) ink.At(392 + i * 54, -104 - i * i * 11, 20 - i * 22, .8f, () => ink.Shape("M-24,22 L10,-60 L26,22Z", Sail));
    }

    static void FarWing(Ink ink) => Wing(ink, Dark, Sail.Shaded(.4f), (40, -470), (-70, -800),
        "M40,-470 L-70,-800 L-300,-1010 L-290,-900 L-420,-900 L-360,-800 L-470,-730 L-360,-700 L-400,-580 L-270,-610 L-240,-480 L-140,-560 L-60,-400Z",
        (-300, -1010), (-420, -900), (-470, -730), (-400, -580), (-240, -480));

    static void NearWing(Ink ink) => Wing(ink, Hide, Sail, (130, -440), (250, -800),
        "M130,-440 L250,-800 L500,-1040 L490,-920 L660,-930 L590,-810 L740,-740 L610,-690 L670,-540 L520,-580 L500,-420 L380,-510 L210,-330Z",
        (500, -1040), (660, -930), (740, -740), (670, -540), (500, -420));

    /// <summary>
    /// Shoulder and wrist are the first two corners of the outline, and the tips are corners of it
    /// too. Whoever reshapes a wing must change both together, or the bones leave the sail.
    /// </summary>
    static void Wing(Ink ink, SKColor bone, SKColor sail, (float X, float Y) shoulder, (float X, float Y) wrist, string outline, params (float X, float Y)[] tips)
    {
        ink.Shape(outline, sail);
        // Each finger bows upward by 20 at half way: from (250, -800) to (500, -1040) its middle
        // knot is (375, -940).
        foreach (var (x, y) in tips) ink.Taper(bone, (wrist.X, wrist.Y, 15), ((wrist.X + x) / 2, (wrist.Y + y) / 2 - 20, 10), (x, y, 0));
        Knot elbow = ((shoulder.X + wrist.X) / 2 + 12, (shoulder.Y + wrist.Y) / 2, 26);
        // Drawn last, the arm covers the roots of the fingers; its final knot of 0 ends in a claw
        // above the wrist.
        ink.Taper(bone, (shoulder.X, shoulder.Y, 38), elbow, (wrist.X, wrist.Y, 20), (wrist.X - 20, wrist.Y - 70, 0));
    }

    static void Coil(Ink ink)
    {
        // The far loop comes first so that the front one lies over it; the last two places given
        // to Scales belong to this loop.
        ink.Taper(Hide, (90, -140, 36), (-50, -166, 44), (-180, -146, 46), (-236, -90, 46));
        ink.Taper(Hide, (330, -70, 56), (140, -38, 74), (-80, -40, 72), (-230, -72, 52));
        ink.Taper(Belly, (230, -14, 16), (60, 2, 20), (-120, 0, 18), (-228, -44, 10));
        ink.Stroke("M150,-26 L144,14 M80,-18 L76,22 M10,-16 L6,24 M-60,-16 L-64,24 M-130,-20 L-136,18", Belly.Shaded(.45f), 7);
        Scales(ink, (240, -80), (160, -70), (70, -66), (-20, -66), (-110, -72), (-120, -158), (-20, -164));
    }

    static void Neck(Ink ink)
    {
        (float X, float Y, float Lean)[] spikes = [(250, -240, 80), (222, -340, 64), (160, -440, 46), (80, -540, 44), (6, -640, 40), (-30, -730, 34)];
        // The spikes come before the neck, whose hide then covers their feet.
        foreach (var (x, y, lean) in spikes) ink.At(x, y, lean, 1.15f, () => ink.Shape("M-24,30 L8,-66 L28,30Z", Sail));
        ink.Taper(Hide, (110, -80, 112), (160, -250, 102), (70, -420, 92), (-20, -560, 80), (-90, -690, 66));
        ink.Taper(Belly, (36, -90, 30), (84, -240, 34), (6, -380, 32), (-76, -520, 30), (-138, -632, 22));
        ink.Stroke("M10,-150 L92,-160 M36,-210 L118,-218 M34,-270 L112,-288 M4,-326 L72,-354 M-36,-384 L28,-414 M-72,-440 L-12,-474 M-104,-500 L-48,-532 M-134,-560 L-84,-588", Belly.Shaded(.45f), 7);
        ink.Glow(20, -390, 90, Glow.WithAlpha(200));
        ink.Shape("M22,-438 L48,-394 L18,-344 L-12,-390Z", Glow);
        ink.Patch("M22,-430 L8,-392 L-6,-390Z", Spark);
        Scales(ink, (190, -210), (170, -290), (130, -370), (70, -460), (10, -540), (186, -150));
    }

    static void Scales(Ink ink, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places) ink.Stroke($"M{x - 18},{y} Q{x},{y + 20} {x + 18},{y}", Dark.WithAlpha(210), 7);
    }

    static void Jaw(Ink ink)
    {
        ink.Shape("M-110,-690 C-150,-620 -250,-586 -390,-584 C-420,-588 -416,-616 -390,-624 L-230,-670Z", Hide);
        ink.Patch("M-150,-684 C-210,-636 -300,-618 -384,-610 L-240,-680Z", Colors.Hex(0x5A2A8A));
        // Each tooth stands 44 further right and 8 higher, following the rising edge of the jaw:
        // the tips run from (-374, -650) to (-242, -674).
        for (int i = 0; i < 4; i++) ink.Shape($"M{-390 + i * 44},{-606 - i * 8} L{-374 + i * 44},{-650 - i * 8} L{-354 + i * 44},{-612 - i * 8}Z", Bone);
    }

    static void Head(Ink ink, bool awake)
    {
        ink.Taper(Dark, (-60, -770, 34), (50, -820, 28), (150, -780, 20), (190, -680, 0));
        ink.Taper(Dark, (-130, -800, 34), (-60, -910, 28), (60, -950, 19), (170, -910, 0));
        // Hide and mask are drawn after the horns to cover their roots.
        ink.Shape("M-30,-690 C-10,-790 -90,-850 -190,-826 L-60,-640Z", Hide);
        ink.Shape("M-60,-660 L-40,-740 L-90,-812 L-190,-834 L-280,-790 L-400,-740 L-450,-690 L-430,-650 L-390,-664 L-372,-630 L-344,-664 L-318,-632 L-292,-668 L-262,-640 L-236,-676 L-190,-650 L-160,-690 L-130,-640Z", Bone);
        ink.Patch("M-260,-780 C-230,-806 -160,-802 -140,-760 C-170,-724 -240,-724 -260,-780Z", Dark);
        ink.Patch("M-424,-704 L-392,-718 L-388,-696Z", Dark);
        ink.Stroke("M-110,-800 L-90,-764 L-108,-740 M-330,-760 L-318,-736", Bone.Shaded(.4f), 6);
        if (awake)
        {
            ink.Glow(-200, -766, 62, Glow);
            ink.Dot(-204, -766, 24, 17, Spark);
            ink.Dot(-208, -766, 7, 14, Dark);
        }
        else ink.Stroke("M-236,-762 Q-200,-744 -166,-762", Glow, 9);
    }

    /// <summary>
    /// Everything is drawn around 0,0 and placed by At, so turn and size work about the storm's own
    /// centre. The five bolts stand 72 apart; turns of 40 and 80 are no multiples of that, so the
    /// bolts point elsewhere in each of the three drawings.
    /// </summary>
    static void Storm(Ink ink, float turn, float size) => ink.At(-520, -560, turn, size, () =>
    {
        ink.Glow(0, 0, 260, Glow.WithAlpha(210));
        ink.Dot(0, 0, 92, 92, Dark);
        ink.Glow(-20, -20, 100, Glow);
        for (int i = 0; i < 5; i++)
            ink.At(0, 0, i * 72, 1, () => ink.Stroke("M60,0 L100,-22 L112,10 L160,-12 L172,14 L210,0", Spark, 8));
    });
}
