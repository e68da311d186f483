using System.Text.RegularExpressions;

namespace Tarnwick.Game;

/// <summary>Each room of the game uses only those before it, and no two features use each other, not even by a detour.</summary>
public sealed partial class RoomOrderTests
{
    static readonly string[] Order = ["Core", "Net", "Stats", "Battle", "UI", "Features", "App"];

    [Fact]
    public void Rooms_use_only_those_before_them() =>
        Faults.None(GameSources.All.SelectMany(Against).Order(StringComparer.Ordinal), $"The rooms stand in the order {string.Join(", ", Order)}, and each uses only those before it");

    [Fact]
    public void Features_use_each_other_one_way()
    {
        var uses = GameSources.All.SelectMany(UsedFeatures).ToList();
        int before;
        do
        {
            before = uses.Count;
            // a room that uses no other one, or that no other one uses, is in no circle
            uses = [.. uses.Where(use => uses.Exists(other => other.From == use.To) && uses.Exists(other => other.To == use.From))];
        }
        while (uses.Count < before);
        Faults.None(uses.Select(static use => $"{use.File} uses {use.To}").Order(StringComparer.Ordinal), "Features use each other one way, and these do so in a circle");
    }

    static IEnumerable<(string From, string To, string File)> UsedFeatures((string Place, string Text) source)
    {
        string[] place = source.Place.Split('/');
        if (place[0] != "Features") return [];
        var used = UsedFeature().Matches(source.Text).Select(static match => match.Groups["room"].Value);
        return used.Distinct().Where(other => other != place[1]).Select(other => (place[1], other, $"{place[1]}/{place[^1]}"));
    }

    static IEnumerable<string> Against((string Place, string Text) source)
    {
        int room = Array.IndexOf(Order, source.Place.Split('/')[0]);
        if (room < 0) return [];
        var used = Uses().Matches(source.Text).Select(static match => match.Groups["room"].Value);
        return used.Where(other => Array.IndexOf(Order, other) > room).Distinct().Select(other => $"{source.Place} uses {other}");
    }

    /// <summary>A room by its full name, or a type by the room's short one.</summary>
    [GeneratedRegex(@"\bTarnwick\.Game\.(?<room>\w+)|(?<![\w.])(?<room>Net|Stats|Battle|UI|Features|App)\.[A-Z]")]
    private static partial Regex Uses();

    [GeneratedRegex(@"\bFeatures\.(?<room>\w+)")]
    private static partial Regex UsedFeature();
}
