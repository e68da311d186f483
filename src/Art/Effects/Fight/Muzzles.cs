using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>What leaves a heroine's weapon with each volley, to the right of 0,0. Each kind has three variants that take turns.</summary>
static class Muzzles
{
    static readonly (string Kind, Action<SKCanvas, float, int, Tint> Paint, Tint Tint)[] Kinds =
    [
        ("B", Slash, Tint.Blue), ("R", Slash, Tint.Red), ("Y", Slash, Tint.Gold), ("H", Slash, Tint.Of(0xFFB8E8, 0x9A4FE0, Marks.Heart)), ("Green", Slash, Tint.Of(0xC8F58A, 0x3FB870, Marks.Leaf)),
        ("WR", Spell, Tint.Red), ("WB", Spell, Tint.Blue), ("WP", Spell, Tint.Violet),
        ("F", Fire, Tint.Of(0xFFC84A, 0xF0563A, Marks.Drop)), ("E", Electric, Tint.Of(0xFFF08A, 0x3FA0F0, Marks.Bolt)), ("G", Shot, Tint.Gold),
    ];

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All =>
        from kind in Kinds
        from variant in Enumerable.Range(0, 3)
        let film = new EffectFilm(.28f, new SKRect(-90, -130, 170, 130), (canvas, t) => kind.Paint(canvas, t, variant, kind.Tint))
        from name in new[] { "GunEffect", "UIGunEffect" }
        select KeyValuePair.Create($"Prefabs/GunEffects/{name}{kind.Kind}{variant}", film);

    /// <summary>A blade's way: down, up, or a thrust.</summary>
    static void Slash(SKCanvas canvas, float t, int variant, Tint tint)
    {
        float head = Ease.OutCubic(t.Part(0, .55f)), tail = Ease.InQuad(t.Part(.3f, 1)), alpha = t.Fade(.6f);
        if (variant == 2)
        {
            for (int i = -1; i <= 1; i++)
                Strokes.Lance(canvas, -50 + 90 * tail, i * 30, 200 * head * (1 - tail * .5f) * (i == 0 ? 1 : .7f), i == 0 ? 52 : 26, i * 5, tint, alpha);
            Strokes.Burst(canvas, 118, 0, 46 * t.Swell(), 6, 20, tint, alpha);
        }
        else
        {
            canvas.Save();
            if (variant == 1) canvas.Scale(1, -1);
            Strokes.Crescent(canvas, 0, 10, 92, -115 + 120 * tail, -115 + 190 * head, 44, tint, alpha);
            Strokes.Crescent(canvas, -14, 10, 66, -95 + 110 * tail, -95 + 150 * head, 14, tint, alpha * .7f);
            canvas.Restore();
        }
        Sparks.Fly(canvas, 80, 0, t.Part(.2f, 1), 6, variant, 60, .7f, tint);
    }

    static void Spell(SKCanvas canvas, float t, int variant, Tint tint)
    {
        float grow = Ease.OutCubic(t.Part(0, .6f)), alpha = t.Fade(.55f);
        Strokes.Glow(canvas, 40, 0, 95 * grow, tint.Main, .75f * alpha);
        if (variant == 0) Strokes.Ring(canvas, 40, 0, 76 * grow, 76 * grow, 16 * (1 - t), tint, alpha);
        if (variant == 1)
            for (int i = 0; i < 3; i++)
                Strokes.Crescent(canvas, 40, 0, 62 * grow, i * 120 + t * 200, i * 120 + 80 + t * 200, 22, tint, alpha);
        if (variant == 2) Strokes.Burst(canvas, 40, 0, 88 * grow, 8, t * 40, tint, alpha);
        canvas.DrawCircle(40, 0, 32 * t.Swell() + 5, Pens.Fill(tint.Main.Faded(alpha)));
        canvas.DrawCircle(40, 0, 21 * t.Swell() + 4, Pens.Fill(tint.Heart.Faded(alpha)));
        Sparks.Fly(canvas, 40, 0, t.Part(.1f, 1), 9, variant + 7, 88, .8f, tint);
    }

    static void Fire(SKCanvas canvas, float t, int variant, Tint tint)
    {
        Fires.Blast(canvas, 10 + 70 * Ease.OutCubic(t), 8, t, 62, variant * 5 + 1, tint);
        Fires.Blast(canvas, 30 + 100 * Ease.OutCubic(t), -4, t.Part(.12f, 1), 40, variant * 3 + 2, tint);
        Sparks.Fly(canvas, 60, 0, t, 7, variant, 90, .7f, tint, fall: -.4f);
    }

    static void Electric(SKCanvas canvas, float t, int variant, Tint tint)
    {
        int flicker = variant * 10 + (int)(t * 5);
        float alpha = t.Fade(.6f), reach = 140 * Ease.OutCubic(t.Part(0, .4f));
        Strokes.Glow(canvas, 30, 0, 80, tint.Edge, .5f * alpha);
        for (int i = -1; i <= 1; i++)
            Strokes.Zigzag(canvas, new(0, 0), new(reach, i * 52 + (variant - 1) * 12), flicker + i * 3, i == 0 ? 15 : 10, tint, alpha);
        Strokes.Burst(canvas, 10, 0, 38 * t.Swell(), 7, flicker * 25, tint, alpha);
    }

    static void Shot(SKCanvas canvas, float t, int variant, Tint tint)
    {
        float alpha = t.Fade(.5f), grow = Ease.OutCubic(t.Part(0, .35f));
        Strokes.Burst(canvas, 22, 0, 66 * grow * (1 - t * .4f), 6 + variant, variant * 24, tint, alpha);
        for (int i = 0; i < 3; i++)
        {
            float at = 30 + 130 * Ease.OutQuad(t.Part(i * .12f, .6f + i * .12f)), y = (i - 1) * 22 + (variant - 1) * 8;
            canvas.DrawLine(at - 44, y, at, y, Pens.Stroke(tint.Main.Faded(alpha), 10));
            canvas.DrawLine(at - 22, y, at, y, Pens.Stroke(tint.Heart.Faded(alpha), 5));
        }
    }
}
