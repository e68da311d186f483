using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// Floors pay stones of the three classes.
sealed partial class SoulTowerRun
{
    const int SevenDaysGoal = 9;

    /// <summary>How many stones the floor pays that comes after so many.</summary>
    public static int StonesAfter(int floors) => (int)(floors * 1.2f + 10);

    public static RunReward Win()
    {
        Player.instance?.OffBuff();
        int floor = Saved.soulTowerFloor.Value;
        var pay = Settle(1, StonesAfter(floor), () => Saved.soulTowerFloor.Value++);
        PetGrade.TellMissions();
        return new(floor > 0 ? GameScenePopupIndex.SoulTower_Popup : null, pay);
    }

    /// <summary>Takes the keys of so many runs, pays the stones and counts the runs, all in one save.</summary>
    /// <param name="also">What else belongs to it.</param>
    public static List<ItemEarnDataContainer> Settle(int runs, int stones, Action? also = null)
    {
        var pay = Draw(stones);
        DB_Pref.SaveTogether(() =>
        {
            Saved.soulTowerKey.Value -= runs;
            Saved.soulTowerEnterCount.Value += runs;
            Saved.repeatBoxSoulTowerCnt.Value += runs;
            foreach (var stone in pay) stone.Give();
            also?.Invoke();
            QuestManager.instance.Count(EQuestType.EnterSoulTower, runs);
            MissionCounts.Raise(Saved.dailyClearSoulTower, runs);
            MissionCounts.Raise(Saved.weeklyClearSoulTower, runs);
            MissionCounts.RaiseUpTo(Saved.sevenSoulCnt, SevenDaysGoal, runs);
        });
        GlobalEventModule.EmitEvent(DataChanged.OnSoulTowerClearChanged);
        return [.. pay.Select(static stone => stone.AsReward)];
    }

    static GoodsAmount[] Draw(int count)
    {
        int[] stones = new int[3];
        for (int i = 0; i < count; i++) stones[BattleRandom.Ins.Whole(0, stones.Length)]++;
        return [.. stones.Select(static (count, kind) => new GoodsAmount(((CharacterClass)kind).SealStone(), count))];
    }
}
