using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Missions;

/// <summary>The missions of a day, of a week, or those that repeat. Rows, badges and claims ask the same rules.</summary>
public sealed class MissionBoard
{
    static readonly ILookup<string, CsvRow> Table = GameTable.Open("missions.csv").Rows.ToLookup(static row => row.Text("board"));

    MissionBoard(string name, Func<CsvRow, Mission> make) => (Name, Missions) = (name, [.. Table[name].Select(make)]);

    public static MissionBoard Daily { get; } = new("Daily", static row => new PeriodMission(row));
    public static MissionBoard Weekly { get; } = new("Weekly", static row => new PeriodMission(row));
    public static MissionBoard Repeat { get; } = new("Repeat", static row => new RepeatMission(row));

    public static IReadOnlyList<MissionBoard> All { get; } = [Daily, Weekly, Repeat];

    public string Name { get; }

    public IReadOnlyList<Mission> Missions { get; }

    /// <summary>What repeats is met all day, and so calls on its tab only.</summary>
    public string Badge => this == Repeat ? "RepeatedMissions" : $"Missions/{Name}";

    /// <summary>Whether its badge shines.</summary>
    public bool Calls => Missions.Any(static mission => mission.HasBadge && mission.State == ClaimState.Ready);

    public static void Claim(Mission mission)
    {
        if (mission is PeriodMission { State: ClaimState.Again } seen) seen.ClaimAgain(static given => Tell([given]));
        else Tell(mission.Claim(all: false) is { } given ? [given] : []);
    }

    /// <summary>Ads are only seen one by one; without them both rewards come at once.</summary>
    public void ClaimAll()
    {
        List<GoodsAmount> given = [];
        DB_Pref.SaveTogether(() =>
        {
            foreach (var mission in Missions)
            {
                if (mission.Claim(all: true) is { } reward) given.Add(reward);
                if (mission is PeriodMission seen && ZtAds.OwnsAdRemoval) seen.ClaimAgain(given.Add);
            }
        });
        Tell(given);
    }

    static void Tell(List<GoodsAmount> given)
    {
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        if (given.Count > 0) ItemEarnPopup.ShowPopup([.. GoodsAmount.Sum(given).Select(static amount => amount.AsReward)]);
    }
}
