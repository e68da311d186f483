namespace Tarnwick.Game.Features.MiniGames;

/// <summary>It gets darker for a moment after a wrong tap. The notes stay bright.</summary>
sealed class RhythmDusk : Node
{
    const float Seconds = .5f, Darkest = .55f;

    float _left;

    public RhythmDusk() => Fills = true;

    public void Fall() => _left = Seconds;

    protected override void OnFrame()
    {
        if (_left <= 0) return;
        _left -= Scene.Clock.RealDelta;
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_left > 0) canvas.DrawRect(Bounds, Pens.Fill(Colors.Hex(0x140A30, (byte)(255 * Darkest * _left / Seconds))));
    }
}
