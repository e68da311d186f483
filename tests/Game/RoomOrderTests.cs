using System.Text.RegularExpressions;

namespace Tarnwick.Tests.Game;

/// <summary>Each room of the game uses only those before it.</summary>
public sealed partial class RoomOrderTests
{
    static readonly string[] Order = ["Core", "Net", "Stats", "Battle", "UI", "Features", "App"];

    [Fact]
    public void Rooms_use_only_those_before_them() => Assert.Empty(Files().SelectMany(Against).Order(StringComparer.Ordinal));

    static IEnumerable<string> Files() =>
        Directory.EnumerateFiles(Folder(), "*.cs", SearchOption.AllDirectories).Where(static file => !BuildOutput().IsMatch(file));

    static IEnumerable<string> Against(string file)
    {
        string name = Path.GetRelativePath(Folder(), file).Replace('\\', '/');
        int room = Array.IndexOf(Order, name.Split('/')[0]);
        if (room < 0) return [];
        var used = Uses().Matches(File.ReadAllText(file)).Select(static match => match.Groups["room"].Value);
        return used.Where(other => Array.IndexOf(Order, other) > room).Distinct().Select(other => $"{name} uses {other}");
    }

    static string Folder([System.Runtime.CompilerServices.CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "../../src/Game");

    /// <summary>A room by its full name, or a type by the room's short one.</summary>
    [GeneratedRegex(@"\bTarnwick\.Game\.(?<room>\w+)|(?<![\w.])(?<room>Net|Stats|Battle|UI|Features|App)\.[A-Z]")]
    private static partial Regex Uses();

    [GeneratedRegex(@"[/\\](bin|obj)[/\\]")]
    private static partial Regex BuildOutput();
}
