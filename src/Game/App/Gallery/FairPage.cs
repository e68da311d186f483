/*
 * Lets lanterns be lit one by one with free and ad gift tags under each, next to three cards for
 * choosing an amount. All tags share one callback, which moves the count of lit lanterns on and
 * writes every lantern and tag again from that count. The amount cards are fixed and do nothing
 * when pressed.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A string of lanterns at the fair, and how many of a good may be taken at once. Each claim lights one more lantern.</summary>
sealed class FairPage : Row
{
    const int Lanterns = 5, FirstLit = 3;

    static readonly ItemEarnDataContainer[] Gifts = [new("diamond", 300), new("characterTicket", 20), new("weaponTicket", 10), new("treasureIslandKey", 1), new("diamond", 1_000)];

    readonly (GiftTag Free, GiftTag ByAd)[] _tags;
    readonly LanternString _string;
    int _lit = FirstLit;

    public FairPage()
    {
        Fills = true;
        Gap = Style.Edge;
        Items = Align.Stretch;
        _tags = [.. Enumerable.Range(0, Lanterns).Select(_ => (new GiftTag(LightNext), new GiftTag(LightNext, isByAd: true)))];
        // The function reads _tags by lantern index, so the tags must be made before the string.
        _string = new LanternString(Lanterns, i => new Row { Gap = 8, Content = [_tags[i].Free, _tags[i].ByAd] }) { Height = 400 };
        var foot = Words.Term("Gallery/Fair", Style.HeadingText, Align.Center).Pinned(.5f, .5f);
        Add(new EveningFair(new Column { Fills = true, Pad = new(0, 100, 0, 0), Content = [_string] }, foot).Growing());
        Add(new Column { Width = 300, Gap = Style.Gap, Content = Amounts() });
        Write();
    }

    static IEnumerable<Node> Amounts()
    {
        yield return Amount(0, "1", 50);
        yield return Amount(1, "10", 500);
        yield return Amount(2, "100", 5_000, "Gallery/OnlyLeft");
    }

    static AmountCard Amount(int size, string amount, int price, string? whyNot = null)
    {
        var card = new AmountCard(static () => { });
        card.Show(GoodsType.WeaponTicket, size, amount, new(GoodsType.RotationGoods, price), whyNot is null ? null : TD.Text(whyNot));
        return card;
    }

    void LightNext()
    {
        // Counts 3, 4, 5, then returns to 0 and starts over.
        _lit = _lit < Lanterns ? _lit + 1 : 0;
        Write();
    }

    void Write()
    {
        for (int i = 0; i < Lanterns; i++)
        {
            _string.Show(i, Words.Whole((i + 1) * 200), i < _lit);
            // Only the last lit lantern is ready: with 3 lit, 0 and 1 are taken, 2 is ready, 3 and
            // 4 are counting.
            var state = i >= _lit ? ClaimState.Counting : i == _lit - 1 ? ClaimState.Ready : ClaimState.Taken;
            _tags[i].Free.Show(Gifts[i], state);
            // Ad gifts run backwards through the same array, so lantern 0 offers Gifts[4].
            _tags[i].ByAd.Show(Gifts[^(i + 1)], state);
        }
    }
}
