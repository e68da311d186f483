using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>Where something is struck, around 0,0. In a raid the same hits are half as large again.</summary>
static class Hits
{
    public static IEnumerable<KeyValuePair<string, EffectFilm>> All
    {
        get
        {
            foreach (var (raid, size) in new[] { ("", 1f), ("_Raid", 1.5f) })
            {
                for (int i = 0; i < 4; i++)
                {
                    int variant = i;
                    yield return Hit($"BulletHit{raid}{i}", .26f, 150, size, (canvas, t) => Plain(canvas, t, variant));
                }
                for (int i = 0; i < 2; i++)
                {
                    int variant = i;
                    yield return Hit($"BulletCriticalHit{raid}{i}", .34f, 220, size, (canvas, t) => Critical(canvas, t, variant));
                }
            }
            yield return Hit("PetHit", .3f, 230, 1, Claws);
            yield return Hit("TouchEffect", .4f, 130, 1, Touch);
        }
    }

    static KeyValuePair<string, EffectFilm> Hit(string name, float seconds, float box, float size, Action<SKCanvas, float> paint) =>
        KeyValuePair.Create($"Prefabs/HitEffects/{name}", EffectFilm.Around(seconds, box * size, box * size, (canvas, t) =>
        {
            canvas.Save();
            canvas.Scale(size);
            paint(canvas, t);
            canvas.Restore();
        }));

    static void Plain(SKCanvas canvas, float t, int variant)
    {
        float grow = Ease.OutCubic(t.Part(0, .5f)), alpha = t.Fade(.5f);
        switch (variant)
        {
            case 0: Strokes.Burst(canvas, 0, 0, 66 * grow, 4, 20, Tint.White, alpha); break;
            case 1: Strokes.Burst(canvas, 0, 0, 62 * grow, 7, -10, Tint.White, alpha); break;
            case 2:
                Strokes.Ring(canvas, 0, 0, 50 * grow, 50 * grow, 14 * (1 - t), Tint.White, alpha);
                Strokes.Burst(canvas, 0, 0, 44 * grow, 4, 45, Tint.White, alpha);
                break;
            default:
                Strokes.Crescent(canvas, -50, 0, 60, -50 + 40 * t, -50 + 100 * grow, 20, Tint.White, alpha);
                Strokes.Burst(canvas, 8, 0, 42 * grow, 5, 0, Tint.White, alpha);
                break;
        }
        Sparks.Fly(canvas, 0, 0, t.Part(.1f, 1), 6, variant, 66, .55f, Tint.White);
    }

    static void Critical(SKCanvas canvas, float t, int variant)
    {
        var tint = variant == 0 ? Tint.Gold : Tint.Of(0xFFC08A, 0xF0504A);
        float grow = Ease.OutCubic(t.Part(0, .45f)), alpha = t.Fade(.5f);
        Strokes.Glow(canvas, 0, 0, 105 * grow, tint.Edge, .6f * alpha);
        Strokes.Burst(canvas, 0, 0, 92 * grow, 8 + variant, variant * 17, tint, alpha);
        Strokes.Ring(canvas, 0, 0, 96 * Ease.OutCubic(t), 96 * Ease.OutCubic(t), 12 * (1 - t), tint, alpha);
        Sparks.Fly(canvas, 0, 0, t.Part(.1f, 1), 10, variant + 3, 100, .8f, tint);
    }

    static void Claws(SKCanvas canvas, float t)
    {
        float alpha = t.Fade(.55f);
        for (int claw = -1; claw <= 1; claw++)
        {
            float from = -26 + 40 * t.Part(.5f, 1), to = -26 + 66 * Ease.OutCubic(t.Part(.06f * (claw + 1), .6f));
            Strokes.Crescent(canvas, -110 + claw * 26, -30, 130, from, to, 20, Tint.Gold, alpha);
        }
        Sparks.Fly(canvas, 0, 10, t.Part(.2f, 1), 5, 2, 60, .7f, Tint.Gold with { Spark = Marks.Paw });
    }

    static void Touch(SKCanvas canvas, float t)
    {
        float grow = Ease.OutCubic(t);
        Strokes.Ring(canvas, 0, 0, 46 * grow, 46 * grow, 9 * (1 - t), Tint.Gold, t.Fade(.4f));
        Sparks.Fly(canvas, 0, 0, t, 6, 5, 56, .6f, Tint.Gold with { Spark = Marks.Star }, fall: .1f);
    }
}
