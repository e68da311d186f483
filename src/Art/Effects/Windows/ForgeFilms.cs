using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>
/// Light on the anvil: the strike, the flash in which an item shows, and the glow of the better ones while they lie there.
/// The quick look has its own of each: in half the time, and under lightning instead of embers.
/// </summary>
static class ForgeFilms
{
    const float Size = 300;

    /// <summary>The grade that lends each flash and each glow its colour.</summary>
    static readonly int[] Flashes = [0, 1, 2, 3, 4, 5, 6, 10, 11], Glows = [3, 4, 5, 6, 10, 11];

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All =>
    [
        .. Both("Strike", 1.2f, Strike),
        .. Flashes.SelectMany((grade, i) => Both($"Flash{i}", .7f, (canvas, t, quick) => Flash(canvas, t, i, Of(grade), quick))),
        .. Glows.SelectMany((grade, i) => Both($"Glow{i}", 1.6f, (canvas, t, quick) => Glow(canvas, t, i, Of(grade), quick), loops: true)),
        new("Forge/Dust", EffectFilm.Around(.6f, Size, Size, Crumble)),
        new("Forge/NewSet", EffectFilm.Around(.8f, Size, Size, NewSet)),
        new("Forge/LevelUp", EffectFilm.Around(1.2f, 560, 260, LevelUp)),
    ];

    static IEnumerable<KeyValuePair<string, EffectFilm>> Both(string name, float seconds, Action<SKCanvas, float, bool> paint, bool loops = false) =>
    [
        new($"Forge/{name}", EffectFilm.Around(seconds, Size, Size, (canvas, t) => paint(canvas, t, false), loops)),
        new($"Forge/{name}Quick", EffectFilm.Around(seconds / 2, Size, Size, (canvas, t) => paint(canvas, t, true), loops)),
    ];

    static Tint Of(int grade)
    {
        var color = ForgeGrade.All[grade].Colour;
        return new(SKColors.White, color.Lit(.35f), color.Shaded(.1f), grade >= 9 ? Marks.Star : Marks.Spark);
    }

    /// <summary>Iron meets iron, then the light gathers in which something takes shape.</summary>
    static void Strike(SKCanvas canvas, float t, bool quick)
    {
        var tint = quick ? Tint.Cyan : Tint.Gold;
        float hit = t.Part(0, .4f), gathers = t.Part(.3f, 1);
        Strokes.Glow(canvas, 0, 0, 70 + 60 * hit.Swell(), tint.Edge, hit.Fade(.3f));
        Strokes.Burst(canvas, 0, 0, 96 * Ease.OutCubic(hit.Part(0, .4f)), 9, 12, tint, hit.Fade(.4f));
        Sparks.Fly(canvas, 0, 0, t.Part(0, .75f), 22, 3, 125, 1.1f, tint, fall: .35f, spread: 200, towards: -90);
        if (quick)
            for (int i = 0; i < 4 && hit < 1; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 1.7f + .6f);
                Strokes.Zigzag(canvas, SKPoint.Empty, new(cos * 118, -MathF.Abs(sin) * 112), i + (int)(t * 20), 9, tint, hit.Fade(.5f));
            }
        if (gathers <= 0) return;
        float swelling = Ease.InQuad(gathers);
        Strokes.Glow(canvas, 0, -8, 24 + 76 * swelling, tint.Main, .35f + .55f * gathers);
        Strokes.Ring(canvas, 0, -8, 100 * (1 - swelling) + 12, 100 * (1 - swelling) + 12, 7 * gathers, tint, .8f * gathers);
    }

    /// <summary>The higher the grade, the longer its points and the more sparks fly.</summary>
    static void Flash(SKCanvas canvas, float t, int step, Tint tint, bool quick)
    {
        float grow = Ease.OutCubic(t.Part(0, .45f)), seen = t.Fade(.45f), reach = 80 + step * 7;
        Strokes.Glow(canvas, 0, 0, reach * grow, tint.Main, seen);
        if (step >= 6) Strokes.Rays(canvas, 0, 0, 146 * grow, 8 + step, t * 50, tint.Main.Faded(.85f * seen));
        Strokes.Burst(canvas, 0, 0, (reach - 6) * grow, 7 + step / 2, 14, tint, .9f * seen);
        if (quick)
            for (int i = 0; i < 4; i++) Strokes.Lance(canvas, 0, 0, 140 * grow, 13 * (1 - t), 45 + i * 90, tint, seen);
        if (step >= 3) Strokes.Ring(canvas, 0, 0, 138 * Ease.OutCubic(t), 138 * Ease.OutCubic(t), 12 * (1 - t), tint, t.Fade(.4f));
        Sparks.Fly(canvas, 0, 0, t, 8 + step * 2, step, 118, .9f + step * .06f, tint, fall: .2f);
    }

    /// <summary>Beams turn behind the item and sparks rise beside it.</summary>
    static void Glow(SKCanvas canvas, float t, int step, Tint tint, bool quick)
    {
        int beams = 8 + step * 2;
        Strokes.Glow(canvas, 0, 0, 92 + step * 6, tint.Main, .6f + .15f * MathF.Sin(t * MathF.Tau));
        // a beam stands at the end where the one after the next stood before
        Strokes.Rays(canvas, 0, 0, 106 + step * 8, beams, t * 720f / beams * (quick ? -1 : 1), tint.Main.Faded(.7f));
        if (step >= 3) Strokes.Ring(canvas, 0, 0, 84 + step * 6, 84 + step * 6, 4, tint, .5f);
        Sparks.Rise(canvas, 0, 92, t, 5 + step, step, 170, 176, .8f + step * .07f, tint);
    }

    static void Crumble(SKCanvas canvas, float t)
    {
        var tint = Tint.Of(0xB8F4E8, 0x2FA89C, Marks.Gem);
        Strokes.Glow(canvas, 0, 0, 120 * t.Swell(), tint.Main, .7f);
        Fires.Dust(canvas, 0, 46, t, 106, Colors.Hex(0xD8F6EE, 220));
        Sparks.Fly(canvas, 0, 0, t, 22, 8, 112, 1, tint, fall: .4f);
    }

    /// <summary>A ring closes round the item and opens again in another colour.</summary>
    static void NewSet(SKCanvas canvas, float t)
    {
        float closes = t.Part(0, .4f), opens = t.Part(.4f, 1);
        var tint = opens > 0 ? Tint.Cyan : Tint.Violet;
        float radius = opens > 0 ? 46 + 86 * Ease.OutCubic(opens) : 132 - 86 * Ease.InQuad(closes);
        Strokes.Glow(canvas, 0, 0, radius, tint.Main, .5f * t.Fade(.6f));
        Strokes.Ring(canvas, 0, 0, radius, radius, 14 * (1 - opens) + 2, tint, t.Fade(.6f));
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + t * 4);
            Sparks.Draw(canvas, Marks.Spark, cos * radius, sin * radius, 1.5f * t.Fade(.5f) + .2f, t * 200, tint.Heart.Faded(t.Fade(.6f)));
        }
        Sparks.Fly(canvas, 0, 0, opens, 14, 5, 120, 1, tint, fall: 0);
    }

    /// <summary>Wide, since words stand on it.</summary>
    static void LevelUp(SKCanvas canvas, float t)
    {
        float open = Ease.OutBack(t.Part(0, .25f)), seen = t.Fade(.75f);
        canvas.Save();
        canvas.Scale(1, .44f);
        Strokes.Rays(canvas, 0, 0, 262 * open, 18, t * 40, Tint.Gold.Main.Faded(.9f * seen));
        Strokes.Ring(canvas, 0, 0, 250 * Ease.OutCubic(t), 250 * Ease.OutCubic(t), 22 * (1 - t), Tint.Gold, t.Fade(.4f));
        canvas.Restore();
        Strokes.Glow(canvas, 0, 0, 118 * open, Tint.Gold.Edge, .8f * seen);
        Sparks.Fly(canvas, 0, 0, t.Part(.05f, 1), 22, 6, 116, 1.3f, Tint.Gold with { Spark = Marks.Star }, fall: -.05f);
    }
}
