using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Tarnwick.Protocol;

public enum ChatDeed { Join, Leave, Say }

/// <summary>What a player asks of the chat. It travels as one text: the deed on the first line, her words after it.</summary>
/// <param name="Number">How many earlier lines she wants, or the face beside her words.</param>
public sealed record ChatCall(ChatDeed Deed, string Channel, int Number = 0, string Words = "")
{
    /// <summary>Longer words are cut off.</summary>
    public const int MostCharacters = 500;

    /// <summary>At most so many characters of it, and none by half.</summary>
    public static string Cut(string words, int most) =>
        words.Length <= most ? words : words[..(most > 0 && char.IsHighSurrogate(words[most - 1]) ? most - 1 : most)];

    public string Write() => string.Create(CultureInfo.InvariantCulture, $"{Deed} {Channel} {Number}\n{Words}");

    public static bool TryRead(string text, [NotNullWhen(true)] out ChatCall? call)
    {
        call = null;
        int end = text.IndexOf('\n');
        if (end < 0 || text[..end].Split(' ') is not [var deed, var channel, var number]) return false;
        if (!Enum.TryParse(deed, out ChatDeed known)) return false;
        if (!int.TryParse(number, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int value)) return false;
        call = new(known, channel, value, text[(end + 1)..]);
        return true;
    }
}
