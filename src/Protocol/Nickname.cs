using System.Text;
using System.Text.RegularExpressions;

namespace Tarnwick.Protocol;

/// <summary>What client and server both ask of a nickname.</summary>
public static partial class Nickname
{
    /// <summary>Stands before the number of a player who hasn't chosen a name yet.</summary>
    public const string Unchosen = "@";

    /// <summary>A letter beyond ASCII takes the room of two.</summary>
    public static int Length(string name) => name.Sum(static c => char.IsAscii(c) ? 1 : 2);

    public static bool ContainsSpecialCharacter(string name) => name.EnumerateRunes().Any(static sign => !Rune.IsLetterOrDigit(sign));

    public static bool HasIdeographs(string name) => Ideograph().IsMatch(name);

    [GeneratedRegex(@"\p{IsCJKUnifiedIdeographs}")]
    private static partial Regex Ideograph();
}
