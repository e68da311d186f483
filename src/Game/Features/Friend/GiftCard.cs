/*
 * Shows one gift at a time in a speech bubble, with words above and goods beside a claim button.
 * The card keeps no gift of its own: Show receives one, sets words and button, and rebuilds the
 * goods, so the same card serves for one gift after another.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Friend;

/// <summary>A gift in her own words, with a button once it can be taken.</summary>
sealed class GiftCard : Node
{
    const float PictureSize = 112;

    /// <summary>More are only seen as the present that holds them.</summary>
    const int MostGoods = 3;

    readonly Label _words = new(Style.HeadingText) { Name = "words", Wraps = true };
    readonly Row _goods = new() { Grow = 1, Gap = Style.Margin };
    readonly DeedButton _take;

    public GiftCard(Action take)
    {
        Height = 214;
        _take = new DeedButton("Kit/Claim", Style.Honey, take, ButtonForm.Large) { Name = "main", LeadsOn = true, Width = 220 };
        Add(new SpeechBubble(new Column
        {
            Fills = true,
            Gap = Style.Gap,
            Content = [_words, new Row { Grow = 1, Gap = Style.Margin, Content = [_goods, _take] }],
        }, Sides.Left, .6f, Style.ChosenCard with { Shadow = 8 }) { Fills = true });
    }

    public void Show(AffinityGift gift)
    {
        // The button follows IsReady but the words follow IsReached, so a gift that is reached but
        // not ready speaks without a button.
        _take.Active = gift.IsReady;
        _words.Term = gift.IsReached ? $"Friend/Gift{gift.Step}" : "Friend/More";
        // The larger of both gauges counts: a gift from 60, with gauges at 40 and 25, still needs
        // 20.
        _words.Values = gift.IsReached ? [] : [gift.From - Math.Max(Affinity.Now, Affinity.SecondGauge)];
        // Without this, the goods of the gift shown before would stay beside the new ones.
        _goods.DestroyKids();
        // One good gets a large picture with amount and name, up to three a list, and four or more
        // just the gift's icon.
        if (gift.Goods is [var one]) ShowOne(one);
        else if (gift.Goods.Length <= MostGoods) _goods.Add(new GoodsList(gift.Goods, 56) { Grow = 1 });
        else _goods.Add(new IconView(gift.Icon, PictureSize));
    }

    void ShowOne(GoodsAmount goods)
    {
        var kind = GoodsKind.Of(goods.Kind);
        _goods.Add(new Panel(Style.Patch(Style.Honey)) { Width = PictureSize, Height = PictureSize, Content = [new IconView(kind.Icon, 96).Pinned(.5f, .5f)] });
        _goods.Add(new Column
        {
            Grow = 1,
            Along = Align.Center,
            Content = [Words.Plain(Words.Amount(goods.Count), Style.TitleText with { Size = Style.Display }), Words.Term(kind.Name, Style.SoftText)],
        });
    }
}
