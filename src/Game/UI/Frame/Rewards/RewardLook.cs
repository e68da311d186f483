using System.Globalization;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.UI;

/// <summary>How a received thing shows: its icon on its ground, its count and its name, a term.</summary>
/// <param name="Badge">The rank of a heroine, as a picture; else nothing.</param>
/// <param name="Shines">Among the best there is.</param>
public sealed record RewardLook(string Icon, SKColor Ground, string Count, string Name, string Badge = "", bool Shines = false)
{
    const int ItemsARank = 4, FirstOfTheBest = 24;

    static readonly RewardLook Unknown = new("luckyBox", Style.Idle, "", "Reward/Unknown");

    static readonly Dictionary<string, Rule> Rules = GameTable.Open("reward-keys.csv").Rows.ToDictionary(
        static row => row.Text("key"), static row => new Rule(row.Text("icon"), row.Text("ground"), row.Text("count"), row.Text("name")));

    readonly record struct Rule(string Icon, string Ground, string Count, string Name);

    /// <summary>What is neither goods nor known by a rule shows as a surprise.</summary>
    public static RewardLook Of(ItemEarnDataContainer earned)
    {
        if (GoodsKind.OfReward(earned.item) is { } goods) return Of(goods.Kind, earned.itemCount, goods.Unit);
        var (key, index) = Split(earned);
        if (!Rules.TryGetValue(key, out var rule)) return Unknown with { Count = Words.Amount(earned.itemCount) };
        string ground = rule.Ground.Replace("{i/4}", $"{index / ItemsARank}"), number = index.ToString(CultureInfo.InvariantCulture);
        return new(
            rule.Icon.Replace("{i}", number), Grounds.Of(ground), CountOf(rule, earned.itemCount), rule.Name.Replace("{i}", number),
            rule.Count == "plain" ? $"{ground}a" : "", key is "ring" or "weapon" && index >= FirstOfTheBest);
    }

    static RewardLook Of(GoodsKind kind, double count, double unit) =>
        new(kind.Icon, Grounds.Of(kind.Ground), kind.IsCounted ? Words.Amount(count * unit) : "", kind.Name);

    /// <summary>"Weapon.25" is rule "Weapon.{i}" with 25.</summary>
    static (string Key, int Index) Split(ItemEarnDataContainer earned)
    {
        int dot = earned.item.IndexOf('.');
        return dot > 0 && int.TryParse(earned.item.AsSpan(dot + 1), CultureInfo.InvariantCulture, out int index) && index >= 0
            ? (earned.item[..(dot + 1)] + "{i}", index)
            : (earned.item, Math.Max(0, earned.characterIndex));
    }

    static string CountOf(Rule rule, double count) => rule.Count switch
    {
        "several" when count <= 1 => "",
        "plain" => count.ToString(CultureInfo.InvariantCulture),
        _ => Words.Amount(count),
    };
}
