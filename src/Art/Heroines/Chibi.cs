using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>A small heroine for the battle. She stands at 0,0, is about 360 high and looks to the right.</summary>
public static class Chibi
{
    public static readonly SKPoint HeadCentre = new(0, -228);

    static readonly SKPoint FrontShoulder = new(33, -130);
    static readonly SKPoint BackShoulder = new(-33, -130);

    public static void Draw(SKCanvas canvas, HeroineLook look, Pose? pose = null)
    {
        pose ??= Pose.Stand;
        var ink = new Ink(canvas) { Line = 3.6f, Relief = 6 };
        var team = TeamPalette.For(look);

        canvas.Save();
        canvas.RotateDegrees(pose.Lean);
        RankOrnament.Draw(ink, look.Rank, team);
        Head(ink, () => DrawBackOfHead(ink, look, team));
        Outfit.Legs(ink, look.Class, team, Colors.Hex(look.Skin));
        ChibiArm.Draw(ink, look, team, BackShoulder, pose.Back);
        Outfit.Draw(ink, look, team);
        Head(ink, () => DrawFrontOfHead(ink, look, team));
        ink.At(pose.Front.X, pose.Front.Y, pose.WeaponAngle, 1, () => WeaponArt.Draw(ink, look.Weapon, team));
        ChibiArm.Draw(ink, look, team, FrontShoulder, pose.Front);
        canvas.Restore();
    }

    static void Head(Ink ink, Action draw) => ink.At(HeadCentre.X, HeadCentre.Y, 0, 1, draw);

    public static void DrawBackOfHead(Ink ink, HeroineLook look, TeamPalette team)
    {
        var hair = Colors.Hex(look.Hair);
        HeadgearArt.Behind(ink, look.Headgear, team, hair);
        HairBack.Draw(ink, look.Cut, hair, team.Trim);
    }

    public static void DrawFrontOfHead(Ink ink, HeroineLook look, TeamPalette team)
    {
        var hair = Colors.Hex(look.Hair);
        ChibiFace.Draw(ink, Colors.Hex(look.Skin), Colors.Hex(look.Eyes), hair, look.Mood);
        HairFront.Draw(ink, look.Fringe, hair);
        HeadgearArt.InFront(ink, look.Headgear, team, hair);
    }
}
