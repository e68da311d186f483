/*
 * Draws the mouth for a MouthForm, as a single line or as an open shape through Opened. Shapes are
 * written around 0,0, and Draw moves them to y = 62 on the head and sideways with its turn.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Mouths, in head coordinates.</summary>
static class MouthArt
{
    static readonly SKColor Line = Colors.Hex(0x7C2A4A), Deep = Colors.Hex(0x9C2F52), Tongue = Colors.Hex(0xFF8592);

    public static void Draw(Ink ink, MouthForm form, float turn)
    {
        ink.Canvas.Save();
        ink.Canvas.Translate(turn * 1.2f, 62);
        switch (form)
        {
            case MouthForm.Smile: Opened(ink, "M-11,-3 Q0,1 11,-3 C10,8 5,12 0,12 C-5,12 -10,8 -11,-3Z", 10, 6, false); break;
            case MouthForm.Grin: Opened(ink, "M-17,-5 Q0,1 17,-6 C15,10 8,14 0,14 C-8,14 -15,9 -17,-5Z", 13, 9, true); break;
            case MouthForm.Laugh: Opened(ink, "M-16,-7 Q0,-3 16,-7 C16,10 9,20 0,20 C-9,20 -16,10 -16,-7Z", 17, 10, true); break;
            case MouthForm.Fang:
                Opened(ink, "M-16,-4 Q0,3 18,-8 C16,8 9,15 1,15 C-8,15 -14,8 -16,-4Z", 14, 9, false);
                // The fang follows Opened, so it lies over the lip line instead of being cut by
                // it.
                ink.Patch("M5,-2 L14,-6 L11,6Z", SKColors.White);
                break;
            case MouthForm.Speak: Opened(ink, "M-8,-3 Q0,-5 8,-3 C10,5 6,11 0,11 C-6,11 -10,5 -8,-3Z", 10, 6, false); break;
            case MouthForm.Shout: Opened(ink, "M-11,-7 Q0,-11 11,-7 C14,6 9,17 0,17 C-9,17 -14,6 -11,-7Z", 15, 9, true); break;
            case MouthForm.Cat: ink.Stroke("M-14,-2 Q-8,9 0,0 Q8,9 14,-2", Line, 3); break;
            case MouthForm.Smirk: ink.Stroke("M-11,2 Q4,7 14,-5", Line, 3); break;
            case MouthForm.Small: Opened(ink, "M-5,0 Q0,-4 5,0 Q4,7 0,7 Q-4,7 -5,0Z", 8, 3, false); break;
            case MouthForm.Sad: ink.Stroke("M-10,5 Q0,-3 10,5", Line, 3); break;
            // Calm arrives here, as does any form without a case.
            default: ink.Stroke("M-10,0 Q0,6 10,0", Line, 3); break;
        }
        ink.Canvas.Restore();
    }

    static void Opened(Ink ink, string shape, float tongueY, float tongueWidth, bool teeth)
    {
        using var path = SKPath.ParseSvgPathData(shape);
        ink.Canvas.DrawPath(path, Pens.Fill(Deep));
        ink.Canvas.Save();
        ink.Canvas.ClipPath(path, antialias: true);
        // The tongue is centred low, so the clip leaves just its upper part. For Laugh it is
        // centred at 17 and 6.2 high to either side, so it shows from 10.8 to the mouth's edge at
        // 20.
        ink.Dot(0, tongueY, tongueWidth, tongueWidth * .62f, Tongue);
        // Wider than any of the mouths that use it; the clip fits it to the upper lip.
        if (teeth) ink.Patch("M-18,-12 L18,-12 L15,-1 Q0,3 -15,-1Z", SKColors.White);
        ink.Canvas.Restore();
        // The outline waits until the clip is gone, which would cut away the outer half of its
        // width; it also covers the edges of tongue and teeth.
        ink.Canvas.DrawPath(path, Pens.Stroke(Line, 2.6f));
    }
}
