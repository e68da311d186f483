using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tarnwick.Game.Core;

/// <summary>Text as Base64, and text whose characters were written as \uXXXX.</summary>
public static partial class Encoder
{
    public static string EncodeBase64(string input) => Convert.ToBase64String(Encoding.UTF8.GetBytes(input));

    public static string DecodeBase64(string input) => Encoding.UTF8.GetString(Convert.FromBase64String(input));

    public static string ReplaceAllUnicodeToChar(string input) => Escape().Replace(input, static match =>
        ((char)int.Parse(match.Groups["Value"].ValueSpan, NumberStyles.HexNumber, CultureInfo.InvariantCulture)).ToString());

    [GeneratedRegex(@"\\u(?<Value>[a-fA-F0-9]{4})")]
    private static partial Regex Escape();
}
