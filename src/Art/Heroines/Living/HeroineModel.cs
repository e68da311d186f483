/*
 * Cuts a heroine into named parts, each with a pivot, a parent and one or more pictures, which
 * HeroineRig then moves. Make puts the list together from her look. Stiff parts get one picture,
 * soft ones a set of bent shapes from Sway, and the head one for each state of the eyes. Drawing
 * happens only when a picture is painted, in the coordinates of the whole standing figure, so
 * parts fit together without being shifted. Portraits uses the head methods and the pen as well.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>A small heroine cut into the parts that move. She stands at 0,0, is about 360 high and looks to the right.</summary>
static class HeroineModel
{
    /// <summary>
    /// HeroineRig finds its parts by these names, so Make has to list a part for each.
    /// </summary>
    public const string Shadow = "shadow", Back = "back", Cape = "cape", Hair = "hair", FarLeg = "farLeg", NearLeg = "nearLeg",
        FreeArm = "freeArm", Body = "body", Head = "head", Weapon = "weapon", Arm = "arm";

    public static readonly SKRect Box = new(-360, -500, 360, 35);
    /// <summary>
    /// Head art is drawn around its own 0,0 and moved here. Portraits does the reverse and moves
    /// the clothes by 228, so the two numbers must stay equal.
    /// </summary>
    public static readonly SKPoint HeadCentre = new(0, -228);

    /// <summary>
    /// Hand is where the arm ends, where the fist sits and the pivot of the weapon; if these
    /// differed, the weapon would slide out of her grip as it turns.
    /// </summary>
    static readonly SKPoint Shoulder = new(33, -130), Hand = new(76, -82);
    static readonly SKPoint FreeShoulder = new(-33, -130);

    public static FigureModel Make(HeroineLook look)
    {
        var team = TeamPalette.For(look);
        var grip = Grip.For(look.Weapon);
        var weapon = new FigurePart(Weapon, Arm, Hand, Part(new(-170, -340, 330, 90), ink => Held(ink, look, team, grip)));
        var arm = new FigurePart(Arm, Body, Shoulder, Part(new(0, -170, 120, -20), ink => HoldingArm(ink, look, team, grip)));
        // Without wings the part stays in the list with no pictures, so the rig still finds its
        // name. The enum is written in full because the constant Back hides it here.
        var back = look.Back == Heroines.Back.None
            ? []
            : Sway.Spread(new(-270, -440, 270, 20), ink => BackArt.Draw(ink, look.Back, team, Colors.Hex(look.Hair)));
        // The list runs from back to front; a worn weapon goes over the arm, a held one under it
        // and its fist. Legs and shadow have no parent, so the rig moves them itself. The body is
        // bent with its feet fast at 0 and its shoulders loose at -130: the variant for 8 shifts
        // the shoulders by 8, and the rig moves head and arms by the same measure.
        return new(Box,
        [
            new(Shadow, null, SKPoint.Empty, Part(new(-100, -16, 100, 16), DrawShadow)),
            new(Back, Body, new(0, -120), back),
            new(Cape, Body, new(0, -136), HasCape(look) ? Sway.Bent(new(-150, -150, 150, 20), -136, 0, ink => RankOrnament.Draw(ink, look.Rank, team)) : []),
            new(Hair, Head, new(0, -236), Sway.Bent(new(-260, -480, 260, 20), -270, -100, ink => AtHead(ink, () => BehindHead(ink, look, team)))),
            new(FarLeg, null, new(-19, -62), Part(new(-55, -90, 25, 10), ink => Limbs.Leg(ink, look, team, -21))),
            new(NearLeg, null, new(19, -62), Part(new(-15, -90, 65, 10), ink => Limbs.Leg(ink, look, team, 19))),
            new(FreeArm, Body, FreeShoulder, Part(new(-230, -230, 60, 20), ink => OtherArm(ink, look, team, grip))),
            new(Body, null, SKPoint.Empty, Sway.Bent(new(-120, -165, 120, 10), 0, -130, ink => Outfit.Draw(ink, look, team))),
            new(Head, Body, new(0, -140), [.. Enum.GetValues<Lids>().Select(lids => HeadPart(look, team, lids))]),
            .. grip.Worn ? (FigurePart[])[arm, weapon] : [weapon, arm],
        ]);
    }

    public static void BehindHead(Ink ink, HeroineLook look, TeamPalette team)
    {
        var hair = Colors.Hex(look.Hair);
        HeadgearArt.Behind(ink, look.Headgear, team, hair);
        HairBack.Draw(ink, look.Cut, hair, team.Trim);
    }

    public static void FrontOfHead(Ink ink, HeroineLook look, TeamPalette team, Lids lids)
    {
        var hair = Colors.Hex(look.Hair);
        ChibiFace.Draw(ink, look, team, lids);
        HairFront.Draw(ink, look.Fringe, hair, isBound: look.Headgear == Headgear.Headband);
        HeadgearArt.InFront(ink, look.Headgear, team, hair);
    }

    public static Ink Pen(SKCanvas canvas) => new(canvas) { Line = 3.6f, Relief = 6 };

    /// <summary>Capes go with clothes that are worn on duty; what rises behind the others would be hidden.</summary>
    static bool HasCape(HeroineLook look) => look.Rank is Rank.R or Rank.SR || look.Rank == Rank.UR
        && (look.Back == Heroines.Back.None || look.Wear is Wear.Armour or Wear.Plate or Wear.Coat or Wear.Uniform or Wear.Robe or Wear.Shorts);

    /// <summary>
    /// The rig uses the value of Lids as the index of the picture, so the values must run from 0
    /// without gaps.
    /// </summary>
    static Picture HeadPart(HeroineLook look, TeamPalette team, Lids lids) =>
        Part(new(-190, -480, 190, -80), ink => AtHead(ink, () => FrontOfHead(ink, look, team, lids)));

    static void AtHead(Ink ink, Action draw) => ink.At(HeadCentre.X, HeadCentre.Y, 0, 1, draw);

    /// <summary>
    /// The resting angle is already in the picture. The rig therefore subtracts grip.Rest, and at
    /// rest the weapon part turns by 0.
    /// </summary>
    static void Held(Ink ink, HeroineLook look, TeamPalette team, Grip grip) =>
        ink.At(Hand.X, Hand.Y, grip.Rest, grip.Size, () => WeaponArt.Draw(ink, look.Weapon, team));

    static void HoldingArm(Ink ink, HeroineLook look, TeamPalette team, Grip grip)
    {
        Limbs.Arm(ink, look, team, Shoulder, Hand);
        if (!grip.Worn) Limbs.Fist(ink, look, Hand);
    }

    /// <summary>What her other hand does tells her mood: it is raised, makes a fist or rests on her hip.</summary>
    static (SKPoint Hand, float ElbowOut) Gesture(HeroineLook look, Grip grip) => look.Mood switch
    {
        _ when grip.Pair => (new(-60, -84), 4),
        Mood.Laugh or Mood.Wink => (new(-86, -114), 4),
        Mood.Fang => (new(-78, -100), 5),
        Mood.Stern => (new(-42, -88), 26),
        _ => (new(-60, -84), 4),
    };

    static void OtherArm(Ink ink, HeroineLook look, TeamPalette team, Grip grip)
    {
        var (hand, elbowOut) = Gesture(look, grip);
        // Moves to the hand first and mirrors afterwards, so the second weapon flips around the
        // hand and not around the middle of her body.
        void Second() => ink.At(hand.X, hand.Y, 0, 1, () =>
        {
            ink.Canvas.Scale(-1, 1);
            ink.At(0, 0, grip.Rest, grip.Size, () => WeaponArt.Draw(ink, look.Weapon, team));
        });

        // A held second weapon goes under the arm, so that the fist closes over it; a worn one
        // goes over the arm and replaces the fist.
        if (grip is { Pair: true, Worn: false }) Second();
        Limbs.Arm(ink, look, team, FreeShoulder, hand, elbowOut);
        if (grip is { Pair: true, Worn: true }) Second();
        else Limbs.Fist(ink, look, hand);
    }

    static void DrawShadow(Ink ink) => ink.Canvas.DrawOval(0, 0, 84, 11, Pens.Fill(Colors.Ink.WithAlpha(70)));

    static Picture Part(SKRect box, Action<Ink> draw) => new(box, SKPoint.Empty, canvas => draw(Pen(canvas)));
}
