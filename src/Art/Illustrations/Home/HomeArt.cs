using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Her place, out of focus behind her, in the light of her rank. The coordinates are those of her large picture.</summary>
static class HomeArt
{
    /// <summary>As large as a wide window needs it; who shows less of it keeps its middle.</summary>
    internal static readonly SKRect Box = new(-900, -1130, 900, 130);

    /// <summary>The land is painted at this share of the pixels, which makes it soft.</summary>
    const float Soft = .5f;

    /// <summary>How much of the land's own height is seen, and how far aside of her its landmark stands.</summary>
    const float Seen = 900, Aside = 290;

    const float Heart = -640;

    public static void Draw(SKCanvas canvas, HeroineLook look, int index)
    {
        Land(canvas, look, index);
        var light = RankLight.Colour(look.Rank);
        canvas.DrawRect(Box, Pens.Ramp(light.Lit(.5f).WithAlpha(70), light.WithAlpha(0), Box.Top, -120));
        new Ink(canvas).Glow(0, Heart, 470, SKColors.White.WithAlpha(look.Rank == Rank.UR ? (byte)150 : (byte)110));
        if (look.Rank >= Rank.SR) Rays(canvas, look.Rank);
        Vignette(canvas);
    }

    internal static void Land(SKCanvas canvas, HeroineLook look, int index)
    {
        var (land, hour) = HomeBook.Of(look, index);
        var place = new LayerPainter(land, hour, index, 0).Make();
        float scale = Box.Height / Seen, wide = Box.Width / scale, pixels = MathF.Abs(canvas.TotalMatrix.ScaleX) * Soft;
        float from = LayerPainter.LandmarkX(index) - wide / 2 + (index % 2 == 0 ? Aside : -Aside) / scale;
        using var surface = SKSurface.Create(new SKImageInfo((int)(Box.Width * pixels) + 1, (int)(Box.Height * pixels) + 1));
        surface.Canvas.Clear(place.Above);
        surface.Canvas.Scale(pixels * scale);
        // who is in the air sees her land from higher up
        surface.Canvas.Translate(-Math.Clamp(from, 0, Backdrop.Width - wide), new Sitter(look, index).Stance.IsAloft ? 46 : -20);
        place.Draw(surface.Canvas, 0);
        using var image = surface.Snapshot();
        var room = SKRect.Create(Box.Left, Box.Top, image.Width / pixels, image.Height / pixels);
        canvas.DrawImage(image, room, new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    static void Rays(SKCanvas canvas, Rank rank)
    {
        canvas.Save();
        canvas.ClipRect(Box);
        canvas.Translate(0, Heart);
        canvas.RotateDegrees(7);
        using var light = new SKPaint { Color = SKColors.White.WithAlpha(rank == Rank.UR ? (byte)165 : (byte)110), BlendMode = SKBlendMode.Overlay };
        canvas.SaveLayer(light);
        canvas.Scale(1.7f);
        RankLight.Rays(canvas, rank);
        canvas.Restore();
        canvas.Restore();
    }

    static void Vignette(SKCanvas canvas)
    {
        SKColor night = Colors.Hex(0x2C1848, 120), clear = night.WithAlpha(0);
        using var shader = SKShader.CreateRadialGradient(new(0, -600), 1080, [clear, clear, night], [0, .54f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(Box, paint);
    }
}
