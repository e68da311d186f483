/*
 * Turns each row of the gold-upgrades table into one upgrade that knows its saved level, its price
 * and the text of its effect. Rows and effect texts are both looked up by the number of the
 * upgrade's type, so table order, enum order and effect order have to agree. A purchase goes from
 * Buy through GetPriceToPay and GetCost to PriceAt, and the shop gets a callback that raises the
 * level. Levels are not held here: each read goes to the player's saved data, so a change made
 * there shows at once.
 */
using Tarnwick.Game.Data;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The rules of one thing that gold raises: its level, its price and what it gives.</summary>
public sealed class GoldUpgrade
{
    /// <summary>
    /// Effect picks from this list by the number of the type. A new entry has to stand at the place
    /// of its enum value, or an upgrade would show the effect of another.
    /// </summary>
    static readonly Func<int, string>[] Effects =
    [
        Whole(BasicUpgrade.GetDamageEffect), Percent(BasicUpgrade.GetCriticalPercentEffect), Percent(BasicUpgrade.GetCriticalDamageEffect),
        Percent(BasicUpgrade.GetAttackSpeedEffect), Percent(BasicUpgrade.GetCountinuousAttackEffect), Percent(BasicUpgrade.GetRecoveryEffect),
        Percent(BasicUpgrade.GetAttackRangeEffect), Percent(BasicUpgrade.GetMoveSpeedEffect),
        Whole(BasicUpgrade.GetDamageEffect2), Whole(BasicUpgrade.GetDamageEffect3),
    ];

    static readonly GoldUpgrade[] Rows = GameTable.Open("gold-upgrades.csv").Read(static row => new GoldUpgrade(row));

    readonly string _priceRule;
    readonly decimal _firstPrice;
    readonly double _growth;
    readonly bool _canBeReduced;

    GoldUpgrade(CsvRow row)
    {
        Type = row.Enum<BasicUpgradeTypes>("member");
        TitleTerm = row.Text("titleKey");
        MaxLevel = row.Int("maxLevel");
        _priceRule = row.Text("priceRule");
        // The base and the growth may be missing in a row, since only the exponential rule uses
        // them. The rules D2 and D3 take their prices from the level alone.
        _firstPrice = row.Has("priceBase") ? row.Decimal("priceBase") : 0;
        _growth = row.Has("priceGrowth") ? row.Double("priceGrowth") : 0;
        _canBeReduced = row.Bool("goldReduction");
    }

    public static IReadOnlyList<GoldUpgrade> All => Rows;

    /// <summary>
    /// Works by position, not by search: the table row at index n has to be the one whose type has
    /// the value n.
    /// </summary>
    public static GoldUpgrade Of(BasicUpgradeTypes type) => Rows[(int)type];

    public BasicUpgradeTypes Type { get; }
    public string TitleTerm { get; }
    public int MaxLevel { get; }

    /// <summary>
    /// Hands out the saved counter itself, not a copy of its number, so Buy and StayInRange write
    /// through it. A type without a case of its own gets goldDmg3.
    /// </summary>
    public DB_PrefInt Level
    {
        get
        {
            var player = DB_PlayerGameData.Ins;
            return Type switch
            {
                BasicUpgradeTypes.DamageLevel => player.goldDmg,
                BasicUpgradeTypes.CriticalPercentLevel => player.goldCR,
                BasicUpgradeTypes.CriticalDamageLevel => player.goldCD,
                BasicUpgradeTypes.AttackSpeedLevel => player.goldAS,
                BasicUpgradeTypes.MultishotLevel => player.goldCA,
                BasicUpgradeTypes.ReloadingLevel => player.goldSR,
                BasicUpgradeTypes.penetrationLevel => player.goldAR,
                BasicUpgradeTypes.moveSpeedLevel => player.goldMS,
                BasicUpgradeTypes.DamageLevel2 => player.goldDmg2,
                _ => player.goldDmg3,
            };
        }
    }

    /// <summary>
    /// Buy has to ask this itself, because Levels answers 1 for a single press even when nothing is
    /// left to raise.
    /// </summary>
    public bool IsFull => Level.Value >= MaxLevel;

    /// <summary>What has to be full before this one opens, if it isn't yet.</summary>
    public GoldUpgrade? OpensAfter => Type switch
    {
        BasicUpgradeTypes.DamageLevel2 when !Of(BasicUpgradeTypes.DamageLevel).IsFull => Of(BasicUpgradeTypes.DamageLevel),
        BasicUpgradeTypes.DamageLevel3 when !Of(BasicUpgradeTypes.DamageLevel2).IsFull => Of(BasicUpgradeTypes.DamageLevel2),
        _ => null,
    };

    /// <summary>Besides, the grown pet has to open the last one.</summary>
    public bool AwaitsPet => Type == BasicUpgradeTypes.DamageLevel3 && DB_PlayerGameData.Ins.petGoldDmg3Open.Value == 0;

    /// <summary>A save from elsewhere may hold more levels than there are.</summary>
    public void StayInRange()
    {
        if (Level.Value > MaxLevel) Level.Value = MaxLevel;
    }

    public string Effect(int level) => Effects[(int)Type](level);

    /// <summary>The full price of a batch; it stops at the highest level.</summary>
    public decimal GetCost(int batch)
    {
        // At least one level is priced, even when none is left. From level 95 of 100 a batch of 10
        // brings 5 levels, so the sum runs over the prices at 95 to 99.
        int level = Level.Value, count = Math.Max(1, Levels(batch));
        decimal cost = 0;
        for (int i = 0; i < count; i++) cost += PriceAt(level + i, level);
        return cost;
    }

    /// <summary>What the player pays: early upgrades get cheaper by some of her stats.</summary>
    public decimal GetPriceToPay(int batch) =>
        _canBeReduced ? GetCost(batch) * (decimal)(1 - PlayerStatManager.statData.GetGoldReduce()) : GetCost(batch);

    /// <summary>Buys a whole batch or nothing.</summary>
    public bool Buy(int batch) =>
        OpensAfter is null && !AwaitsPet && !IsFull && GrowthShop.Ins.Buy(GoodsType.Gold, GetPriceToPay(batch), () => Level.Value += Levels(batch), CloudSaveReason.GoldSpent);

    /// <summary>How many levels a batch brings from here.</summary>
    public int Levels(int batch) => batch is 10 or 100 ? Math.Clamp(MaxLevel - Level.Value, 0, batch) : 1;

    /// <summary>
    /// The level before the batch stays the same through the whole sum, while the level itself
    /// climbs. Only D2 looks at both. Any rule text other than D2 and D3 is priced exponentially.
    /// </summary>
    decimal PriceAt(int level, int levelBefore) => _priceRule switch
    {
        "D2" => GoldPrices.SecondDamage(level, levelBefore),
        "D3" => GoldPrices.ThirdDamage(level),
        _ => GoldPrices.Exponential(_firstPrice, _growth, level),
    };

    static Func<int, string> Whole(Func<int, double> effect) => level => Numbers.Grouped(effect(level));

    /// <summary>
    /// Effects of this kind come as fractions, so .125 becomes 12.5 before the percent sign is
    /// added.
    /// </summary>
    static Func<int, string> Percent(Func<int, float> effect) => level => Numbers.Grouped(effect(level) * 100, 1) + "%";
}
