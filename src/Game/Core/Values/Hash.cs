namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    /// <summary>A hash of the text behind its first <paramref name="KIND"/> characters.</summary>
    public static int GetFNV1aHashCode(int KIND, string? str)
    {
        const uint Prime = 16777619;
        if (str is null) return 0;
        string part = str.Length == KIND - 1 ? "a" : str[Math.Min(KIND, str.Length)..];
        uint hash = (uint)part.Length;
        foreach (char letter in part) hash = (hash ^ letter) * Prime;
        return (int)hash;
    }
}
