/*
 * Announces a won stage with a headline and a ribbon that names the bonus. It is built hidden;
 * Show writes the bonus, turns it on and lets the words spring up. It doesn't hide itself, so its
 * owner has to do that.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A stage is won: what the time left and the friends have paid.</summary>
sealed class GalleryBanner : Node
{
    const float Seconds = .2f;

    readonly Label _bonus = new(Style.HeadingLight, Align.Center);
    readonly Column _words;

    public GalleryBanner()
    {
        Fills = true;
        Active = false;
        _words = new Column
        {
            Pin = new(.5f, .5f),
            Items = Align.Center,
            Gap = Style.Gap,
            Content = [Words.Term("MiniGame/Gallery/Cleared", Style.DisplayLight, Align.Center), new Panel(Style.Ribbon) { Height = 56, Pad = new(34, 4), Content = [_bonus] }],
        };
        Add(_words);
    }

    public void Show((int Friends, int Time) bonus)
    {
        Active = true;
        _bonus.Term = bonus.Friends > 0 ? "MiniGame/Gallery/Bonus" : "MiniGame/Gallery/TimeBonus";
        // The time is value 0 and the friends are value 1, the other way round than in the tuple.
        _bonus.Values = [bonus.Time, bonus.Friends];
        // Set back each time, or a second showing would start at full size and not move.
        _words.Scale = .6f;
        _words.ScaleTo(1, Seconds, Ease.OutBack);
    }
}
