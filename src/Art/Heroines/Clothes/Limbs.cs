using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Legs and arms with what her clothes put on them.</summary>
static class Limbs
{
    /// <summary>A leg from the hip at x, -66 to the foot on the ground; the toes point to the right.</summary>
    public static void Leg(Ink ink, HeroineLook look, TeamPalette team, float x) => ink.At(x, 0, 0, 1, () =>
    {
        var skin = Colors.Hex(look.Skin);
        switch (look.Wear)
        {
            case Wear.Armour or Wear.Plate:
                Boot(ink, skin, team.Steel, Stuff.Gold);
                ink.Shape("M-12,-42 L0,-50 L13,-42 L10,-28 L-10,-28Z", team.Steel);
                break;
            case Wear.Kimono or Wear.Haori or Wear.Shrine:
                ink.Taper(skin, (0, -66, 12), (0, -24, 10));
                ink.Shape("M-12,-26 L12,-26 L13,-14 Q24,-12 22,-4 L-12,-4Z", SKColors.White);
                ink.Shape("M-15,-5 L24,-5 L24,2 L-15,2Z", Stuff.Wood);
                ink.Stroke("M2,-6 Q8,-16 16,-10", team.Trim, 4);
                break;
            case Wear.Wraps:
                ink.Taper(skin, (0, -66, 12), (0, -14, 10));
                ink.Shape("M-12,-16 Q8,-20 14,-11 Q25,-8 22,-1 L-12,-1Z", skin);
                ink.Shape("M-15,-3 L25,-3 L25,3 L-15,3Z", Stuff.Leather.Lit(.12f));
                ink.Stroke("M-11,-42 L11,-33 M11,-42 L-11,-33 M-11,-26 L12,-16 M11,-26 L-11,-16", Stuff.Gold, 3.4f);
                break;
            case Wear.Shorts:
                Boot(ink, Stuff.Night.Lit(.1f), Stuff.Leather, Stuff.Gold);
                break;
            case Wear.Tunic:
                ink.Taper(skin, (0, -66, 12), (0, -18, 10));
                ink.Shape("M-13,-24 L13,-25 L14,-13 Q26,-9 24,2 L-13,2Z", Stuff.Leather.Lit(.12f));
                ink.Stroke("M-12,-30 L12,-36 M-12,-38 L12,-44", Stuff.Paper, 5);
                break;
            case Wear.Frills:
                ink.Taper(SKColors.White, (0, -66, 12), (0, -14, 10));
                ink.Shape("M-12,-12 Q4,-4 12,-14 Q27,-10 25,2 L-12,2Z", team.Main.Shaded(.3f));
                ink.Stroke("M-10,-16 L12,-17", team.Main.Shaded(.3f), 4);
                break;
            case Wear.Silks:
                ink.Shape("M-12,-70 C-26,-46 -24,-26 -9,-17 L11,-17 C26,-26 26,-46 14,-70Z", team.Second.Lit(.1f));
                ink.Shape("M-11,-14 L11,-14 Q22,-12 31,-18 Q30,2 14,2 L-11,2Z", Stuff.Gold);
                break;
            case Wear.Petals:
                ink.Taper(skin, (0, -66, 12), (0, -10, 9));
                ink.Shape("M-12,-20 L-4,-12 L2,-22 L8,-12 L14,-20 Q16,-10 26,-6 Q24,3 12,2 L-12,2Z", team.Main.Shaded(.1f));
                break;
            default:
                Boot(ink, look.Wear == Wear.Leathers ? Stuff.Night.Lit(.1f) : team.Second.Shaded(.06f), team.Main.Shaded(.45f), Stuff.Gold);
                break;
        }
    });

    static void Boot(Ink ink, SKColor leg, SKColor boot, SKColor rim)
    {
        ink.Taper(leg, (0, -66, 13), (0, -20, 11));
        ink.Shape("M-14,-36 L14,-36 L14,-15 Q28,-11 26,2 L-13,2 Q-17,-16 -14,-36Z", boot);
        ink.Stroke("M-12,-33 L12,-33", rim, 5);
    }

    /// <summary>An arm from the shoulder to the hand. The hand itself is drawn by <see cref="Fist"/>.</summary>
    public static void Arm(Ink ink, HeroineLook look, TeamPalette team, SKPoint shoulder, SKPoint hand, float elbowOut = 4)
    {
        SKPoint elbow = new((shoulder.X + hand.X) / 2 + Math.Sign(hand.X) * elbowOut, (shoulder.Y + hand.Y) / 2 + 3);
        var skin = Colors.Hex(look.Skin);
        void Along(SKColor color, float upper, float middle, float lower) =>
            ink.Taper(color, (shoulder.X, shoulder.Y, upper), (elbow.X, elbow.Y, middle), (hand.X, hand.Y, lower));
        void Lower(SKColor color, float middle, float lower) =>
            ink.Taper(color, (elbow.X, elbow.Y, middle), ((elbow.X + hand.X) / 2, (elbow.Y + hand.Y) / 2, (middle + lower) / 2), (hand.X, hand.Y, lower));

        switch (look.Wear)
        {
            case Wear.Armour or Wear.Plate:
                Along(skin, 11, 10, 9);
                Lower(team.Steel, 12, 11);
                ink.Oval(shoulder.X, shoulder.Y - 2, 19, 16, look.Wear == Wear.Plate ? team.Steel : team.Main);
                ink.Dot(shoulder.X, shoulder.Y - 3, 6, 6, Stuff.Gold);
                break;
            case Wear.Tunic or Wear.Wraps or Wear.Shorts:
                Along(skin, 11, 10, 9);
                Lower(Stuff.Leather.Lit(.12f), 11, 11);
                break;
            case Wear.Kimono or Wear.Haori or Wear.Shrine or Wear.Robe:
                WideSleeve(ink, look.Wear == Wear.Shrine ? SKColors.White : team.Main.Lit(.1f), team.Trim, shoulder, hand);
                break;
            case Wear.Frills:
                Along(SKColors.White, 9, 9, 10);
                ink.Oval(shoulder.X, shoulder.Y, 18, 16, team.Main.Lit(.1f));
                break;
            case Wear.Silks:
                Along(skin, 11, 10, 9);
                ink.At(elbow.X, elbow.Y, Math.Sign(hand.X) * -42, 1, () => ink.Shape("M-12,-4 L12,-4 L12,4 L-12,4Z", Stuff.Gold));
                ink.Oval(shoulder.X, shoulder.Y, 15, 12, team.Trim.Lit(.1f));
                break;
            case Wear.Petals:
                Along(skin, 10, 10, 9);
                ink.At(shoulder.X, shoulder.Y - 4, Math.Sign(hand.X) * 140, .82f, () => Motifs.Leaf(ink, team.Main.Lit(.15f)));
                ink.At(shoulder.X, shoulder.Y - 4, Math.Sign(hand.X) * 100, .82f, () => Motifs.Leaf(ink, team.Main));
                break;
            case Wear.Leathers:
                Along(team.Second.Shaded(.05f), 12, 11, 11);
                Lower(Stuff.Leather, 13, 12);
                ink.Oval(shoulder.X, shoulder.Y - 2, 17, 13, Stuff.Iron);
                break;
            default:
                Along(team.Main, 13, 12, 12);
                ink.Oval(hand.X - Math.Sign(hand.X) * 7, hand.Y - 8, 13, 12, team.Trim);
                ink.Oval(shoulder.X, shoulder.Y - 8, 17, 8, Stuff.Gold);
                break;
        }
    }

    static void WideSleeve(Ink ink, SKColor cloth, SKColor hem, SKPoint shoulder, SKPoint hand)
    {
        int side = Math.Sign(hand.X);
        float x = hand.X, y = hand.Y;
        ink.Shape($"M{shoulder.X - side * 8},{shoulder.Y - 10} Q{x - side * 4},{y - 34} {x + side * 6},{y - 12} L{x + side * 2},{y + 36} Q{x - side * 18},{y + 42} {x - side * 30},{y + 24} L{shoulder.X - side * 12},{shoulder.Y + 14}Z", cloth);
        ink.Stroke($"M{x + side * 3},{y - 8} L{x},{y + 32} Q{x - side * 16},{y + 37} {x - side * 26},{y + 22}", hem, 5);
    }

    public static void Fist(Ink ink, HeroineLook look, SKPoint hand)
    {
        var color = look.Wear switch
        {
            Wear.Coat or Wear.Uniform or Wear.Frills => SKColors.White,
            Wear.Leathers => Stuff.Leather.Lit(.1f),
            _ => Colors.Hex(look.Skin),
        };
        ink.Oval(hand.X, hand.Y, 12.5f, 12, color);
        ink.Stroke($"M{hand.X + 1},{hand.Y - 3} L{hand.X + 10},{hand.Y - 4} M{hand.X + 1},{hand.Y + 3} L{hand.X + 10},{hand.Y + 3}", color.Shaded(.6f), 2.4f);
    }
}
