using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>How the game is played, and the way into it.</summary>
sealed class GameHelp : Panel
{
    public GameHelp(IReadOnlyList<MiniGameHint> hints, Action start) : base(Style.Window)
    {
        Width = 1000;
        Height = 470;
        Solid = true;
        Pin = new(.5f, .5f, 0, 110);
        Add(new Column
        {
            Fills = true,
            Pad = new(Style.Edge),
            Gap = Style.Edge,
            Content =
            [
                new Row { Grow = 1, Gap = Style.Margin, Items = Align.Stretch, Content = hints.Select(Card) },
                new Row { Along = Align.Center, Content = [new DeedButton("MiniGame/Start", Style.Honey, start, ButtonForm.Large) { Name = "main", Width = 330 }] },
            ],
        });
    }

    static Panel Card(MiniGameHint hint) => new(Style.Card)
    {
        Grow = 1,
        Content =
        [
            new Column
            {
                Fills = true,
                Pad = new(Style.Margin),
                Gap = Style.Gap,
                Items = Align.Center,
                Content = [hint.Picture, new Label(Style.BodyText, Align.Center) { Term = hint.Term, Wraps = true }.Growing()],
            },
        ],
    };
}
