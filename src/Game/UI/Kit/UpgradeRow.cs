namespace Tarnwick.Game.UI;

/// <summary>Something that grows by levels: what it is, what it does now and next, and the button that buys it.</summary>
public sealed class UpgradeRow : Panel
{
    public const float RowHeight = 62;

    readonly Label _level = new(Style.NoteText) { Name = "level", Plain = true };
    readonly Label _now = new(Style.SoftText) { Name = "now", Plain = true };
    readonly Label _next = new(Style.GainText) { Name = "next", Plain = true, Grow = 1 };
    readonly Label _closed = new(Style.NoteText) { Name = "closed", Grow = 1 };
    readonly GrowthArrow _arrow = new();
    readonly Node _effect;

    public UpgradeRow(string icon, SKColor color, string term, PriceButton price) : base(Style.Card)
    {
        Height = RowHeight;
        Price = price.Sized(168, 50);
        _effect = new Row { Gap = Style.Tight, Content = [_now, _arrow, _next] };
        Add(new Row
        {
            Fills = true,
            Pad = new(8, 5),
            Gap = Style.Gap,
            Content =
            [
                new Panel(Style.Patch(color)) { Width = 52, Height = 52, Content = [new IconView(icon, 44).Pinned(.5f, .5f)] },
                new Column
                {
                    Grow = 1,
                    Along = Align.Center,
                    Content = [new Row { Gap = 10, Content = [Words.Term(term, Style.BodyText), _level.Growing()] }, _effect, _closed],
                },
                price,
            ],
        });
    }

    public PriceButton Price { get; }

    /// <param name="next">Nothing when it is as high as it gets.</param>
    public void ShowEffect(string level, string now, string? next)
    {
        _effect.Active = true;
        _closed.Active = false;
        _level.Text = level;
        _now.Text = now;
        _now.Style = next is null ? Style.GainText : Style.SoftText;
        _arrow.Active = next != null;
        _next.Text = next ?? "";
    }

    /// <summary>Tells what opens it.</summary>
    public void ShowClosed(string level, string why)
    {
        _effect.Active = false;
        _closed.Active = true;
        _level.Text = level;
        _closed.Text = why;
        Price.ShowLocked();
    }
}
