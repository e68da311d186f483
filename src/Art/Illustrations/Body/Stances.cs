using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The poses: her weapon and her mood say how she holds herself.</summary>
static class Stances
{
    static readonly ArmPose OnHip = new(-66, -494, HandForm.Hidden, 60, BehindBody: true);
    static readonly ArmPose Hanging = new(-104, -474, HandForm.Relaxed, 14, BehindBody: true);
    static readonly ArmPose OnHeart = new(-2, -588, HandForm.Open, -112);
    static readonly ArmPose Waving = new(-142, -702, HandForm.Open, 166);
    static readonly ArmPose Pointing = new(-120, -716, HandForm.Point, 170);
    static readonly ArmPose Offering = new(-146, -566, HandForm.Palm);
    static readonly ArmPose Cheering = new(-116, -716, HandForm.Fist, 172);

    public static Stance For(HeroineLook look, int index)
    {
        var free = Free(look.Mood, index);
        var legs = (LegPose)((index / 2 + (int)look.Mood) % 4);
        var stance = Holding(look.Weapon, index, free);
        return stance with { Legs = stance.Legs == LegPose.Rest ? legs : stance.Legs, Tilt = stance.Tilt + (index % 3 - 1) * 2.5f };
    }

    static ArmPose Free(Mood mood, int index) => (mood, index % 3) switch
    {
        (Mood.Laugh, 0) => Waving,
        (Mood.Laugh, 1) => Cheering,
        (Mood.Calm, 0) => OnHeart,
        (Mood.Calm, 1) => Hanging,
        (Mood.Cat, 0) => Pointing,
        (Mood.Cat, 2) => Hanging,
        (Mood.Smile, 1) => OnHeart,
        (Mood.Smile, 2) => Hanging,
        _ => OnHip,
    };

    static Stance Holding(Weapon weapon, int index, ArmPose free) => weapon switch
    {
        Weapon.Longsword when index % 2 == 0 => new(new(146, -566, HandForm.Grip), 16, free, Lean: -4, Tilt: 4),
        Weapon.Longsword => new(new(128, -488, HandForm.Grip), 148, free, LegPose.Wide, 5, -3),
        Weapon.Greatsword when index % 2 == 0 => new(new(16, -498, HandForm.Grip), 180, new(-6, -474, HandForm.Grip), LegPose.Wide, 0, 2),
        Weapon.Greatsword => Over(free, 34),
        Weapon.Katana when index % 2 == 0 => new(new(126, -520, HandForm.Grip), 38, free, Lean: -5, Tilt: 4),
        Weapon.Katana => new(new(120, -486, HandForm.Grip), 132, free, LegPose.Wide, 5, -4),
        Weapon.Axe or Weapon.Hammer => Over(free, 30),
        Weapon.Spear or Weapon.Banner or Weapon.CrystalStaff => new(new(136, -590, HandForm.Grip), 5, free, Lean: -4, Tilt: 5),
        Weapon.Rapier => new(new(146, -590, HandForm.Grip), 10, free, LegPose.Crossed, -4, 4),
        Weapon.Pistol => new(new(122, -694, HandForm.Grip), 8, free, LegPose.Wide, 5, 5),
        Weapon.Bow => new(new(200, -638, HandForm.Grip), 0, new(-46, -652, HandForm.Fist, -90), LegPose.Wide, -3, 3, 9),
        Weapon.Baton or Weapon.MoonWand => new(new(132, -704, HandForm.Grip), 24, free, LegPose.Skip, 6, -7),
        Weapon.Orb => new(new(138, -578, HandForm.Palm), 0, index % 2 == 0 ? Offering : free, Lean: -1, Tilt: 4),
        Weapon.Book => new(new(122, -556, HandForm.Palm), 6, index % 2 == 0 ? Pointing : free, LegPose.Crossed, 3, -6),
        Weapon.Fan => new(new(118, -648, HandForm.Grip), 22, free, LegPose.Crossed, -4, 6),
        _ => new(new(136, -580, HandForm.Grip), 8, free),
    };

    static Stance Over(ArmPose free, float degrees) =>
        new(new(52, -566, HandForm.Grip), degrees, free, LegPose.Wide, 5, -5) { Shouldered = true };
}
