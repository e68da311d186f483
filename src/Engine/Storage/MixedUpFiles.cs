using Microsoft.Data.Sqlite;

namespace Tarnwick.Engine;

/// <summary>Whoever puts saves back by hand may mix up their names. The game would find nothing in either and begin anew.</summary>
public static class MixedUpFiles
{
    /// <summary>Changes the names of both files where the preferences lie in the other one.</summary>
    public static void PutRight(string preferences, string other)
    {
        string aside = other + ".aside";
        try
        {
            // a kill may have come in between
            if (File.Exists(aside)) File.Move(aside, File.Exists(other) ? preferences : other);
            if (HoldsPreferences(preferences) || !HoldsPreferences(other)) return;
            File.Move(other, aside);
            if (File.Exists(preferences)) File.Move(preferences, other);
            File.Move(aside, preferences);
        }
        catch (Exception refused) when (PreferenceFile.IsRefusal(refused))
        {
            // on a read-only disk all stays as it is
        }
    }

    static bool HoldsPreferences(string path)
    {
        try
        {
            using var table = PreferenceTable.OpenToRead(path);
            return table.Exists;
        }
        catch (SqliteException)
        {
            return false;
        }
    }
}
