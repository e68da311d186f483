namespace Tarnwick.Game.UI;

/// <summary>A good on the shelves of an exchange.</summary>
/// <param name="Name">A term.</param>
/// <param name="Amount">What one purchase brings, as it is written; nothing for one piece.</param>
/// <param name="Stock">Nothing: as many as one likes.</param>
public sealed record Ware(string Name, string Picture, string Amount, GoodsAmount Price, Stock? Stock = null)
{
    public static Ware Of(GoodsAmount brings, GoodsAmount price, Stock? stock = null)
    {
        var kind = GoodsKind.Of(brings.Kind);
        return new(kind.Name, kind.Icon, brings.Count == 1 ? "" : Words.Amount(brings.Count), price, stock);
    }

    public bool IsSoldOut => Stock is { Left: <= 0 };
}
