namespace Tarnwick.Game.UI;

/// <summary>The colour of a place, from behind the words on it to where its land is clear.</summary>
public sealed class Veil(SKColor colour, float reaches = .62f) : Control
{
    protected override void Paint(SKCanvas canvas)
    {
        SKColor[] colours = [colour.Faded(.86f), colour.Faded(.67f), colour.Faded(0)];
        Radiance.FillAcross(canvas, Bounds, Size.Width * reaches, colours, [0, .45f, 1]);
    }
}
