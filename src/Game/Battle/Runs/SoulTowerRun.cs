using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>A floor of the soul tower that was won: it pays stones of the three classes.</summary>
static class SoulTowerRun
{
    const int SevenDaysGoal = 9, PetGradeWithMission = 5;

    public static RunReward Win()
    {
        var player = DB_PlayerGameData.Ins;
        Player.instance?.OffBuff();
        int[] stones = DrawStones((int)(player.soulTowerFloor.Value * 1.2f + 10));
        GoodsAmount[] pay = [.. stones.Select(static (count, kind) => new GoodsAmount(((CharacterClass)kind).SealStone(), count))];
        DB_Pref.SaveTogether(() =>
        {
            player.soulTowerKey.Value--;
            player.soulTowerEnterCount.Value++;
            player.repeatBoxSoulTowerCnt.Value++;
            foreach (var stone in pay) stone.Give();
            player.soulTowerFloor.Value++;
        });
        QuestManager.instance.Count(EQuestType.EnterSoulTower);
        MissionCounts.Raise(player.dailyClearSoulTower);
        MissionCounts.Raise(player.weeklyClearSoulTower);
        MissionCounts.RaiseUpTo(player.sevenSoulCnt, SevenDaysGoal);
        GlobalEventModule.EmitEvent(DataChanged.OnSoulTowerClearChanged);
        if (player.petGrade.Value == PetGradeWithMission) GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);

        GameScenePopupIndex? window = player.soulTowerFloor.Value > 1 ? GameScenePopupIndex.SoulTower_Popup : null;
        return new(window, [.. pay.Select(static stone => stone.AsReward)]);
    }

    static int[] DrawStones(int count)
    {
        int[] stones = new int[3];
        for (int i = 0; i < count; i++) stones[BattleRandom.Ins.Whole(0, stones.Length)]++;
        return stones;
    }
}
