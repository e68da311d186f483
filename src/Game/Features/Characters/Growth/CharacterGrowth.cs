using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

static class CharacterGrowth
{
    /// <summary>A heroine has grown.</summary>
    public static void TellAll()
    {
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        PetGrade.TellMissions();
    }
}
