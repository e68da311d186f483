using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Leads to one of the forge's other windows, and tells which reward is next there.</summary>
sealed class ExtrasCard : Button
{
    const float PictureWidth = 214;

    readonly Gauge _share = Looks.Gauge(Style.Honey, 18, groove: Style.Groove);
    readonly Label _count = new(Style.NoteText) { Name = "count", Plain = true };
    readonly Row _next = new() { Name = "next" };
    readonly Column _progress;

    /// <param name="picture">What can be seen at its left, one before the other.</param>
    public ExtrasCard(string title, string about, GameScenePopupIndex window, string badge, params Node[] picture)
        : base(Style.Card with { Lip = 5 }, () => PopupManager.instance.Popup(window))
    {
        Grow = 1;
        _progress = new Column { Gap = 6, Active = false, Content = [new Row { Content = [_next.Growing(), _count] }, _share] };
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(8, 8, 22, 12),
                Gap = 20,
                Items = Align.Stretch,
                Content =
                [
                    new RoundedView(14) { Width = PictureWidth, Content = picture },
                    new Column
                    {
                        Grow = 1,
                        Along = Align.Center,
                        Gap = Style.Tight,
                        Content = [Words.Term(title, Style.TitleText), new Label(Style.SoftText) { Term = about, Wraps = true }, _progress],
                    },
                ],
            },
            new BoundBadge(badge) { Pin = new(1, 0, -10, 10) },
        ];
    }

    public void Show(RewardTrack track)
    {
        _progress.Active = track.Claimed < track.Rows.Count;
        if (!_progress.Active) return;
        var row = track.Rows[track.Claimed];
        long now = Math.Min(track.Progress(track.Claimed), row.Goal);
        _share.Fill = (float)now / row.Goal;
        _count.Text = $"{Words.Whole(now)} / {Words.Whole(row.Goal)}";
        _next.Refill(new RewardLabel(row.Rewards[0], 44));
    }
}
