namespace Tarnwick.Game.UI;

/// <summary>The colour of a place, from behind the words on it to where its land is clear.</summary>
public sealed class Veil(SKColor colour, float reaches = .62f) : Control
{
    protected override void Paint(SKCanvas canvas)
    {
        SKColor[] colours = [colour.Faded(.86f), colour.Faded(.67f), colour.Faded(0)];
        using var shade = SKShader.CreateLinearGradient(default, new(Size.Width * reaches, 0), colours, [0, .45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = shade };
        canvas.DrawRect(Bounds, paint);
    }
}
