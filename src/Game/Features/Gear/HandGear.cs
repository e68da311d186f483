using Tarnwick.Game.Data;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Weapons or rings: the leader wears one of each, and all that are owned help her.</summary>
public abstract partial class HandGear : GearKind
{
    /// <summary>EX things are drawn from five of the last common one, and break through their highest level.</summary>
    public const int FirstEx = 24, LastCommon = FirstEx - 1, ExItems = 4;

    public const int Nothing = -1, CommonCap = 200, ExCap = 300, LevelsPerBreakthrough = 10, MostBreakthroughs = (ExCap - CommonCap) / LevelsPerBreakthrough;

    const int FirstDearBreakthrough = 5;

    static readonly float ExSteepness = MathF.Pow(6, 3.5f);

    readonly HandGearItem[] _items;

    private protected HandGear(string name, string table, Func<int, Bonus[]> awakening) : base(name) =>
        _items = GameTable.Open(table).Read(row => new HandGearItem(row, awakening(row.Int("index"))));

    public static HandGear Weapons { get; } = new WeaponGear();
    public static HandGear Rings { get; } = new RingGear();

    public abstract DB_PrefInt[] Levels { get; }
    public abstract DB_PrefInt[] Awakenings { get; }

    /// <summary>Only the EX things have them; the first of these comes first.</summary>
    public abstract DB_PrefInt[] Breakthroughs { get; }

    /// <summary>The one that the leader wears.</summary>
    public abstract DB_PrefInt Worn { get; }

    /// <summary>Raised when one of them has changed.</summary>
    public abstract DataChanged Changed { get; }

    /// <summary>All that tells of a change. Levels bought in the list raise no event.</summary>
    public Watched[] Changes => [Changed, .. Levels.Select(static level => level.Changes)];

    public static bool IsEx(int item) => item >= FirstEx;

    public override string PictureOf(int item) => _items[item].Picture;

    public bool IsOwned(int item) => Levels[item].Value > 0;
    public bool IsAwakened(int item) => Awakenings[item].Value != 0;

    public int BreakthroughsOf(int item) => IsEx(item) ? Breakthroughs[item - FirstEx].Value : 0;

    /// <summary>The highest level that can be reached without a breakthrough.</summary>
    public int CapOf(int item) => CommonCap + LevelsPerBreakthrough * BreakthroughsOf(item);

    public bool CanEnchant(int item) => IsOwned(item) && Levels[item].Value < CapOf(item);

    /// <summary>Only another breakthrough lets it rise further.</summary>
    public bool IsHeld(int item) => IsEx(item) && Levels[item].Value >= CapOf(item) && BreakthroughsOf(item) < MostBreakthroughs;

    /// <summary>Stones for the next level, in the thing's own window.</summary>
    public long PriceOf(int item)
    {
        int level = Levels[item].Value, number = item + 1;
        if (!IsEx(item)) return ListPriceOf(item);
        long price = (long)(level * ExSteepness * level + (float)(number * level) + (float)(number * number));
        return BreakthroughsOf(item) < FirstDearBreakthrough ? price : price * Math.Max(1, (int)ZtGameSetting.Ins.f_ex_enchant_multiply);
    }

    /// <summary>Stones for the next level, beside the list.</summary>
    public long ListPriceOf(int item)
    {
        int level = Levels[item].Value, number = item + 1, rank = RankOf(item);
        return (long)level * level * (rank * rank * rank) + number * number + level * number;
    }
}
