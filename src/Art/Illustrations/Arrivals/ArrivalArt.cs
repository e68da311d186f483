/*
 * Makes three pictures for the arrival of a heroine: the scene behind her, the ground before her
 * feet, and the sign that falls to where she appears. Each public method wraps a painter in a
 * Picture with its own box. The scene is built up in layers, from her home through dusk, stars and
 * light to the shade under her name, and each layer relies on those beneath it. Scattered things
 * take their places from Chance, fed with a counter, a position or the heroine's number.
 */
using Tarnwick.Art.Effects;
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>
/// What a new heroine arrives in: her home at dusk under her team's light, with beams and a circle of signs for the highest
/// rank. It stands still; only she moves in it. Each picture is painted for the size of one canvas.
/// </summary>
public static class ArrivalArt
{
    /// <summary>Where she stands, as a share of the width; her name has the rest.</summary>
    public const float Across = .63f;

    /// <summary>
    /// Heart is a share of the height, where the light has its centre. Circle and GroundHeight are
    /// lengths in canvas units and don't grow with the canvas.
    /// </summary>
    const float Heart = .46f, Circle = 432, GroundHeight = 190;

    /// <summary>All that lies behind her.</summary>
    public static Picture Behind(int heroine, SKSize size) => new(SKRect.Create(size), SKPoint.Empty, canvas => PaintBehind(canvas, heroine, size));

    /// <summary>What lies before her feet, at the lower edge.</summary>
    public static Picture Ground(int heroine, SKSize size) =>
        new(new(0, -GroundHeight, size.Width, 0), new(0, -size.Height), canvas => PaintGround(canvas, HeroineBook.All[heroine], heroine, size.Width));

    /// <summary>The sign that comes down to where she appears.</summary>
    public static Picture Sign(int heroine) =>
        new(new(-70, -170, 270, 70), SKPoint.Empty, canvas => PaintFalling(new Ink(canvas) { Line = 3, Relief = 5 }, HeroineBook.All[heroine].Team, 0, 0, 1));

    /// <summary>
    /// The order is that of depth. The dusk must follow the home to tint it, the beams need a
    /// finished ground to blend with, and the shade comes last so that it darkens whatever lies
    /// under the name.
    /// </summary>
    static void PaintBehind(SKCanvas canvas, int heroine, SKSize size)
    {
        var look = HeroineBook.All[heroine];
        float x = size.Width * Across, y = size.Height * Heart;
        var ink = new Ink(canvas) { Line = 3, Relief = 5 };
        PaintHome(canvas, look, heroine, size);
        PaintDusk(canvas, ArrivalLight.Of(look.Team), size);
        // The second argument of Chance keeps the uses apart: 1 across, 2 down, 3 size, 4
        // strength. The power of 1.3 draws the stars upwards: a Chance of .5 gives about .41, or
        // .28 of the height, with a size of 1.9 and an alpha of 155.
        for (int i = 0; i < 170; i++)
        {
            float dot = .8f + Chance(i, 3) * 2.2f;
            float across = Chance(i, 1) * size.Width, down = size.Height * .7f * MathF.Pow(Chance(i, 2), 1.3f);
            ink.Dot(across, down, dot, dot, SKColors.White.WithAlpha((byte)(80 + 150 * Chance(i, 4))));
        }
        var light = RankLight.Colour(look.Rank).Lit(.45f);
        // A wide faint glow first, then a narrower, lighter and stronger one over it, so that the
        // light gathers at the centre.
        ink.Glow(x, y, 640, light.WithAlpha(120));
        ink.Glow(x, y, 380, light.Lit(.5f).WithAlpha(150));
        if (look.Rank == Rank.UR)
        {
            PaintBeams(canvas, x, y, size);
            PaintCircle(ink, look.Team, x, y);
        }
        // A rank of value n gets 1 + 2n signs. Steps of .37 with the whole part dropped spread
        // them over the width: .13, .50, .87, .24 and so on.
        for (int i = 0; i < 1 + 2 * (int)look.Rank; i++)
            PaintFalling(ink, look.Team, (i * .37f + .13f) % 1 * size.Width, 50 + Chance(i, heroine) * size.Height * .3f, .6f + Chance(heroine, i) * .7f);
        PaintShade(canvas, size);
    }

    static void PaintHome(SKCanvas canvas, HeroineLook look, int heroine, SKSize size)
    {
        // Takes the larger of two scales, so that the land fills the canvas both sideways and
        // upwards. Across is over one half, so x is the longer side beside her; Box.Right is used
        // as the reach for it. Box.Top lies above the origin and is negative, hence the minus.
        float x = size.Width * Across, zoom = MathF.Max(x / HomeArt.Box.Right, size.Height / -HomeArt.Box.Top);
        canvas.Save();
        // Clips before the move and the zoom, while the coordinates are still those of the canvas.
        canvas.ClipRect(SKRect.Create(size));
        canvas.Translate(x, size.Height);
        canvas.Scale(zoom);
        HomeArt.Land(canvas, look, heroine);
        canvas.Restore();
    }

    static void PaintDusk(SKCanvas canvas, ArrivalLight light, SKSize size)
    {
        // Sky must hold four colours, one for each stop, or the gradient can't be made.
        using var dusk = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), light.Sky, [0, .4f, .74f, 1], SKShaderTileMode.Clamp), IsDither = true,
        };
        canvas.DrawRect(SKRect.Create(size), dusk);
    }

    static void PaintBeams(SKCanvas canvas, float x, float y, SKSize size)
    {
        // The rays are gathered in a layer, and the soft light is applied when Restore lays that
        // layer on the scene. Painted one by one, they would not blend as a whole.
        using var soft = new SKPaint { BlendMode = SKBlendMode.SoftLight };
        canvas.SaveLayer(SKRect.Create(size), soft);
        canvas.Translate(x, y);
        canvas.Scale(2.2f);
        canvas.RotateDegrees(7);
        // The second pass over the same rays makes them stronger.
        RankLight.Rays(canvas, Rank.UR);
        RankLight.Rays(canvas, Rank.UR);
        canvas.Restore();
    }

    static void PaintCircle(Ink ink, Team team, float x, float y)
    {
        var gold = Colors.Hex(0xFFE9A8, 150);
        // Rings at 398 and 466, so that the signs on the circle of 432 run midway between them.
        foreach (float away in (float[])[-34, 34]) ink.Canvas.DrawCircle(x, y, Circle + away, Pens.Stroke(gold, 3));
        for (int i = 0; i < 16; i++)
        {
            // Sixteen places 22.5 degrees apart, beginning at the right. The even ones carry a
            // sign and the odd ones a glint, eight of each.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 16);
            if (i % 2 == 0) ink.At(x + Circle * cos, y + Circle * sin, 0, .85f, () => ArrivalSign.Draw(ink, team));
            else ink.Glint(x + Circle * cos, y + Circle * sin, 13.2f, Colors.Hex(0xFFF3C8, 225));
        }
        for (int i = 0; i < 34; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * Chance(i, 21));
            // The distance starts at 330; a Chance of .5 gives 510. Heights are multiplied by .86,
            // which flattens the cloud of glints a little.
            float away = 330 + 360 * Chance(i, 22);
            ink.Glint(x + away * cos, y + away * sin * .86f, 6.6f + 17.6f * Chance(i, 23), Colors.Hex(0xFFF3C0, 235));
        }
    }

    /// <summary>
    /// The sign is at 0,0 and its tail runs to the upper right as far as 250 and -150. The box in
    /// Sign leaves 20 beyond that, so a longer tail needs a larger box.
    /// </summary>
    static void PaintFalling(Ink ink, Team team, float x, float y, float size) => ink.At(x, y, 0, size, () =>
    {
        using var path = SKPath.ParseSvgPathData("M-8,-12 L230,-150 L250,-140 L10,14Z");
        SKColor[] fading = [Colors.Hex(0xFFF4D0, 200), Colors.Hex(0xFFF4D0, 70), Colors.Hex(0xFFF4D0, 0)];
        // Ends at 240,-145, the middle of the tail's far edge, so that it has faded out exactly
        // there.
        using var shine = SKShader.CreateLinearGradient(new(0, 0), new(240, -145), fading, SKShaderTileMode.Clamp);
        using var tail = new SKPaint { Shader = shine, IsAntialias = true };
        // The tail goes first, so that the glow and the sign cover its blunt lower end.
        ink.Canvas.DrawPath(path, tail);
        ink.Glow(0, 0, 60, Colors.Hex(0xFFF0B0, 170));
        ArrivalSign.Draw(ink, team);
    });

    /// <summary>Her name is read on it.</summary>
    static void PaintShade(SKCanvas canvas, SKSize size)
    {
        var night = Colors.Hex(0x1A0E3E);
        // The night is gone at 900, which is also where the rectangle ends, so no edge shows.
        // Halfway, at 450, about half of the 165 is left.
        using var fade = SKShader.CreateLinearGradient(new(0, 0), new(900, 0), [night.WithAlpha(165), night.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var shade = new SKPaint { Shader = fade };
        canvas.DrawRect(0, 0, 900, size.Height, shade);
    }

    /// <summary>
    /// Here y 0 is the lower edge and negative values go up. The fallen signs are painted between
    /// the two rows of puffs, so that the near row can cover their feet.
    /// </summary>
    static void PaintGround(SKCanvas canvas, HeroineLook look, int heroine, float width)
    {
        var light = ArrivalLight.Of(look.Team);
        var ink = new Ink(canvas) { Line = 2.6f, Relief = 4 };
        // PaintPuffs uses its seed and the two numbers after it, so 3 and 8 keep the rows from
        // sharing any.
        PaintPuffs(canvas, width, -88, heroine + 3, light.Far, light.FarDeep, 60);
        for (int i = 0; i < 4; i++) PaintFallen(ink, look.Team, width * (.1f + .25f * i + .12f * Chance(heroine, i)), -92, .9f + .5f * Chance(heroine, i + 4));
        PaintPuffs(canvas, width, -30, heroine + 8, light.Near, light.NearDeep, 76);
    }

    /// <summary>Clouds, bushes or foam, by their colours.</summary>
    static void PaintPuffs(SKCanvas canvas, float width, float top, int seed, SKColor light, SKColor deep, float size)
    {
        var builder = new SKPathBuilder();
        builder.AddRect(new(-200, top + 20, width + 200, 200));
        // A step is size times .5 to which Chance adds: with size 60 and a Chance of .5 it is 57.
        // It must stay above zero, or the loop would not end.
        for (float x = -60; x < width + 100; x += size * (.5f + .9f * Chance((int)x, seed + 2)))
            builder.AddCircle(x, top + 26 - 12 * Chance((int)x, seed + 1), size * (.4f + .95f * Chance((int)x, seed)));
        // Circles and rectangle overlap; winding fills them as one mass, where the even-odd rule
        // would cut holes.
        builder.FillType = SKPathFillType.Winding;
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Ramp(light, deep, top - size, 60));
        canvas.Save();
        // The same path is painted again 13 lower and darker, clipped to its first place. What
        // stays uncovered is a light rim along the upper edges.
        canvas.ClipPath(path, antialias: true);
        canvas.Translate(0, 13);
        canvas.DrawPath(path, Pens.Ramp(Colors.Mix(light, deep, .28f), deep, top - size, 60));
        canvas.Restore();
    }

    static void PaintFallen(Ink ink, Team team, float x, float y, float size)
    {
        ink.Glow(x, y, 90 * size, Colors.Hex(0xFFF0A8, 170));
        // The tilt follows from the place: the rest of x by 30, less 15, lies from -15 to just
        // under 15. For x 250 it is 10 - 15 = -5.
        ink.At(x, y, x % 30 - 15, size, () => ArrivalSign.Draw(ink, team));
    }

    static float Chance(int number, int row) => Strokes.Noise(row, number);
}
