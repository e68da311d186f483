using Tarnwick.Game.Features.Gear;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Skills, at odds that never change.</summary>
sealed class SkillSummon() : ItemSummon("Party/Skills", GameScenePopupIndex.SummonSkillPopup, GoodsType.SkillTicket)
{
    const int MostOfSevenDays = 200;

    static readonly SummonRoll Ranks = SummonRoll.Of("skillRank");

    public override string? ClosedBy => QuestGate.ClosedBy("Summon/Skills");

    public override IReadOnlyList<decimal[]> Odds { get; } = [Ranks.Percents];

    internal override int SaveReason => CloudSaveReason.SkillsSummoned;

    internal override DataChanged[] Tells =>
        [DataChanged.OnMissionChanged, DataChanged.OnSkillDataChanged, DataChanged.OnSkillCountChanged, DataChanged.OnCollectionChanged];

    private protected override (DB_PrefInt ByDiamonds, DB_PrefInt ByTickets) Made => (Player.sumSkillDiamondSummonCount, Player.sumSkillTicketSummonCount);
    private protected override (DB_PrefInt Seed, DB_PrefInt Draws) Luck => (Player.skillSummonSeedValue, Player.skillSummonSeedCount);
    private protected override DB_PrefInt[] Copies => Player.skillCount;

    public override string PictureOf(int index) => $"Skill_{index}";
    public override string NameOf(int index) => Terms[$"New/SkillName{index}"];

    private protected override bool IsOwned(int index) => Player.skillLevel[index].Value > 0;

    private protected override Func<DrawRow, int> RollRank() => Ranks.Next;

    private protected override int RollPlace(DrawRow draws) => Math.Min((int)draws.Next(GearKind.ItemsPerRank), GearKind.ItemsPerRank - 1);

    private protected override void Record(int count, bool byDiamonds, IEnumerable<KeyValuePair<int, int>> things)
    {
        base.Record(count, byDiamonds, things);
        foreach (var (index, _) in things)
            if (!IsOwned(index)) Player.skillLevel[index].Value = 1;
        Player.repeatSummonSkill.Value += count;
        CountUpTo(Player.sevenSkillSumCnt, count, MostOfSevenDays);
        QuestManager.instance.Count(EQuestType.SkillGacha, count);
    }
}
