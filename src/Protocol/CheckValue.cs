using System.Security.Cryptography;
using System.Text;

namespace Tarnwick.Protocol;

/// <summary>Proves that a request was made by a client that knows the salt, and wasn't changed on its way.</summary>
public static class CheckValue
{
    public const string Name = "chk";

    /// <summary>It covers the texts of all fields in their order, but never the check value itself.</summary>
    public static string Of(JsonFields fields, string salt)
    {
        var text = new StringBuilder();
        foreach (var field in fields.All)
            if (field.Name != Name) text.Append(field.Text);
        return Md5Sum(text.Append(salt).ToString());
    }

    public static bool Fits(JsonFields fields, string salt) =>
        fields[Name] is { } sent && CryptographicOperations.FixedTimeEquals(
            Encoding.UTF8.GetBytes(sent), Encoding.UTF8.GetBytes(Of(fields, salt)));

    public static string Md5Sum(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}
