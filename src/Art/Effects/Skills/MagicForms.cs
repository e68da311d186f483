/*
 * Paints four spells from t and the Blow alone, without keeping anything between frames.
 * HeroineSkills uses them for heroines whose weapon and class lead to no other list. StarFall and
 * Lightning repeat one strike along Blow's places and turns, Sign raises pillars from a single
 * circle, and Vortex is one event in two phases. Where chance seems at work it comes from the
 * seed, so a frame drawn twice looks the same.
 */
namespace Tarnwick.Art.Effects;

/// <summary>What wizards let loose on a wave.</summary>
static class MagicForms
{
    /// <summary>A sign opens on the ground and light breaks out of it.</summary>
    public static void Sign(SKCanvas canvas, float t, Blow blow)
    {
        // The circle springs open slightly past its size and closes in the last 15%.
        float x = blow.Wide ? 150 : 0, size = (blow.Wide ? 205 : 130) * blow.Size, open = Ease.OutBack(t.Part(0, .3f)) * (1 - t.Part(.85f, 1));
        Strokes.Circle(canvas, x, 0, size * open, t * 160, blow.Tint, t.Fade(.75f));
        int count = blow.Count();
        for (int i = 0; i < count; i++)
        {
            float own = t.Part(.2f + i * .07f, .75f + i * .07f);
            // On one enemy the pillars stand in an even row, at -50, 0 and 50 for three, since
            // Place would crowd them together. Every second one is 50 taller.
            Strokes.Pillar(canvas, blow.Wide ? blow.Place(i, count) : (i - (count - 1) / 2f) * 50, 4, 74 * blow.Size * own.Swell(), 250 + i % 2 * 50, blow.Tint, .9f);
        }
        Sparks.Fly(canvas, x, -40, t.Part(.25f, 1), 16 + blow.Might * 3, blow.Seed, size * .8f, 1.4f, blow.Tint, fall: -.3f, spread: 170, towards: -90);
    }

    /// <summary>Burning stars fall slantwise.</summary>
    public static void StarFall(SKCanvas canvas, float t, Blow blow)
    {
        // Even a single strike shows two stars, and a wide one at least three.
        int count = blow.Count(2);
        for (int i = 0; i < count; i++)
        {
            float own = blow.Turn(t, i, count), x = blow.Place(i, count), fall = Ease.InQuad(own.Part(0, .42f)), size = blow.Size * (count > 4 ? .8f : 1);
            if (own is <= 0 or >= 1) continue;
            if (own < .42f)
            {
                // The star comes from 110 to the left and 170 above, a slope of about 57 degrees.
                // The factors .55 and .84 are the cosine and sine of that angle, so the trail ends
                // at the star itself; change path, angle and factors together.
                float sx = x - 110 * (1 - fall), sy = -60 - 170 * (1 - fall), trail = 110 * MathF.Min(1, fall * 4);
                Strokes.Lance(canvas, sx - trail * .55f, sy - trail * .84f, trail, 52 * size, 57, blow.Tint, .9f);
                Sparks.Draw(canvas, Icons.Marks.Star, sx, sy, 2.6f * size, own * 500, blow.Tint.Heart);
            }
            // The blast starts at .4, just before the star vanishes at .42, to hide the change.
            Fires.Blast(canvas, x, -56, own.Part(.4f, 1), 88 * size, blow.Seed + i, blow.Tint);
            Sparks.Fly(canvas, x, -50, own.Part(.42f, 1), 8 + blow.Might * 2, blow.Seed + i, 130, 1.4f, blow.Tint);
        }
    }

    public static void Lightning(SKCanvas canvas, float t, Blow blow)
    {
        int count = blow.Count();
        for (int i = 0; i < count; i++)
        {
            float own = blow.Turn(t, i, count), x = blow.Place(i, count);
            if (own is <= 0 or >= 1) continue;
            // The whole part of own * 5 passes through 0 to 4, so the bolt jumps between five
            // shapes during its turn instead of changing in every frame.
            int flicker = blow.Seed + i * 11 + (int)(own * 5);
            Strokes.Glow(canvas, x, -60, 120 * blow.Size, blow.Tint.Edge, .6f * own.Fade(.3f));
            Strokes.Zigzag(canvas, new(x - 60 + 90 * Strokes.Noise(flicker, 1), -330), new(x, -8), flicker, 30 * blow.Size * (1 - own * .6f), blow.Tint, own.Fade(.6f));
            // A thinner branch leaves at a height of 160, to the right for even strikes and to the
            // left for odd ones. Its shifted seed gives it other bends than the trunk.
            Strokes.Zigzag(canvas, new(x, -160), new(x + 100 * (i % 2 == 0 ? 1 : -1), -30), flicker + 3, 14, blow.Tint, own.Fade(.5f));
            Strokes.Burst(canvas, x, -10, 70 * blow.Size * own.Swell(), 8, own * 60, blow.Tint, own.Fade(.6f));
            Sparks.Fly(canvas, x, -20, own, 7 + blow.Might, blow.Seed + i, 110, 1.1f, blow.Tint, spread: 180, towards: -90);
        }
    }

    /// <summary>All light is drawn into one point, then thrown back out.</summary>
    public static void Vortex(SKCanvas canvas, float t, Blow blow)
    {
        // Drawing in ends at .55 but the burst begins at .5, so the core is still there when the
        // star opens over it.
        float x = blow.Wide ? 150 : 0, size = (blow.Wide ? 122 : 100) * blow.Size, draw = t.Part(0, .55f), burst = t.Part(.5f, 1);
        if (draw < 1)
        {
            Strokes.Glow(canvas, x, -90, size * 1.3f, blow.Tint.Edge, .7f * draw);
            for (int arm = 0; arm < 6; arm++)
            {
                // The arms shrink from 1.15 to .4 of the size while they turn 460 degrees. Each
                // spans 74 degrees at a spacing of 60; the shorter odd arms keep neighbours from
                // running into one another.
                float reach = size * (1.15f - draw * .75f) * (arm % 2 == 0 ? 1 : .62f), turned = arm * 60 + draw * 460;
                Strokes.Crescent(canvas, x, -90, reach, turned, arm * 60 + 74 + draw * 460, 26, blow.Tint, draw.Part(0, .3f));
            }
            canvas.DrawCircle(x, -90, size * .26f * draw, Pens.Fill(blow.Tint.Heart));
        }
        Strokes.Burst(canvas, x, -90, size * 1.1f * Ease.OutCubic(burst.Part(0, .5f)), 10, 20, blow.Tint, burst.Fade(.3f));
        // Until the burst begins the ring has no radius but its full stroke width, so its opacity
        // is held at zero.
        Strokes.Ring(canvas, x, -90, size * 1.4f * burst, size * .95f * burst, 16 * (1 - burst), blow.Tint, burst > 0 ? burst.Fade(.4f) : 0);
        Sparks.Fly(canvas, x, -90, burst, 16 + blow.Might * 3, blow.Seed, size * 1.2f, 1.5f, blow.Tint, fall: .1f);
    }
}
