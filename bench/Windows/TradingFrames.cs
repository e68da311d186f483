using Tarnwick.Game.Core;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The trading game over a running fight: a good is chosen and bought, and a new day begins, all the time.</summary>
sealed class TradingFrames() : MiniGameFrames(GameScenePopupIndex.Mini3Play)
{
    const int BetweenClicks = 30, ClicksADay = 6;

    int _clicks;

    protected override void Act(int frame)
    {
        if (frame % BetweenClicks != 0 || Window.Round is not TradingRound { IsOpen: true } round) return;
        int turn = _clicks++ % ClicksADay;
        if (turn == ClicksADay - 1) round.Skip();
        else if (turn % 2 == 0) Window.Find<Button>($"good{turn}").Click();
        else
        {
            if (round.MostToBuy(round.Market[turn - 1]) > 1) Window.Find<Button>("Minus").Click();
            Window.Find<Button>("deed").Click();
        }
    }
}
