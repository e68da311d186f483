namespace Tarnwick.Game.Texts;

/// <summary>The game's texts, which are built into it: one table an area, a column a language.</summary>
public static class GameTexts
{
    const string Folder = "Texts/";

    static readonly CsvTable[] Tables =
    [
        .. typeof(GameTexts).Assembly.GetManifestResourceNames()
            .Where(static name => name.StartsWith(Folder, StringComparison.Ordinal))
            .Select(static name => CsvTable.FromResource(typeof(GameTexts).Assembly, name)),
    ];

    public static void AddTo(TextTable terms)
    {
        foreach (var table in Tables) terms.Add(table);
    }
}
