using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>What happens to weapons, rings and books: a level more, a star, and five that become one.</summary>
static class GearFilms
{
    const float Size = 620;

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All =>
    [
        new("Gear/Enchant", EffectFilm.Around(.45f, Size, Size, Enchant)),
        new("Gear/Awaken", EffectFilm.Around(1.1f, Size, Size, Awaken)),
        new("Gear/Merge", EffectFilm.Around(.9f, Size, Size, Merge)),
    ];

    static void Enchant(SKCanvas canvas, float t)
    {
        Strokes.Glow(canvas, 0, 0, 230, Tint.Violet.Main, .55f * t.Swell());
        Sparks.Fly(canvas, 0, 60, t, 16, 4, 250, 1.8f, Tint.Violet, fall: -.25f, spread: 150, towards: -90);
    }

    static void Awaken(SKCanvas canvas, float t)
    {
        var tint = Tint.Gold with { Spark = Marks.Star };
        float open = Ease.OutBack(t.Part(0, .3f)), seen = t.Fade(.6f);
        Strokes.Rays(canvas, 0, 0, 300 * open, 14, t * 50, tint.Main.Faded(.8f * seen));
        Sparks.Draw(canvas, Marks.Star, 0, 0, 9 * open, 0, tint.Edge.Faded(seen));
        Sparks.Draw(canvas, Marks.Star, 0, 0, 7 * open, 0, tint.Heart.Faded(seen));
        Strokes.Ring(canvas, 0, 0, 290 * Ease.OutCubic(t), 290 * Ease.OutCubic(t), 22 * (1 - t), tint, t.Fade(.4f));
        Sparks.Fly(canvas, 0, 0, t.Part(.15f, 1), 20, 6, 290, 2, tint, fall: .1f);
    }

    /// <summary>Five lights turn into the middle and burst there.</summary>
    static void Merge(SKCanvas canvas, float t)
    {
        const float meet = .45f;
        float near = t.Part(0, meet), after = t.Part(meet, 1);
        for (int i = 0; i < 5 && near < 1; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 5 + near * near * 4);
            float away = 260 * (1 - Ease.InQuad(near));
            Strokes.Glow(canvas, cos * away, sin * away, 70, Tint.Pink.Main);
            Strokes.Burst(canvas, cos * away, sin * away, 34, 5, t * 300, Tint.White);
        }
        if (after <= 0) return;
        Strokes.Glow(canvas, 0, 0, 290 * after.Part(0, .3f), SKColors.White, after.Fade(.2f));
        Strokes.Ring(canvas, 0, 0, 280 * Ease.OutCubic(after), 280 * Ease.OutCubic(after), 26 * (1 - after), Tint.Pink, after.Fade(.3f));
        Sparks.Fly(canvas, 0, 0, after, 24, 2, 290, 2, Tint.Pink with { Spark = Marks.Star }, fall: .15f);
    }
}
