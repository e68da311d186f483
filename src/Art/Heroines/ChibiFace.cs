using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>The round face of a chibi, turned a little to her right, where the monsters come from.</summary>
public static class ChibiFace
{
    const string Head = "M-85,-8 C-90,46 -48,86 4,91 C50,86 88,48 85,-8 C84,-84 -84,-84 -85,-8Z";
    const float Turn = 5;

    public static void Draw(Ink ink, SKColor skin, SKColor eyes, SKColor hair, Mood mood)
    {
        ink.Shape(Head, skin);
        ink.Patch("M-84,-20 C-50,14 50,14 84,-20 L84,-60 L-84,-60Z", skin.Shaded(.35f).WithAlpha(90));
        ink.Canvas.Save();
        ink.Canvas.Translate(Turn, 0);
        ink.Twice(() => ink.Dot(58, 49, 15, 8, Colors.Hex(0xFF7D8E, 120)));
        Eye(ink, -37, 1, eyes, mood);
        Eye(ink, 37, -1, eyes, mood);
        ink.Stroke("M-52,-24 Q-38,-33 -22,-27 M52,-24 Q38,-33 22,-27", hair.Shaded(.55f), 4.5f);
        Mouth(ink, mood);
        ink.Canvas.Restore();
    }

    static void Eye(Ink ink, float x, float outward, SKColor color, Mood mood)
    {
        ink.Canvas.Save();
        ink.Canvas.Translate(x, 20);
        if (mood == Mood.Laugh)
        {
            ink.Stroke("M-19,6 Q0,-18 19,6", Colors.Ink, 7);
        }
        else
        {
            ink.Dot(0, 0, 19, 26, Colors.Ink);
            ink.Canvas.DrawOval(0, 2, 16, 22.5f, Pens.Ramp(color.Shaded(.85f), color.Lit(.3f), -16, 24));
            ink.Dot(0, 1, 6.5f, 10, color.Shaded(.95f));
            ink.Dot(0, 16, 10, 6, color.Lit(.7f).WithAlpha(170));
            ink.Dot(-6, -9, 7, 8.5f, SKColors.White);
            ink.Dot(7, 11, 3.6f, 4.2f, SKColors.White.WithAlpha(230));
            ink.Canvas.Scale(-outward, 1);
            ink.Stroke("M-20,-10 C-14,-29 10,-30 22,-12 L29,-17", Colors.Ink, 6.5f);
        }
        ink.Canvas.Restore();
    }

    static void Mouth(Ink ink, Mood mood)
    {
        var lip = Colors.Hex(0xA8385A);
        switch (mood)
        {
            case Mood.Smile:
                ink.Patch("M-12,58 Q0,63 12,58 Q9,76 0,76 Q-9,76 -12,58Z", lip);
                ink.Dot(0, 72, 5.5f, 3, Colors.Hex(0xFF8F9C));
                break;
            case Mood.Laugh:
                ink.Patch("M-17,54 Q0,60 17,54 Q14,80 0,80 Q-14,80 -17,54Z", lip);
                ink.Dot(0, 74, 8, 4.5f, Colors.Hex(0xFF8F9C));
                break;
            case Mood.Cat:
                ink.Stroke("M-14,60 Q-7,70 0,61 Q7,70 14,60", lip, 4.5f);
                break;
            default:
                ink.Stroke("M-8,64 Q0,69 8,64", lip, 4.5f);
                break;
        }
    }
}
