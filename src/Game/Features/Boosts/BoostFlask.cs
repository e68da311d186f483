using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boosts;

/// <summary>A round flask. Closed it waits; once open, its potion bubbles and sinks as the time passes.</summary>
sealed class BoostFlask : Node
{
    const float Wide = 160, Tall = 206, Top = -44, Bottom = 84, Middle = Tall / 2 + 8, Heart = 24, Orbit = 53, Steps = 60, BubbleSeconds = 2.6f;

    const string Glass = "M-19,-84 L19,-84 L19,-44 C58,-32 76,4 64,42 C54,72 26,86 0,86 C-26,86 -54,72 -64,42 C-76,4 -58,-32 -19,-44Z";

    /// <summary>They rise along the glass, left and right of the picture.</summary>
    static readonly (int Side, float Size, float Begins)[] Bubbles = [(-1, 12, 0), (1, 15, .35f), (-1, 9, .55f), (1, 10, .8f)];

    static readonly SKColor Cork = Colors.Hex(0xC98F5E), Clear = Colors.Hex(0xF4FBFF);

    readonly BoostLook _look;
    readonly Painting _flask;
    readonly Panel[] _bubbles;
    float _level = -1;
    bool _isOpen;

    public BoostFlask(BoostLook look)
    {
        _look = look;
        (Width, Height) = (Wide, Tall);
        _flask = new Painting(Paint, 6) { Fills = true };
        var bubble = new Surface(Style.White.WithAlpha(230), Style.White.WithAlpha(150), 0);
        _bubbles = [.. Bubbles.Select(one => new Panel(bubble with { Radius = one.Size / 2 }) { Width = one.Size, Height = one.Size, Pin = new(0, 0) })];
        Content = [_flask, .. _bubbles, new IconView(look.Icon, 66) { Pin = new(.5f, .5f, 0, 30) }];
    }

    /// <param name="level">From 0 to 1.</param>
    public void Show(float level, bool isOpen)
    {
        // its surface moves by less than a pixel a second
        level = MathF.Ceiling(level * Steps) / Steps;
        if (level == _level && isOpen == _isOpen) return;
        (_level, _isOpen) = (level, isOpen);
        _flask.PaintAnew();
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < _bubbles.Length; i++)
        {
            var (side, size, begins) = Bubbles[i];
            float way = (float)((Scene.Clock.RealTime / BubbleSeconds + begins) % 1), angle = MathF.PI * (.85f - .7f * way);
            float y = Heart - Orbit * MathF.Cos(angle);
            _bubbles[i].Active = _isOpen && y > Surface + size;
            _bubbles[i].ShiftX = Wide / 2 + side * Orbit * MathF.Sin(angle) - size / 2;
            _bubbles[i].ShiftY = Middle + y - size / 2;
        }
    }

    float Surface => Bottom - _level * (Bottom - Top);

    void Paint(Ink ink, SKSize size) => ink.At(size.Width / 2, Middle, 0, 1, () =>
    {
        if (!_isOpen) ink.Shape("M-14,-104 L14,-104 L13,-76 L-13,-76Z", Cork);
        ink.Shape(Glass, Clear);
        using var inside = SKPath.ParseSvgPathData(Glass);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(inside, antialias: true);
        if (_level > 0)
        {
            ink.Canvas.DrawRect(new(-80, Surface, 80, 100), Pens.Ramp(_look.Color.Lit(.3f), _look.Color, Surface, Bottom));
            ink.Dot(0, Surface, 70, 7, _look.Color.Lit(.55f));
        }
        ink.Canvas.Restore();
        ink.Stroke("M-50,30 C-56,4 -44,-18 -26,-28", Style.White.WithAlpha(190), 8);
        ink.Wire("M-22,-84 L22,-84", Clear, 8);
        ink.Dot(0, Heart, 42, 42, Style.White.WithAlpha(215));
    });
}
