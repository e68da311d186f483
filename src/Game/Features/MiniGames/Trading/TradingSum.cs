/*
 * Shows the money of one deal rising and fading for .9 seconds. TradingWorld adds a new one to the
 * card after each deal, and it removes itself when its time is up or it is hidden.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What a deal has brought or cost jumps up there and fades.</summary>
sealed class TradingSum : Node
{
    const float Seconds = .9f, Jump = 60;

    float _time;

    public TradingSum(int money)
    {
        TakesClicks = false;
        Pin = new(.5f, .35f);
        var (sign, color) = money < 0 ? ("", Style.White) : ("+", Style.Honey.Lit(.3f));
        Add(Words.Plain(sign + Words.Whole(money), Style.DisplayLight with { Size = 44, Color = color }, Align.Center));
    }

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        ShiftY = -Jump * Ease.OutCubic(Math.Min(1, _time / Seconds));
        // Fades late: at half time it has lost only a sixteenth.
        Alpha = 1 - Ease.InQuart(Math.Min(1, _time / Seconds));
        if (_time >= Seconds) Destroy();
    }

    protected override void OnHidden() => Destroy();
}
