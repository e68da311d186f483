using System.Security.Cryptography;
using System.Text.Json;

namespace Tarnwick.Protocol;

/// <summary>
/// What client and server must share to understand each other. A class and not a record, so that printing it
/// never shows the keys.
/// </summary>
public sealed class ConnectionKeys
{
    internal const string DefaultKey = "tebrosungalkivem";
    internal const string DefaultIV = "09163820746031859027364081952736";

    public string Key { get; init; } = DefaultKey;
    public string IV { get; init; } = DefaultIV;

    /// <summary>Goes into every check value, followed by the game's version; at most 32 bytes.</summary>
    public string SaltBase { get; init; } = "fenwickmoorlanternhollow";

    /// <summary>Keys for one run of a server that lives inside the game.</summary>
    public static ConnectionKeys Fresh() => new()
    {
        Key = RandomNumberGenerator.GetHexString(16, true),
        IV = RandomNumberGenerator.GetString("0123456789", 32),
        SaltBase = RandomNumberGenerator.GetHexString(32, true),
    };

    /// <summary>Reads the keys of a server elsewhere from a JSON file; what the file leaves out keeps its default.</summary>
    public static ConnectionKeys Read(string path)
    {
        var keys = JsonSerializer.Deserialize<ConnectionKeys>(File.ReadAllText(path));
        return keys ?? throw new InvalidDataException($"{path} holds no keys.");
    }

    public CS_Crypto Cipher() => new(Key, IV);
}
