namespace Tarnwick.Game.UI;

/// <summary>A question or a notice in the middle of the screen, with one to three answers.</summary>
public sealed class MessageBoxView : Panel
{
    const float BoxWidth = 640, LeastHeight = 300;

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
            Fills = true,
            Pad = new(28, 22),
            Gap = Style.Margin,
            Content =
            [
                box.Title == "" ? null : new Label(box.Title, Style.TitleText, Align.Center) { Name = "title" },
                new Label(box.Message, Style.BodyText, Align.Center) { Name = "message", Wraps = true, Grow = 1 },
                new Row { Gap = Style.Gap, Content = box.Buttons.Select(Answer) },
            ],
        });
    }

    /// <summary>The first answer is the main one: Enter gives it.</summary>
    public void Confirm() => _boxes.Press(_box, _box.Buttons[0]);

    /// <summary>The last answer is the way out: Esc gives it.</summary>
    public void Decline() => _boxes.Press(_box, _box.Buttons[^1]);

    protected override SKSize MeasureContent(SKSize room)
    {
        var size = base.MeasureContent(room);
        return new(size.Width, Math.Max(size.Height, LeastHeight));
    }

    Button Answer(MessageButton button, int place) =>
        Buttons.Make(button.Caption, place == 0 ? Style.Honey : Style.Sky, () => _boxes.Press(_box, button), grow: 1).Named($"answer{place}");
}
