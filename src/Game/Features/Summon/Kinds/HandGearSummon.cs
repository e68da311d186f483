using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Gear;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Weapons or rings. Each draw brings their summon level on, and that betters the odds of the next summon.</summary>
sealed class HandGearSummon : ItemSummon
{
    public const int TopLevel = 11;

    const int MostOfSevenDays = 30, WeaponAd = 2, RingAd = 3;

    static readonly int[] ExpNeeded = GameTable.Open("equipment-summon-levels.csv").Read(static row => row.Int("gachaMaxExp"));

    readonly HandGear _gear;
    readonly Func<DB_PlayerGameData, HandGearCounts> _saved;

    public HandGearSummon(HandGear gear, Func<DB_PlayerGameData, HandGearCounts> saved)
        : base(gear.Name, GameScenePopupIndex.SummonPopup, gear == HandGear.Weapons ? GoodsType.WeaponTicket : GoodsType.AccessoryTicket)
    {
        (_gear, _saved) = (gear, saved);
        Rewards = new HandGearRewards(gear, saved);
        AdDraws = new(this, gear == HandGear.Weapons ? WeaponAd : RingAd, saved);
    }

    public override IEnumerable<int> PageCounts => [1, 10];

    public override string? ClosedBy => QuestGate.ClosedBy(IsWeapons ? "Summon/Weapons" : "Summon/Rings");

    public override IReadOnlyList<decimal[]> Odds =>
        [.. ShopManager.instance.gachaRate.Select(static rates => rates.Select(static rate => (decimal)rate).ToArray())];

    public override int OddsNow => Math.Min(Saved.Level.Value, TopLevel);

    public override SummonProgress? Progress => new(OddsNow + 1, Saved.Exp.Value, ExpNeeded[OddsNow]);

    public override SummonRewards? Rewards { get; }
    public override AdDraws? AdDraws { get; }

    internal override DataChanged[] Tells =>
        [DataChanged.OnMissionChanged, _gear.Changed, DataChanged.OnCollectionChanged, DataChanged.OnPassChanged, DataChanged.OnSummonRewardChanged];

    private protected override (DB_PrefInt ByDiamonds, DB_PrefInt ByTickets) Made => Saved.Made;
    private protected override (DB_PrefInt Seed, DB_PrefInt Draws) Luck => Saved.Luck;
    private protected override DB_PrefInt[] Copies => _gear.Copies;

    HandGearCounts Saved => _saved(Player);
    bool IsWeapons => _gear == HandGear.Weapons;

    public override string PictureOf(int index) => _gear.PictureOf(index);
    public override string NameOf(int index) => Terms[_gear.NameOf(index)];

    private protected override bool IsOwned(int index) => _gear.IsOwned(index);

    private protected override Func<DrawRow, int> RollRank()
    {
        float[] rates = ShopManager.instance.gachaRate[OddsNow];
        return draws => RankOf(rates, draws.Next(SummonRoll.Whole));
    }

    /// <summary>What lies above all shares is of the lowest rank.</summary>
    static int RankOf(float[] rates, float drawn)
    {
        float sum = 0;
        for (int rank = 0; rank < rates.Length; rank++)
            if (drawn < (sum += rates[rank])) return rank;
        return 0;
    }

    private protected override void Record(int count, bool byDiamonds, IEnumerable<KeyValuePair<int, int>> things)
    {
        base.Record(count, byDiamonds, things);
        foreach (var (index, _) in things)
            if (!_gear.IsOwned(index)) _gear.Levels[index].Value = 1;
        var saved = Saved;
        saved.Missions.Ever.Value += count;
        CountUpTo(saved.Missions.OfSevenDays, count, MostOfSevenDays);
        QuestManager.instance.Count(IsWeapons ? EQuestType.WeaponGacha : EQuestType.AccessoryGacha, count);
        Rise(saved, count);
    }

    static void Rise(HandGearCounts saved, int draws)
    {
        var (level, exp) = (saved.Level.Value, saved.Exp.Value + draws);
        while (level < TopLevel && exp >= ExpNeeded[level]) exp -= ExpNeeded[level++];
        (saved.Level.Value, saved.Exp.Value) = (level, exp);
    }
}
