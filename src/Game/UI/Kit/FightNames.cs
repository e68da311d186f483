using Tarnwick.Game.Battle;

namespace Tarnwick.Game.UI;

/// <summary>What a fight is called: its stage, its floor, its day or its place.</summary>
public static class FightNames
{
    public static string Of(DungeonType mode) => BattleMode.Of(mode).Name ?? StageNames.Of(DB_PlayerGameData.Ins.currentStageIndex.Value);
}
