using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>A paper lantern with its goal. It swings in the evening wind, and flares up when it is lit.</summary>
public sealed class Lantern : Node
{
    public const float Tall = 124;

    const float Wide = 190, SwingDegrees = 2, SwingSeconds = 3.4f, FlareSeconds = .3f, OutSeconds = .1f, Spill = 100;
    const string Body = "M-58,22 C-104,30 -104,92 -58,100 L58,100 C104,92 104,30 58,22Z";

    readonly Painting _paper;
    readonly Label _goal = new Label(Style.TitleLight, Align.Center) { Name = "goal", Plain = true }.Pinned(.5f, .52f);
    readonly float _own;
    bool _burns;

    /// <param name="number">Each swings at its own time.</param>
    public Lantern(int number)
    {
        _own = number * 1.7f;
        (Width, Height) = (Wide, Tall);
        _paper = Add(new Painting(Paint, Spill) { Fills = true, Pivot = new(.5f, 0) });
        Add(_goal);
    }

    public string Goal { set => _goal.Text = value; }

    public bool IsLit { get; private set; }

    /// <param name="after">It goes out so much later.</param>
    public void Show(bool isLit, float after = 0)
    {
        if (IsLit == isLit) return;
        IsLit = isLit;
        if (!IsLive)
        {
            Burn(isLit);
            return;
        }
        _paper.KillTweens();
        if (isLit)
        {
            Burn(true);
            _paper.ScaleTo(1.12f, FlareSeconds / 2).Then(() => _paper.ScaleTo(1, FlareSeconds / 2));
        }
        else
            _paper.ScaleTo(.94f, OutSeconds).After(after).Then(() =>
            {
                Burn(false);
                _paper.ScaleTo(1, OutSeconds);
            });
    }

    void Burn(bool on)
    {
        _burns = on;
        _paper.PaintAnew();
    }

    protected override void OnFrame() => _paper.Rotation = SwingDegrees * MathF.Sin((float)Scene.Clock.RealTime * MathF.Tau / SwingSeconds + _own);

    void Paint(Ink ink, SKSize size) => ink.At(size.Width / 2, 0, 0, 1, () =>
    {
        var paper = _burns ? Colors.Mix(Style.Alert, Style.Honey, .3f) : Colors.Mix(Style.Plum, Style.Violet, .3f);
        if (_burns) ink.Glow(0, 60, 150, Style.Honey.WithAlpha(190));
        ink.Stroke("M0,0 L0,24", Style.PlumDeep, 5);
        ink.Shape(Body, paper);
        if (_burns) Light(ink);
        ink.Stroke("M-34,24 C-58,44 -58,78 -34,98 M34,24 C58,44 58,78 34,98", paper.Shaded(.4f).WithAlpha(120), 3);
        ink.Shape("M-62,14 L62,14 L62,26 L-62,26Z M-62,96 L62,96 L62,108 L-62,108Z", _burns ? Style.Honey : paper.Lit(.25f));
    });

    static void Light(Ink ink)
    {
        using var body = SKPath.ParseSvgPathData(Body);
        ink.Canvas.DrawPath(body, Pens.Glow(Style.StarLit.WithAlpha(220), 0, 62, 84));
    }
}
