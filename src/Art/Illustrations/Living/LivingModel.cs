namespace Tarnwick.Art.Illustrations;

/// <summary>Cuts a large heroine into the layers that move on their own.</summary>
static class LivingModel
{
    public static FigureModel Of(Sitter she) => new(IllustrationPictures.Box, [.. FullBody.Layers(she).Select(layer => Part(she, layer))]);

    static FigurePart Part(Sitter she, Layer layer) => new(layer.Name, layer.Parent, layer.Joint, layer.Name switch
    {
        "eyes" => [.. Enum.GetValues<Moment>().Select(moment => Piece(she, ink => FullBody.Eyes(ink, she, Moments.Face(she, moment))))],
        "mouth" => [.. Enum.GetValues<Lips>().Select(lips => Piece(she, ink => FullBody.Mouth(ink, she, Moments.Mouth(she, lips))))],
        _ => [new(IllustrationPictures.Box, SKPoint.Empty, canvas => FullBody.Draw(canvas, she.Look, layer))],
    });

    static Picture Piece(Sitter she, Action<Hand.Ink> draw)
    {
        var head = SKMatrix.CreateScale(she.Height, she.Height).PreConcat(Frames.Head(she.Stance));
        return new(head.MapRect(new(-95, -60, 95, 95)), SKPoint.Empty, canvas => canvas.In(head, () => draw(FullBody.Pen(canvas))));
    }
}
