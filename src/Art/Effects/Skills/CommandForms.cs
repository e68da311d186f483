/*
 * Paints five attacks from afar as pure functions of t and the Blow, drawn anew for each frame.
 * HeroineSkills calls Volley, Rain and Blast for shooting weapons, and Call, Verdict and Rain for
 * commanders. Volley takes the count and timing of its shots from Blow; the others use fixed
 * counts and windows of their own, chosen by Wide where the count varies. Missiles are drawn first
 * and their impact over them.
 */
namespace Tarnwick.Art.Effects;

/// <summary>What commanders call down on a wave.</summary>
static class CommandForms
{
    /// <summary>Shots that burst where they land.</summary>
    public static void Volley(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Count(3);
        for (int i = 0; i < count; i++)
        {
            float own = blow.Turn(t, i, count), x = blow.Place(i, count), y = -84 + (i % 3 - 1) * 34;
            if (own is <= 0 or >= 1) continue;
            // The shot moves 100 down for every 400 across, a slope of about 14 degrees, which is
            // also its angle. Change one and the other must follow, or it flies askew.
            if (own < .3f) Strokes.Lance(canvas, x - 180 + 400 * own, y - 40 + 100 * own, 100, 20, 14, blow.Tint);
            Fires.Blast(canvas, x, y, own.Part(.25f, 1), 66 * blow.Size, blow.Seed + i, blow.Tint);
            // The ring grows from the start of the turn but stays unseen until .25, when the blast
            // begins. It thus appears with a radius of 21, not as a dot.
            Strokes.Ring(canvas, x, y, 84 * own, 84 * own, 12 * (1 - own), blow.Tint, own.Part(.25f, .3f) * own.Fade(.5f));
        }
    }

    /// <summary>Arrows out of the sky.</summary>
    public static void Rain(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Wide ? 13 : 7;
        for (int i = 0; i < count; i++)
        {
            // Steps of 5 through 13 places touch each place once in a scattered order: 0, 5, 10,
            // 2, 7 and so on. The arrows do not sweep from left to right.
            float own = t.Part(i * .045f, i * .045f + .42f), x = blow.Wide ? -40 + 420f * ((i * 5) % count) / count : (Strokes.Noise(blow.Seed, i) - .5f) * 130;
            if (own is <= 0 or >= 1) continue;
            float fall = Ease.InQuad(own.Part(0, .5f)), ground = -20 - 40 * Strokes.Noise(blow.Seed, i + 20);
            // An arrow 104 long at 68 degrees reaches about 40 across and 96 down. Taking these
            // off its start puts the tip on x and ground when fall is 1, just where the star
            // opens.
            Strokes.Lance(canvas, x - 68 * (1 - fall) - 40, ground - 170 * (1 - fall) - 96, 104 * own.Part(0, .15f), 19 * blow.Size, 68, blow.Tint, own.Fade(.7f));
            Strokes.Burst(canvas, x, ground, 34 * blow.Size * own.Part(.45f, 1).Swell(), 5, i * 33, blow.Tint);
        }
        Sparks.Fly(canvas, blow.Wide ? 160 : 0, -40, t.Part(.3f, 1), 12, blow.Seed, blow.Wide ? 220 : 110, 1.1f, blow.Tint, spread: 180, towards: -90);
    }

    /// <summary>One big blast with a ring that runs over the ground.</summary>
    public static void Blast(SKCanvas canvas, float t, Blow blow)
    {
        float x = blow.Wide ? 150 : 0, size = (blow.Wide ? 128 : 100) * blow.Size;
        // The shell is seen until .2, slightly past the start of the blast at .18, so the two join
        // without a gap.
        if (t < .2f) Strokes.Lance(canvas, x - 190 + 700 * t, -320 + 850 * t, 130, 44, 50, blow.Tint);
        // The ring is about four times as wide as it is high, which makes it lie flat on the
        // ground.
        Strokes.Ring(canvas, x, 6, size * 1.7f * Ease.OutCubic(t.Part(.18f, .8f)), size * .42f * Ease.OutCubic(t.Part(.18f, .8f)), 22 * (1 - t), blow.Tint, t.Fade(.5f));
        Fires.Blast(canvas, x, -86, t.Part(.18f, 1), size, blow.Seed, blow.Tint);
        Sparks.Fly(canvas, x, -86, t.Part(.2f, 1), 16 + blow.Might * 3, blow.Seed, size * 1.3f, 1.5f, blow.Tint, fall: .1f);
    }

    /// <summary>A call that rolls over the wave in arcs; what flies with it tells her team.</summary>
    public static void Call(SKCanvas canvas, float t, Blow blow)
    {
        for (int i = 0; i < 4; i++)
        {
            float own = t.Part(i * .1f, i * .1f + .62f), away = (blow.Wide ? 540 : 290) * Ease.OutQuad(own);
            if (own is <= 0 or >= 1) continue;
            // The half angle shrinks as the radius grows, so beyond a radius of 237.5 an arc keeps
            // its length and does not spread over the whole picture. At the far end of a wide call
            // it is 7600 / 580, about 13 degrees.
            float half = MathF.Min(32, 7600 / (40 + away));
            Strokes.Crescent(canvas, -170, -90, 40 + away, -half, half, 34 * blow.Size * (1 - own * .4f), blow.Tint, own.Fade(.45f));
        }
        for (int i = 0; i < 9; i++)
        {
            float way = t.Part(i * .03f, .75f + i * .03f), x = -150 + (blow.Wide ? 540 : 260) * Ease.OutQuad(way), y = -90 + MathF.Sin(way * 7 + i * 2) * 62;
            if (way is <= 0 or >= 1) continue;
            // The larger mark in the edge colour lies beneath the smaller bright one and shows as
            // its outline.
            Sparks.Draw(canvas, blow.Tint.Spark, x, y, 2.5f * way.Swell(), way * 70 - 35, blow.Tint.Edge);
            Sparks.Draw(canvas, blow.Tint.Spark, x, y, 1.7f * way.Swell(), way * 70 - 35, blow.Tint.Heart);
        }
    }

    /// <summary>Light falls on the wave from a sign in the sky.</summary>
    public static void Verdict(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Wide ? 3 : 1;
        for (int i = 0; i < count; i++)
        {
            // Three signs stand at 10, 160 and 310; the last starts at .24 and ends with the film.
            float own = t.Part(i * .12f, i * .12f + .76f), x = blow.Wide ? 10 + i * 150 : 0;
            if (own is <= 0 or >= 1) continue;
            // The light opens only from .2 on, when the sign above has mostly unfolded, and
            // narrows away from .7.
            Strokes.Pillar(canvas, x, 8, 110 * blow.Size * own.Part(.2f, .4f) * (1 - own.Part(.7f, 1)), 320, blow.Tint, .9f);
            float sign = blow.Size * Ease.OutBack(own.Part(0, .3f)) * (1 - own.Part(.8f, 1));
            Sparks.Draw(canvas, blow.Tint.Spark, x, -250 + 26 * own, 5.4f * sign, 0, blow.Tint.Edge.Faded(.9f));
            Sparks.Draw(canvas, blow.Tint.Spark, x, -250 + 26 * own, 4 * sign, 0, blow.Tint.Heart);
            Sparks.Fly(canvas, x, -30, own.Part(.3f, 1), 8 + blow.Might * 2, blow.Seed + i, 110, 1.2f, blow.Tint, spread: 180, towards: -90);
        }
    }
}
