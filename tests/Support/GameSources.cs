using System.Runtime.CompilerServices;

namespace Tarnwick.Tests;

/// <summary>The code of the game, for the rules that no compiler keeps.</summary>
static class GameSources
{
    static readonly string Folder = Path.GetFullPath("../../src/Game", Path.GetDirectoryName(Here())!);

    /// <summary>Each file by its place in the game, such as "Core/ZtGameSetting.cs", with its text.</summary>
    public static IReadOnlyList<(string Place, string Text)> All { get; } =
    [
        .. Directory.EnumerateFiles(Folder, "*.cs", SearchOption.AllDirectories)
            .Select(static file => (Place: Path.GetRelativePath(Folder, file).Replace('\\', '/'), file))
            .Where(static source => !source.Place.StartsWith("bin/", StringComparison.Ordinal) && !source.Place.StartsWith("obj/", StringComparison.Ordinal))
            .Select(static source => (source.Place, File.ReadAllText(source.file))),
    ];

    static string Here([CallerFilePath] string file = "") => file;
}
