using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Platform;

/// <summary>A short break with the player's heroine. Whoever stays to its end is paid; it can be left at any time.</summary>
sealed class AdBreak : SystemScreen
{
    const double Seconds = 5;
    const float PanelWidth = 620, Edge = 90;

    readonly Action<bool> _closed;
    readonly HeroineStage _stage = new(static () => { }, .92f, PanelWidth + Edge, corners: 0) { Fills = true, Interactable = false };
    readonly Label _seconds = new(Style.DisplayLight, Align.Center) { Name = "seconds", Plain = true };
    readonly Gauge _gauge = Looks.Gauge(Style.Honey, 30);
    double _passed;

    public AdBreak(Action<bool> closed)
    {
        _closed = closed;
        Name = "break";
        Add(_stage);
        Add(new Panel(Style.Window) { Pin = new(1, .5f, -Edge), Width = PanelWidth, Pad = new(8, 8, 8, 28), Content = [Side()] });
    }

    protected override void OnStart() => _stage.Show(CharacterInfoManager.instance.Leader.index);

    protected override void OnFrame()
    {
        if (IsClosing) return;
        _passed += Scene.Clock.RealDelta;
        _gauge.Fill = (float)Math.Min(1, _passed / Seconds);
        _seconds.Text = $"{Math.Max(0, Math.Ceiling(Seconds - _passed)):0}";
        if (_passed >= Seconds) End(wasWatched: true);
    }

    protected override void Leave() => End(wasWatched: false);

    /// <summary>The way back is free before the reward shows its own windows.</summary>
    void End(bool wasWatched)
    {
        if (IsClosing) return;
        Close();
        _closed(wasWatched);
    }

    Column Side() => new()
    {
        Gap = Style.Edge,
        Content =
        [
            new Panel(Style.Header) { Height = 62, Pad = new(20, 0), Content = [Words.Term("Break/Title", Style.TitleLight, Align.Center).Pinned(.5f, .5f)] },
            new Column
            {
                Pad = new(28, 0),
                Gap = Style.Edge,
                Content =
                [
                    new Label(Style.HeadingText, Align.Center) { Term = "Break/Words", Wraps = true },
                    _seconds,
                    _gauge,
                    Buttons.Make("Break/Leave", Style.Sky, Leave).Named("leave"),
                ],
            },
        ],
    };
}
