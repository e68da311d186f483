namespace Tarnwick.Game.Data;

/// <summary>The game's own tables, which are built into it.</summary>
public static class GameTable
{
    public static CsvTable Open(string file)
    {
        using var stream = typeof(GameTable).Assembly.GetManifestResourceStream($"Data/{file}")
            ?? throw new FileNotFoundException($"The game has no table '{file}'.");
        using var reader = new StreamReader(stream);
        return CsvTable.Parse(file, reader.ReadToEnd());
    }
}
