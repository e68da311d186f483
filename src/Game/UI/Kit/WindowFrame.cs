namespace Tarnwick.Game.UI;

/// <summary>The frame of every window: its name, what stands beside it, the way out, and the content on paper.</summary>
public sealed class WindowFrame : Panel
{
    const float Rim = 8, Head = 62;

    /// <param name="beside">Tabs, amounts or goods in the title bar.</param>
    public WindowFrame(string title, Node content, Action? close, Node? beside = null, Action? help = null) : base(Style.Window)
    {
        Fills = true;
        // clicks between the controls must not reach what lies behind the window
        Solid = true;
        Add(new Column
        {
            Fills = true,
            Pad = new(Rim, Rim, Rim, Style.Margin),
            Gap = Style.Gap,
            Content =
            [
                TitleBar(title, close, beside, help),
                new Column { Grow = 1, Pad = new(Style.Margin - Rim, 0), Content = [content.Growing()] },
            ],
        });
    }

    static Panel TitleBar(string title, Action? close, Node? beside, Action? help) => new(Style.Header)
    {
        Height = Head,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(20, 0, 10, 0),
                Gap = Style.Gap,
                Content =
                [
                    Words.Term(title, Style.TitleLight).Named("title").Growing(),
                    beside,
                    help is null ? null : Buttons.Help(help),
                    close is null ? null : Buttons.Close(close),
                ],
            },
        ],
    };
}
