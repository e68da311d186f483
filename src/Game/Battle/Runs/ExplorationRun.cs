using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>A point of the exploration that was won. The player sees its own reward first and ends the run by closing it.</summary>
sealed class ExplorationRun
{
    const int PointsOfMap = 10, PointsOfChapter = 100, LastMap = 4, LastPetGradeWithMission = 1, LastHelpedPoint = 9;

    static readonly GoodsAmount Pay = new(GoodsType.Diamond, 2000);

    bool _mapIsDone, _isOver = true;

    static DB_PlayerGameData Data => DB_PlayerGameData.Ins;

    /// <summary>Returns the number of the point that was won.</summary>
    public int Win()
    {
        int point = Data.exploreStageClearData.Value;
        _isOver = false;
        if (point <= LastHelpedPoint) Player.instance?.OffBuff();
        DB_Pref.SaveTogether(() =>
        {
            Data.exploreStageClearData.Value++;
            Data.exploreKey.Value--;
            Pay.Give();
            OpenNextMap(point + 1);
        });
        if (Data.petGrade.Value <= LastPetGradeWithMission) GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
        QuestManager.instance.Count(EQuestType.ExplorePlainEntranceCleared);
        return point;
    }

    /// <summary>Shows where the exploration goes on, and what it paid; false if that was done already.</summary>
    public bool End()
    {
        if (_isOver) return false;
        _isOver = true;
        if (_mapIsDone) PopupManager.instance.PopupByItself(GameScenePopupIndex.ExplorePopup);
        else if (Data.exploreStageClearData.Value > 1)
        {
            PopupManager.instance.PopupByItself(GameScenePopupIndex.ExploreDetailPopup);
            PopupManager.instance.PopupByItself(GameScenePopupIndex.ExploreEnterPopup);
        }
        ItemEarnPopup.ShowPopup([Pay.AsReward]);
        return true;
    }

    void OpenNextMap(int cleared)
    {
        _mapIsDone = cleared % PointsOfMap == 0;
        if (cleared % PointsOfChapter == 0 && Data.exploreMapIndex.Value < LastMap) Data.exploreMapIndex.Value++;
    }
}
