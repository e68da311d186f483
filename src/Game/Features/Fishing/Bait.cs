using Tarnwick.Game.Data;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>What hangs on the hook. The plain one never runs out, better ones are bought, so many a day.</summary>
public sealed class Bait
{
    readonly int _price;
    readonly float _missBonus;

    Bait(CsvRow row)
    {
        Number = row.Int("bait");
        Goods = row.Enum<GoodsType>("goods");
        _price = row.Int("price", 0);
        DailyLimit = row.Int("dailyLimit", 0);
        _missBonus = row.Float("missBonus");
    }

    public static IReadOnlyList<Bait> All { get; } = GameTable.Open("fishing-baits.csv").Read(static row => new Bait(row));

    public static Bait Plain => All[0];

    /// <summary>The best that the player has.</summary>
    public static Bait Best => All.Last(static bait => bait.IsThere);

    public int Number { get; }
    public GoodsType Goods { get; }
    public int DailyLimit { get; }

    public bool IsEndless => Number == 0;
    public int Stock => (int)GoodsKind.Of(Goods).Amount;
    public bool IsThere => IsEndless || Stock > 0;

    /// <summary>How many can still be bought today.</summary>
    public int Left => Math.Max(0, DailyLimit - BoughtToday.Value);

    /// <summary>The share of casts from which the fish gets away.</summary>
    public float MissChance => Settings.f_fishing_rate_miss - _missBonus;

    DB_PrefInt BoughtToday => DB_PlayerGameData.Ins.fishShopLimit[Number - 1];
    static ZtGameSetting Settings => ZtGameSetting.Ins;

    /// <summary>How often each rarity bites, N first; the weights needn't add up to 1.</summary>
    public float[] Weights() =>
    [
        Settings.f_fishing_rate_bate_n[Number], Settings.f_fishing_rate_bate_c[Number], Settings.f_fishing_rate_bate_uc[Number],
        Settings.f_fishing_rate_bate_r[Number], Settings.f_fishing_rate_bate_sr[Number], Settings.f_fishing_rate_bate_ur[Number],
    ];

    public GoodsAmount PriceOf(int count) => new(GoodsType.Diamond, (double)_price * count);

    public bool Buy(int count)
    {
        if (count <= 0 || count > Left) return false;
        bool isPaid = false;
        DB_Pref.SaveTogether(() =>
        {
            if (!(isPaid = PriceOf(count).Take())) return;
            new GoodsAmount(Goods, count).Give();
            BoughtToday.Value += count;
        });
        if (!isPaid) return false;
        ItemEarnPopup.ShowPopup([new GoodsAmount(Goods, count).AsReward]);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return true;
    }

    internal void Use()
    {
        if (!IsEndless) GoodsKind.Of(Goods).Take(1);
    }
}
