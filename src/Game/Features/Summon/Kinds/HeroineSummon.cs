using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Heroines of all ranks. The more were summoned, the better the odds, and that from one draw to the next.</summary>
public class HeroineSummon : SummonKind
{
    const int Closed = -1, MostOfSevenDays = 100;

    /// <summary>So many summons bring an offer of the shop, once.</summary>
    static readonly (int Summons, int Slot)[] Offers = [(1_800, 10), (6_800, 11), (10_000, 47), (16_800, 12), (31_800, 13)];

    static readonly Func<CharacterInfo, bool>[] IsOfRank =
        [.. Enum.GetValues<CharacterRank>().Select(static rank => (Func<CharacterInfo, bool>)(heroine => heroine.characterRank == rank))];

    internal HeroineSummon(string name = "Summon/AllHeroines", GoodsType ticket = GoodsType.CharacterTicket)
        : base(name, GameScenePopupIndex.CharacterSummonPopup, ticket)
    {
    }

    public override string? ClosedBy => null;

    public override IReadOnlyList<decimal[]> Odds => SummonLevel.Odds;
    public override int OddsNow => SummonLevel.GetSummonLevel() - 1;
    public override SummonProgress? Progress => SummonLevel.Progress;
    public override SummonRewards? Rewards => SummonRewards.OfHeroines;

    internal override DataChanged[] Tells =>
    [
        DataChanged.OnMissionChanged, DataChanged.OnCharacterChanged, DataChanged.OnCollectionChanged, DataChanged.OnPassChanged,
        DataChanged.OnSummonRewardChanged,
    ];

    private protected override int DrawsEver => SummonLevel.SummonsOfHeroines;

    protected static ZtGameSetting Settings => ZtGameSetting.Ins;

    public override string PictureOf(int index) => $"{index}_Full";
    public override string NameOf(int index) => HeroineOf(index).name;
    public override int RankOf(int index) => (int)HeroineOf(index).characterRank;

    internal override void Leave()
    {
        foreach (var offer in Offers)
            if (SummonLevel.SummonsOfHeroines >= offer.Summons) ShopManager.instance.OfferOnce(offer.Slot);
        AwakeningOffers.Start();
    }

    private protected override bool IsOwned(int index) => CharacterInfo.IsOwned(index);

    private protected override IEnumerable<KeyValuePair<int, int>> InOrder(IEnumerable<KeyValuePair<int, int>> things) =>
        things.OrderByDescending(static thing => thing.Key);

    private protected override int[] Roll(int count)
    {
        using var draws = new DrawRow(Player.characterSummonSeedValue, Player.characterSummonSeedCount);
        return Roll(count, draws, () => URDraw.Of("any").Next(draws));
    }

    /// <param name="highest">Settles who comes of the highest rank.</param>
    protected static int[] Roll(int count, DrawRow draws, Func<int> highest)
    {
        int[] drawn = new int[count];
        int before = SummonLevel.SummonsOfHeroines;
        for (int i = 0; i < count; i++)
        {
            int rank = SummonLevel.RollAfter(before + i).Next(draws);
            drawn[i] = rank == (int)CharacterRank.UR ? highest() : HeroineDraw.Next(draws, Settings.i_character_opennum, int.MaxValue, IsOfRank[rank]);
        }
        return drawn;
    }

    private protected override void Record(int count, bool byDiamonds, IEnumerable<KeyValuePair<int, int>> things)
    {
        (byDiamonds ? Player.sumCharacterDiamondSummonCount : Player.sumCharacterTicketSummonCount).Value += count;
        Player.characterSummonExp.Value = SummonLevel.SummonsOfHeroines;
        Player.characterSummonLevel.Value = SummonLevel.GetSummonLevel();

        foreach (var mission in new[] { Player.dailySummonCharacter, Player.weeklySummonCharacter })
            if (mission.Value != Closed) mission.Value += count;
        Player.repeatSummonCharacter.Value += count;
        if (Player.sevenCharacterSumCnt.Value < MostOfSevenDays) Player.sevenCharacterSumCnt.Value += count;
        QuestManager.instance.Count(EQuestType.GachaCharacter, count);

        foreach (var (index, copies) in things) CharacterGrant.Record(index, copies);
        LevelSums.ClassTotalLevelSet();
    }

    static CharacterInfo HeroineOf(int index) => CharacterInfoManager.instance.characters[index];
}
