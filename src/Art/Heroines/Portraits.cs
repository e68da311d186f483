using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Pictures of a heroine for frames and tiles: her face, her bust, her small figure.</summary>
static class Portraits
{
    /// <summary>Head and collar for a round or square frame. Tall hats make the head a little smaller instead of being cut.</summary>
    public static Picture Face(HeroineLook look) => Picture.Around(200, 200, canvas =>
    {
        float top = HeadgearArt.Height(look.Headgear), scale = 186 / (top + 128);
        HeadAndShoulders(canvas, look, new(0, -93 + top * scale), scale);
    });

    /// <summary>A wide strip for a cut-in.</summary>
    public static Picture Bust(HeroineLook look) => Picture.Around(480, 240, canvas =>
    {
        float top = HeadgearArt.Height(look.Headgear), scale = 226 / (top + 150);
        HeadAndShoulders(canvas, look, new(0, -112 + top * scale), scale);
    });

    /// <summary>The whole small figure, as close as it fits a tile.</summary>
    public static Picture Small(HeroineLook look, int number) => Picture.Around(300, 340, canvas =>
    {
        float top = Math.Max(170, HeadgearArt.Height(look.Headgear)) + 228, scale = 322 / top;
        canvas.Translate(0, 160);
        canvas.Scale(scale);
        FigureFilm.Paint(canvas, HeroinePictures.Living(number), "idle", .6f);
    });

    static void HeadAndShoulders(SKCanvas canvas, HeroineLook look, SKPoint centre, float scale)
    {
        var team = TeamPalette.For(look);
        var ink = HeroineModel.Pen(canvas);
        ink.At(centre.X, centre.Y, 0, scale, () =>
        {
            HeroineModel.BehindHead(ink, look, team);
            ink.At(0, 228, 0, 1, () => Outfit.Draw(ink, look, team));
            HeroineModel.FrontOfHead(ink, look, team, Lids.Open);
        });
    }
}
