namespace Tarnwick.Art.Illustrations;

/// <summary>Where chest and head are when she leans and tilts her head.</summary>
static class Frames
{
    public const float HeadScale = .94f;

    static readonly SKPoint Waist = new(0, -520), Nape = new(0, -690), HeadCentre = new(2, -778);

    public static SKMatrix Chest(Stance stance) => Lifted(stance).PreConcat(SKMatrix.CreateRotationDegrees(stance.Lean, Waist.X, Waist.Y));

    /// <summary>The hips answer the chest: what leans left above leans right below.</summary>
    public static SKMatrix Hips(Stance stance) =>
        Lifted(stance).PreConcat(SKMatrix.CreateRotationDegrees(-stance.Lean * .9f, Waist.X, Waist.Y));

    static SKMatrix Lifted(Stance stance) => SKMatrix.CreateTranslation(0, -stance.Rise);

    public static SKMatrix Head(Stance stance) => Chest(stance)
        .PreConcat(SKMatrix.CreateRotationDegrees(stance.Tilt, Nape.X, Nape.Y))
        .PreConcat(SKMatrix.CreateTranslation(HeadCentre.X, HeadCentre.Y))
        .PreConcat(SKMatrix.CreateScale(HeadScale, HeadScale));

    public static void In(this SKCanvas canvas, SKMatrix frame, Action draw)
    {
        canvas.Save();
        canvas.Concat(frame);
        draw();
        canvas.Restore();
    }
}
