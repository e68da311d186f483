namespace Tarnwick.Game.UI;

/// <summary>Short ways to put text into a layout.</summary>
public static class Words
{
    const decimal WrittenOut = 10_000_000;

    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    /// <summary>The text of a term in the game's language; it follows when that changes.</summary>
    public static Label Term(string term, TextStyle style, Align align = Align.Start, params object?[] values) =>
        new(style, align) { Term = term, Values = values };

    /// <summary>A text that is the same in every language: a number, a player's name.</summary>
    public static Label Plain(string text, TextStyle style, Align align = Align.Start) => new(text, style, align) { Plain = true };

    /// <summary>A level where there is little room.</summary>
    public static string Level(int level) => Terms.Format("Kit/Lv", level);

    public static string Level(int level, int highest) => Terms.Format("Kit/LvOf", level, highest);

    /// <summary>For a place in a ranking; 0 is none.</summary>
    public static string PlaceTerm(int place) => place > 0 ? "New/Ranking_Number" : "Raid/NoPlace";

    /// <summary>For a part of a text in a colour of its own.</summary>
    public static string Coloured(string text, SKColor color) => $"<color=#{(uint)color & 0xFFFFFF:x6}>{text}</color>";

    /// <summary>An amount of goods: written out as long as it is short, then with a unit.</summary>
    public static string Amount(decimal amount) => amount < WrittenOut ? Digits(amount) : ToStringWithUnit.Short((double)amount);

    public static string Amount(double amount) => Amount(Numbers.ToDecimal(amount));

    /// <summary>What the player has of something: never more than that, since it is compared with prices.</summary>
    public static string Owned(decimal amount) => amount < WrittenOut ? Digits(decimal.Floor(amount)) : ToStringWithUnit.ShortCut((double)amount);

    /// <summary>It reads like more than the player has only while it is more.</summary>
    public static string Price(decimal price, bool isOwned) =>
        isOwned ? Owned(price) : price < WrittenOut ? Digits(decimal.Ceiling(price)) : ToStringWithUnit.ShortUp((double)price);

    /// <summary>One of several amounts that stand side by side, so that one sees how much more it is than the least.</summary>
    public static string AmountBeside(double least, double amount) =>
        Numbers.ToDecimal(least) < WrittenOut ? Digits(Numbers.ToDecimal(amount)) : ToStringWithUnit.InUnitOf(least, amount);

    public static string Whole(long number) => number.ToString("N0", Numbers.Marks);

    static string Digits(decimal amount) => Numbers.Grouped(amount);
}
