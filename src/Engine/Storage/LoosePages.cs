namespace Tarnwick.Engine;

/// <summary>
/// The pages of a damaged preference file that no search reaches any more. Each one that holds rows is read alone, in the
/// place of the only such page of a sound file.
/// </summary>
static class LoosePages
{
    const int PageSize = 4096;
    const byte HoldsRows = 10;

    /// <summary>Adds what is missing.</summary>
    public static void AddTo(Dictionary<string, StoredValue> values, string path)
    {
        string folder = Directory.CreateTempSubdirectory("tarnwick-").FullName;
        try
        {
            string alone = Path.Combine(folder, "page.db");
            PreferenceTable.Open(alone).Dispose();
            byte[] damaged = File.ReadAllBytes(path), sound = File.ReadAllBytes(alone);
            for (int at = PageSize; at + PageSize <= damaged.Length; at += PageSize)
            {
                if (damaged[at] != HoldsRows) continue;
                damaged.AsSpan(at, PageSize).CopyTo(sound.AsSpan(PageSize));
                File.WriteAllBytes(alone, sound);
                foreach (var (key, value) in Read(alone)) values.TryAdd(key, value);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static Dictionary<string, StoredValue> Read(string file)
    {
        var rows = new Dictionary<string, StoredValue>();
        using var table = PreferenceTable.OpenToRead(file);
        table.ReadInto(rows);
        return rows;
    }
}
