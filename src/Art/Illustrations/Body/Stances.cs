/*
 * Turns a heroine's look and index into a Stance. For lets mood and index choose the free arm,
 * then Holding builds the pose for the weapon and may replace that arm when both hands are needed.
 * Legs, tilt and turn are settled last, because they start from the finished weapon pose. Nothing
 * is random: the same look and index give the same stance.
 */
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The poses: her weapon and her mood say how she holds herself.</summary>
static class Stances
{
    /// <summary>
    /// These poses are for the arm at the viewer's left, whose shoulder is at -54,-628. It reaches
    /// 179.5 at most; Hanging, the farthest, is about 162 away, so none is cut short.
    /// </summary>
    static readonly ArmPose OnHip = new(-66, -494, HandForm.Hidden, 60, BehindBody: true);
    static readonly ArmPose Hanging = new(-104, -474, HandForm.Relaxed, 14, BehindBody: true);
    static readonly ArmPose OnHeart = new(-2, -588, HandForm.Open, -112);
    static readonly ArmPose Waving = new(-142, -702, HandForm.Open, 166);
    static readonly ArmPose Pointing = new(-120, -716, HandForm.Point, 170);
    static readonly ArmPose Offering = new(-146, -566, HandForm.Palm);
    static readonly ArmPose Cheering = new(-116, -716, HandForm.Fist, 172);

    public static Stance For(HeroineLook look, int index)
    {
        var stance = Holding(look.Weapon, index % 2 == 0, Free(look.Mood, index));
        var legs = Legs(look, stance, index);
        // Varies heroines who share a weapon. Index 5 gives 5 % 3 - 1 = 1, so 2.5 degrees more
        // tilt, and 5 % 4 = 1, so a Turn of 4 becomes -4.
        return stance with { Legs = legs, Tilt = stance.Tilt + (index % 3 - 1) * 2.5f, Turn = index % 4 == 1 ? -stance.Turn : stance.Turn };
    }

    static LegPose Legs(HeroineLook look, Stance stance, int index)
    {
        // Float and Lunge raise or lower the body through Rise, which would pull the hand off a
        // weapon that stands on the ground. So both are kept from resting weapons.
        bool rests = stance.Rests(look.Weapon);
        if (!rests && look.Rank == Rank.UR && look.Class == HeroClass.Wizard) return LegPose.Float;
        // A shouldered greatsword at index 1 lunges. At index 2 it stands at 180 degrees, so it
        // rests and the legs stay Wide.
        if (!rests && stance.Legs == LegPose.Wide && index % 3 != 0) return LegPose.Lunge;
        // Rest means that the weapon leaves the legs open. The remainder then picks Rest, Crossed,
        // Wide or Skip, but not Lunge or Float: index 6 with a mood of value 2 gives (3 + 2) % 4 =
        // 1, Crossed.
        return stance.Legs == LegPose.Rest ? (LegPose)((index / 2 + (int)look.Mood) % 4) : stance.Legs;
    }

    /// <summary>
    /// The first match wins: Sleepy with remainder 0 is OnHeart, and the later Sleepy entry takes
    /// the other two. Pairs that are not listed, such as Smile with 0, put the hand on the hip.
    /// </summary>
    static ArmPose Free(Mood mood, int index) => (mood, index % 3) switch
    {
        (Mood.Laugh, 0) or (Mood.Wink, 0) => Waving,
        (Mood.Laugh, 1) or (Mood.Fang, 0) => Cheering,
        (Mood.Cat, 0) or (Mood.Wink, 1) => Pointing,
        (Mood.Calm, 0) or (Mood.Smile, 1) or (Mood.Sleepy, 0) => OnHeart,
        (Mood.Calm, 1) or (Mood.Smile, 2) or (Mood.Sleepy, _) or (Mood.Cat, 2) => Hanging,
        _ => OnHip,
    };

    /// <summary>
    /// The order counts. An entry with "when even" must come before the plain one of its weapon,
    /// and Lance keeps its own pose by coming before the Stands test, which would also catch any
    /// standing weapon listed below it. Weapons that need both hands ignore free.
    /// </summary>
    static Stance Holding(Weapon weapon, bool even, ArmPose free) => weapon switch
    {
        Weapon.Longsword when even => Raised(146, -566, 16, free),
        Weapon.Longsword => Lowered(150, free),
        Weapon.Katana when even => Raised(126, -520, 38, free),
        Weapon.Katana => Lowered(132, free),
        Weapon.Greatsword when even => new(new(16, -498, HandForm.Grip), 180, new(-6, -474, HandForm.Grip), LegPose.Wide, 0, 3),
        Weapon.Greatsword or Weapon.Axe or Weapon.Hammer or Weapon.Club or Weapon.Anchor or Weapon.Pickaxe or Weapon.Brush => Shouldered(free, 32),
        Weapon.Cannon => Shouldered(free, 46),
        Weapon.Parasol => Shouldered(free, 26) with { Legs = LegPose.Crossed },

        Weapon.Lance => new(new(132, -540, HandForm.Grip), 9, free, LegPose.Wide, -4, 5),
        _ when WeaponBook.Stands(weapon) => new(new(136, -590, HandForm.Grip), 5, free, Lean: -4, Tilt: 5),

        Weapon.Gauntlets => new(new(104, -668, HandForm.Grip), 0, new(-60, -628, HandForm.Grip), LegPose.Wide, 5, -5, Carry: Carry.Worn),
        Weapon.Claws => new(new(134, -668, HandForm.Grip), 0, new(-142, -548, HandForm.Grip), LegPose.Wide, 6, -6, Carry: Carry.Worn),
        Weapon.TwinBlades => new(new(138, -610, HandForm.Grip), 26, new(-136, -506, HandForm.Grip), LegPose.Wide, 5, -5, Carry: Carry.Pair),
        Weapon.Chakram => new(new(140, -650, HandForm.Grip), 20, new(-130, -500, HandForm.Grip), LegPose.Skip, 5, -5, Carry: Carry.Pair),

        Weapon.Bow => new(new(200, -638, HandForm.Grip), 0, new(-46, -652, HandForm.Fist, -90), LegPose.Wide, -5, 3, 9),
        Weapon.Crossbow => Raised(142, -584, 24, free) with { Legs = LegPose.Wide },
        Weapon.Pistol => new(new(122, -672, HandForm.Grip), 10, free, LegPose.Wide, 5, 5),
        Weapon.Musket => new(new(130, -560, HandForm.Grip), 7, free, LegPose.Rest, -3, 4),

        Weapon.Lute => new(new(118, -618, HandForm.Grip), 56, new(-6, -546, HandForm.Relaxed, -70), LegPose.Crossed, -3, 6, Carry: Carry.OnBody),
        Weapon.Harp => Raised(140, -560, 10, free) with { Legs = LegPose.Crossed, Tilt = 6 },
        Weapon.Flute => new(new(24, -582, HandForm.Grip), 170, new(34, -532, HandForm.Grip), LegPose.Crossed, -2, 3, 2),
        Weapon.Microphone => new(new(74, -676, HandForm.Grip), -32, free, LegPose.Skip, 5, 4),

        Weapon.Rapier => Raised(146, -590, 10, free) with { Legs = LegPose.Crossed },
        Weapon.Baton or Weapon.MoonWand => new(new(132, -704, HandForm.Grip), 24, free, LegPose.Skip, 6, -7),
        Weapon.Orb or Weapon.Flask => new(new(138, -578, HandForm.Palm), 0, even ? Offering : free, Lean: -4, Tilt: 4),
        Weapon.Doll => new(new(92, -546, HandForm.Palm), -6, free, LegPose.Crossed, -3, 7),
        Weapon.Book => new(new(122, -556, HandForm.Palm), 6, even ? Pointing : free, LegPose.Crossed, 3, -6),
        Weapon.Fan => new(new(134, -630, HandForm.Grip), 32, free, LegPose.Crossed, -4, 6),
        Weapon.Whip => Raised(136, -600, 14, free) with { Legs = LegPose.Wide },
        _ => Raised(134, -630, 14, free),
    };

    /// <summary>
    /// Leaves the legs at Rest, so Legs may choose them unless the entry sets its own. The tilt of
    /// 4 cancels the lean of -4, so the head is upright until For adds its share.
    /// </summary>
    static Stance Raised(float x, float y, float degrees, ArmPose free) => new(new(x, y, HandForm.Grip), degrees, free, Lean: -4, Tilt: 4);

    /// <summary>
    /// The angles passed in stay short of 180, which would count as resting, so the wide legs may
    /// still become a lunge.
    /// </summary>
    static Stance Lowered(float degrees, ArmPose free) => new(new(126, -488, HandForm.Grip), degrees, free, LegPose.Wide, 5, -4);

    /// <summary>
    /// OnBody makes ArmArt.Armed close the hand without drawing the weapon in it.
    /// </summary>
    static Stance Shouldered(ArmPose free, float degrees) =>
        new(new(52, -566, HandForm.Grip), degrees, free, LegPose.Wide, 5, -5, Carry: Carry.OnBody);
}
