using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>One of the five places for orbs. The better its orb, the more it gives; a good one opens the next place.</summary>
public sealed class OrbSlot
{
    public const int BestQuality = 10;

    const int QualityThatOpens = 6;

    OrbSlot(int number)
    {
        Number = number;
        Bonuses = [.. OrbStat.Rewards.Where(reward => reward.Slot == number)];
    }

    public static IReadOnlyList<OrbSlot> All { get; } = [.. Enumerable.Range(0, 5).Select(static number => new OrbSlot(number))];

    /// <summary>From 0 on.</summary>
    public int Number { get; }

    /// <summary>What its orb gives from certain qualities on, beside attack.</summary>
    public IReadOnlyList<OrbStat.SlotReward> Bonuses { get; }

    /// <summary>That of its orb; 0 while it has none.</summary>
    public DB_PrefInt Quality => DB_PlayerGameData.Ins.orbSlot[Number];

    public bool IsPerfect => Quality.Value >= BestQuality;

    public bool IsOpen => Number == 0 || All[Number - 1].Quality.Value >= QualityThatOpens;

    /// <summary>Whether an orb of this quality opens the place that follows this one.</summary>
    public bool OpensNext(int quality) => quality == QualityThatOpens && Number < All.Count - 1;

    /// <summary>How likely the next step of a side is while it stands at this one.</summary>
    public float ChanceAt(int step)
    {
        var settings = ZtGameSetting.Ins;
        return step switch
        {
            0 => settings.f_orb_rate_c[Number],
            1 => settings.f_orb_rate_uc[Number],
            2 => settings.f_orb_rate_r[Number],
            3 => settings.f_orb_rate_sr[Number],
            4 => settings.f_orb_rate_ur[Number],
            _ => 0,
        };
    }

    /// <summary>How an orb looks, from 0 to 5.</summary>
    public static int KindOf(int quality) => quality is >= 0 and <= BestQuality ? quality / 2 : 0;

    /// <summary>Its orb, or a lock while it is closed.</summary>
    public string Picture => IsOpen ? PictureOf(Quality.Value) : "orb_closed";

    public static string PictureOf(int quality) => $"orb_{KindOf(quality)}";
}
