/*
 * Lays out the goods of one gift in rows under a heart heading, with a strip for the claim button
 * below. The goods are built once in the constructor and stay as they were then. Show sets
 * everything that depends on the gift being ready, so it has to be called first after creation and
 * again whenever that may have changed.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Friend;

/// <summary>All that her last gift holds. When her heart is full, it can be taken here.</summary>
sealed class FullHeartCard : Panel
{
    /// <summary>
    /// Nine goods, for example, make one row of seven and one of two.
    /// </summary>
    const int Columns = 7;

    readonly AffinityGift _gift;
    readonly Label _words = new(Style.HeadingText) { Grow = 1 };
    readonly Label _needs = Words.Plain("100%", Style.SoftText, Align.End);
    readonly Node _deed;

    public FullHeartCard(AffinityGift gift, Action take) : base(Style.Card)
    {
        _gift = gift;
        Grow = 1;
        // The button sits in a node of its own, so that Show can switch the whole strip of 110.
        _deed = new Node { Height = 110, Content = [new DeedButton("Kit/Claim", Style.Honey, take, ButtonForm.Large) { Name = "last", Width = 260, Pin = new(.5f, .5f) }] };
        Add(new Column
        {
            Fills = true,
            Pad = new(14, 10, 14, 12),
            Gap = 8,
            Content =
            [
                new Row { Height = 34, Gap = 8, Content = [new IconView(Icon.Heart, 32), _words, _needs] },
                .. gift.Goods.Chunk(Columns).Select(static goods => new Row { Grow = 1, Gap = 8, Items = Align.Stretch, Content = goods.Select(Well) }),
                _deed,
            ],
        });
    }

    public void Show()
    {
        bool isReady = _gift.IsReady;
        Surface = isReady ? Style.ChosenCard with { Shadow = 8 } : Style.Card;
        _words.Term = isReady ? $"Friend/Gift{_gift.Step}" : "Friend/Full";
        // The 100% label and the button exclude each other: one is active exactly when the other
        // is not.
        _needs.Active = !isReady;
        _deed.Active = isReady;
    }

    static Panel Well(GoodsAmount goods) => new(Style.Well)
    {
        Grow = 1,
        Content =
        [
            new Column
            {
                Fills = true,
                Along = Align.Center,
                Items = Align.Center,
                Content = [new IconView(GoodsKind.Of(goods.Kind).Icon, 58), Words.Plain(Words.Amount(goods.Count), Style.BodyText, Align.Center)],
            },
        ],
    };
}
