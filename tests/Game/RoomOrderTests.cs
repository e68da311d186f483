using System.Text.RegularExpressions;

namespace Tarnwick.Game;

/// <summary>Each room of the game uses only those before it, and no two features use each other, not even by a detour.</summary>
public sealed partial class RoomOrderTests
{
    static readonly string[] Order = ["Core", "Net", "Stats", "Battle", "UI", "Features", "App"];

    [Fact]
    public void Rooms_use_only_those_before_them() => Assert.Empty(Files().SelectMany(Against).Order(StringComparer.Ordinal));

    [Fact]
    public void Features_use_each_other_one_way()
    {
        var uses = Files().SelectMany(UsedFeatures).ToList();
        int before;
        do
        {
            before = uses.Count;
            // a room that uses no other one, or that no other one uses, is in no circle
            uses = [.. uses.Where(use => uses.Exists(other => other.From == use.To) && uses.Exists(other => other.To == use.From))];
        }
        while (uses.Count < before);
        Assert.True(uses.Count == 0, string.Join('\n', uses.Select(static use => $"{use.File} uses {use.To}").Order(StringComparer.Ordinal).Prepend("Features that use each other in a circle:")));
    }

    static IEnumerable<(string From, string To, string File)> UsedFeatures(string file)
    {
        string[] place = Place(file).Split('/');
        if (place[0] != "Features") return [];
        var used = UsedFeature().Matches(File.ReadAllText(file)).Select(static match => match.Groups["room"].Value);
        return used.Distinct().Where(other => other != place[1]).Select(other => (place[1], other, $"{place[1]}/{place[^1]}"));
    }

    static IEnumerable<string> Files() =>
        Directory.EnumerateFiles(Folder(), "*.cs", SearchOption.AllDirectories).Where(static file => !BuildOutput().IsMatch(file));

    static IEnumerable<string> Against(string file)
    {
        string name = Place(file);
        int room = Array.IndexOf(Order, name.Split('/')[0]);
        if (room < 0) return [];
        var used = Uses().Matches(File.ReadAllText(file)).Select(static match => match.Groups["room"].Value);
        return used.Where(other => Array.IndexOf(Order, other) > room).Distinct().Select(other => $"{name} uses {other}");
    }

    static string Place(string file) => Path.GetRelativePath(Folder(), file).Replace('\\', '/');

    static string Folder([System.Runtime.CompilerServices.CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "../../src/Game");

    /// <summary>A room by its full name, or a type by the room's short one.</summary>
    [GeneratedRegex(@"\bTarnwick\.Game\.(?<room>\w+)|(?<![\w.])(?<room>Net|Stats|Battle|UI|Features|App)\.[A-Z]")]
    private static partial Regex Uses();

    [GeneratedRegex(@"\bFeatures\.(?<room>\w+)")]
    private static partial Regex UsedFeature();

    [GeneratedRegex(@"[/\\](bin|obj)[/\\]")]
    private static partial Regex BuildOutput();
}
