using Tarnwick.Art.Tower;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SoulTower;

/// <summary>The light that holds the fog back. Where it ends, the fog looks out.</summary>
public sealed class LightGauge : Node
{
    const float Thickness = 30, FaceSize = 56, Pulse = .08f, PulsesPerSecond = 2.5f;

    static readonly Surface Clear = new(SKColors.Transparent, SKColors.Transparent, 15);

    readonly FogEdge _edge = new();
    readonly Gauge _light = new(Clear, Looks.Bar(Style.Honey)) { Fills = true };
    readonly Sprite _face = new() { Width = FaceSize, Height = FaceSize, X = -FaceSize / 2, Y = (Thickness - FaceSize) / 2 };

    public LightGauge()
    {
        Height = Thickness;
        Add(new Painting(PaintFog) { Fills = true });
        Add(_light);
        Add(_face);
    }

    public void Show(float share)
    {
        double now = Scene.Clock.Time;
        _edge.Follow(share, now);
        _light.Fill = Math.Clamp(_edge.Share, 0, 1);
        _face.Picture = FogPictures.Small[(int)_edge.Mood];
        _face.ShiftX = Size.Width * _light.Fill;
        _face.ShiftY = _edge.IsNear ? MathF.Sin((float)now * PulsesPerSecond * MathF.Tau) * Pulse * FaceSize : 0;
    }

    static void PaintFog(Art.Hand.Ink ink, SKSize size)
    {
        using var groove = new SKRoundRect(SKRect.Create(size), size.Height / 2);
        ink.Canvas.DrawRoundRect(groove, Pens.Fill(Style.PlumDeep));
        groove.Deflate(3, 3);
        ink.Canvas.ClipRoundRect(groove, antialias: true);
        ink.Canvas.DrawPaint(Pens.Fill(Style.Violet.Shaded(.7f)));
        for (float x = 0; x < size.Width; x += 38) ink.Dot(x, size.Height * .75f, 18, 18, Style.Violet.Shaded(.35f));
    }
}
