using Tarnwick.Game.Core;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The trading game over a running fight: a good is chosen and bought, and a new day begins, all the time.</summary>
sealed class TradingFrames : WindowFrames
{
    const int WarmUp = 700, Frames = 1500, BetweenClicks = 30, ClicksADay = 6;

    readonly MiniGamePopup _window;
    int _clicks;

    TradingFrames() : base(paintsAtOnce: false)
    {
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.Mini3Play);
        Frame();
        _window = PopupManager.instance.Find<MiniGamePopup>(GameScenePopupIndex.Mini3Play);
        _window.Find<Button>("main").Click();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure()
    {
        using var trading = new TradingFrames();
        trading.Play(WarmUp, trading.Trade);
        return Below(.99, trading.Play(Frames, trading.Trade));
    }

    void Trade(int frame)
    {
        if (frame % BetweenClicks != 0 || _window.Round is not TradingRound { IsOpen: true } round) return;
        int turn = _clicks++ % ClicksADay;
        if (turn == ClicksADay - 1) round.Skip();
        else if (turn % 2 == 0) _window.Find<Button>($"good{turn}").Click();
        else
        {
            if (round.MostToBuy(round.Market[turn - 1]) > 1) _window.Find<Button>("Minus").Click();
            _window.Find<Button>("deed").Click();
        }
    }
}
