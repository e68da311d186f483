namespace Tarnwick.Game.Texts;

/// <summary>
/// The game's texts, which are built into it: one table an area with English and Korean, and one a further language,
/// which is read when that language is chosen.
/// </summary>
public static class GameTexts
{
    const string Folder = "Texts/", Languages = "Texts/Languages/";

    static readonly CsvTable[] Areas =
    [
        .. typeof(GameTexts).Assembly.GetManifestResourceNames()
            .Where(static name => name.StartsWith(Folder, StringComparison.Ordinal) && !name.StartsWith(Languages, StringComparison.Ordinal))
            .Select(Read),
    ];

    public static void AddTo(TextTable terms)
    {
        foreach (var area in Areas) terms.Add(area);
        terms.Finds = Find;
    }

    static CsvTable? Find(string language)
    {
        string name = $"{Languages}{language}.csv";
        return typeof(GameTexts).Assembly.GetManifestResourceInfo(name) is null ? null : Read(name);
    }

    static CsvTable Read(string name) => CsvTable.FromResource(typeof(GameTexts).Assembly, name);
}
