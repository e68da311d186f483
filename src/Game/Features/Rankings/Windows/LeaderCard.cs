using Tarnwick.Art.Heroines;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>The best player of one board, as her leader's card. A click copies the name.</summary>
sealed class LeaderCard : Button
{
    const float Tall = 470, Light = 700, Mark = 120, Faint = .3f;

    /// <param name="leader">Null while nobody is known.</param>
    public LeaderCard(BoardKind board, RankingRow? leader) : base(Style.Card)
    {
        Grow = 1;
        Name = board.Name;
        if (leader != null) Clicked += () => Pasteboard.Copy(leader.Nickname);
        Add(new Column
        {
            Fills = true,
            Pad = new(12),
            Gap = Style.Gap,
            Items = Align.Stretch,
            Content =
            [
                new Row { Height = 48, Gap = 8, Along = Align.Center, Content = [new IconView(board.Icon, 40), Words.Term(board.Name, Style.HeadingText)] },
                Stand(leader?.EHeroIdx, board.Icon),
                Words.Plain(leader?.ShownName ?? Leaderboard.Nobody, Style.HeadingText, Align.Center),
                Words.Plain(leader is null ? "" : board.Write(leader.RankVal), Style.SoftText, Align.Center),
            ],
        });
    }

    /// <summary>Whoever leads stands before the colours of her team. Nobody leaves the mark of the board there.</summary>
    static RoundedView Stand(int? heroine, string mark)
    {
        var color = heroine is { } she ? TeamPalette.For(HeroineBook.All[she].Team).Main : Style.PaperLine;
        return new RoundedView(14)
        {
            Grow = 1,
            Content =
            [
                new Panel(new(color.Lit(.8f), color.Lit(.3f), 0)) { Fills = true },
                new Rays { Width = Light, Height = Light, Pin = new(.5f, .4f) },
                heroine is null
                    ? new IconView(mark, Mark) { Alpha = Faint, Pin = new(.5f, .5f) }
                    : new Sprite { Picture = $"{heroine}_Illust", Width = Tall, Height = Tall, Pin = new(.5f, .5f, 0, -10) },
            ],
        };
    }
}
