namespace Tarnwick.Protocol;

/// <summary>Both directions put three characters before a ciphertext and three behind it, copied from inside it.</summary>
public static class PayloadWrap
{
    /// <summary>Stands before the payload of every reply.</summary>
    public const string ReplyMarker = "D:::";

    const int Extra = 3;

    public static string Wrap(string cipher)
    {
        Span<char> copies = stackalloc char[2 * Extra];
        foreach (ref char copy in copies) copy = cipher[Random.Shared.Next(cipher.Length - 1)];
        return string.Concat(copies[..Extra], cipher, copies[Extra..]);
    }

    public static string Unwrap(string wrapped) => wrapped.Length > 2 * Extra
        ? wrapped[Extra..^Extra]
        : throw new FormatException("The payload is too short.");

    /// <summary>The wrapped payload of a reply; anything before the marker doesn't count.</summary>
    public static string OfReply(string body)
    {
        int marker = body.IndexOf(ReplyMarker, StringComparison.Ordinal);
        return marker >= 0 ? body[(marker + ReplyMarker.Length)..] : throw new FormatException("The reply has no payload.");
    }
}
