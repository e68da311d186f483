/*
 * Paints the face in layers: the head, a band of shade across the forehead, then cheeks, eyes,
 * brows, mouth and marks. The head stays put while everything after the shade is shifted by Turn,
 * and that shift is what makes her look aside. Mood and Lids together choose each feature, and
 * Lids other than Open often override the mood. Saves and restores of the canvas must stay paired,
 * or the shift leaks into later drawing.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>What her eyes do at the moment; Open follows her mood.</summary>
public enum Lids { Open, Closed, Happy, Hurt }

/// <summary>The round face of a chibi, turned a little to her right, where the monsters come from.</summary>
public static class ChibiFace
{
    const string Head = "M-85,-8 C-90,46 -48,86 4,91 C50,86 88,48 85,-8 C84,-84 -84,-84 -85,-8Z";
    /// <summary>
    /// Eye positions before the shift: with Turn added, the eyes lie at -31 and 43.
    /// </summary>
    const float Turn = 7, Near = -38, Far = 36;

    public static void Draw(Ink ink, HeroineLook look, TeamPalette team, Lids lids = Lids.Open)
    {
        SKColor skin = Colors.Hex(look.Skin), hair = Colors.Hex(look.Hair), eyes = Colors.Hex(look.Eyes);
        ink.Shape(Head, skin);
        ink.Patch("M-84,-20 C-50,14 50,14 84,-20 L84,-60 L-84,-60Z", skin.Shaded(.35f).WithAlpha(90));
        ink.Canvas.Save();
        ink.Canvas.Translate(Turn, 0);
        ink.Twice(() => ink.Dot(58, 49, 15, 8, Colors.Hex(0xFF7D8E, 120)));
        Eye(ink, Near, 1.04f, eyes, skin, look.Mood, lids);
        // A wink shuts the far eye only, and only while the lids are open; closed or hurt lids
        // apply to both eyes.
        Eye(ink, Far, -.94f, eyes, skin, look.Mood, lids == Lids.Open && look.Mood == Mood.Wink ? Lids.Happy : lids);
        Brows(ink, hair, look.Mood, lids);
        Mouth(ink, look.Mood, lids);
        // Painted before the Restore, so the marks move with the features.
        FaceMarks.Draw(ink, look.Mark, team);
        ink.Canvas.Restore();
    }

    /// <summary>One eye; a negative width is the far eye, mirrored and a little narrower.</summary>
    static void Eye(Ink ink, float x, float width, SKColor color, SKColor skin, Mood mood, Lids lids)
    {
        // The pattern binds tighter than &&, so this reads as (Open or Closed) and laughing. A
        // laughing face has arched eyes even in a blink, while Hurt is kept.
        if (lids is Lids.Open or Lids.Closed && mood == Mood.Laugh) lids = Lids.Happy;
        ink.Canvas.Save();
        ink.Canvas.Translate(x, 20);
        // Shut eyes are one stroke and leave early, so this branch needs its own Restore.
        if (lids != Lids.Open)
        {
            ink.Canvas.Scale(width, 1);
            ink.Stroke(Shut(lids), Colors.Ink, 7);
            ink.Canvas.Restore();
            return;
        }

        // Radii need a positive size, hence the Abs: -.94 becomes .94.
        float size = MathF.Abs(width);
        ink.Dot(0, 0, 20 * size, 27, Colors.Ink);
        ink.Canvas.DrawOval(0, 2, 17 * size, 23.5f, Pens.Ramp(color.Shaded(.95f), color.Lit(.35f), -14, 24));
        ink.Dot(0, 1, 7 * size, 10.5f, color.Shaded(1));
        ink.Dot(0, 16, 11 * size, 6.5f, color.Lit(.75f).WithAlpha(190));
        // The glints come before the Scale below, so the light falls from the same side in both
        // eyes instead of being mirrored.
        ink.Dot(-6, -9, 7.5f, 9, SKColors.White);
        ink.Dot(7, 11, 3.8f, 4.4f, SKColors.White.WithAlpha(235));
        ink.Canvas.Scale(width, 1);
        Lid(ink, mood, skin);
        ink.Canvas.Restore();
    }

    /// <summary>
    /// Works in the scaled space of Eye, where negative x is the outer corner of either eye. Sleepy
    /// and Stern first cover the top of the iris with skin, then draw the lash line along its edge.
    /// </summary>
    static void Lid(Ink ink, Mood mood, SKColor skin)
    {
        switch (mood)
        {
            case Mood.Sleepy:
                ink.Patch("M-26,-34 L24,-34 L23,-8 Q0,-14 -25,4Z", skin.Shaded(.12f));
                ink.Stroke("M-31,8 Q-6,-15 22,-9", Colors.Ink, 7);
                break;
            case Mood.Stern:
                ink.Patch("M-26,-34 L26,-34 L24,-9 L-26,-23Z", skin.Shaded(.12f));
                ink.Stroke("M-30,-20 L-24,-19 Q0,-17 22,-8", Colors.Ink, 7);
                break;
            default:
                ink.Stroke("M-29,-17 L-22,-12 C-10,-30 14,-29 20,-10", Colors.Ink, 7);
                break;
        }
    }

    /// <summary>
    /// Drawn for the near eye and mirrored for the far one, so the two Hurt wedges point at each
    /// other. Closed takes the default arm.
    /// </summary>
    static string Shut(Lids lids) => lids switch
    {
        Lids.Happy => "M-19,8 Q0,-17 19,8",
        Lids.Hurt => "M-17,-10 L15,2 L-17,14",
        _ => "M-26,2 L-19,5 Q0,17 19,5",
    };

    static void Brows(Ink ink, SKColor hair, Mood mood, Lids lids)
    {
        // Stern brows need open lids; a stern face that is hurt gets the hurt brows.
        string brows = mood == Mood.Stern && lids == Lids.Open ? "M-56,-28 Q-40,-28 -22,-17 M54,-28 Q38,-28 22,-17"
            : lids == Lids.Hurt ? "M-52,-20 Q-38,-30 -22,-30 M50,-20 Q38,-30 22,-30"
            : "M-54,-24 Q-39,-34 -22,-28 M50,-24 Q37,-34 22,-28";
        ink.Stroke(brows, hair.Shaded(.75f), 4.5f);
    }

    static void Mouth(Ink ink, Mood mood, Lids lids)
    {
        SKColor lip = Colors.Hex(0xA8385A), tongue = Colors.Hex(0xFF8F9C);
        if (lids == Lids.Hurt)
        {
            ink.Stroke("M-12,68 Q-6,58 0,65 Q6,72 12,62", lip, 5);
            return;
        }
        // Arched eyes call for a laughing mouth, except on a cat face. The parameter is a copy, so
        // the caller's mood is unchanged.
        if (lids == Lids.Happy && mood != Mood.Cat) mood = Mood.Laugh;
        switch (mood)
        {
            case Mood.Smile or Mood.Wink:
                ink.Patch("M-12,58 Q0,63 12,58 Q9,76 0,76 Q-9,76 -12,58Z", lip);
                ink.Dot(0, 72, 5.5f, 3, tongue);
                break;
            case Mood.Laugh:
                ink.Patch("M-17,54 Q0,60 17,54 Q14,80 0,80 Q-14,80 -17,54Z", lip);
                ink.Dot(0, 74, 8, 4.5f, tongue);
                break;
            case Mood.Fang:
                ink.Patch("M-18,56 Q0,62 20,52 Q16,78 2,78 Q-12,78 -18,56Z", lip);
                ink.Dot(2, 73, 8, 4, tongue);
                ink.Patch("M4,59 L14,56 L10,67Z", SKColors.White);
                break;
            case Mood.Cat:
                ink.Stroke("M-14,60 Q-7,70 0,61 Q7,70 14,60", lip, 4.5f);
                break;
            case Mood.Stern:
                ink.Stroke("M-9,65 Q2,62 11,64", lip, 5);
                break;
            case Mood.Sleepy:
                ink.Dot(0, 65, 5.5f, 6.5f, lip);
                break;
            default:
                ink.Stroke("M-8,64 Q0,69 8,64", lip, 4.5f);
                break;
        }
    }
}
