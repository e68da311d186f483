namespace Tarnwick.Game.Core;

/// <summary>Whose values the store holds, told by their keys: for when the file or the value that should tell it is lost.</summary>
/// <param name="Region">The region of her account.</param>
public sealed record SavedOwner(int Region, string User)
{
    /// <summary>How many hexadecimal digits the id of a guest has.</summary>
    public const int IdLength = 32;

    const string Version = "saveVer";

    /// <summary>Who has saved most often, or null where nobody has.</summary>
    public static SavedOwner? Find()
    {
        var store = DB_Pref.Store;
        string? key = store.Keys.Where(static key => key.EndsWith(Version, StringComparison.Ordinal) && char.IsAsciiDigit(key[0])).MaxBy(key => store.Get(key, 0));
        return key is null ? FindGuest(store) : new(key[0] - '0', key[1..^Version.Length]);
    }

    /// <summary>Damage may have taken just that value.</summary>
    static SavedOwner? FindGuest(PreferenceStore store)
    {
        string? key = store.Keys.FirstOrDefault(static key => key.Length > IdLength && char.IsAsciiDigit(key[0]) && key[1..(IdLength + 1)].All(char.IsAsciiHexDigit));
        return key is null ? null : new(key[0] - '0', key[1..(IdLength + 1)]);
    }
}
