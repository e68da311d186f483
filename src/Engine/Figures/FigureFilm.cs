namespace Tarnwick.Engine;

/// <summary>
/// A movement baked into a few still pictures. Where many small figures move at once, a copy of a finished picture
/// is far cheaper than turning parts.
/// </summary>
public static class FigureFilm
{
    public static void Paint(SKCanvas canvas, Figure figure, string motion, float seconds) =>
        Paint(canvas, figure.Model, figure.Motions.GetValueOrDefault(motion), seconds);

    /// <summary>Without a movement all parts are where they were drawn.</summary>
    public static void Paint(SKCanvas canvas, FigureModel model, Motion? motion, float seconds = 0)
    {
        var poses = new PartPose[model.Parts.Count];
        Array.Fill(poses, PartPose.Rest);
        motion?.Invoke(seconds, poses);
        for (int i = 0; i < poses.Length; i++)
        {
            var part = model.Parts[i];
            if (poses[i].Variant < 0 || poses[i].Variant >= part.Variants.Length) continue;
            canvas.Save();
            canvas.Concat(FigurePlaces.Of(model, poses, i));
            part.Variants[poses[i].Variant].Paint(canvas);
            canvas.Restore();
        }
    }
}
