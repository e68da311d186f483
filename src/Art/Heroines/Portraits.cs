namespace Tarnwick.Art.Heroines;

/// <summary>Pictures of a heroine for frames and tiles: her face, a strip for a cut-in, her small figure.</summary>
static class Portraits
{
    const float FrameRadius = 98, Collar = 124;

    /// <summary>Head and collar for a round frame. Large hats make the head a little smaller instead of being cut.</summary>
    public static Picture Face(HeroineLook look) => Picture.Around(200, 200, canvas =>
    {
        float scale = RoundFit(HeadgearArt.Breadth(look), HeadgearArt.Height(look));
        var team = TeamPalette.For(look);
        var ink = HeroineModel.Pen(canvas);
        ink.At(0, FrameRadius - Collar * scale, 0, scale, () =>
        {
            HeroineModel.BehindHead(ink, look, team);
            ink.At(0, 228, 0, 1, () => Outfit.Draw(ink, look, team));
            HeroineModel.FrontOfHead(ink, look, team, Lids.Open);
        });
    });

    /// <summary>The scale at which the collar touches the frame below and a point so far aside and above touches it too.</summary>
    static float RoundFit(float aside, float above)
    {
        float height = above + Collar;
        return 2 * FrameRadius * height / (aside * aside + height * height);
    }

    /// <summary>Shows her from the hat to the belt, with her weapon raised.</summary>
    public static Picture Strip(HeroineLook look, int number) => Picture.Around(480, 240, canvas =>
    {
        float top = HeadgearArt.Height(look), scale = 232 / (top + 142);
        canvas.Translate(-20, -114 + (top + 228) * scale);
        canvas.Scale(scale);
        FigureFilm.Paint(canvas, HeroinePictures.Living(number), "pose", .6f);
    });

    /// <summary>The whole small figure, as close as it fits a tile.</summary>
    public static Picture Small(HeroineLook look, int number) => Picture.Around(350, 340, canvas =>
    {
        float top = Math.Max(170, HeadgearArt.Height(look)) + 228, scale = 322 / top;
        canvas.Translate(0, 160);
        canvas.Scale(scale);
        FigureFilm.Paint(canvas, HeroinePictures.Living(number), "idle", .6f);
    });
}
