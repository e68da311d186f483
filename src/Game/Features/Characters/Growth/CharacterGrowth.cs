using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

static class CharacterGrowth
{
    /// <summary>With this grade of pet all of its missions are done.</summary>
    const int LastGradeWithMissions = 9;

    /// <summary>A heroine has grown.</summary>
    public static void TellAll()
    {
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        if (DB_PlayerGameData.Ins.petGrade.Value <= LastGradeWithMissions) GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
    }
}
