using System.Globalization;

namespace Tarnwick.Game.UI;

/// <summary>Short ways to put text into a layout.</summary>
public static class Words
{
    /// <summary>The text of a term in the game's language; it follows when that changes.</summary>
    public static Label Term(string term, TextStyle style, Align align = Align.Start, params object?[] values) =>
        new(style, align) { Term = term, Values = values };

    /// <summary>A text that is the same in every language: a number, a player's name.</summary>
    public static Label Plain(string text, TextStyle style, Align align = Align.Start) => new(text, style, align) { Plain = true };

    public static string Whole(long number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
