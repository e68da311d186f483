using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>An arm with the sleeve of its class, from the shoulder to the hand.</summary>
public static class ChibiArm
{
    public static void Draw(Ink ink, HeroineLook look, TeamPalette team, SKPoint shoulder, SKPoint hand)
    {
        SKPoint elbow = new((shoulder.X + hand.X) / 2 + Math.Sign(hand.X) * 4, (shoulder.Y + hand.Y) / 2 + 3);
        var skin = Colors.Hex(look.Skin);
        switch (look.Class)
        {
            case HeroClass.Warrior:
                ink.Taper(skin, (shoulder.X, shoulder.Y, 11), (elbow.X, elbow.Y, 10), (hand.X, hand.Y, 9));
                ink.Taper(Colors.Hex(0xD5E2F2), (elbow.X, elbow.Y, 12), (hand.X, hand.Y, 11));
                ink.Oval(shoulder.X, shoulder.Y - 2, 17, 14, team.Main);
                break;
            case HeroClass.Commander:
                ink.Taper(team.Main, (shoulder.X, shoulder.Y, 13), (elbow.X, elbow.Y, 12), (hand.X, hand.Y, 12));
                ink.Oval(shoulder.X, shoulder.Y - 8, 17, 8, Colors.Hex(0xFFC845));
                break;
            case HeroClass.Wizard:
                ink.Taper(team.Main.Lit(.12f), (shoulder.X, shoulder.Y, 11), (elbow.X, elbow.Y, 14), (hand.X, hand.Y + 4, 21));
                break;
        }
        ink.Oval(hand.X, hand.Y, 11, 11, look.Class == HeroClass.Commander ? Colors.Hex(0xFFF6EA) : skin);
    }
}
