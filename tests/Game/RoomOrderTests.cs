using System.Text.RegularExpressions;

namespace Tarnwick.Tests.Game;

/// <summary>Each room of the game uses those before it. What still goes the other way stands here, and only ever leaves.</summary>
public sealed partial class RoomOrderTests
{
    static readonly string[] Order = ["Core", "Net", "Stats", "Battle", "UI", "Features", "App"];

    static readonly string[] Older =
    [
        "Battle/Runs/RunReward.cs uses UI",
        "Battle/Stage/GameManager.Start.cs uses Features",
        "Battle/Stage/GameManager.Unlocks.cs uses UI",
        "Battle/Stage/GameManager.Windows.cs uses UI",
        "Net/ZtServerAction.Names.cs uses Features",
        "Net/ZtServerAction.Purchases.cs uses Features",
        "Net/ZtServerAction.SignIn.cs uses Features",
    ];

    [Fact]
    public void Rooms_use_only_those_before_them()
    {
        string[] found = [.. Files().SelectMany(Against).Order(StringComparer.Ordinal)];
        Assert.Equal(Older, found);
    }

    static IEnumerable<string> Files() =>
        Directory.EnumerateFiles(Folder(), "*.cs", SearchOption.AllDirectories).Where(static file => !BuildOutput().IsMatch(file));

    static IEnumerable<string> Against(string file)
    {
        string name = Path.GetRelativePath(Folder(), file).Replace('\\', '/');
        int room = Array.IndexOf(Order, name.Split('/')[0]);
        if (room < 0) return [];
        var used = Using().Matches(File.ReadAllText(file)).Select(static match => match.Groups[1].Value);
        return used.Where(other => Array.IndexOf(Order, other) > room).Distinct().Select(other => $"{name} uses {other}");
    }

    static string Folder([System.Runtime.CompilerServices.CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "../../src/Game");

    [GeneratedRegex(@"^using .*\bTarnwick\.Game\.(\w+)", RegexOptions.Multiline)]
    private static partial Regex Using();

    [GeneratedRegex(@"[/\\](bin|obj)[/\\]")]
    private static partial Regex BuildOutput();
}
