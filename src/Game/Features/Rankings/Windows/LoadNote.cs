using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>Says that places are on their way, or that they didn't come and can be asked for again.</summary>
sealed class LoadNote : Panel
{
    readonly Label _words = new(Style.HeadingLight, Align.Center) { Name = "load" };
    readonly Node _again;

    public LoadNote(Action again) : base(Style.Hud)
    {
        _again = Buttons.Make("Kit/Again", Style.Honey, again).Named("again").Sized(150, Buttons.Height);
        Add(new Row { Pad = new(24, 14), Gap = Style.Margin, Content = [_words, _again] });
    }

    /// <param name="isEmpty">Whether there are no older places to look at meanwhile.</param>
    public void Show(StandingsState state, bool isEmpty)
    {
        bool hasFailed = state == StandingsState.Failed;
        Active = hasFailed || isEmpty && state == StandingsState.Asked;
        _again.Active = hasFailed;
        _words.Term = hasFailed ? "New/Ranking_Load_Fail" : "Ranking/Loading";
    }
}
