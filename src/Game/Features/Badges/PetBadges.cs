using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Pets;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>The pet: missions until it is grown up, afterwards its growth and the pets that can join it.</summary>
static class PetBadges
{
    const int Missions = 5, NoPet = -2, GrownUp = 10;

    static readonly Dictionary<(int Grade, int Row), (string Progress, int Argument, int Goal)> Goals = GameTable.Open("badge-pet-missions.csv").Rows
        .ToDictionary(static row => (row.Int("grade"), row.Int("row")), static row => (row.Text("progress"), row.Int("argument", 0), row.Int("goal")));

    static int Grade => Saved.petGrade.Value;

    public static IEnumerable<RedDotCondition> All =>
    [
        .. Each(0, Missions - 1, OfMission),
        .. Each(0, PetGrowth.Rows - 1, static row => new($"Heroines/Pets/Growth/{row}",
            () => Forced(Grade >= GrownUp && PetGrowth.CanBuy(row)), OnPetMissionChanged)),
        .. Each(0, PetGrowth.Friends.Length - 1, static row => new($"Heroines/Pets/Storage/{row}",
            () => Forced(Grade >= GrownUp && PetGrowth.CanJoin(PetGrowth.Friends[row])), OnPetMissionChanged)),
    ];

    /// <summary>One row of the window; what it asks for changes with the grade.</summary>
    static RedDotCondition OfMission(int row)
    {
        var claimed = Saved.petMissionList[row];
        (Func<long> Done, int Goal)?[] byGrade = [.. Enumerable.Range(-1, GrownUp + 1).Select<int, (Func<long>, int)?>(grade =>
            Goals.TryGetValue((grade, row), out var mission) ? (PlayerProgress.Of(mission.Progress, mission.Argument), mission.Goal) : null)];
        return new($"Heroines/Pets/Missions/{row}", () => Grade <= NoPet ? BadgeState.Unchanged : Forced(
            Grade < GrownUp && claimed.Value == 0 && byGrade[Grade + 1] is { } mission && mission.Done() >= mission.Goal), OnPetMissionChanged);
    }
}
