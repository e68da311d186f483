using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Chat;

/// <summary>The last lines, the newest below. Who has scrolled up stays where she reads.</summary>
sealed class ChatTalk : Node
{
    const float NearEnd = 30, Between = 12;

    /// <summary>Older lines fade into the paper below the tabs.</summary>
    static readonly Surface Above = new(Colors.Mix(Style.Paper, Style.PaperDeep, .15f), Colors.Mix(Style.Paper, Style.PaperDeep, .15f).WithAlpha(0), 0);

    readonly Sheet _sheet = new() { Gap = Between, Along = Align.End, Pad = new(5, 20, 5, 8) };
    readonly ScrollView _view;
    readonly Action<ChatLine> _asked;

    public ChatTalk(Action<ChatLine> asked)
    {
        _asked = asked;
        _view = Add(new ScrollView(_sheet) { Fills = true });
        Add(new Column { Fills = true, Content = [new Panel(Above) { Height = 16 }] });
    }

    public void Show(IReadOnlyList<ChatLine> lines)
    {
        bool isAtEnd = _view.Position >= _view.Most - NearEnd;
        RemoveAllBut(lines);
        int known = _sheet.Kids.Count;
        if (known == lines.Count) return;
        foreach (var line in lines.Skip(known)) _sheet.Add(new ChatRow(line, _asked));
        // one line at a time is a talk; several are what was said before
        if (known == lines.Count - 1) ((ChatRow)_sheet.Kids[^1]).Come();
        if (isAtEnd) ShowEnd(ride: known > 0);
    }

    public void ShowEnd(bool ride = false)
    {
        Scene.Settle();
        _view.ScrollTo(_view.Most, ride);
    }

    /// <summary>Lines only ever leave from above, or all at once.</summary>
    void RemoveAllBut(IReadOnlyList<ChatLine> lines)
    {
        float gone = 0;
        while (_sheet.Kids is [ChatRow first, ..] && (lines.Count == 0 || !ReferenceEquals(first.Line, lines[0])))
        {
            gone += first.Size.Height + Between;
            first.Destroy();
        }
        if (gone > 0) _view.Position = Math.Max(0, _view.Position - gone);
    }

    /// <summary>As high as the view at least, so that a short talk stands at its foot.</summary>
    sealed class Sheet : Column
    {
        protected override SKSize MeasureContent(SKSize room)
        {
            var size = base.MeasureContent(room);
            return new(size.Width, Math.Max(size.Height, room.Height));
        }
    }
}
