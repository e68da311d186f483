/*
 * Shows the day in words and pips beside a button that runs the action given to the constructor.
 * Show can be called again and again: the button follows each call, while words and pips change
 * only with the day.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Which day it is, and the way to the next one.</summary>
sealed class TradingBoard : Row
{
    readonly Label _day = new(Style.TitleLight) { Name = "day" };
    readonly PipRow _days = new(size: 12) { IsOnColour = true };
    readonly Button _next;
    /// <summary>
    /// No day that Show can arrive at, so the first call fills in the words.
    /// </summary>
    int _shown = -1;

    public TradingBoard(Action next)
    {
        _next = new Button(Style.Button(Style.Violet), next)
        {
            Name = "next",
            IdleSurface = Style.Button(Style.Idle),
            Width = 150,
            Height = 60,
            Content = [new Row { Pin = new(.5f, .5f), Gap = Style.Tight, Content = [Words.Term("MiniGame/Trading/Next", Style.HeadingLight), new IconView(Icon.Skip, 30)] }],
        };
        Content = [new Column { Grow = 1, Along = Align.Center, Gap = 6, Content = [_day, _days] }, _next];
    }

    public void Show(int day, bool canSkip)
    {
        _next.Interactable = canSkip;
        // A day below 0 looks like the first one.
        day = Math.Max(0, day);
        if (_shown == day) return;
        _shown = day;
        // Days count from 0. It has to be a constant to stand in the patterns below. Day 3 lights
        // up as the fourth pip.
        const int last = TradingRound.Days - 1;
        _day.Term = day switch { 0 => "MiniGame/Trading/FirstDay", last => "MiniGame/Trading/LastDay", _ => "MiniGame/Trading/Day" };
        _day.Values = day is 0 or last ? [] : [day, last];
        _days.Show(day + 1, TradingRound.Days);
    }
}
