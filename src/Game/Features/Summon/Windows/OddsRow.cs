using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The chance of each rank in one line.</summary>
sealed class OddsRow : Row
{
    public OddsRow()
    {
        Gap = 8;
        Height = 62;
        Items = Align.Stretch;
    }

    public void Show(decimal[] odds)
    {
        DestroyKids();
        for (int rank = 0; rank < odds.Length; rank++) Add(Box(rank, odds[rank]));
    }

    static Panel Box(int rank, decimal percent)
    {
        var color = RankMarks.Color(rank);
        return new(Style.Patch(color) with { Border = color, BorderWidth = 3 })
        {
            Grow = 1,
            Alpha = percent > 0 ? 1 : .5f,
            Content =
            [
                new Column
                {
                    Along = Align.Center,
                    Content =
                    [
                        Words.Plain(RankMarks.Names[rank], Style.BodyLight with { LineHeight = 1.1f }, Align.Center),
                        percent > 0
                            ? Words.Plain(Chance.Written(percent), Style.NoteText with { Color = Style.Text }, Align.Center)
                            : new Row { Along = Align.Center, Content = [new IconView(Icon.Lock, 20)] },
                    ],
                },
            ],
        };
    }
}
