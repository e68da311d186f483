using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>
/// The light over a value that was rolled just now: a white flash; a good one keeps a bright rim with sparks for a moment.
/// While values roll on and on it flashes less than three times a second: more would hurt some eyes.
/// </summary>
sealed class RollLight : Node
{
    const float Rise = .05f, Fall = .1f, Stay = .6f, Fade = .15f, BetweenFlashes = .4f, Around = 34;

    /// <summary>A small star of light, 30 wide.</summary>
    internal const string Spark = "M0,-15 L4.5,-4.5 L15,0 L4.5,4.5 L0,15 L-4.5,4.5 L-15,0 L-4.5,-4.5Z";

    static readonly (float Across, float Down, float Size)[] Sparks = [(0, .64f, .8f), (.4f, -.02f, .9f), (.72f, 1, .7f), (1, .04f, 1.1f)];

    float _seconds = float.PositiveInfinity;
    bool _isGood;

    bool IsOver => _seconds >= (_isGood ? Stay : BetweenFlashes);

    public void Play(bool isGood)
    {
        _isGood = isGood;
        if (_seconds >= BetweenFlashes) _seconds = 0;
    }

    protected override void OnFrame()
    {
        if (IsOver) return;
        _seconds += Scene.Clock.RealDelta;
        Repaint();
    }

    protected override void OnHidden() => _seconds = float.PositiveInfinity;

    protected override void Draw(SKCanvas canvas)
    {
        if (IsOver) return;
        if (_isGood && Rim is { } rim) Blit.Draw(canvas, rim, Density, Math.Min(1, (Stay - _seconds) / Fade));
        float white = _seconds < Rise ? _seconds / Rise : 1 - (_seconds - Rise) / Fall;
        if (white > 0) canvas.DrawRoundRect(Bounds, 16, 16, Pens.Fill(Style.White.Faded(white)));
    }

    /// <summary>All places of one size share it.</summary>
    PictureShelf.Finished? Rim
    {
        get
        {
            var size = Size;
            var rim = new Picture(SKRect.Inflate(Bounds, Around, Around), SKPoint.Empty, canvas => PaintRim(canvas, size));
            return Scene.Pictures.Get($"roll light {size.Width}x{size.Height}", rim, Density);
        }
    }

    static void PaintRim(SKCanvas canvas, SKSize size)
    {
        var box = SKRect.Create(size);
        var glow = Pens.Blur(Style.Honey.Lit(.45f), 8);
        canvas.Save();
        using (var inside = new SKRoundRect(box, 18)) canvas.ClipRoundRect(inside, SKClipOperation.Difference, antialias: true);
        canvas.DrawRoundRect(SKRect.Inflate(box, 8, 8), 24, 24, glow);
        canvas.Restore();
        canvas.DrawRoundRect(SKRect.Inflate(box, -1, -1), 17, 17, Pens.Stroke(Style.White, 5));
        var ink = new Ink(canvas) { Line = 2, Relief = 0 };
        foreach (var (across, down, scale) in Sparks) ink.At(across * size.Width, down * size.Height, 0, scale, () => ink.Shape(Spark, Style.Glare));
    }
}
