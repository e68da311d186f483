using Tarnwick.Game.Battle.Units;

namespace Tarnwick.Game.Battle.Stage;

/// <summary>The campaign's present stage, where the player is whenever no challenge is under way.</summary>
public static class NormalStage
{
    /// <summary>Ends a challenge because the player has changed what she fights with. On a normal stage nothing happens.</summary>
    public static void Return()
    {
        if (EnemySpawnManager.instance is not { dungeonType: not DungeonType.NORMAL } enemies) return;
        enemies.SetDungeonType(DungeonType.NORMAL);
        StageInitializer.InitStage(DB_PlayerGameData.Ins.currentStageIndex.Value, initBackground: true);
        GameManager.instance?.autoBossBattleToggle = false;
    }
}
