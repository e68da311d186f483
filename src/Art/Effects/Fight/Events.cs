using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>Moments of joy and loss: new levels, new places, a landing, a soul that leaves.</summary>
static class Events
{
    static readonly Tint Confetti = Tint.Of(0xFFD84A, 0xF05A8A, "M-7,-4 L7,-4 L7,4 L-7,4Z"), Ghost = Tint.Of(0xB8F0FF, 0x6A70E0, Marks.Drop);

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All =>
    [
        new("Prefabs/UI/Levelup_EF", EffectFilm.Around(1.5f, 640, 360, LevelUp)),
        new("Prefabs/Stage_Up_Effect", EffectFilm.Around(1, 520, 160, StageUp)),
        new("Prefabs/Job_lv_up0", EffectFilm.Around(.6f, 240, 240, (canvas, t) => Ringing(canvas, t, Tint.Cyan))),
        new("Prefabs/Job_lv_up1", EffectFilm.Around(.9f, 340, 340, (canvas, t) => Ringing(canvas, t, Tint.Gold with { Spark = Marks.Star }, 1.4f))),
        new("Prefabs/UI/Char_equip", EffectFilm.Around(.5f, 200, 200, Equip)),
        new("Prefabs/UI/UI_Fate_Up", EffectFilm.Around(.9f, 420, 420, Fate)),
        new("Prefabs/Select_character", new EffectFilm(.8f, new SKRect(-260, -180, 260, 70), Landing)),
        new("Prefabs/UI/Soul_dead", new EffectFilm(1, new SKRect(-90, -260, 90, 20), SoulLeaves)),
        new("Prefabs/UI/Soul_defeat", new EffectFilm(1.2f, new SKRect(-170, -380, 170, 60), Defeat)),
    ];

    static void LevelUp(SKCanvas canvas, float t)
    {
        float open = Ease.OutCubic(t.Part(0, .25f)), alpha = t.Fade(.75f);
        Strokes.Rays(canvas, 0, 0, 300 * open, 16, t * 40, Colors.Hex(0xFFF0A8, 210).Faded(alpha));
        Strokes.Glow(canvas, 0, 0, 170 * open, Colors.Hex(0xFFE27A), alpha);
        Strokes.Ring(canvas, 0, 0, 280 * Ease.OutCubic(t), 130 * Ease.OutCubic(t), 20 * (1 - t), Tint.Gold, t.Fade(.4f));
        Sparks.Fly(canvas, 0, 0, t.Part(.05f, 1), 30, 4, 290, 1.3f, Confetti, fall: .45f);
        Sparks.Fly(canvas, 0, 0, t.Part(0, .8f), 10, 9, 200, 2.2f, Tint.Gold with { Spark = Marks.Star }, fall: .1f);
    }

    static void StageUp(SKCanvas canvas, float t)
    {
        float x = -20 + 270 * Ease.InOutSine(t.Part(0, .7f));
        Strokes.Glow(canvas, x * .7f, 0, 78, Colors.Hex(0xFFF3B0), t.Fade(.6f));
        Strokes.Lance(canvas, x - 230, 0, 240 * t.Part(0, .2f), 20, 0, Tint.Gold, t.Fade(.6f));
        foreach (int side in new[] { -1, 1 })
            Sparks.Fly(canvas, side * 190, 20, t.Part(.1f, 1), 11, 6 + side, 130, 1, Confetti, fall: .5f, spread: 130, towards: -90);
    }

    static void Ringing(SKCanvas canvas, float t, Tint tint, float size = 1)
    {
        float grow = Ease.OutCubic(t);
        Strokes.Glow(canvas, 0, 0, 95 * size * t.Swell(), tint.Main, .9f);
        Strokes.Ring(canvas, 0, 0, 105 * size * grow, 105 * size * grow, 17 * (1 - t), tint, t.Fade(.4f));
        Strokes.Ring(canvas, 0, 0, 70 * size * grow, 70 * size * grow, 10 * (1 - t), tint, t.Fade(.3f));
        Sparks.Fly(canvas, 0, 0, t.Part(.05f, 1), 12, 3, 112 * size, 1.3f * size, tint, fall: 0);
    }

    static void Equip(SKCanvas canvas, float t)
    {
        float grow = Ease.OutBack(t.Part(0, .5f));
        var box = SKRect.Create(-62 * grow, -62 * grow, 124 * grow, 124 * grow);
        canvas.DrawRoundRect(box, 22, 22, Pens.Fill(SKColors.White.Faded(.8f * t.Fade(.1f))));
        canvas.DrawRoundRect(SKRect.Inflate(box, 26 * t, 26 * t), 26, 26, Pens.Stroke(Tint.Gold.Main.Faded(t.Fade(.3f)), 12 * (1 - t)));
        Sparks.Fly(canvas, 0, 0, t, 10, 2, 96, 1.1f, Tint.Gold, fall: 0);
    }

    static void Fate(SKCanvas canvas, float t)
    {
        var tint = Tint.Pink with { Spark = Marks.Heart };
        float grow = Ease.OutBack(t.Part(0, .4f));
        Strokes.Rays(canvas, 0, 0, 200 * grow, 12, t * 60, Colors.Hex(0xFFD0E8, 220).Faded(t.Fade(.6f)));
        Sparks.Draw(canvas, Marks.Heart, 0, 0, 7.4f * grow, 0, tint.Edge.Faded(t.Fade(.5f)));
        Sparks.Draw(canvas, Marks.Heart, 0, 0, 5.8f * grow, 0, tint.Heart.Faded(t.Fade(.5f)));
        Strokes.Ring(canvas, 0, 0, 195 * t, 195 * t, 16 * (1 - t), tint, t.Fade(.4f));
        Sparks.Fly(canvas, 0, 0, t.Part(.1f, 1), 16, 8, 200, 1.5f, tint, fall: 0);
    }

    static void Landing(SKCanvas canvas, float t)
    {
        Strokes.Ring(canvas, 0, 0, 235 * Ease.OutCubic(t), 52 * Ease.OutCubic(t), 20 * (1 - t), Tint.White, t.Fade(.4f));
        Fires.Dust(canvas, 0, 14, t, 210, Colors.Hex(0xF6E6CC, 235));
        Strokes.Burst(canvas, 0, -10, 130 * t.Part(0, .5f).Swell(), 9, 10, Tint.Gold);
        Sparks.Fly(canvas, 0, -10, t.Part(.05f, 1), 14, 7, 190, 1.3f, Tint.Gold with { Spark = Marks.Star }, spread: 170, towards: -90);
    }

    static void SoulLeaves(SKCanvas canvas, float t)
    {
        float y = -60 - 150 * Ease.OutQuad(t), sway = MathF.Sin(t * 9) * 14, alpha = t.Part(0, .15f) * t.Fade(.6f);
        Strokes.Glow(canvas, sway, y, 62, Ghost.Edge, .6f * alpha);
        Sparks.Draw(canvas, Marks.Drop, sway, y, 2.7f, MathF.Cos(t * 9) * 14, Ghost.Main.Faded(alpha));
        foreach (int eye in new[] { -1, 1 }) canvas.DrawOval(sway + eye * 9, y + 8, 4, 6, Pens.Fill(Colors.Ink.Faded(alpha)));
        Sparks.Rise(canvas, 0, 0, t * .8f, 5, 4, 110, 220, 1 * alpha, Ghost with { Spark = Marks.Spark });
    }

    static void Defeat(SKCanvas canvas, float t)
    {
        var smoke = new Tint(Colors.Hex(0xB8A8D0), Colors.Hex(0x7A6A9A), Colors.Hex(0x4A3A6A), Marks.Skull);
        for (int i = 0; i < 6; i++)
        {
            float own = t.Part(i * .07f, i * .07f + .6f);
            if (own is > 0 and < 1) Fires.Blast(canvas, (Strokes.Noise(3, i) - .5f) * 200, -40 - i * 46, own, 64, i * 5, smoke);
        }
        Strokes.Ring(canvas, 0, 0, 150 * Ease.OutCubic(t), 36 * Ease.OutCubic(t), 12 * (1 - t), smoke, t.Fade(.4f));
    }
}
