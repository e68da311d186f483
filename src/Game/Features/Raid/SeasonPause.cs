/*
 * Fills the raid window while no boss can be fought, with an hourglass, the reason, and buttons to
 * the ranking and the news. The raid window decides when it shows and calls Write on its own
 * refresh.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Tells why no boss waits: the server prepares a season, or hasn't told yet whose it is.</summary>
sealed class SeasonPause : Panel
{
    readonly Label _why = new(Style.HeadingLight, Align.Center) { Name = "why", Wraps = true };
    readonly Button _news = Buttons.Make("Menu/Notice", Style.Sky, ZtServerAction.Ins.Goto_CAFE_Page).Named("news").Sized(190, Buttons.Height);
    readonly Button _ranking = Buttons.Make("Raid/ToRanking", Style.Violet, static () => RaidWindows.Open(GameScenePopupIndex.WorldRaidRanking))
        .Named("ranking").Sized(190, Buttons.Height);

    public SeasonPause() : base(Style.Hud)
    {
        (Width, Pad) = (560, new(34, 26));
        Add(new Column { Gap = 18, Items = Align.Center, Content = [new IconView(Icon.Hourglass, 92), _why, new Row { Gap = Style.Gap, Content = [_ranking, _news] }] });
    }

    public void Write()
    {
        // IsOn can be true here, because the panel shows whenever there is no boss, even during a
        // season. Then the text promises the next one and the news button goes.
        _why.Term = RaidSeason.IsOn ? "Raid/NextIsComing" : "New/Competition_Raid_Season";
        _news.Active = !RaidSeason.IsOn;
    }
}
