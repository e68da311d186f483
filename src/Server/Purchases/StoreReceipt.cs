using System.Security.Cryptography;
using System.Text;

namespace Tarnwick.Server.Purchases;

/// <summary>
/// What proves a purchase: whose order it is, its product and a signature. The key stays in the data folder, since a
/// pending purchase outlives a run.
/// </summary>
public sealed record StoreReceipt(string Order, string Sku)
{
    const string KeyFile = "store.key";
    const int KeyBytes = 32;

    public static StoreReceipt For(string sku, long account) => new($"{account}-{RandomNumberGenerator.GetHexString(24, true)}", sku);

    /// <summary>Older ones don't say whose they are.</summary>
    public bool BelongsTo(long account) => Order.Split('-') is not [var owner, _] || owner == $"{account}";

    /// <summary>The proof of purchase that travels as the token.</summary>
    public string Sign(byte[] key) => $"{Order}.{Sku}.{Signature(key)}";

    /// <summary>The receipt behind a token, or null when the store with this key didn't sign it.</summary>
    public static StoreReceipt? Read(string token, byte[] key)
    {
        if (token.Split('.') is not [var order, var sku, var signature]) return null;
        var receipt = new StoreReceipt(order, sku);
        bool fits = CryptographicOperations.FixedTimeEquals(
            Encoding.UTF8.GetBytes(signature), Encoding.UTF8.GetBytes(receipt.Signature(key)));
        return fits ? receipt : null;
    }

    /// <summary>The store's key in this folder, made when there is none. Where none can be kept, nothing can be bought.</summary>
    public static byte[] KeyIn(string folder)
    {
        string path = Path.Combine(folder, KeyFile);
        try
        {
            Directory.CreateDirectory(folder);
            if (!File.Exists(path)) MakeKey(path);
            return File.ReadAllBytes(path);
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            return RandomNumberGenerator.GetBytes(KeyBytes);
        }
    }

    string Signature(byte[] key) => Convert.ToHexStringLower(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes($"{Order}.{Sku}")));

    /// <summary>Written aside and moved in one step, so that nobody ever reads half a key.</summary>
    static void MakeKey(string path)
    {
        string aside = $"{path}.{Environment.ProcessId}";
        try
        {
            File.WriteAllBytes(aside, RandomNumberGenerator.GetBytes(KeyBytes));
            if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(aside, UnixFileMode.UserRead | UnixFileMode.UserWrite);
            File.Move(aside, path);
        }
        catch (IOException) when (File.Exists(path))
        {
            // another one was quicker
        }
        finally
        {
            File.Delete(aside);
        }
    }
}
