namespace Tarnwick.Game.Core;

/// <summary>Whose values the store holds, told by their keys: for when the file or the value that should tell it is lost.</summary>
/// <param name="Region">The region of her account.</param>
public sealed record SavedOwner(int Region, string User)
{
    const string Version = "saveVer";

    /// <summary>Who has saved most often, or null where nobody has.</summary>
    public static SavedOwner? Find()
    {
        var store = DB_Pref.Store;
        string? key = store.Keys.Where(static key => key.EndsWith(Version, StringComparison.Ordinal) && char.IsAsciiDigit(key[0])).MaxBy(key => store.Get(key, 0));
        return key is null ? null : new(key[0] - '0', key[1..^Version.Length]);
    }
}
