using System.Globalization;
using Tarnwick.Game.Features.Platform;

namespace Tarnwick.Game.Features.Shop;

/// <summary>What a product asks for. Its price in money follows from the points that it is worth.</summary>
public sealed class ProductPrice
{
    const int Korea = 1, Japan = 3;
    const string AdMark = "Ad:";

    readonly int _worth;

    /// <param name="written">Nothing, or other points: for money. "Ad:16", "Diamond:1000" or "Free" otherwise.</param>
    public ProductPrice(int points, string written)
    {
        Points = points;
        _worth = int.TryParse(written, out int worth) ? worth : points;
        if (written.StartsWith(AdMark, StringComparison.Ordinal)) Ad = int.Parse(written[AdMark.Length..]);
        else if (written.Contains(':')) Goods = GoodsAmount.Read(written);
    }

    /// <summary>The mileage that a purchase earns.</summary>
    public int Points { get; }

    /// <summary>What kind of ad pays for it.</summary>
    public int? Ad { get; }

    /// <summary>The player has to watch it first.</summary>
    public bool NeedsAd => Ad != null && !ZtAds.OwnsAdRemoval;

    public GoodsAmount? Goods { get; }

    public bool IsMoney => _worth > 0;

    public bool IsFree => !IsMoney && Ad is null && Goods is null;

    /// <summary>A price in money as the player reads it, the same in every language.</summary>
    public string Text => In(SignedIn.Ins.iServerRegion) is var (currency, amount) && IsMoney
        ? string.Create(CultureInfo.InvariantCulture, $"{currency} {amount:0.##}")
        : "";

    internal Watched[] Changes => Ad is null ? [] : [DB_PlayerGameData.Ins.adFree];

    public (string Currency, decimal Amount) In(int region) => region switch
    {
        Korea => ("KRW", _worth * 100),
        Japan => ("JPY", _worth * 10),
        _ => ("USD", Math.Ceiling(_worth * .08m + .01m) - .01m),
    };
}
