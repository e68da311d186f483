using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>One arm rests on the hip, the other holds the weapon.</summary>
public static class FullArms
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);
    static readonly SKColor Steel = Colors.Hex(0xD8E6F6);

    const float WeaponScale = 1.72f;

    public static readonly SKPoint WeaponHand = new(158, -520);

    public static void Resting(Ink ink, HeroClass heroClass, TeamPalette team, SKColor skin)
    {
        Knot shoulder = (-58, -628, 20), elbow = (-122, -552, 15), wrist = (-74, -490, 10);
        Arm(ink, heroClass, team, skin, shoulder, elbow, wrist);
        ink.Taper(Glove(heroClass, team, skin), (-78, -492, 11), (-62, -480, 12), (-48, -478, 6));
        ink.Stroke("M-62,-486 L-46,-484 M-62,-479 L-46,-477", Ink.Outline(skin), 2);
        Shoulder(ink, heroClass, team, -1);
    }

    public static void Holding(Ink ink, HeroineLook look, TeamPalette team, SKColor skin)
    {
        Knot shoulder = (58, -628, 20), elbow = (112, -556, 15), wrist = (WeaponHand.X - 8, WeaponHand.Y + 4, 10);
        Arm(ink, look.Class, team, skin, shoulder, elbow, wrist);
        float line = ink.Line;
        ink.Line = line / WeaponScale;
        ink.At(WeaponHand.X, WeaponHand.Y, 10, WeaponScale, () => WeaponArt.Draw(ink, look.Weapon, team));
        ink.Line = line;
        ink.At(WeaponHand.X, WeaponHand.Y, 10, 1, () => Fist(ink, Glove(look.Class, team, skin)));
        Shoulder(ink, look.Class, team, 1);
    }

    static void Arm(Ink ink, HeroClass heroClass, TeamPalette team, SKColor skin, Knot shoulder, Knot elbow, Knot wrist)
    {
        ink.Taper(skin, shoulder, elbow, wrist);
        Knot half = ((elbow.X + wrist.X) / 2, (elbow.Y + wrist.Y) / 2, 15);
        switch (heroClass)
        {
            case HeroClass.Warrior:
                ink.Taper(Steel, (elbow.X, elbow.Y, 18), half, (wrist.X, wrist.Y, 13));
                ink.Oval(elbow.X, elbow.Y, 14, 14, Gold);
                ink.Oval(elbow.X, elbow.Y, 6, 6, team.Gem);
                break;
            case HeroClass.Commander:
                ink.Taper(team.Main, shoulder, (elbow.X, elbow.Y, 19), half, (wrist.X, wrist.Y, 15));
                ink.Taper(Gold, (half.X, half.Y, 18), ((half.X + wrist.X) / 2, (half.Y + wrist.Y) / 2, 17));
                break;
            case HeroClass.Wizard:
                ink.Taper(team.Main, (elbow.X, elbow.Y, 17), half with { Radius = 26 }, (wrist.X, wrist.Y + 14, 36));
                ink.Taper(team.Second, (wrist.X, wrist.Y + 8, 22), (wrist.X, wrist.Y + 20, 24));
                break;
        }
    }

    static void Shoulder(Ink ink, HeroClass heroClass, TeamPalette team, int side)
    {
        ink.Canvas.Save();
        ink.Canvas.Scale(side, 1);
        if (heroClass == HeroClass.Warrior)
        {
            ink.Shape("M44,-640 C70,-668 104,-642 104,-596 C88,-600 66,-600 52,-594 C46,-608 42,-624 44,-640Z", Steel);
            ink.Shape("M42,-646 C64,-676 98,-660 100,-626 C82,-632 62,-630 48,-620Z", team.Main);
            ink.Stroke("M50,-621 C64,-630 82,-632 99,-626 M54,-596 C68,-601 88,-600 102,-596", Gold, 4.5f);
            ink.Oval(72, -644, 8, 8, team.Gem);
        }
        else if (heroClass == HeroClass.Commander)
        {
            ink.Beads("M52,-628 L98,-614", Gold.Shaded(.1f), 13, 10);
            ink.Shape("M40,-648 C62,-664 96,-652 102,-630 C84,-624 60,-626 44,-632Z", Gold);
        }
        else
        {
            ink.Shape("M40,-650 C76,-664 100,-626 92,-596 Q72,-584 50,-600Z", team.Main.Lit(.15f));
            ink.Beads("M91,-598 Q72,-586 52,-600", SKColors.White, 7, 9);
        }
        ink.Canvas.Restore();
    }

    static SKColor Glove(HeroClass heroClass, TeamPalette team, SKColor skin) => heroClass switch
    {
        HeroClass.Warrior => team.Main.Shaded(.35f),
        HeroClass.Commander => Colors.Hex(0xFFF6EA),
        _ => skin,
    };

    static void Fist(Ink ink, SKColor color)
    {
        ink.Oval(-4, 0, 15, 17, color);
        for (int finger = 0; finger < 4; finger++)
        {
            float y = -12 + finger * 8;
            ink.Taper(color, (-3, y, 5), (10, y + 1, 5));
        }
    }
}
