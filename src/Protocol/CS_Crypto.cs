using System.Security.Cryptography;
using System.Text;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Modes;
using Org.BouncyCastle.Crypto.Parameters;

namespace Tarnwick.Protocol;

/// <summary>
/// Turns a text into Base64 ciphertext and back: Rijndael with blocks of 32 bytes, CBC, filled up with zero bytes.
/// </summary>
public sealed class CS_Crypto(string key, string iv)
{
    const int BlockBytes = 32;

    public CS_Crypto() : this("", "") { }

    string KEY { get; } = key;
    string IV { get; } = iv;

    bool UsesDefault => KEY.Length == 0 && IV.Length == 0;

    public string? encrypt(string? message) => UsesDefault
        ? encrypt(message, ConnectionKeys.DefaultKey, ConnectionKeys.DefaultIV)
        : encrypt(message, KEY, IV);

    public string? encrypt(string? message, string key, string iv) =>
        EncryptString(message ?? "Message is null", key, iv);

    /// <summary>The ciphertext, or null when the key or the start vector has a wrong length.</summary>
    public string? EncryptString(string message, string key, string iv)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(message);
        int length = (bytes.Length + BlockBytes - 1) / BlockBytes * BlockBytes;
        Array.Resize(ref bytes, length);
        try
        {
            return Convert.ToBase64String(Run(true, bytes, key, iv));
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    public string decrypt(string message) => UsesDefault
        ? decrypt(message, ConnectionKeys.DefaultKey, ConnectionKeys.DefaultIV)
        : decrypt(message, KEY, IV);

    public string decrypt(string message, string key, string iv) =>
        message.Length == 0 ? "" : DecryptRJ256(Decode(message), key, iv).Replace("\0", "");

    public byte[] Decode(string text) => Convert.FromBase64String(text);

    /// <summary>The first line of the deciphered text; anything unreadable throws.</summary>
    public string DecryptRJ256(byte[] cypher, string key, string iv)
    {
        if (cypher.Length % BlockBytes != 0) throw new CryptographicException("The ciphertext is cut short.");
        string text = Encoding.UTF8.GetString(Run(false, cypher, key, iv));
        return new StringReader(text).ReadLine() ?? throw new CryptographicException("There is no text.");
    }

    static byte[] Run(bool encipher, byte[] bytes, string key, string iv)
    {
        var cipher = new CbcBlockCipher(new RijndaelEngine(BlockBytes * 8));
        byte[] keyBytes = Encoding.UTF8.GetBytes(key), ivBytes = Encoding.UTF8.GetBytes(iv);
        try
        {
            cipher.Init(encipher, new ParametersWithIV(new KeyParameter(keyBytes), ivBytes));
            return Blocks(cipher, bytes);
        }
        finally
        {
            CryptographicOperations.ZeroMemory(keyBytes);
        }
    }

    static byte[] Blocks(IBlockCipherMode cipher, byte[] bytes)
    {
        byte[] result = new byte[bytes.Length];
        for (int at = 0; at < bytes.Length; at += BlockBytes) cipher.ProcessBlock(bytes, at, result, at);
        return result;
    }
}
