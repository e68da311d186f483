namespace Tarnwick.Art.Hand;

/// <summary>Wedges of light around a point, broad and narrow ones in turn.</summary>
public static class Beams
{
    /// <param name="broad">Half of a broad one, of the room that each has.</param>
    /// <param name="turned">Of the way from one to the next.</param>
    public static SKPath Around(SKPoint heart, float reach, int count, float broad, float narrow, float turned = 0)
    {
        using var builder = new SKPathBuilder();
        for (int i = 0; i < count; i++)
        {
            float angle = MathF.Tau * (i + turned) / count, half = MathF.Tau / count * (i % 2 == 0 ? broad : narrow);
            builder.MoveTo(heart);
            builder.LineTo(heart.X + reach * MathF.Cos(angle - half), heart.Y + reach * MathF.Sin(angle - half));
            builder.LineTo(heart.X + reach * MathF.Cos(angle + half), heart.Y + reach * MathF.Sin(angle + half));
            builder.Close();
        }
        return builder.Detach();
    }
}
