using System.Globalization;
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>Clay at first, then bronze, silver and gold by the steps taken. What it is for stands on it; a finished one has a laurel.</summary>
sealed class Medal : Node
{
    const int Silver = 3, Gold = 10;
    const float Radius = 27, Middle = 31, TurnSeconds = .2f;

    readonly Label _number = new(Style.NoteLight with { Color = Style.White, OutlineWidth = 3 }, Align.Center) { Plain = true, Pin = new(.5f, 1, 0, 2) };
    readonly Painting _disc;
    int _steps = -1;
    bool _isFinished;

    public Medal(string picture)
    {
        Width = 62;
        Height = 68;
        _disc = Add(new Painting(Paint, 4) { Fills = true, Line = 2.6f });
        Add(new IconView(picture, 38) { Pin = new(.5f, 0, 0, Middle - 19) });
        Add(_number);
    }

    public void Show(int steps, bool isFinished)
    {
        if (_steps == steps && _isFinished == isFinished) return;
        if (IsLive && steps > _steps && _steps >= 0) Turn();
        (_steps, _isFinished) = (steps, isFinished);
        _number.Text = steps > 0 ? steps.ToString(CultureInfo.InvariantCulture) : "";
        _disc.PaintAnew();
    }

    void Turn() => this.ScaleXTo(0, TurnSeconds, Ease.InQuad).Then(() => this.ScaleXTo(1, TurnSeconds, Ease.OutQuad));

    void Paint(Ink ink, SKSize size) => ink.At(size.Width / 2, Middle, 0, 1, () =>
    {
        if (_steps > 0) ink.Shape("M-18,8 L-21,37 L-12,31 L-4,37 L0,12 L4,37 L12,31 L21,37 L18,8Z", Style.Coral);
        ink.Oval(0, 0, Radius, Radius, Metal);
        ink.Dot(0, 0, 20, 20, Style.White.WithAlpha(150));
        if (_isFinished) PaintLaurel(ink);
    });

    SKColor Metal => _steps switch { <= 0 => Style.Clay, < Silver => Style.Bronze, < Gold => Style.Silver, _ => Style.Gold };

    static void PaintLaurel(Ink ink)
    {
        for (int leaf = 0; leaf < 5; leaf++)
            foreach (int side in new[] { -1, 1 })
            {
                float angle = (50 + leaf * 24) * side;
                var at = SKMatrix.CreateRotationDegrees(angle).MapPoint(0, Radius - 1);
                ink.At(at.X, at.Y, angle + 60 * side, 1, () => ink.Oval(0, 0, 3.2f, 7, Style.Mint));
            }
    }
}
