namespace Tarnwick.Art.Effects;

/// <summary>Fire and smoke: many round shapes that run together, since each colour is laid over all of them at once.</summary>
static class Fires
{
    const string Tongue = "M0,-17 C4,-8 10,-3 10,5 A10,9 0 0,1 -10,5 C-10,-3 -4,-8 0,-17Z";

    /// <summary>Tongues of fire in a row on the ground; they loop.</summary>
    public static void Burn(SKCanvas canvas, float x, float ground, float t, int count, float width, float height, Tint tint, float alpha = 1)
    {
        using var tongue = SKPath.ParseSvgPathData(Tongue);
        foreach (var (part, color) in Layers(tint, alpha))
            for (int i = 0; i < count; i++)
            {
                float place = count == 1 ? 0 : i / (count - 1f) * 2 - 1;
                float tall = height * (1.15f - .5f * place * place) * (.72f + .28f * MathF.Sin((t * 2 + i * .37f) * MathF.Tau)) * part;
                float wide = width / count * 1.15f * part;
                canvas.Save();
                canvas.Translate(x + place * width / 2, ground + MathF.Sqrt(1 - place * place) * 14);
                canvas.Skew(MathF.Sin((t + i * .21f) * MathF.Tau) * .16f, 0);
                canvas.Scale(wide / 12, tall / 26);
                canvas.Translate(0, -12);
                canvas.DrawPath(tongue, Pens.Fill(color));
                canvas.Restore();
            }
    }

    /// <summary>A ball of fire that swells and comes apart.</summary>
    public static void Blast(SKCanvas canvas, float x, float y, float t, float radius, int seed, Tint tint)
    {
        float grow = Ease.OutCubic(t.Part(0, .6f)), left = 1 - t.Part(.35f, 1);
        foreach (var (part, color) in Layers(tint, t.Fade(.7f)))
            for (int i = 0; i < 11; i++)
            {
                float angle = i * 2.4f + seed, away = radius * (.3f + .42f * part) * grow * MathF.Sqrt(i / 10f);
                float size = radius * (.26f + .2f * Strokes.Noise(seed, i)) * (.5f + .5f * grow) * left * (.25f + .75f * part);
                canvas.DrawCircle(x + MathF.Cos(angle) * away, y + MathF.Sin(angle) * away - radius * .3f * t, size, Pens.Fill(color));
            }
    }

    /// <summary>Dust that runs along the ground to both sides.</summary>
    public static void Dust(SKCanvas canvas, float x, float ground, float t, float reach, SKColor color)
    {
        for (int i = 0; i < 8; i++)
        {
            float side = i % 2 == 0 ? 1 : -1, away = reach * (.35f + i * .085f) * Ease.OutCubic(t), size = (15 - i) * (1 - t * .5f) * reach / 130;
            canvas.DrawOval(x + side * away, ground - size * .7f - 12 * t, size * 1.35f, size, Pens.Fill(color.Faded(t.Fade(.3f))));
        }
    }

    static (float Part, SKColor Color)[] Layers(Tint tint, float alpha) =>
        [(1, tint.Edge.Faded(.9f * alpha)), (.7f, tint.Main.Faded(alpha)), (.38f, tint.Heart.Faded(alpha))];
}
