using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

static class CharacterGrowth
{
    /// <summary>With this grade of pet all of its missions are done.</summary>
    const int LastGradeWithMissions = 9;

    /// <summary>A heroine has grown.</summary>
    public static void TellAll()
    {
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        if (DB_PlayerGameData.Ins.petGrade.Value <= LastGradeWithMissions) GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
    }
}
