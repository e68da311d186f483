using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>
/// Light around what is drawn or won. Ranks are C, R, SR, UR (0 to 3): "Rays_n" turn for ever behind a thing, "Reveal_n" is
/// the moment it shows, "Summon_n" the light that gathers before; cards burst into coloured sparks. "Prize_n" is the moment
/// a thing or a skill shows, by its ranks N to UR (0 to 5).
/// </summary>
static class Reveals
{
    static readonly Tint[] Ranks =
        [Tint.Of(0xDDE8E0, 0x9CAFA6), Tint.Of(0xB8E0FF, 0x4FA8EC), Tint.Of(0xE0C0FF, 0xA050F0), Tint.Of(0xFFE890, 0xFFA52E, Marks.Star)];

    /// <summary>The light of things, and with how many rings it opens.</summary>
    static readonly (Tint Tint, int Power)[] Prizes =
    [
        (Tint.Of(0xE8D4C4, 0xB89C8A), 0), (Ranks[0], 0), (Tint.Of(0xC4F4C8, 0x6CC47E), 1), (Ranks[1], 1), (Ranks[2], 2), (Ranks[3], 3),
    ];

    static readonly (string Name, Tint Tint)[] Bursts =
        [("Green", Tint.Green), ("Blue", Tint.Blue), ("Yellow", Tint.Gold with { Spark = Marks.Star })];

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All =>
    [
        .. Enumerable.Range(0, 4).SelectMany(rank => new KeyValuePair<string, EffectFilm>[]
        {
            new($"Rays_{rank}", EffectFilm.Around(4, 600, 600, (canvas, t) => Turn(canvas, t, rank), loops: true)),
            new($"Summon_{rank}", EffectFilm.Around(1.2f, 600, 600, (canvas, t) => Gather(canvas, t, rank))),
            new($"Reveal_{rank}", EffectFilm.Around(.8f, 700, 700, (canvas, t) => Show(canvas, t, Ranks[rank], rank))),
        }),
        .. Prizes.Select(static (prize, rank) => new KeyValuePair<string, EffectFilm>(
            $"Prize_{rank}", EffectFilm.Around(.6f, 700, 700, (canvas, t) => Show(canvas, t, prize.Tint, prize.Power)))),
        .. Bursts.Select(burst => Card(burst.Name, (canvas, t) => Spray(canvas, t, burst.Tint, 18, 0))),
        Card("Rainbow", (canvas, t) =>
        {
            Tint[] colours = [Tint.Red, Tint.Gold, Tint.Green, Tint.Blue, Tint.Violet];
            for (int i = 0; i < colours.Length; i++) Spray(canvas, t, colours[i] with { Spark = Marks.Star }, 7, i * 3);
        }),
    ];

    static KeyValuePair<string, EffectFilm> Card(string colour, Action<SKCanvas, float> paint) =>
        KeyValuePair.Create($"Prefabs/Particle{colour}", EffectFilm.Around(.8f, 340, 340, paint));

    static void Spray(SKCanvas canvas, float t, Tint tint, int count, int seed)
    {
        Strokes.Ring(canvas, 0, 0, 150 * Ease.OutCubic(t), 150 * Ease.OutCubic(t), 14 * (1 - t), tint, t.Fade(.3f) * .7f);
        Sparks.Fly(canvas, 0, 0, t, count, seed + 2, 165, 1.5f, tint, fall: .25f);
    }

    /// <summary>A full turn would be too quick for the eye, so the beams only go on to where the next ones stood.</summary>
    static void Turn(SKCanvas canvas, float t, int rank)
    {
        int count = 12 + rank * 2;
        var tint = Ranks[rank];
        Strokes.Glow(canvas, 0, 0, 290, tint.Edge, .35f + rank * .08f);
        Strokes.Rays(canvas, 0, 0, 298, count, t * 720f / count, tint.Main.Faded(.85f));
        if (rank >= 2) Strokes.Rays(canvas, 0, 0, 230, count, -t * 720f / count + 8, tint.Heart.Faded(.5f));
        Strokes.Glow(canvas, 0, 0, 130, tint.Heart, .8f);
    }

    static void Gather(SKCanvas canvas, float t, int rank)
    {
        var tint = Ranks[rank];
        using var spark = SKPath.ParseSvgPathData(tint.Spark);
        Strokes.Circle(canvas, 0, 190, 250 * Ease.OutBack(t.Part(0, .3f)), t * 200, tint, .9f);
        Strokes.Glow(canvas, 0, 0, 60 + 200 * t, tint.Edge, t);
        for (int i = 0; i < 18 + rank * 6; i++)
        {
            float own = t.Part(Strokes.Noise(rank, i) * .5f, .5f + Strokes.Noise(rank, i) * .5f);
            if (own is <= 0 or >= 1) continue;
            float angle = i * 2.4f + own * 2.6f, away = 290 * (1 - Ease.InCubic(own));
            var color = i % 2 == 0 ? tint.Main : tint.Heart;
            Sparks.Draw(canvas, spark, MathF.Cos(angle) * away, MathF.Sin(angle) * away, 1.7f * own.Swell() + .3f, own * 200, color);
        }
        canvas.DrawCircle(0, 0, 54 * Ease.InCubic(t) + 8 * t, Pens.Fill(tint.Heart));
    }

    static void Show(SKCanvas canvas, float t, Tint tint, int power)
    {
        float grow = Ease.OutCubic(t.Part(0, .5f)), alpha = t.Fade(.45f);
        Strokes.Glow(canvas, 0, 0, 340 * grow, tint.Main, alpha);
        if (power >= 1) Strokes.Burst(canvas, 0, 0, (200 + power * 45) * grow, 8 + power * 2, 15, tint, alpha * .9f);
        for (int i = 0; i <= power; i++)
        {
            float ring = Ease.OutCubic(t.Part(i * .1f, .8f + i * .06f));
            Strokes.Ring(canvas, 0, 0, 330 * ring, 330 * ring, 26 * (1 - ring), tint, t.Fade(.5f));
        }
        Sparks.Fly(canvas, 0, 0, t, 14 + power * 8, power, 330, 1.6f + power * .35f, tint, fall: .15f);
    }
}
