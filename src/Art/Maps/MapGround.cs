/*
 * Paints the lowest layer of a map: sea, whale, island, reef and road, each over the one before.
 * Only the island, reef and road go into a layer that MapLight.Grade recolours when it is
 * restored; sea, whale and the last glow keep their colours as given. Waves and ground spots draw
 * from one random sequence, so a changed count or order in one moves what is scattered after it.
 * MiddleOf also serves MapThings, which keeps the growth centred on the ground painted here.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Maps;

/// <summary>The sea, the island in it, its lands and the road.</summary>
sealed class MapGround(MapShape shape)
{
    /// <summary>On wide or tall screens there is more sea around the map.</summary>
    public const float Beyond = 190;

    const int Waves = 190, Spots = 26, Cracks = 9, CliffHeight = 34;

    /// <summary>The order in which their grounds lie over each other.</summary>
    static readonly int[] Layers = [3, 8, 7, 1, 0, 2, 9, 6, 4];

    static readonly SKColor Cliff = Colors.Hex(0xB87850), Meadow = Colors.Hex(0x9AD465);

    /// <summary>
    /// Seeded by the map, so a new object repeats the same picture; a second Paint on one object
    /// goes on in the sequence and scatters differently.
    /// </summary>
    readonly Random _dice = new(shape.Map * 7 + 3);
    readonly MapLight _light = MapLight.All[shape.Map];

    public void Paint(SKCanvas canvas)
    {
        var ink = new Ink(canvas) { Line = 0, Relief = 3 };
        PaintSea(ink);
        PaintWhale(ink);
        using var grade = MapLight.Grade(shape.Map);
        using var light = new SKPaint { ColorFilter = grade };
        canvas.SaveLayer(light);
        PaintIsland(ink);
        PaintReef(canvas);
        PaintRoad(canvas);
        canvas.Restore();
        ink.Glow(260, -60, 900, Colors.Hex(_light.Sky, _light.Strength));
    }

    void PaintSea(Ink ink)
    {
        const float Width = MapShape.Width, Height = MapShape.Height;
        SKColor[] colors = [Colors.Hex(_light.SeaFar), Colors.Hex(_light.Sea), Colors.Hex(_light.SeaNear)];
        using var shader = SKShader.CreateLinearGradient(new(0, -40), new(0, Height + 40), colors, [0, .34f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        ink.Canvas.DrawRect(-Beyond, -Beyond, Width + 2 * Beyond, Height + 2 * Beyond, paint);
        for (int i = 0; i < Waves; i++)
        {
            float x = -Beyond + _dice.NextSingle() * (Width + 2 * Beyond), y = -60 + _dice.NextSingle() * (Height + 120);
            // Waves grow towards the viewer: 9 to 16 at y = -60, nearly 25 to 32 at y = 900.
            float size = 9 + (y + 60) / 60 + _dice.Next(8);
            ink.Stroke($"M{x - size},{y} Q{x - size / 2},{y - size * .4f} {x},{y} T{x + size},{y}", Colors.Hex(_light.Foam, (byte)(50 + _dice.Next(70))), 2.6f);
        }
    }

    void PaintWhale(Ink ink)
    {
        // On the last map the bend lifts the whale to about 43, so Max brings it back down to 46.
        var place = shape.Bend(new(1096, 60));
        ink.At(place.X, Math.Max(46, place.Y), -4, .82f, () =>
        {
            var hand = new Ink(ink.Canvas) { Line = 2.6f, Relief = 4 };
            SKColor skin = Colors.Mix(Colors.Hex(0x8A5E9C), Colors.Hex(_light.SeaNear), .3f), foam = Colors.Hex(_light.Foam, 220);
            hand.Shape("M-52,20 C-58,-18 -14,-34 18,-20 C38,-12 46,2 58,4 C66,-2 66,-14 58,-22 C70,-24 80,-18 82,-10 C90,-16 102,-16 108,-8 C98,-4 88,2 80,12 C74,20 66,22 58,22Z", skin);
            hand.Patch("M-50,12 C-30,20 0,20 30,16 L40,22 L-52,22Z", Colors.Hex(0xF6D2C8));
            hand.Dot(-32, 0, 3.4f, 4.4f, Colors.Ink);
            hand.Stroke("M-12,-36 C-12,-48 -20,-54 -28,-52 M-12,-36 C-12,-50 -4,-56 4,-52", foam, 5);
            hand.Stroke("M-76,24 Q-64,16 -52,24 T-28,24 T-4,24 T20,24 T44,24 T68,24 T92,24", foam, 4);
        });
    }

    /// <summary>A slab with foam at its foot, a cliff and a beach.</summary>
    void PaintIsland(Ink ink)
    {
        var canvas = ink.Canvas;
        Lowered(canvas, CliffHeight, Pens.Stroke(Colors.Hex(0xFFF0D8, 70), 46));
        Lowered(canvas, CliffHeight, Pens.Stroke(Colors.Hex(0xFFF6E6, 170), 20));
        // Eighteen copies of the coast are stacked from the foot up, each hiding most of the one
        // below: 34 and 32 leave the dark rim, 30 to 20 the shaded part, 18 to 0 the plain cliff.
        for (int i = CliffHeight; i >= 0; i -= 2)
            Lowered(canvas, i, Pens.Fill(i > 30 ? Ink.Outline(Cliff) : i > 18 ? Cliff.Shaded(.32f) : Cliff));
        canvas.DrawPath(shape.Shore, Pens.Stroke(Ink.Outline(Cliff), 9));
        canvas.DrawPath(shape.Shore, Pens.Ramp(Colors.Hex(0xFFE6B4), Colors.Hex(0xF6CF90), 80, 790));
        canvas.Save();
        canvas.ClipPath(shape.Shore, antialias: true);
        // Transform changes a path in place, so it gets a copy; shape.Shore is still needed by the
        // road and by MapThings.
        using var inland = new SKPath(shape.Shore);
        // The fixed point (920, 380) lies above the middle, so the beach is wider in the south: a
        // coast at y = 800 moves up by 21, one at y = 90 down by 14.5.
        inland.Transform(SKMatrix.CreateScale(.976f, .95f, MapShape.Width / 2, MapShape.Height / 2 - 40));
        canvas.DrawPath(inland, Pens.Fill(Meadow));
        canvas.ClipPath(inland, antialias: true);
        foreach (int land in Layers) PaintLand(ink, land);
        canvas.Restore();
    }

    void Lowered(SKCanvas canvas, float by, SKPaint paint)
    {
        canvas.Save();
        canvas.Translate(0, by);
        canvas.DrawPath(shape.Shore, paint);
        canvas.Restore();
    }

    void PaintLand(Ink ink, int land)
    {
        var (middle, size, color) = (MiddleOf(shape, land), MapLand.All[land].Size, MapLand.Ground(land));
        using var ground = Blob(middle, 176 * size, land);
        ink.Canvas.DrawPath(ground, Pens.Stroke(color.Lit(.3f), 9));
        // The ramp reaches 130 * size up and down because the blob's half height is about 176 *
        // .72, or 127, times size.
        ink.Canvas.DrawPath(ground, Pens.Ramp(color.Lit(.12f), color.Shaded(.06f), middle.Y - 130 * size, middle.Y + 130 * size));
        ink.Canvas.Save();
        ink.Canvas.ClipPath(ground, antialias: true);
        for (int i = 0; i < Spots; i++)
        {
            float x = middle.X + (_dice.NextSingle() - .5f) * 350 * size, y = middle.Y + (_dice.NextSingle() - .5f) * 250 * size, wide = 16 + _dice.Next(30);
            ink.Dot(x, y, wide, wide * .3f, i % 2 == 0 ? color.Lit(.28f).WithAlpha(110) : color.Shaded(.16f).WithAlpha(90));
        }
        if (land == 4) PaintLava(ink, middle);
        ink.Canvas.Restore();
    }

    static void PaintLava(Ink ink, SKPoint middle)
    {
        const string Crack = "M-70,4 L-44,-8 L-28,2 L-4,-6 L14,8 L40,2 L66,12 M-28,2 L-36,20 L-26,30";
        // The remainder scatters the cracks without the dice: i = 2 lies 134 - 60 = 74 below the
        // middle, while i = 3 wraps round to 31 - 60, so 29 above it.
        for (int i = 0; i < Cracks; i++)
            ink.At(middle.X - 150 + i * 41, middle.Y + i * 67 % 170 - 60, i * 40, .5f, () =>
            {
                ink.Stroke(Crack, Colors.Hex(0xFF6A30, 120), 15);
                ink.Stroke(Crack, Colors.Hex(0xFFC060), 5);
            });
    }

    /// <summary>The sixth land lies in the bay: a sandbank between corals.</summary>
    void PaintReef(SKCanvas canvas)
    {
        var place = shape.Places[5];
        using var shoal = Blob(place + new SKSize(0, 4), 150, 5);
        canvas.DrawPath(shoal, Pens.Fill(Colors.Hex(0x7CE0DC, 190)));
        using var bank = Blob(place + new SKSize(0, 6), 92, 8);
        canvas.DrawPath(bank, Pens.Stroke(Colors.Hex(0xFFFFFF, 170), 10));
        canvas.DrawPath(bank, Pens.Ramp(Colors.Hex(0xFFF0CC), Colors.Hex(0xF2D49C), place.Y - 60, place.Y + 70));
    }

    /// <summary>Over water it is a bridge of planks.</summary>
    void PaintRoad(SKCanvas canvas)
    {
        canvas.Save();
        // This clip keeps what lies outside the shore and the later one what lies inside, so
        // bridge and road meet exactly at the coast.
        canvas.ClipPath(shape.Shore, SKClipOperation.Difference, true);
        // The dark line is 6 wider than the planks, so it shows 3 on either side and through the
        // gaps between them.
        canvas.DrawPath(shape.Way, Pens.Stroke(Ink.Outline(Colors.Hex(0xB87A4C)), 29));
        MapSteps.Plank(canvas, shape.Way, Colors.Hex(0xE0A46A), 23);
        canvas.Restore();
        canvas.Save();
        canvas.ClipPath(shape.Shore, antialias: true);
        canvas.DrawPath(shape.Way, Pens.Stroke(Colors.Hex(0x7A4A58, 120), 25));
        canvas.DrawPath(shape.Way, Pens.Stroke(Colors.Hex(0xFFF0CE), 18));
        canvas.DrawPath(shape.Way, Pens.Stroke(Colors.Hex(0xF3D6A2), 10));
        canvas.Restore();
    }

    internal static SKPoint MiddleOf(MapShape shape, int land) => shape.Places[land] + new SKSize(MapLand.All[land].Dx, MapLand.All[land].Dy);

    /// <summary>
    /// Sixteen points on a flattened circle, joined by Smooth. The sines keep the reach between .85
    /// and 1.15 of the radius, and their whole multiples 3 and 5 let the outline close. For radius
    /// 100, seed 0 and i = 4 the reach is 100 * (1 - .08 + .07) = 99, so the point lies 71.3 below
    /// the middle. The caller disposes the path.
    /// </summary>
    static SKPath Blob(SKPoint middle, float radius, int seed)
    {
        const int Corners = 16;
        return MapShape.Smooth([.. Enumerable.Range(0, Corners).Select(static i => MathF.Tau * i / Corners).Select(angle =>
        {
            float reach = radius * (1 + .08f * MathF.Sin(3 * angle + seed * 1.7f) + .07f * MathF.Sin(5 * angle + seed * 2.3f));
            return middle + new SKSize(reach * MathF.Cos(angle), reach * .72f * MathF.Sin(angle));
        })], closed: true);
    }
}
