namespace Tarnwick.Game.Battle;

/// <summary>Buffs, and a friend's word, for those who are new to a kind of fight. They last until the next one.</summary>
static class BeginnerHelp
{
    const int LastEarlyStage = 99, LastEarlyPoint = 9, LastEarlyFloor = 4, Courage = 5, Tower = 6;

    static DB_PlayerGameData Data => DB_PlayerGameData.Ins;

    public static void Give(DungeonType mode)
    {
        var heroine = Player.instance!;
        switch (mode)
        {
            case DungeonType.NORMAL_BOSS:
                HelpWithBoss(heroine);
                break;
            case DungeonType.EXPLORE when Data.exploreStageClearData.Value <= LastEarlyPoint:
                Say(Courage);
                heroine.OnBuffExplore();
                break;
            case DungeonType.SOUL_TOWER when Data.soulTowerFloor.Value <= LastEarlyFloor:
                Say(Tower);
                heroine.OnBuffSoulTower();
                break;
            case DungeonType.DAILY_DUNGEON:
                HelpWithDailyDungeon(heroine);
                break;
            case DungeonType.TREASURE_ISLAND or DungeonType.MINE or DungeonType.LAND_OF_TRIALS:
                HelpWithCollecting(heroine, mode);
                break;
        }
    }

    static void HelpWithBoss(Player heroine)
    {
        if (ZtGameSetting.Ins.i_chapter1_move_buff != 1 || Data.currentStageIndex.Value > LastEarlyStage) return;
        Say(Courage);
        heroine.OnBuffNormalBoss();
        if (Data.currentStageIndex.Value == 1 && Data.questGuideNumber.Value <= 5 && QuestManager.instance.Asks(EQuestType.StageReached))
            heroine.OnBuffSPNormalBoss();
    }

    static void HelpWithDailyDungeon(Player heroine)
    {
        if (DailyDungeonRun.Floors[EnemySpawnManager.instance!.currentDailyIndex].Value <= LastEarlyPoint)
        {
            Say(Courage);
            heroine.OnBuffNormalBoss();
        }
        if (Data.forestFloor.Value > LastEarlyPoint) return;
        Say(Courage);
        heroine.OnBuffExplore();
    }

    static void HelpWithCollecting(Player heroine, DungeonType mode)
    {
        bool isCommon = CharacterInfoManager.instance.Leader.characterRank is CharacterRank.C or CharacterRank.R;
        if (!isCommon || QuestManager.instance.IsPastGuide) return;
        if (mode == DungeonType.TREASURE_ISLAND && QuestManager.instance.Asks(EQuestType.EnterTreasureIsland)) heroine.OnBuffTresDungeonF();
        else heroine.OnBuffGoodsDungeon();
    }

    static void Say(int remark) => GameManager.instance.Startmessage_one(remark);
}
