using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>
/// A run that its time ends. It pays what it has collected, or as much as the best run before if that was more.
/// </summary>
sealed class CollectingRun
{
    public const int SevenDaysGoal = 9;

    readonly DB_PlayerGameData _player = DB_PlayerGameData.Ins;

    public required DB_PrefInt Key { get; init; }
    public required DB_PrefInt Visits { get; init; }
    public required GoodsType Goods { get; init; }
    public required ISavedAmount Best { get; init; }
    public required ISavedAmount Last { get; init; }
    public required decimal Earned { get; init; }
    public required GameScenePopupIndex Window { get; init; }
    public required int CloudSaveCode { get; init; }
    public string? WindowOpens { get; init; }
    public int Bonus { get; init; }
    public EQuestType? Quest { get; init; }
    public DB_PrefInt? SevenDays { get; init; }
    public Func<int, bool> IsPetMission { get; init; } = static _ => false;

    /// <summary>The run of this mode as it stands now.</summary>
    public static CollectingRun Of(DungeonType mode)
    {
        var player = DB_PlayerGameData.Ins;
        return mode switch
        {
            DungeonType.TREASURE_ISLAND => new()
            {
                Key = player.treasureIslandKey, Visits = player.treasureIslandEnterCount, Goods = GoodsType.Gold,
                Best = player.treasureIslandHighestGold, Last = player.treasureIslandBackGold, Earned = TreasureForestUI.earnGold,
                Window = GameScenePopupIndex.TreasureIsland_Popup, WindowOpens = "Run/TreasureIslandWindow", CloudSaveCode = 1,
                Quest = EQuestType.EnterTreasureIsland, SevenDays = player.sevenTreasureCnt,
            },
            DungeonType.MINE => new()
            {
                Key = player.mineKey, Visits = player.mineEnterCount, Goods = GoodsType.EnchantStone,
                Best = player.mineHighestEnchantStone, Last = player.mineBackEnchantStone, Earned = MineUI.earnEnchantStone,
                Window = GameScenePopupIndex.MinePopup, WindowOpens = "Run/MineWindow", CloudSaveCode = 2,
                Quest = EQuestType.EnterMine, IsPetMission = static grade => grade >= 10,
            },
            DungeonType.LAND_OF_TRIALS => new()
            {
                Key = player.landOfTrialsKey, Visits = player.landOfTrialsEnterCount, Goods = GoodsType.HeroCoin,
                Best = player.landOfTrialsHighestHeroCoin, Last = player.landOfTrialsBackHeroCoin, Earned = LandOfTrialsUI.earnHeroCoin,
                Window = GameScenePopupIndex.LandOfTrialsPopup, WindowOpens = "Run/TrialsWindow", CloudSaveCode = 3,
                Quest = EQuestType.EnterTrialsland, IsPetMission = static grade => grade >= 10,
            },
            DungeonType.DICE_DUNGEON => new()
            {
                Key = player.diceDungeonKey, Visits = player.cubeOfInfinityEnterCount, Goods = GoodsType.Dice,
                Best = player.DiceDungeonHighestDice, Last = player.DiceDungeonBackDice, Earned = DiceDungeonUI.earnDice,
                Window = GameScenePopupIndex.DiceDungeonPopup, CloudSaveCode = 4, Bonus = 100,
                SevenDays = player.sevenCubeCnt, IsPetMission = static grade => grade == 3,
            },
            _ => throw new ArgumentOutOfRangeException(nameof(mode), mode, "Only collecting runs end so."),
        };
    }

    /// <summary>Pays and counts the run; what remains is to show it.</summary>
    public RunReward Pay()
    {
        decimal paid = Saturating.Sum(Math.Max(Best.Amount, Earned), Bonus);
        var goods = GoodsKind.Of(Goods);
        DB_Pref.SaveTogether(() =>
        {
            Key.Value--;
            goods.Add(paid);
            Last.Amount = Earned;
            Best.Amount = Math.Max(Best.Amount, Earned);
            Visits.Value++;
            Count();
        });
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveCode, false);
        GameScenePopupIndex? window = WindowOpens is null || QuestGate.IsOpen(WindowOpens) ? Window : null;
        return new(window, [new(goods.RewardKey, (double)paid)]);
    }

    void Count()
    {
        if (SevenDays != null) MissionCounts.RaiseUpTo(SevenDays, SevenDaysGoal);
        if (Quest is { } quest) QuestManager.instance.Count(quest);
        if (IsPetMission(_player.petGrade.Value)) GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
    }
}
