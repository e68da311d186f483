namespace Tarnwick.Tests;

/// <summary>The languages beside English and Korean. TRANSLATION=zh asks the tests for one of them, TRANSLATION=all for each.</summary>
static class Translations
{
    static readonly string? Asked = Environment.GetEnvironmentVariable("TRANSLATION");

    public static IEnumerable<string> All => TD.Languages.Select(static language => language.Texts).Except(["en", "ko"]);

    /// <summary>Those that windows speak in every run: the ones with long words, and one of signs.</summary>
    public static IEnumerable<string> Looked => Asked switch
    {
        null => ["de", "es", "fr", "it", "ja"],
        "all" => All,
        _ => [Asked],
    };
}
