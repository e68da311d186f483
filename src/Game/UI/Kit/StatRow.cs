using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>What something does: a stat with its value at the right, or below it the value now and after the next level.</summary>
public sealed class StatRow : Row
{
    readonly Label _alone = new(Style.BodyText, Align.End) { Name = "value", Plain = true };
    readonly Label _now = new(Style.BodyText) { Name = "now", Plain = true };
    readonly Label _next = new(Style.GainText) { Name = "next", Plain = true, Grow = 1 };
    readonly Row _growth;

    /// <param name="term">The stat's name.</param>
    public StatRow(string picture, string term)
    {
        Gap = 8;
        _growth = new Row { Gap = Style.Tight, Content = [_now, new GrowthArrow(), _next] };
        Add(new IconView(picture, 36));
        Add(new Column { Grow = 1, Content = [Words.Term(term, Style.SoftText), _growth] });
        Add(_alone);
    }

    public StatRow(Icon icon, string term) : this(IconPictures.Name(icon), term) { }

    public StatRow Show(Gain gain)
    {
        bool grows = gain.Next != null;
        Height = grows ? 54 : 38;
        _growth.Active = grows;
        _alone.Active = !grows;
        _alone.Text = _now.Text = gain.Now;
        _next.Text = gain.Next ?? "";
        return this;
    }
}
