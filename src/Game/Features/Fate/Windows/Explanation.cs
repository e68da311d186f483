/*
 * Covers its page with a dusky button that carries a card of text, hidden until Show fills it. A
 * click on the button and the OK button both lead to Close, which only hides it. The title and
 * rows stay in place until the next Show replaces them.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>A card over a page that says in a few lines how it works. Any click puts it away.</summary>
sealed class Explanation : Button
{
    const float CardWidth = 1020, Picture = 76;

    readonly Label _title = new(Style.TitleText, Align.Center);
    readonly Column _lines = new() { Gap = Style.Margin };

    public Explanation() : base(new(Style.Dusk, Style.Dusk, 20))
    {
        Name = "explanation";
        Fills = true;
        Active = false;
        Clicked += Close;
        Add(new Panel(Style.Window)
        {
            Width = CardWidth,
            Pin = new(.5f, .5f),
            Pad = new(40, 28, 40, 32),
            Content =
            [
                new Column
                {
                    Gap = Style.Edge,
                    Content =
                    [
                        _title,
                        _lines,
                        new Row { Along = Align.Center, Content = [Buttons.Make("Kit/OK", Style.Honey, Close).Named("understood").Sized(240, Buttons.Height)] },
                    ],
                },
            ],
        });
    }

    public void Show(string title, IEnumerable<ExplainedLine> lines)
    {
        _title.Term = title;
        // Without this a second Show would put its rows below those of the first.
        _lines.DestroyKids();
        foreach (var line in lines)
            _lines.Add(new Row
            {
                Gap = Style.Edge,
                Content = [new IconView(line.Picture, Picture), new Label(Style.BodyText) { Term = line.Term, Values = line.Values, Wraps = true, Grow = 1 }],
            });
        Active = true;
    }

    public void Close() => Active = false;
}

/// <summary>
/// Values go with the term to the label. They can be listed one by one or given as one collection,
/// and none at all makes an empty array.
/// </summary>
sealed record ExplainedLine(string Picture, string Term, params object?[] Values);
