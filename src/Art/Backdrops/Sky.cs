/*
 * Paints the sky of one tile in layers, straight onto the canvas, so a later call covers an
 * earlier one. The colours and the seed come with the constructor, and the random numbers come
 * from one shared generator: the same seed gives the same sky only if the same methods are called
 * in the same order. The tile is meant to repeat sideways. Large shapes therefore go through
 * Everywhere, and wavy edges use functions that end where they began.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>Paints what hangs in the sky of one tile.</summary>
public sealed partial class Sky(Ink ink, SKColor middle, SKColor low, SKColor light, int seed)
{
    public const float Width = 2560, Horizon = 620;

    /// <summary>
    /// Shared with the cloud methods. One draw more or less in a method changes what later methods
    /// paint.
    /// </summary>
    readonly Random _dice = new(seed);

    /// <summary>
    /// The light colour mixed with white, for discs, sparkles and clouds; not the Lit(amount)
    /// method that colours have.
    /// </summary>
    SKColor Lit => Colors.Mix(light, SKColors.White, .55f);

    public void Stars()
    {
        for (int i = 0; i < 150; i++)
        {
            float size = .8f + _dice.NextSingle() * 2.1f, y = _dice.Next(470);
            // Stars fade towards the horizon: alpha is 230 at y 0 and 89 at y 469.
            ink.Dot(_dice.Next((int)Width), y, size, size, SKColors.White.WithAlpha((byte)(230 - y * .3f)));
        }
        for (int i = 0; i < 9; i++) Sparkle(_dice.Next((int)Width), _dice.Next(340), 7 + _dice.Next(8));
    }

    void Sparkle(float x, float y, float size)
    {
        float waist = size * .16f, left = x - waist, right = x + waist, above = y - waist, below = y + waist;
        ink.Patch(
            $"M{x},{y - size} L{right},{above} L{x + size},{y} L{right},{below} L{x},{y + size} L{left},{below} L{x - size},{y} L{left},{above}Z",
            Lit.WithAlpha(210));
    }

    public void Sun(float x, float y, float size)
    {
        // Sun and moon are drawn once, without a copy at the other end, so x should keep the wide
        // glow away from both ends or the seam cuts it.
        ink.Glow(x, y, size * 5, light.WithAlpha(120));
        ink.Glow(x, y, size * 2.2f, light.WithAlpha(170));
        ink.Dot(x, y, size, size, Lit);
    }

    public void Moon(float x, float y, float size)
    {
        ink.Glow(x, y, size * 4, light.WithAlpha(90));
        ink.Dot(x, y, size, size, Lit);
        // The three craters stay within about .72 of the radius, so none crosses the edge of the
        // disc.
        var crater = Colors.Mix(Lit, low, .35f);
        ink.Dot(x - size * .3f, y - size * .2f, size * .22f, size * .2f, crater);
        ink.Dot(x + size * .32f, y + size * .3f, size * .28f, size * .25f, crater);
        ink.Dot(x + size * .25f, y - size * .45f, size * .12f, size * .11f, crater);
    }

    public void Rain()
    {
        for (int i = 0; i < 260; i++)
        {
            float x = _dice.Next((int)Width), y = 130 + _dice.Next(470), length = 18 + _dice.Next(34);
            // The drops slant left by .24 of their length: one of 50 ends 12 further left.
            ink.Stroke($"M{x},{y} L{x - length * .24f},{y + length}", SKColors.White.WithAlpha((byte)_dice.Next(40, 100)), 2);
        }
    }

    /// <summary>Curtains of light: each is brightest near its hem and fades to both sides.</summary>
    public void Aurora()
    {
        SKColor[] colors = [Colors.Hex(0x7CF5D4), Colors.Hex(0xF59AE8), Colors.Hex(0x8AB8FF)];
        const float Step = 8;
        for (int band = 0; band < 3; band++)
            for (float x = 0; x < Width; x += Step)
            {
                float place = x / Width;
                // The factors of place (3, 8, 13 and 41) are whole numbers, so each wave completes
                // full turns over the tile and both ends meet. A broken factor would show a step
                // at the seam. Tall stays between 60 and 200, so a ray never turns over.
                float hem = 170 + band * 78 + 40 * MathF.Sin((place * 3 + band * .3f) * MathF.Tau) + 14 * MathF.Sin((place * 8 + band) * MathF.Tau);
                float tall = 130 + 46 * MathF.Sin((place * 13 + band * .37f) * MathF.Tau) + 24 * MathF.Sin((place * 41 + band) * MathF.Tau);
                Ray(x, Step, hem - tall, hem, colors[band]);
            }
    }

    void Ray(float x, float width, float top, float hem, SKColor color)
    {
        SKColor[] colors = [color.WithAlpha(0), color.WithAlpha(92), color.WithAlpha(0)];
        // The gradient runs 30 past the hem and peaks at .74 of its length. For a ray 130 tall
        // that is 118 of 160, about 12 above the hem.
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, hem + 30), colors, [0, .74f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        ink.Canvas.DrawRect(x, top, width, hem + 30 - top, paint);
    }

    /// <summary>Light that falls in shafts from above.</summary>
    public void Shafts(SKColor color, int count = 9)
    {
        SKColor[] colors = [color.WithAlpha(0), color.WithAlpha(90), color.WithAlpha(0)];
        for (int i = 0; i < count; i++)
        {
            float width = 40 + _dice.Next(90), lean = 120 + _dice.Next(90), deep = 420 + _dice.Next(200);
            // Each shaft has its own slot, Width / count wide, and starts within the first .6 of
            // it, which spreads them without an even rhythm.
            Everywhere((i + _dice.NextSingle() * .6f) * Width / count, x =>
            {
                using var shaft = SKPath.ParseSvgPathData($"M{x},0 L{x + width},0 L{x + width * 1.8f - lean},{deep} L{x - lean},{deep}Z");
                using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, deep), colors, [0, .2f, 1], SKShaderTileMode.Clamp);
                // Here light is a paint and hides the constructor's colour of that name.
                using var light = new SKPaint { Shader = shader, IsAntialias = true };
                ink.Canvas.DrawPath(shaft, light);
            });
        }
    }

    /// <summary>Rock or leaves that close the view above.</summary>
    public void Ceiling(Ridge ridge, float depth, SKColor color)
    {
        // The back layer reads the ridge .37 further on, so its outline does not follow the front
        // one. With depth 200, a ridge value of 1 gives 200 behind and 138 in front; 0 gives 70
        // and 14.
        using var back = Edge(x => depth * (.35f + .65f * ridge((x + .37f) % 1)), toTop: true);
        ink.Canvas.DrawPath(back, Pens.Ramp(color.Lit(.05f), color.Lit(.24f), 0, depth));
        using var front = Edge(x => depth * .62f * ridge(x) + 14, toTop: true);
        ink.Canvas.DrawPath(front, Pens.Ramp(color.Shaded(.35f), color, 0, depth * .7f));
    }

    /// <summary>Twigs that hang into the view from above.</summary>
    public void Canopy(SKColor color)
    {
        for (int row = 0; row < 3; row++)
        {
            var leaf = row == 0 ? color.Lit(.14f) : color.Shaded(row * .18f - .1f);
            // The back row hangs lowest, at 104; the next two end at 70 and 36 and are darker, so
            // each leaves the one behind it in view.
            float hem = 104 - row * 34;
            ink.Canvas.DrawRect(0, 0, Width, hem * .5f, Pens.Fill(leaf));
            for (int i = 0; i < 190; i++)
            {
                float place = (i + _dice.NextSingle() * .8f) / 190, size = .8f + _dice.NextSingle() * .7f, lean = _dice.Next(-64, 65);
                float y = hem * (.5f + .5f * MathF.Sin((place * 5 + row * .3f) * MathF.Tau) * MathF.Sin((place * 3 + .1f) * MathF.Tau)) - 6;
                var tone = i % 3 == 0 ? leaf.Lit(.1f) : leaf;
                Everywhere(place * Width, x => ink.At(x, y, lean, size, () => ink.Patch("M0,-34 C22,-16 20,16 0,44 C-20,16 -22,-16 0,-34Z", tone)));
            }
        }
    }

    /// <summary>Small lights or flakes in the air.</summary>
    public void Motes(SKColor color, int count, float size, float top = 60)
    {
        for (int i = 0; i < count; i++)
        {
            float x = _dice.Next((int)Width), y = top + _dice.NextSingle() * (Horizon - top), r = size * (.5f + _dice.NextSingle());
            ink.Dot(x, y, r, r, color.WithAlpha((byte)_dice.Next(110, 230)));
        }
    }

    /// <summary>Draws something that hangs in the sky a few times.</summary>
    public void Scatter(Prop prop, int count, SKColor color, float top, float bottom, float scale)
    {
        for (int i = 0; i < count; i++)
        {
            float y = top + (bottom - top) * _dice.NextSingle(), size = scale * (.6f + .7f * _dice.NextSingle());
            // The place falls between .2 and .8 of a slot, so neighbours keep at least .4 of a
            // slot between them.
            Everywhere((i + .2f + _dice.NextSingle() * .6f) * Width / count, x => ink.At(x, y, 0, size, () => prop(ink, color)));
        }
    }

    /// <summary>What crosses an end of the tile appears at the other end too.</summary>
    static void Everywhere(float x, Action<float> draw)
    {
        // With x 100 the shape is drawn again at 2660, with x 2000 at -560. A shape that reaches
        // further than 620 from x is cut at the seam. Random values must be drawn before the
        // action, as it can run twice and both copies have to match.
        draw(x);
        if (x < 620) draw(x + Width);
        if (x > Width - 620) draw(x - Width);
    }

    static SKPath Edge(Func<float, float> height, bool toTop)
    {
        var builder = new SKPathBuilder();
        builder.MoveTo(0, toTop ? 0 : Horizon);
        // The remainder turns x = Width back into place 0, so the last points repeat the first
        // ones and the outline fits the next tile. The caller has to dispose of the path.
        for (float x = 0; x <= Width + 8; x += 8) builder.LineTo(x, height(x / Width % 1));
        builder.LineTo(Width + 8, toTop ? 0 : Horizon);
        builder.Close();
        return builder.Detach();
    }
}
