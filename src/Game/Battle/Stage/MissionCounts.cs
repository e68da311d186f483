using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>Counters of missions that runs of the side modes raise.</summary>
static class MissionCounts
{
    const int Claimed = -1;

    /// <summary>A mission whose reward was claimed counts no more until its period ends.</summary>
    public static void Raise(DB_PrefInt mission, int times = 1)
    {
        if (mission.Value == Claimed) return;
        mission.Value += times;
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }

    /// <summary>A goal of the first seven days counts until it is reached; several runs at once may carry it past.</summary>
    public static void RaiseUpTo(DB_PrefInt mission, int goal, int times = 1)
    {
        if (mission.Value >= goal) return;
        mission.Value += times;
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
    }
}
