namespace Tarnwick.Game;

/// <summary>Everything a player reads: one table an area, its languages side by side.</summary>
static class GameTexts
{
    public static void Load(TextTable terms)
    {
        foreach (string name in typeof(GameTexts).Assembly.GetManifestResourceNames().Order(StringComparer.Ordinal))
            if (name.StartsWith("Texts/", StringComparison.Ordinal))
                terms.Add(CsvTable.FromResource(typeof(GameTexts).Assembly, name));
    }
}
