using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>What a <see cref="RolledPlace"/> says while it has no value.</summary>
sealed class ClosedPlace : Node
{
    readonly IconView _lock;
    readonly Label _words, _count = new(Style.SoftText, Align.End) { Name = "count", Plain = true };
    readonly Gauge _share = Looks.Gauge(Style.Honey, 14, groove: Style.Groove);
    readonly IconView _counted = new("", 32);

    public ClosedPlace(bool isWide)
    {
        _lock = new IconView(Icon.Lock, isWide ? 46 : 32);
        _words = new Label(Style.SoftText, isWide ? Align.Start : Align.Center) { Name = "words", Plain = true };
        Add<Node>(isWide ? Beside() : Below());
    }

    public void Show(in Opening opening)
    {
        bool counts = opening.Goal > 0;
        Tell(opening.Words ?? "", opening.IsNext ? Style.BodyText : Style.SoftText);
        _lock.Active = true;
        _share.Active = counts && opening.IsNext;
        _share.Fill = counts ? Math.Clamp((float)opening.Now / opening.Goal, 0, 1) : 0;
        _counted.Active = _count.Active = counts;
        _counted.Picture = opening.Picture ?? "";
        _count.Text = $"{Words.Whole(opening.Now)} / {Words.Whole(opening.Goal)}";
    }

    public void ShowEmpty(string words)
    {
        Tell(words, Style.SoftText);
        _lock.Active = _share.Active = _counted.Active = _count.Active = false;
    }

    void Tell(string words, TextStyle style) => (_words.Text, _words.Style, _count.Style) = (words, style, style);

    Column Below() => new() { Fills = true, Pad = new(6, 0), Items = Align.Center, Along = Align.Center, Gap = 2, Content = [_lock, _words] };

    Row Beside() => new()
    {
        Fills = true,
        Pad = new(20, 0, 22, 0),
        Gap = 20,
        Content =
        [
            _lock,
            new Column { Grow = 1, Gap = 8, Along = Align.Center, Content = [_words, _share] },
            new Row { Gap = Style.Tight, Content = [_counted, _count] },
        ],
    };
}
