namespace Tarnwick.Game.UI;

/// <summary>Something for sale. Its name is a term, its price a text in the player's currency.</summary>
public sealed record Product(string Name, string Picture, SKColor Color, string Price)
{
    public IReadOnlyList<GoodsAmount> Goods { get; init; } = [];

    /// <summary>A term that stands in place of goods, for what is none.</summary>
    public string About { get; init; } = "";
}

public enum StockPeriod { Ever, Day, Week, TwoWeeks, Month }

/// <summary>How many can still be bought of how many.</summary>
/// <param name="Back">Seconds until there are new ones.</param>
public sealed record Stock(int Left, int Of, StockPeriod Period = StockPeriod.Ever, Func<long>? Back = null);

/// <summary>Why something isn't sold yet: what is counted, how far the player is, and a sentence that says what opens it.</summary>
public sealed record Cover(string Counted, long Now, long Goal, string OpenedBy);
