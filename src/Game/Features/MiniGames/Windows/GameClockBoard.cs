using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The time left. When little is left it turns red and beats once a second.</summary>
sealed class GameClockBoard : Node
{
    const float Little = .25f, Beat = 1.12f, BeatSeconds = .12f;

    static readonly Surface Calm = Looks.Bar(Style.Honey), Hurried = Looks.Bar(Style.Coral);

    readonly IconView _clock = new(Icon.Clock, 54);
    readonly NumberLabel _seconds = new(MiniGameBoard.Digits, Align.Center) { Name = "seconds", Fills = true };
    readonly NumberLabel _lastSeconds = new(MiniGameBoard.Digits with { Color = Style.Coral.Lit(.35f) }, Align.Center) { Fills = true };
    readonly Gauge _share = Looks.Gauge(Style.Honey, 26);
    int _beats;

    public GameClockBoard()
    {
        var digits = new Node { Width = 150, Height = 70, Content = [_seconds, _lastSeconds] };
        Add(new MiniGameBoard(560, _clock, digits, _share.Growing()));
    }

    public void Show(string written, float seconds, float share)
    {
        bool hurries = share < Little;
        _share.Fill = share;
        _share.Filled = hurries ? Hurried : Calm;
        (_seconds.Active, _lastSeconds.Active) = (!hurries, hurries);
        (hurries ? _lastSeconds : _seconds).Write(written);
        int second = (int)MathF.Ceiling(seconds);
        if (hurries && second != _beats) _clock.ScaleTo(Beat, BeatSeconds).Then(() => _clock.ScaleTo(1, BeatSeconds));
        _beats = second;
    }
}
