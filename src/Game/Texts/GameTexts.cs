namespace Tarnwick.Game.Texts;

/// <summary>The game's texts, which are built into it: one table an area, a column a language.</summary>
public static class GameTexts
{
    const string Folder = "Texts/";

    static readonly CsvTable[] Tables =
        [.. typeof(GameTexts).Assembly.GetManifestResourceNames().Where(name => name.StartsWith(Folder)).Select(Open)];

    public static void AddTo(TextTable terms)
    {
        foreach (var table in Tables) terms.Add(table);
    }

    static CsvTable Open(string name)
    {
        using var reader = new StreamReader(typeof(GameTexts).Assembly.GetManifestResourceStream(name)!);
        return CsvTable.Parse(name, reader.ReadToEnd());
    }
}
