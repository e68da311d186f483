namespace Tarnwick.Game.UI;

/// <summary>A ring of dots of which the brightest runs around.</summary>
public sealed class Spinner : Node
{
    const int Dots = 8;
    const float SecondsARound = .9f;

    protected override void OnFrame() => Repaint();

    protected override void Draw(SKCanvas canvas)
    {
        float radius = Size.Width / 2, head = (float)(Scene.Clock.RealTime / SecondsARound % 1) * Dots;
        for (int i = 0; i < Dots; i++)
        {
            float behind = (head - i + Dots) % Dots / Dots, angle = MathF.Tau * i / Dots - MathF.PI / 2;
            float x = radius + MathF.Cos(angle) * radius * .76f, y = radius + MathF.Sin(angle) * radius * .76f;
            canvas.DrawCircle(x, y, radius * (.2f - .1f * behind), Pens.Fill(Style.Honey.Faded(1 - .8f * behind)));
        }
    }
}
