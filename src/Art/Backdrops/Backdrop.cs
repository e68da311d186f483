using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>
/// Five layers, each 1920 wide and seamless, that move at their own speed. Nothing here has an outline:
/// outlines belong to what the player watches.
/// </summary>
public static class Backdrop
{
    public const float Width = 1920, Height = 1080, Horizon = 610;

    public static void Draw(SKCanvas canvas, Biome biome, float walked = 0)
    {
        var ink = new Ink(canvas) { Line = 0, Relief = 5 };
        Sky(ink, biome);
        Scroll(canvas, walked * .05f, () => Far(ink, biome));
        Haze(canvas, biome);
        Scroll(canvas, walked * .2f, () => Middle(ink, biome));
        Scroll(canvas, walked * .5f, () => Near(ink, biome));
        Scroll(canvas, walked, () => Ground(ink, biome));
    }

    static void Scroll(SKCanvas canvas, float by, Action layer)
    {
        float shift = by % Width;
        for (float x = -shift; x < Width; x += Width)
        {
            canvas.Save();
            canvas.Translate(x, 0);
            layer();
            canvas.Restore();
        }
    }

    static void Sky(Ink ink, Biome biome)
    {
        SKColor[] colors = [Colors.Hex(biome.SkyTop), Colors.Hex(biome.SkyMiddle), Colors.Hex(biome.SkyLow)];
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Horizon + 20), colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        ink.Canvas.DrawRect(0, 0, Width, Height, paint);
        var light = Colors.Hex(biome.Light);
        if (biome.Stars) Stars(ink);
        if (biome.SunSize > 0)
        {
            ink.Glow(biome.Sun.X, biome.Sun.Y, biome.SunSize * 4.5f, light.WithAlpha(150));
            ink.Dot(biome.Sun.X, biome.Sun.Y, biome.SunSize, biome.SunSize, light);
        }
        if (biome.Clouds) Clouds(ink, light);
    }

    static void Stars(Ink ink)
    {
        var dice = new Random(5);
        for (int i = 0; i < 110; i++)
        {
            float size = .8f + dice.NextSingle() * 2.2f;
            ink.Dot(dice.Next(1920), dice.Next(460), size, size, SKColors.White.WithAlpha((byte)dice.Next(70, 230)));
        }
    }

    static void Clouds(Ink ink, SKColor light)
    {
        SKPoint[] places = [new(250, 190), new(760, 120), new(1120, 300), new(1660, 170)];
        foreach (var place in places)
        {
            var soft = Colors.Mix(light, SKColors.White, .5f).WithAlpha(190);
            ink.At(place.X, place.Y, 0, 1, () => ink.Shape("M-118,24 C-150,24 -150,-18 -112,-18 C-106,-52 -58,-56 -44,-34 C-30,-74 36,-70 42,-26 C64,-44 102,-28 96,-4 C128,-4 130,24 104,24Z", soft));
        }
    }

    static void Far(Ink ink, Biome biome)
    {
        var color = Colors.Hex(biome.Far);
        for (int i = 0; i < 6; i++) Place(ink, 130 + i * 330, Horizon + 20, .9f + i * 5 % 3 * .24f, biome.FarProp, color);
        Place(ink, 1010, Horizon + 12, 1.3f, biome.Landmark, color);
        Hills(ink, Horizon - 22, 16, 2, color);
    }

    static void Haze(SKCanvas canvas, Biome biome)
    {
        var low = Colors.Hex(biome.SkyLow);
        canvas.DrawRect(0, Horizon - 260, Width, 320, Pens.Ramp(low.WithAlpha(0), low.WithAlpha(170), Horizon - 260, Horizon + 40));
    }

    static void Middle(Ink ink, Biome biome)
    {
        var color = Colors.Hex(biome.Middle);
        var dice = new Random(11);
        for (int i = 0; i < 17; i++)
        {
            float x = 50 + i * 113 + dice.Next(40), scale = .62f + dice.NextSingle() * .35f;
            Place(ink, x, Horizon + 30, scale, biome.MiddleProp, color);
        }
        Hills(ink, Horizon + 4, 14, 3, color.Shaded(.06f));
    }

    static void Near(Ink ink, Biome biome)
    {
        var color = Colors.Hex(biome.Near);
        int[] places = [40, 230, 470, 1450, 1640, 1850];
        for (int i = 0; i < places.Length; i++) Place(ink, places[i], Horizon + 66, 1.15f + i * 3 % 4 * .18f, biome.NearProp, color);
        Hills(ink, Horizon + 44, 10, 5, color.Shaded(.08f));
    }

    static void Ground(Ink ink, Biome biome)
    {
        SKColor grass = Colors.Hex(biome.Ground), road = Colors.Hex(biome.Road);
        Hills(ink, Horizon + 74, 4, 4, grass);
        Hills(ink, Horizon + 126, 5, 3, road.Shaded(.22f));
        Hills(ink, Horizon + 133, 5, 3, road);
        Hills(ink, Horizon + 262, 6, 2, grass.Shaded(.16f));
        Hills(ink, Horizon + 272, 6, 2, grass);
        var dice = new Random(3);
        var pebble = road.Shaded(.2f).WithAlpha(120);
        for (int i = 0; i < 34; i++)
            ink.Dot(dice.Next(1920), Horizon + 156 + dice.Next(94), 6 + dice.Next(12), 3 + dice.Next(4), pebble);
        for (int i = 0; i < 26; i++)
        {
            float y = i % 2 == 0 ? Horizon + 112 : Horizon + 290 + dice.Next(40);
            Place(ink, 20 + i * 73 + dice.Next(64), y + dice.Next(8), i % 2 == 0 ? .7f : .8f + dice.NextSingle() * .4f, biome.Detail, grass);
        }
    }

    static void Place(Ink ink, float x, float y, float scale, Prop prop, SKColor color) => ink.At(x, y, 0, scale, () => prop(ink, color));

    /// <summary>A rolling edge that fits itself at both ends of the layer.</summary>
    static void Hills(Ink ink, float y, float height, int waves, SKColor color)
    {
        var builder = new SKPathBuilder();
        builder.MoveTo(0, Height);
        for (float x = 0; x <= Width; x += 16)
        {
            float angle = x / Width * MathF.Tau;
            builder.LineTo(x, y + height * MathF.Sin(angle * waves) + height * .5f * MathF.Sin(angle * (waves * 2 + 1) + 1));
        }
        builder.LineTo(Width, Height);
        builder.Close();
        using var path = builder.Detach();
        ink.Canvas.DrawPath(path, Pens.Ramp(color.Lit(.12f), color.Shaded(.22f), y - height, y + 260));
    }
}
