namespace Tarnwick.Game.UI;

/// <summary>What something gives now and at its next level; nothing next when it is as high as it gets.</summary>
/// <param name="Term">The stat's name, where that doesn't stand elsewhere.</param>
public readonly record struct Gain(string Now, string? Next = null, string Term = "");

/// <summary>One gain in words. Below each other in columns, they make a table.</summary>
public sealed class GainLine : Row
{
    const float ColumnWidth = 120;

    readonly bool _inColumns;
    readonly Label _name, _now, _next;
    readonly GrowthArrow _arrow = new();

    public GainLine(bool inColumns = false)
    {
        _inColumns = inColumns;
        Gap = Style.Tight;
        _name = new Label(inColumns ? Style.BodyText : Style.NoteText) { Grow = inColumns ? 1 : 0 };
        _now = MakeNumber("now", Style.SoftText);
        _next = MakeNumber("next", Style.GainText);
        Content = [_name, _now, _arrow, _next];
    }

    /// <param name="isComing">The next purchase brings this one, not another.</param>
    public void Show(Gain gain, bool isComing = true)
    {
        _name.Active = gain.Term != "";
        if (_name.Active) _name.Term = gain.Term;
        _now.Text = gain.Now;
        _next.Text = gain.Next ?? "";
        _arrow.Active = _next.Active = gain.Next != null;
        _next.Style = isComing ? Style.GainText : Style.SoftText;
        _arrow.Alpha = isComing ? 1 : .3f;
        if (!_inColumns) _now.Style = gain.Term != "" ? Style.BodyText : gain.Next is null ? Style.GainText : Style.SoftText;
    }

    Label MakeNumber(string name, TextStyle style) => _inColumns
        ? new(style, Align.End) { Name = name, Plain = true, Width = ColumnWidth }
        : new(style) { Name = name, Plain = true };
}
