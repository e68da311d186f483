using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The best run of a dungeon and the last one, which counts up when she comes back from it.</summary>
sealed class RunRecords : Row
{
    const float SecondsToCount = .6f, SecondsToDrop = .25f, Above = 60;

    static readonly TextStyle Reached = Style.HeadingText with { Color = Style.TextGain };

    readonly KeyDungeon _dungeon;
    readonly Label _best = new(Style.TitleText) { Name = "best" }, _last = new(Style.HeadingText) { Name = "last" };
    readonly Gauge _share = Looks.Gauge(Style.Honey, 14);
    readonly Panel _record = new(Style.Ribbon) { Height = 40, Pad = new(16, 2), Pin = new(1, 0, 8, -18), Content = [Words.Term("Dungeons/Record", Style.BodyLight, Align.Center)] };
    int _seenRuns;
    bool _hasNews;

    public RunRecords(KeyDungeon dungeon)
    {
        _dungeon = dungeon;
        _seenRuns = dungeon.Run.Visits.Value;
        string goods = GoodsKind.Of(dungeon.Run.Goods).Icon;
        Height = 112;
        Gap = 14;
        Items = Align.Stretch;
        Add(new Panel(Style.ChosenCard)
        {
            Grow = 1.5f,
            Content =
            [
                new Row
                {
                    Fills = true,
                    Pad = new(16, 8, 20, 8),
                    Gap = 14,
                    Content =
                    [
                        new IconView(Icon.Trophy, 72),
                        new Column
                        {
                            Grow = 1,
                            Along = Align.Center,
                            Content = [Words.Term("Dungeons/BestRun", Style.SoftText), Amount(goods, 40, _best), Words.Term("Dungeons/AtLeast", Style.NoteText)],
                        },
                    ],
                },
                _record,
            ],
        });
        Add(new Panel(Style.Card)
        {
            Grow = 1,
            Content =
            [
                new Column
                {
                    Fills = true,
                    Pad = new(20, 8),
                    Gap = 6,
                    Along = Align.Center,
                    Content =
                    [
                        Words.Term("Dungeons/LastRun", Style.SoftText),
                        Amount(goods, 32, _last),
                        new Row { Gap = 6, Content = [_share.Growing(), new IconView(Icon.Trophy, 26)] },
                    ],
                },
            ],
        });
    }

    public void Write()
    {
        var run = _dungeon.Run;
        bool isRecord = run.Best.Amount > 0 && run.Last.Amount >= run.Best.Amount;
        _best.Text = Words.Amount(run.Best.Amount);
        _last.Text = Words.Amount(_hasNews ? 0 : run.Last.Amount);
        _last.Style = isRecord ? Reached : Style.HeadingText;
        _share.Fill = _hasNews ? 0 : Share;
        _record.Active = isRecord && !_hasNews;
    }

    /// <summary>The window opens; a run that has ended since is news.</summary>
    public void Enter() => _hasNews = _dungeon.Run.Visits.Value != _seenRuns;

    /// <summary>It closes. Runs that were swept meanwhile have been seen.</summary>
    public void Leave() => _seenRuns = _dungeon.Run.Visits.Value;

    /// <summary>Nothing covers the window any more: the last run counts up.</summary>
    public void Tell()
    {
        if (!_hasNews) return;
        _hasNews = false;
        Write();
        decimal last = _dungeon.Run.Last.Amount;
        _share.Fill = 0;
        _share.FillTo(Share, SecondsToCount);
        _last.Change(SecondsToCount, Ease.OutQuad, () => t => _last.Text = Words.Amount(t < 1 ? last * (decimal)t : last));
        _record.ShiftY = -Above;
        _record.ShiftTo(0, 0, SecondsToDrop, Ease.OutBack);
    }

    float Share => _dungeon.Run is { Best.Amount: > 0 } run ? (float)Math.Min(1, run.Last.Amount / run.Best.Amount) : 0;

    static Row Amount(string goods, float size, Label amount) => new() { Gap = 8, Content = [new IconView(goods, size), amount] };
}
