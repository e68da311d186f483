using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boosts;

/// <summary>How a boost shows, and what it raises by how much.</summary>
sealed record BoostLook(Icon Icon, SKColor Color, string Raises, float Gain)
{
    static readonly Dictionary<string, BoostLook> Looks = new()
    {
        ["Damage"] = new(Icon.Sword, Style.Coral, "New/Final_Attack_Power", PlayerStatData.DamageBooster),
        ["Gold"] = new(Icon.GoldGain, Style.Honey, "New/Gold_Gain", PlayerStatData.GainBooster),
        ["Exp"] = new(Icon.ExpGain, Style.Sky, "New/Experience_Gain", PlayerStatData.GainBooster),
        ["Items"] = new(Icon.ItemGain, Style.Mint, "New/Item_Gain", PlayerStatData.GainBooster),
    };

    public static BoostLook Of(Boost boost) => Looks[boost.Name];
}
