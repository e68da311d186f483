using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What drifts between her and whoever looks, so large and soft: petals, leaves, sparks or bubbles of her land.</summary>
static class Motes
{
    internal static readonly SKRect Box = new(-480, -1130, 480, 130);

    const string Petal = "M0,-16 C16,-12 16,8 0,18 C-14,8 -14,-10 0,-16Z";
    const string Leaf = "M0,-22 C14,-8 12,12 0,22 C-12,12 -14,-8 0,-22Z";

    /// <summary>The higher her rank, the more there are. They leave her face free.</summary>
    public static void Draw(SKCanvas canvas, HeroineLook look, int index)
    {
        var ink = new Ink(canvas) { Line = 0, Relief = 0 };
        int count = look.Rank switch { Rank.C => 4, Rank.R => 8, Rank.SR => 14, _ => 26 };
        var dice = new Random(index * 17 + 3);
        for (int i = 0; i < count; i++)
        {
            float aside = (Box.Width / 2 - 44) * (1 - dice.NextSingle() * .48f) * (i % 2 == 0 ? -1 : 1);
            float y = Box.Top + 44 + (Box.Height - 88) * dice.NextSingle(), size = .5f + dice.NextSingle() * dice.NextSingle() * 1.5f;
            ink.At(aside, y, dice.Next(360), size, () => Draw(ink, look.Team, (byte)(size > 1.2f ? 150 : 230)));
        }
    }

    static void Draw(Ink ink, Team team, byte alpha)
    {
        switch (team)
        {
            case Team.East: ink.Patch(Petal, Colors.Hex(0xFFB4CC, alpha)); break;
            case Team.Forest: ink.Patch(Leaf, Colors.Hex(0xBEE46A, alpha)); break;
            case Team.Empire: ink.Glint(0, 0, 22, Colors.Hex(0xFFF0B4, alpha)); break;
            case Team.OtherWorld: ink.Glint(0, 0, 22, Colors.Hex(0xE2C8FF, alpha)); break;
            case Team.South:
                ink.Canvas.DrawCircle(0, 0, 12, Pens.Stroke(SKColors.White.WithAlpha(alpha), 3));
                ink.Dot(-4, -5, 3, 3, SKColors.White.WithAlpha(alpha));
                break;
            case Team.Mercenary:
                ink.Glow(0, 0, 20, Colors.Hex(0xFFB050, alpha));
                ink.Dot(0, 0, 4, 4, Colors.Hex(0xFFF0B0, alpha));
                break;
        }
    }
}
