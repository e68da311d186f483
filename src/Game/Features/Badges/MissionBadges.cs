using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>One badge a board of missions; any goal that is met lights it.</summary>
static class MissionBadges
{
    static readonly ILookup<string, (string Field, int Goal)> Boards = GameTable.Open("badge-mission-goals.csv").Rows
        .ToLookup(static row => row.Text("board"), static row => (row.Text("field"), row.Int("goal")));

    public static IEnumerable<RedDotCondition> All => Boards.Select(static board =>
    {
        (Func<long> Done, int Goal)[] missions = [.. board.Select(static mission => (PlayerProgress.Of(mission.Field), mission.Goal))];
        return new RedDotCondition($"Missions/{board.Key}", () => Lit(Array.Exists(missions, static mission => mission.Done() >= mission.Goal)), OnMissionChanged);
    });
}
