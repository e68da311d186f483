using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>What the store's price tiers cost, in the currency of the player's language.</summary>
public static partial class TD
{
    static readonly Dictionary<int, CsvRow> Tiers = GameTable.Open("price-tiers.csv").Rows.ToDictionary(static row => row.Int("tier"));

    /// <summary>0 dollars, 1 won, 2 yen.</summary>
    public static int CURRENCY_CODE => GetLanguageType().Name switch { "KOR" => 1, "JPN" => 2, _ => 0 };

    public static string GetPriceString(int tier)
    {
        if (tier == 0) return FREE;
        if (!Tiers.TryGetValue(tier, out var row)) return "null";
        return CURRENCY_CODE switch
        {
            1 => row.Text("won"),
            2 => row.Text("yen"),
            _ => DB_Pref.Store.Get(row.Text("setting"), row.Text("dollars")),
        };
    }
}
