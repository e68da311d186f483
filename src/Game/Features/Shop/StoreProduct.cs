using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Mail;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Anything that is sold or given away: for money, for goods, for an ad or for nothing.</summary>
public sealed class StoreProduct
{
    static readonly StoreProduct[] Products = [.. GameTable.Open("store-products.csv").Rows.SelectMany(Read)];

    static readonly Dictionary<string, StoreProduct> ById = Products.ToDictionary(static product => product.Id);

    readonly string _name, _does, _first;
    readonly MailGift[] _gifts;
    readonly MailKind? _mail;

    /// <param name="heroine">For the row that stands for a pack of each of them.</param>
    StoreProduct(CsvRow row, int? heroine)
    {
        Heroine = heroine;
        Id = Fill(row.Text("id"));
        Price = new(row.Int("points"), row.Text("price"));
        Limit = new(
            row.Read("counter", name => new NamedAmount(Fill(name))), row.Int("limit", 0), row.Has("period") ? row.Enum<ResetPeriod>("period") : ResetPeriod.Ever);
        Needs = row.Has("needs") ? ProductNeed.Parse(row.Text("needs")) : null;
        Subscription = Subscription.Of(Id);
        Offer = LimitedOffer.All.FirstOrDefault(offer => offer.Product == Id);
        Effect = new(this, row.Text("also").Split(' ', StringSplitOptions.RemoveEmptyEntries));
        TellsProgress = row.Has("tells");
        _mail = row.Has("mail") ? MailKind.Of(row.Int("mail") + (heroine ?? 0)) : null;
        _gifts = row.Read("gives", MailGift.ParseAll);
        _name = row.Text("name");
        _does = row.Text("does");
        _first = row.Text("first");
        string picture = _mail?.Picture ?? row.Text("picture");
        Picture = heroine is null ? PackLook.Picture(picture, _mail?.Gifts ?? _gifts) : $"{heroine}_Full";
        Ground = PackLook.IsPack(picture) ? picture.Split('/')[0] : "sky";

        string Fill(string text) => text.Replace("{i}", $"{heroine}");
    }

    public static IReadOnlyList<StoreProduct> All => Products;

    public string Id { get; }

    public ProductPrice Price { get; }

    public ProductLimit Limit { get; }

    /// <summary>What opens it; null for what is always open.</summary>
    public ProductNeed? Needs { get; }

    /// <summary>Null for what is bought once and for all.</summary>
    public Subscription? Subscription { get; }

    /// <summary>Null for what is always sold.</summary>
    public LimitedOffer? Offer { get; }

    /// <summary>The one whose awakening pack it is.</summary>
    public int? Heroine { get; }

    public string Picture { get; }

    /// <summary>The name of the colour that it lies on.</summary>
    public string Ground { get; }

    /// <summary>In the language of the moment: the title of its mail, or what it gives.</summary>
    public string Name => _name != "" ? TD.Text(_name) : _mail?.Name ?? TD.Text(GoodsKind.OfReward(_gifts[0].What)!.Kind.Name);

    /// <summary>What it does beyond its contents, in the language of the moment; nothing for a pack.</summary>
    public string Does => _does != "" ? TD.Text(_does) : "";

    /// <summary>What the reward window will show.</summary>
    public IReadOnlyList<ItemEarnDataContainer> Contents => [.. ItemEarnDataContainer.Sum((_mail?.Gifts ?? _gifts).Select(static gift => gift.Promised))];

    public ProductState State => this switch
    {
        { Needs: { IsMet: false, Kind: NeedKind.HammerBelow } } => ProductState.SoldOut,
        { Needs.IsMet: false } => ProductState.Covered,
        { Subscription.IsRunning: true } => ProductState.Running,
        { Limit.IsReached: true } => ProductState.SoldOut,
        _ => ProductState.ForSale,
    };

    /// <summary>What a press buys now: the large packs of diamonds hold twice as much the first time.</summary>
    public StoreProduct ForNow => Find(_first) is { Limit.Bought: 0 } first ? first : this;

    /// <summary>What a card follows to stay true.</summary>
    public Watched[] Changes =>
        [.. Limit.Changes, .. Needs?.Changes ?? [], .. Subscription?.Changes ?? [], .. Find(_first)?.Limit.Changes ?? [], .. Price.Changes];

    internal ProductEffect Effect { get; }

    /// <summary>Attribution also learns how far the buyer had come.</summary>
    internal bool TellsProgress { get; }

    /// <summary>What the purchase itself brings; the rest comes by mail.</summary>
    internal IEnumerable<GoodsAmount> AtOnce => _gifts.Select(static gift => GoodsAmount.Of(gift.Promised)!.Value);

    public static StoreProduct? Find(string id) => ById.GetValueOrDefault(id);

    public static StoreProduct Of(string id) => ById[id];

    static IEnumerable<StoreProduct> Read(CsvRow row) => row.Text("id").Contains("{i}")
        ? AwakeningOffers.Heroines.Select(heroine => new StoreProduct(row, heroine))
        : [new StoreProduct(row, null)];
}
