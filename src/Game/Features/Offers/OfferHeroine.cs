using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>The heroine whom an offer is about, larger than her frame. She laughs when she comes, and now and then.</summary>
sealed class OfferHeroine() : RoundedView(open: Sides.Left)
{
    const float Zoom = .94f, AboveHer = 8, LaughSeconds = 1.4f, LaughsEvery = 8;

    /// <summary>The size of the small picture that tells how tall she is with all that she wears.</summary>
    const float Gauge = .1f;

    readonly LivingFigure _she = new();
    FigureView? _greeted;
    float _untilLaugh;

    public void Show(int heroine)
    {
        _she.Who = $"{heroine}_Illust";
        _she.Zoom = 0;
    }

    protected override void OnWake() => Add(_she);

    protected override void OnFrame()
    {
        if (_she.Zoom == 0) TakePlace();
        if (_she.Shown is not { } shown || shown == _greeted && (_untilLaugh -= Scene.Clock.RealDelta) > 0) return;
        (_greeted, _untilLaugh) = (shown, LaughsEvery);
        shown.PlayOnce("happy", LaughSeconds);
    }

    /// <summary>Her head is below the edge, whatever she wears on it; her feet are out of sight.</summary>
    void TakePlace()
    {
        if (Size.IsEmpty || Scene.Pictures.Get(_she.Who, Gauge) is not { } small) return;
        _she.Zoom = Zoom;
        (_she.X, _she.Y) = (Size.Width / 2, AboveHer + small.Pivot.Y / Gauge * Zoom);
    }
}
