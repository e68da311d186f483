using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Exchange;

/// <summary>Goods that an event sells for its coins, so many at a time and, most of them, only so many in all.</summary>
public sealed class ExchangeGood
{
    /// <summary>Gold is sold by the worth of so many kills, without what the player gains more.</summary>
    const int KillsOfGold = 150;

    const string Everything = "all";

    static readonly ExchangeGood[] Goods = GameTable.Open("exchange-goods.csv").Read(static row => new ExchangeGood(row));

    readonly NamedAmount _bought;
    readonly int _price, _unit;
    readonly int? _limit;
    readonly string[] _amounts;

    ExchangeGood(CsvRow row)
    {
        Shop = row.Enum<ExchangeShop>("shop");
        Number = row.Int("number");
        Type = row.Enum<GoodsType>("goods");
        _unit = row.Int("unit", 1);
        _price = row.Int("price");
        _limit = row.Has("limit") ? row.Int("limit") : null;
        _bought = new(row, "counter");
        _amounts = row.List("amounts");
    }

    public static IReadOnlyList<ExchangeGood> All => Goods;

    public ExchangeShop Shop { get; }

    /// <summary>Its place in its shop.</summary>
    public int Number { get; }

    public GoodsType Type { get; }

    /// <summary>How many can be had in all; null without a limit.</summary>
    public int? Limit => _limit;

    /// <summary>How many can still be had.</summary>
    public int Left => _limit is { } limit ? Math.Max(0, limit - (int)(_bought.Value?.Amount ?? 0)) : int.MaxValue;

    /// <summary>As it stands on the shelf.</summary>
    public Ware Ware => Ware.Of(Worth(1), PriceOf(1), _limit is { } limit ? new(Left, limit, Shop.Period()) : null);

    /// <summary>So many can be taken at once. The last of them may be whatever the coins are enough for.</summary>
    public IEnumerable<int> Amounts => _amounts.Select(amount => amount == Everything ? Affordable : int.Parse(amount));

    /// <summary>Whether this place in <see cref="Amounts"/> takes all coins.</summary>
    public bool TakesAll(int place) => _amounts[place] == Everything;

    public Watched[] Changes => [GoodsKind.Of(Shop.Coins()).Changes, DataChanged.OnGoodsChanged];

    int Affordable => (int)Math.Min(int.MaxValue, GoodsKind.Of(Shop.Coins()).Amount / _price);

    public static ExchangeGood Of(ExchangeShop shop, int number) => Array.Find(Goods, good => good.Shop == shop && good.Number == number)!;

    public GoodsAmount PriceOf(int amount) => new(Shop.Coins(), (double)_price * amount);

    /// <summary>What the player gets for so many.</summary>
    public GoodsAmount Worth(int amount) => new(Type, Type == GoodsType.Gold
        ? (double)Saturating.Product(KillPay.Gold(DB_PlayerGameData.Ins.stageClearIndex.Value, 1), (decimal)KillsOfGold * amount)
        : (double)_unit * amount);

    public bool CanExchange(int amount) => amount > 0 && amount <= Left && Shop.IsOpen() && PriceOf(amount).IsOwned;

    public bool Exchange(int amount)
    {
        if (!CanExchange(amount)) return false;
        ItemEarnDataContainer? given = null;
        DB_Pref.SaveTogether(() =>
        {
            PriceOf(amount).Take();
            given = Worth(amount).Give();
            if (_bought.Value is { } bought) bought.Amount += amount;
        });
        ItemEarnPopup.ShowPopup([given!]);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        Shop.Save(_limit != null);
        return true;
    }
}
