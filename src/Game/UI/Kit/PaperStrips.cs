namespace Tarnwick.Game.UI;

/// <summary>Strips of coloured paper that fall once, for a record. They leave the middle free for what stands there.</summary>
public sealed class PaperStrips : Node
{
    const int Count = 90;
    const float Seconds = 3.2f, Spread = 1.4f, Length = 26, Breadth = 11, TurnsASecond = 260;

    static readonly SKColor[] Colours = [Style.Honey, Style.Coral, Style.Sky, Style.Mint, Style.Violet, Style.StarLit];

    readonly float _free;
    readonly Strip[] _strips = new Strip[Count];
    float _time = float.MaxValue;

    /// <param name="Across">As a share of the room at both sides.</param>
    readonly record struct Strip(float Across, float From, float Turn);

    /// <param name="free">The width in the middle where none falls.</param>
    public PaperStrips(float free)
    {
        _free = free;
        Fills = true;
    }

    public void Fall()
    {
        _time = 0;
        var dice = Random.Shared;
        for (int i = 0; i < Count; i++) _strips[i] = new(dice.NextSingle(), dice.NextSingle() * Spread, dice.NextSingle() * 360);
    }

    protected override void OnHidden() => _time = float.MaxValue;

    protected override void OnFrame()
    {
        if (_time > Seconds + Spread) return;
        _time += Scene.Clock.RealDelta;
        Parent?.Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_time > Seconds + Spread) return;
        for (int i = 0; i < Count; i++)
        {
            float age = (_time - _strips[i].From) / Seconds;
            if (age is > 0 and < 1) Draw(canvas, _strips[i], age, Colours[i % Colours.Length]);
        }
    }

    void Draw(SKCanvas canvas, in Strip strip, float age, SKColor colour)
    {
        float room = Size.Width - _free, x = strip.Across * room + (strip.Across > .5f ? _free : 0);
        canvas.Save();
        canvas.Translate(x + 30 * MathF.Sin(age * 9 + strip.Turn), age * Size.Height);
        canvas.RotateDegrees(strip.Turn + age * TurnsASecond);
        float breadth = Breadth * MathF.Abs(MathF.Cos(age * 12 + strip.Turn));
        canvas.DrawRect(-Length / 2, -breadth / 2, Length, breadth, Pens.Fill(colour));
        canvas.Restore();
    }
}
