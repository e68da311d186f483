using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>One place of an ability set: what was rolled there, what opens it, and whether the next roll spares it.</summary>
public sealed class AbilityPlace(int set, int number)
{
    const int Free = 0, Kept = 1;

    /// <summary>A draw up to this gives the grade; the highest one falls in the first of these.</summary>
    const float UR = .1f, SR = 2.3f, R = 12, BelowC = 30, Highest = 100.01f;

    AbilitySlot Slot => DB_PlayerGameData.Ins.presetAbilityList[set][number];

    /// <summary>Nothing while it is empty.</summary>
    public AbilityKind? Kind => Slot.Kind.Value >= 0 ? AbilityKind.All[Slot.Kind.Value] : null;

    /// <summary>1 for N up to 5 for UR.</summary>
    public int Grade => Slot.Grade.Value;

    /// <summary>Awakening stars that open it.</summary>
    public int Stars => number == 0 ? 0 : ZtGameSetting.Ins.i_ability_unlock[number];

    public bool IsOpen => AbilitySet.HaveBegun && AwakeningPoints.Total >= Stars;

    public bool IsKept => Slot.Lock.Value == Kept;

    /// <summary>The next roll changes it.</summary>
    public bool Rolls => !IsKept && IsOpen;

    /// <summary>Keeps its ability through rolls, or lets it go again. There is nothing to keep in an empty one.</summary>
    public void Toggle()
    {
        if (Kind is null) return;
        Slot.Lock.Value = IsKept ? Free : Kept;
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.AbilityKept, false);
    }

    internal void Roll(DB_PrefInt seed, DB_PrefInt draws)
    {
        Slot.Grade.Value = GradeOf(RandomSeed.RandomSeedValue(seed, draws, 0, Highest));
        Slot.Kind.Value = RandomSeed.RandomIndex(seed, draws, AbilityKind.All.Count);
        Slot.Lock.Value = Free;
    }

    internal static int GradeOf(float drawn) => drawn switch
    {
        <= UR => 5,
        <= SR => 4,
        <= R => 3,
        < BelowC => 2,
        _ => 1,
    };
}
