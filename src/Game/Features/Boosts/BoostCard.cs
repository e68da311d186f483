using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boosts;

/// <summary>A boost: its potion, what it raises, how many are left today, and the ad that opens one.</summary>
sealed class BoostCard : Panel
{
    const float FootHeight = 56;

    readonly Boost _boost;
    readonly BoostFlask _flask;
    readonly Node _ads;
    readonly PipRow _left = new(Icon.Ad, 34);
    readonly DeedButton _start;
    readonly Panel _time, _words;
    readonly Label _why = new(Style.SoftText, Align.Center) { Name = "why" };

    public BoostCard(Boost boost) : base(Style.Card)
    {
        _boost = boost;
        Name = boost.Name;
        Grow = 1;
        var look = BoostLook.Of(boost);
        _flask = new BoostFlask(look);
        _start = new DeedButton("Boosts/Start", Style.Violet, () => BoostAds.Watch(boost), icon: Icon.Ad) { Name = "start", Fills = true };
        _time = new Panel(Style.Well) { Fills = true, Content = [new TimeLeft(() => boost.Left.Value).Pinned(.5f, .5f)] };
        _words = new Panel(Style.Well) { Fills = true, Content = [_why.Pinned(.5f, .5f)] };
        _ads = new Node { Height = 40, Content = [_left.Pinned(.5f, .5f)] };
        Add(new Column
        {
            Fills = true,
            Pad = new(10),
            Gap = Style.Tight,
            Content =
            [
                new Panel(Style.Patch(look.Color)) { Grow = 1, Content = [_flask.Pinned(.5f, .5f)] },
                Words.Plain($"+{look.Gain:0%}", Style.TitleText, Align.Center),
                Words.Term(look.Raises, Style.BodyText, Align.Center),
                _ads,
                new Node { Height = FootHeight, Content = [_start, _time, _words] },
            ],
        });
    }

    public void Write()
    {
        bool isEndless = Boost.AreEndless, isOver = !_boost.Runs && !_boost.CanBegin;
        _flask.Show(isEndless || _boost.CanBegin ? 1 : (float)_boost.Left.Value / Boost.Length, isOpen: !_boost.CanBegin);
        _left.Show(Boost.MostADay - _boost.Watched.Value, Boost.MostADay);
        _ads.Active = !isEndless;
        _start.Active = _boost.CanBegin;
        _time.Active = _boost.Runs && !isEndless;
        _words.Active = isEndless || isOver;
        _why.Term = isEndless ? "Boosts/Endless" : "Boosts/Tomorrow";
    }
}
