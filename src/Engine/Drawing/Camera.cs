namespace Tarnwick.Engine;

/// <summary>Looks at what it holds: zoomed towards a point, shaken, blurred, faded to a colour.</summary>
public sealed class Camera : Node
{
    /// <summary>A blurred picture is small and refreshed this often a second: live blurs are costly.</summary>
    const double BlurredPerSecond = 20;
    const float BlurredSize = .25f, MostBlur = 7;

    SKImage? _blurred;
    double _blurredAt = double.MinValue;

    /// <summary>How much closer it looks, and the point of its box that stays in place.</summary>
    public float Zoom
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    } = 1;

    public SKPoint Towards { get; set; }

    /// <summary>The zoom that a change is on its way to; pictures are made for it.</summary>
    public float SettledZoom { get; set; } = 1;

    /// <summary>0 is sharp, 1 is as blurred as it gets.</summary>
    public float Blur { get; set; }

    /// <summary>The blurred picture stays as it is: hardly any of it is seen.</summary>
    public bool Rests { get; set; }

    /// <summary>Covers the picture; its alpha says how much.</summary>
    public SKColor Veil { get; set; }

    public override float Density => base.Density * SettledZoom;

    public Tween BlurTo(float blur, float seconds) => this.Change(seconds, Ease.Linear, () =>
    {
        float from = Blur;
        return t => Blur = from + (blur - from) * t;
    });

    public Tween VeilTo(SKColor veil, float seconds) => this.Change(seconds, Ease.Linear, () =>
    {
        var from = Veil.Alpha == 0 ? veil.WithAlpha(0) : Veil;
        return t => Veil = Colors.Mix(from, veil, t);
    });

    protected override void DrawKids(SKCanvas canvas)
    {
        if (Blur > .01f) DrawBlurred(canvas);
        else DrawSharp(canvas);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Veil.Alpha > 0) canvas.DrawRect(Bounds, Pens.Fill(Veil));
    }

    protected override void OnHidden() => DropBlurred();

    protected override void OnResized() => DropBlurred();

    void DrawSharp(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(Towards.X, Towards.Y);
        canvas.Scale(Zoom);
        canvas.Translate(-Towards.X, -Towards.Y);
        base.DrawKids(canvas);
        canvas.Restore();
    }

    void DrawBlurred(SKCanvas canvas)
    {
        if (_blurred is null || !Rests && Scene.Clock.RealTime - _blurredAt >= 1 / BlurredPerSecond) MakeBlurred();
        canvas.DrawImage(_blurred, Bounds, new SKSamplingOptions(SKFilterMode.Linear));
    }

    void MakeBlurred()
    {
        DropBlurred();
        _blurredAt = Scene.Clock.RealTime;
        using var sharp = TakePicture();
        using var soft = SKSurface.Create(InfoFor(BlurredSize * base.Density));
        using var filter = SKImageFilter.CreateBlur(MostBlur * Blur, MostBlur * Blur, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = filter };
        soft.Canvas.DrawImage(sharp, SKRect.Create(soft.Canvas.DeviceClipBounds.Size), new SKSamplingOptions(SKFilterMode.Linear), paint);
        _blurred = soft.Snapshot();
    }

    /// <summary>At the size of the screen, for which all pictures are there; for a smaller one they would be painted anew.</summary>
    SKImage TakePicture()
    {
        using var whole = SKSurface.Create(InfoFor(base.Density));
        whole.Canvas.Scale(base.Density);
        DrawSharp(whole.Canvas);
        return whole.Snapshot();
    }

    SKImageInfo InfoFor(float density) =>
        new(Math.Max(1, (int)(Size.Width * density)), Math.Max(1, (int)(Size.Height * density)), SKColorType.Bgra8888, SKAlphaType.Premul);

    void DropBlurred()
    {
        _blurred?.Dispose();
        _blurred = null;
    }
}
