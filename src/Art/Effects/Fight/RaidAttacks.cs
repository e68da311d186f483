using Tarnwick.Art.Icons;

namespace Tarnwick.Art.Effects;

/// <summary>The great attacks of the four raid bosses. 0,0 is the middle of what they fill.</summary>
static class RaidAttacks
{
    static readonly Tint
        Fire = Tint.Of(0xFFC84A, 0xF0482A, Marks.Drop), Dark = Tint.Of(0xC890FF, 0x4A2090, Marks.Moon),
        Grave = Tint.Of(0xC8FF9A, 0x2A9060, Marks.Skull), Ice = Tint.Of(0xC8F4FF, 0x4A98F0, Marks.Spark);

    public static IEnumerable<KeyValuePair<string, EffectFilm>> All =>
    [
        Attack("RedDragonEffect", 2, Breath), Attack("DarkDragonEffect", 2, Collapse), Attack("NecromancerEffect", 1.5f, Graves), Attack("IceEmpressEffect", 1.5f, Frost),
    ];

    static KeyValuePair<string, EffectFilm> Attack(string name, float seconds, Action<SKCanvas, float> paint) =>
        KeyValuePair.Create($"Prefabs/WorldRaid/{name}", EffectFilm.Around(seconds, 900, 560, paint));

    /// <summary>Fire from the right that rolls over the ground.</summary>
    static void Breath(SKCanvas canvas, float t)
    {
        for (int i = 0; i < 9; i++)
        {
            float own = t.Part(i * .05f, i * .05f + .5f), x = 340 - 82 * i;
            if (own is > 0 and < 1) Fires.Blast(canvas, x, 20 + i * 10, own, 66 + i * 7, i * 3, Fire);
        }
        float burn = t.Part(.3f, .5f) * t.Fade(.75f);
        if (burn > 0) Fires.Burn(canvas, -40, 215, t * 2, 13, 720, 180 * burn, Fire, burn);
        Sparks.Fly(canvas, 0, 160, t.Part(.2f, 1), 26, 3, 380, 1.8f, Fire, fall: 0, spread: 170, towards: -90);
    }

    static void Collapse(SKCanvas canvas, float t)
    {
        float draw = t.Part(0, .55f), burst = t.Part(.55f, 1);
        Strokes.Glow(canvas, 0, 0, 275 * draw, Dark.Edge, .9f * t.Fade(.7f));
        if (burst <= 0)
        {
            for (int arm = 0; arm < 8; arm++)
                Strokes.Crescent(canvas, 0, 0, 250 - 150 * draw - arm % 2 * 40, arm * 45 + draw * 500, arm * 45 + 60 + draw * 500, 40, Dark, draw.Part(0, .2f));
            canvas.DrawCircle(0, 0, 100 * draw, Pens.Fill(Colors.Hex(0x2A1048)));
        }
        else
        {
            Strokes.Burst(canvas, 0, 0, 270 * Ease.OutCubic(burst), 12, 20, Dark, burst.Fade(.35f));
            Strokes.Ring(canvas, 0, 0, 420 * burst, 260 * burst, 40 * (1 - burst), Dark, burst.Fade(.5f));
        }
        Sparks.Fly(canvas, 0, 0, burst, 26, 5, 400, 2, Dark);
    }

    static void Graves(SKCanvas canvas, float t)
    {
        Strokes.Circle(canvas, 0, 190, 380 * Ease.OutBack(t.Part(0, .25f)), t * 90, Grave, t.Fade(.8f), flat: .2f);
        for (int i = 0; i < 7; i++)
        {
            float own = t.Part(.12f + i * .05f, .62f + i * .05f), x = (i - 3) * 108;
            if (own is <= 0 or >= 1) continue;
            Strokes.Pillar(canvas, x, 190, 84 * own.Swell(), 330, Grave, .7f);
            float y = 160 - 320 * Ease.OutCubic(own), size = 4.4f * own.Swell();
            Sparks.Draw(canvas, Marks.Skull, x, y, size * 1.2f, 0, Grave.Edge);
            Sparks.Draw(canvas, Marks.Skull, x, y, size, 0, Grave.Heart);
            foreach (int side in new[] { -1, 1 }) canvas.DrawCircle(x + side * size * 4.6f, y - size, size * 2.6f, Pens.Fill(Grave.Edge));
        }
    }

    static void Frost(SKCanvas canvas, float t)
    {
        for (int i = 0; i < 12; i++)
        {
            float own = t.Part(i * .035f, i * .035f + .6f), x = 400 - i * 72;
            if (own is <= 0 or >= 1) continue;
            float tall = (220 + 130 * Strokes.Noise(4, i)) * Ease.OutBack(own.Part(0, .3f)) * (1 - own.Part(.82f, 1));
            Strokes.Lance(canvas, x, 230, tall, 96, -90 + (Strokes.Noise(5, i) - .5f) * 40, Ice, own.Fade(.75f));
        }
        for (int i = 0; i < 16; i++)
        {
            float way = (t + i * .13f) % 1;
            Sparks.Draw(canvas, Marks.Spark, 430 - 860 * way, -240 + 440 * Strokes.Noise(6, i) + 60 * way, 1.5f * t.Swell(), way * 200, Ice.Heart);
        }
    }
}
