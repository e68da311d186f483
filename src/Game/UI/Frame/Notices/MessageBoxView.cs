namespace Tarnwick.Game.UI;

/// <summary>A question or a notice in the middle of the screen, with one to three answers.</summary>
public sealed class MessageBoxView : Panel
{
    const float BoxWidth = 640, LeastMessage = 132, AnswerWidth = 240;

    readonly MessageBox _box;
    readonly MessageBoxes _boxes;

    public MessageBoxView(MessageBoxes boxes, MessageBox box) : base(Style.Window)
    {
        _box = box;
        _boxes = boxes;
        Solid = true;
        Width = BoxWidth;
        Name = "message box";
        Add(new Column
        {
            Pad = new(8, 8, 8, 24),
            Gap = Style.Margin,
            Content = [box.Title == "" ? null : Title(), new Message(box.Message) { Grow = 1, Pad = new(24, 10) }, Answers()],
        });
    }

    Panel Title() => new(Style.Header)
    {
        Height = 62,
        Pad = new(20, 0),
        Content = [new Label(_box.Title, Style.TitleLight, Align.Center) { Name = "title" }],
    };

    Row Answers() => new()
    {
        Pad = new(20, 0),
        Gap = Style.Gap,
        Along = Align.Center,
        Content = _box.Buttons.Select(Answer),
    };

    Button Answer(MessageButton button, int place)
    {
        var made = Buttons.Make(button.Caption, button == _box.MainAnswer ? Style.Honey : Style.Sky, () => _boxes.Press(_box, button)).Named($"answer{place}");
        if (_box.Buttons.Length > 2) made.Grow = 1;
        else made.Width = AnswerWidth;
        return made;
    }

    /// <summary>At least so high that short words don't stand in a slit.</summary>
    sealed class Message : Node
    {
        public Message(string text) => Add(new Label(text, Style.HeadingText, Align.Center) { Name = "message", Wraps = true, Fills = true });

        protected override SKSize MeasureContent(SKSize room)
        {
            var size = Kids[0].Measure(room);
            return new(size.Width, Math.Max(size.Height, LeastMessage));
        }
    }
}
