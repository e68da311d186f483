using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>Something for sale. Its name is a term or the text itself, its price a text in the player's currency.</summary>
public sealed record Product(string Name, string Picture, SKColor Color, string Price)
{
    public IReadOnlyList<ItemEarnDataContainer> Contents { get; init; } = [];

    /// <summary>The same, where all of it is goods.</summary>
    public IEnumerable<GoodsAmount> Goods { init => Contents = [.. value.Select(static goods => goods.AsReward)]; }

    /// <summary>What it does beyond its contents.</summary>
    public string About { get; init; } = "";

    /// <summary>Why it is special, where its stock isn't told.</summary>
    public Praise? Praise { get; init; }

    /// <summary>What it costs where that isn't money.</summary>
    public GoodsAmount? Cost { get; init; }

    /// <summary>Stands before the price.</summary>
    public Icon? PriceIcon { get; init; }

    /// <summary>Seconds until it is gone, for what is sold only for a while.</summary>
    public Func<long>? SecondsLeft { get; init; }
}

/// <summary>A large word and a small one below it, both as they are written.</summary>
public sealed record Praise(string Large, string Small);

public enum StockPeriod { Ever, Day, Week, TwoWeeks, Month }

/// <summary>How many can still be bought of how many.</summary>
/// <param name="Back">Seconds until there are new ones.</param>
public sealed record Stock(int Left, int Of, StockPeriod Period = StockPeriod.Ever, Func<long>? Back = null);

/// <summary>Why something isn't sold yet: what is counted, how far the player is, and a sentence that says what opens it.</summary>
public sealed record Cover(string Counted, long Now, long Goal, string OpenedBy);
