/*
 * Paints six weapon strikes straight onto the canvas, with no state kept between frames: a picture
 * depends only on t, which runs from 0 to 1 over the film, and on the Blow. HeroineSkills picks
 * one of these methods as a form and calls it for a frame. Blow supplies the number, place and
 * timing of the strikes, while Strokes, Fires and Sparks do the drawing. Later calls paint over
 * earlier ones, so the order of calls is the order of layers.
 */
namespace Tarnwick.Art.Effects;

/// <summary>What warriors do to a wave. 0,0 is the ground under its first enemy, who is about 160 high.</summary>
static class BladeForms
{
    /// <summary>One great cut through everything.</summary>
    public static void Cleave(SKCanvas canvas, float t, Blow blow)
    {
        // The head of the cut starts early and slows down, the tail starts late and speeds up. The
        // arc between them therefore opens, sweeps from 175 towards -15 degrees and closes again
        // when the tail catches up.
        float head = Ease.OutCubic(t.Part(.05f, .5f)), tail = Ease.InQuad(t.Part(.35f, .9f)), alpha = t.Fade(.65f), reach = blow.Wide ? 210 : 120;
        canvas.Save();
        canvas.Translate(blow.Wide ? 130 : 0, -90);
        canvas.RotateDegrees(blow.Wide ? -12 : -42);
        // Scaling comes after the turn, so a wide cut is stretched along its own slanted axis: 210
        // / 120 makes it 1.75 times as long but no thicker.
        canvas.Scale(reach / 120 * blow.Size, blow.Size);
        Strokes.Glow(canvas, 0, 0, 130, blow.Tint.Edge, .45f * t.Swell());
        Strokes.Crescent(canvas, 0, -70, 120, 175 - 190 * head, 175 - 190 * tail, 52, blow.Tint, alpha);
        Strokes.Crescent(canvas, 0, -84, 108, 160 - 150 * head, 160 - 150 * tail, 18, blow.Tint, alpha);
        canvas.Restore();
        // The stars come after Restore, because Place counts in ground units and must not be
        // turned or stretched. Each starts .05 after the last; with the most Count allows, six,
        // the last runs from .5 to 1.
        for (int i = 0; i < blow.Count(); i++)
            Strokes.Burst(canvas, blow.Place(i, blow.Count()), -80, 58 * blow.Size * t.Part(.25f + i * .05f, .75f + i * .05f).Swell(), 6, i * 30, blow.Tint);
        Sparks.Fly(canvas, blow.Wide ? 130 : 0, -80, t.Part(.2f, 1), 12 + blow.Might * 3, blow.Seed, reach * 1.1f, 1.3f, blow.Tint);
    }

    /// <summary>Cut upon cut, each at another angle.</summary>
    public static void Flurry(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Count(3);
        for (int i = 0; i < count; i++)
        {
            float own = blow.Turn(t, i, count);
            // Leaving before Save keeps Save and Restore in pairs, and cuts whose turn has not
            // come or is over draw nothing.
            if (own is <= 0 or >= 1) continue;
            canvas.Save();
            canvas.Translate(blow.Place(i, count), -84);
            // Even cuts lean one way and odd ones the other, each steeper than the last: -38, 47,
            // -56, 65 degrees.
            canvas.RotateDegrees(i % 2 == 0 ? -38 - i * 9 : 38 + i * 9);
            // The cut shoots out to full length in the first 40% of its turn. In the second half
            // its start slides on by 60, so it seems to pass through.
            float start = -130 * blow.Size + 60 * own.Part(.5f, 1), length = 260 * blow.Size * Ease.OutCubic(own.Part(0, .4f));
            Strokes.Lance(canvas, start, 0, length, 50 * (1 - own * .5f), 0, blow.Tint, own.Fade(.5f));
            canvas.Restore();
            Sparks.Fly(canvas, blow.Place(i, count), -84, own, 6 + blow.Might, blow.Seed + i, 95, 1.1f, blow.Tint);
        }
    }

    /// <summary>A wheel of blades that rolls through the wave.</summary>
    public static void Wheel(SKCanvas canvas, float t, Blow blow)
    {
        // A wide wheel rolls from -70 to 350, a narrow one turns on the spot. It grows during the
        // first quarter and shrinks to half its radius in the last 15%.
        float x = blow.Wide ? -70 + 420 * Ease.InOutSine(t) : 0, radius = 78 * blow.Size * t.Part(0, .25f) * (1 - t.Part(.85f, 1) * .5f), alpha = t.Fade(.8f);
        Strokes.Glow(canvas, x, -84, radius * 1.5f, blow.Tint.Edge, .5f * alpha);
        for (int blade = 0; blade < 4; blade++)
            Strokes.Crescent(canvas, x, -84, radius, blade * 90 - t * 900, blade * 90 + 84 - t * 900, 34, blow.Tint, alpha);
        // The inner blades turn against the outer ones, 700 degrees to their 900, so that the two
        // circles stay apart to the eye.
        for (int blade = 0; blade < 3; blade++)
            Strokes.Crescent(canvas, x, -84, radius * .55f, blade * 120 + t * 700, blade * 120 + 90 + t * 700, 18, blow.Tint, alpha);
        Sparks.Fly(canvas, x, -84, t, 14, blow.Seed, 150, 1.2f, blow.Tint);
    }

    /// <summary>Something heavy comes down: a star on the ground, dust and stones.</summary>
    public static void Smash(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Count();
        for (int i = 0; i < count; i++)
        {
            // From four blows on, each is drawn at .8 of its size, since they share the same
            // stretch of ground.
            float own = blow.Turn(t, i, count), x = blow.Place(i, count), size = blow.Size * (count > 3 ? .8f : 1);
            if (own is <= 0 or >= 1) continue;
            // The falling stroke lasts until .3, while the star begins at .22 and the dust at .25.
            // The overlap leaves no empty frame at the impact.
            if (own < .3f) Strokes.Lance(canvas, x, -320 + 800 * own, 130, 60 * size, 90, blow.Tint, .9f);
            Fires.Dust(canvas, x, 8, own.Part(.25f, 1), 120 * size, Colors.Hex(0xF2DEC0, 230));
            Strokes.Burst(canvas, x, -44, 104 * size * Ease.OutCubic(own.Part(.22f, .6f)), 9, 12 + i * 20, blow.Tint, own.Fade(.55f));
            // The copy swaps only the shape of the sparks; the blow's own tint stays as it is for
            // the star and the stroke.
            var stones = blow.Tint with { Spark = Stone };
            Sparks.Fly(canvas, x, -30, own.Part(.25f, 1), 9 + blow.Might * 2, blow.Seed + i, 150, 1.5f, stones, fall: .9f, spread: 160, towards: -90);
        }
    }

    /// <summary>
    /// An uneven outline with six corners around 0,0, so that it turns about its middle when it is
    /// thrown.
    /// </summary>
    const string Stone = "M-8,-6 L2,-9 L9,-2 L6,8 L-5,8 L-10,1Z";

    /// <summary>Points break out of the ground one after another.</summary>
    public static void Eruption(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Wide ? 7 : 4;
        for (int i = 0; i < count; i++)
        {
            // The number of points follows from the width alone, not from Strikes. With seven, the
            // last one starts at .36 and ends at .96, still inside the film; four stand at -51,
            // -17, 17 and 51.
            float own = t.Part(i * .06f, i * .06f + .6f), x = blow.Wide ? -20 + i * 60 : (i - 1.5f) * 34, tall = (130 + 60 * Strokes.Noise(blow.Seed, i)) * blow.Size;
            // A point shoots slightly past its height, settles, and sinks back in its last
            // quarter.
            float grown = Ease.OutBack(own.Part(0, .35f)) * (1 - own.Part(.75f, 1));
            if (own is <= 0 or >= 1) continue;
            // The offset of 9 keeps the noise for the lean apart from the noise for the height, as
            // i never exceeds 6.
            Strokes.Lance(canvas, x, 14, tall * grown, 54, -90 + (Strokes.Noise(blow.Seed, i + 9) - .5f) * 34, blow.Tint, own.Fade(.7f));
            Fires.Dust(canvas, x, 8, own, 50, blow.Tint.Main.Faded(.8f));
        }
        Sparks.Fly(canvas, blow.Wide ? 150 : 0, -50, t.Part(.1f, 1), 14, blow.Seed, blow.Wide ? 230 : 130, 1.3f, blow.Tint, spread: 180, towards: -90);
    }

    /// <summary>Spears of light fly in from the left.</summary>
    public static void Lances(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Count(3);
        for (int i = 0; i < count; i++)
        {
            // Three lanes repeat, at -126, -84 and -42. The path of a spear ignores Place; only
            // its star lands there.
            float own = blow.Turn(t, i, count), y = -84 + (i % 3 - 1) * 42, end = blow.Wide ? 400 : 90;
            if (own is <= 0 or >= 1) continue;
            float fly = Ease.OutQuad(own.Part(0, .6f));
            // The spear grows from nothing to 200 in its first fifth, then shortens to 80 after
            // its flight ends at .6. A wide one moves its start from -190 to 180, a narrow one to
            // -130.
            Strokes.Lance(canvas, -190 + (end - 30) * fly, y, 200 * own.Part(0, .2f) * (1 - own.Part(.6f, 1) * .6f), 44 * blow.Size, 0, blow.Tint, own.Fade(.6f));
            Strokes.Burst(canvas, blow.Place(i, count), y, 62 * blow.Size * own.Part(.3f, 1).Swell(), 6, i * 25, blow.Tint);
        }
        Sparks.Fly(canvas, blow.Wide ? 160 : 0, -84, t.Part(.25f, 1), 12, blow.Seed, 150, 1.2f, blow.Tint);
    }
}
