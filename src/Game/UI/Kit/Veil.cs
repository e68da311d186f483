namespace Tarnwick.Game.UI;

/// <summary>The colour of a place, from behind the words on it to where its land is clear.</summary>
public sealed class Veil(SKColor colour, float reaches = .62f) : Control
{
    protected override void Paint(SKCanvas canvas)
    {
        using var paint = new SKPaint
        {
            IsDither = true,
            Shader = SKShader.CreateLinearGradient(default, new(Size.Width * reaches, 0), [colour.Faded(.86f), colour.Faded(.67f), colour.Faded(0)], [0, .45f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(Bounds, paint);
    }
}
