using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Settings;

/// <summary>One thing to set: what it is, a line about it, and its control at the end.</summary>
public sealed class SettingRow : Panel
{
    const float Patch = 56, Inside = 46;

    /// <param name="about">Explains it, or tells its present value.</param>
    public SettingRow(Icon icon, SKColor color, string term, Label about, params Node?[] controls) : base(Style.Card)
    {
        Grow = 1;
        Icon = new IconView(icon, Inside).Pinned(.5f, .5f);
        Add(new SwitchLine
        {
            Fills = true,
            Pad = new(14, 6, 16, 6),
            Gap = Style.Gap,
            Content =
            [
                new Panel(Style.Patch(color)) { Width = Patch, Height = Patch, Content = [Icon] },
                new Column { Grow = 1, Along = Align.Center, Content = [Words.Term(term, Style.BodyText), about] },
                .. controls,
            ],
        });
    }

    public IconView Icon { get; }

    /// <summary>Rows under their headings; they share the height.</summary>
    public static Column Sheet(params Node[] rows) => new() { Grow = 1, Gap = Style.RowGap, Content = rows };

    public static Label Heading(string term) => Words.Term(term, Style.HeadingText);

    public static Label About(string term) => Words.Term(term, Style.NoteText);

    public static Toggle Switch(Action<bool> changed) => new(Looks.Toggle, changed: changed) { Width = 72, Height = 40 };

    /// <summary>A button of the width that all of them have.</summary>
    public static Button Open(string term, Action clicked, SKColor? color = null) =>
        Buttons.Make(term, color ?? Style.Sky, clicked).Named(term).Sized(150, 52);
}
