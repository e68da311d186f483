using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What the coins of the present game buy, and packs that hold more of them.</summary>
public sealed class MiniEventShopPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const int PacksARow = 3;
    const float PackHeight = 354;

    static readonly string[] PackIds = ["vardolin_event_game1", "vardolin_event_game2", "vardolin_event_game3", "vardolin_event_game4", "vardolin_event_game5"];

    readonly Node _coins = new() { Width = 160, Height = 44 };

    protected override Node Build()
    {
        var pages = new TabPages([new("Events/Exchange", static () => new CoinPage()), new("Shop/Packs", Packs)], inTitle: true);
        this.Follows([MiniGame.Turned], () => _coins.Refill(new GoodsPill(MiniGame.Running.Coins) { Fills = true }));
        return new WindowFrame("MiniGame/Shop", pages, Leave, new Row { Gap = Style.Gap, Content = [pages.Tabs.Sized(340, 46), _coins] });
    }

    /// <summary>Each game counts its own.</summary>
    static Grid Packs()
    {
        var packs = new Grid { Fills = true, Columns = PacksARow, CellHeight = PackHeight, Gap = Style.Gap };
        packs.Follows([MiniGame.Turned], () => packs.Refill(PackIds.Select(static id => StoreProduct.Of(id).MakeCard())));
        return packs;
    }

    sealed class CoinPage : Node
    {
        const int Columns = 4;

        static readonly ExchangeGood[] Goods = [.. ExchangeGood.All.Where(static good => good.Shop == ExchangeShop.MiniGame)];

        readonly ExchangeStall _stall;

        public CoinPage()
        {
            Fills = true;
            _stall = Add(new ExchangeStall(Style.Coral, Buy, "MiniGame/TooLittle", columns: Columns) { Fills = true });
            var player = DB_PlayerGameData.Ins;
            var changes = Goods.SelectMany(static good => good.Changes).Distinct();
            this.Follows([.. changes, player.stageClearIndex, MiniGame.Turned], Write);
        }

        static void Buy(int number)
        {
            if (number == 0) HeroineForCoins.Ask();
            else ExchangePopup.Open(ExchangeShop.MiniGame, Goods[number - 1].Number);
        }

        void Write() => _stall.Show([
            Ware.Of(new(GoodsType.URCharacter, 1), HeroineForCoins.Price, new(HeroineForCoins.Left, HeroineForCoins.Limit, StockPeriod.TwoWeeks)),
            .. Goods.Select(static good => good.Ware),
        ]);
    }
}
