using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

/// <summary>What monsters drop in these two weeks is exchanged for two heroines, tickets, keys and gold.</summary>
sealed class RotationPage : Node
{
    const string TooLittle = "Events/TooLittle";

    static readonly ExchangeGood[] Goods = [.. ExchangeGood.All.Where(static good => good.Shop == ExchangeShop.Rotation)];
    static readonly FeaturedHeroine[] Featured = [FeaturedHeroine.UR, FeaturedHeroine.SR];

    readonly CurtainStage _stage;
    readonly ExchangeStall _stall;
    readonly HeroineOffer[] _offers = [.. Featured.Select(static featured => new HeroineOffer(featured, TooLittle))];

    public RotationPage()
    {
        Fills = true;
        _stage = new CurtainStage(Style.Coral, [Purse(), .. _offers]);
        _stall = Add(new ExchangeStall(Style.Coral, Ask, TooLittle, _stage, columns: 3) { Fills = true });
        this.Follows([.. Goods.SelectMany(static good => good.Changes).Distinct(), DB_PlayerGameData.Ins.currentEventRotationNum], Write);
    }

    static void Ask(int good) => ExchangePopup.Open(ExchangeShop.Rotation, Goods[good].Number);

    static Row Purse() => new()
    {
        Content = [new TimeLeft(static () => FeaturedHeroine.SecondsLeft, inTitle: true), new Node { Grow = 1 }, new GoodsPill(GoodsType.RotationGoods) { Width = 170 }],
    };

    void Write()
    {
        _stage.Heroines = [.. Featured.Select(static featured => featured.Heroine).OfType<int>()];
        foreach (var offer in _offers) offer.Write();
        _stall.Show([.. Goods.Select(static good => good.Ware)]);
    }
}
