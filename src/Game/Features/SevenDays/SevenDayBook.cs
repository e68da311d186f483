using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>Seven missions on each of seven days; how many of them are claimed is a way of its own, with a heroine at its end.</summary>
public sealed class SevenDayBook
{
    public const int Days = 7;

    const int OfferOfLastStep = 46;

    static readonly (TrackRow Row, GoodsType Info)[] Table = GameTable.Open("seven-day-steps.csv")
        .Read(static row => (new TrackRow(row.Int("missions"), row.Text("gifts")), row.Enum<GoodsType>("info")));

    public SevenDayBook() => Steps = new("sevenGoalRewardCnt", [.. Table.Select(static step => step.Row)], () => Claimed) { OutOfTurn = static _ => { } };

    public static SevenDayBook Ins => RunningGame.Current.Get<SevenDayBook>();

    public IReadOnlyList<SevenDayMission> Missions { get; } =
        [.. GameTable.Open("seven-day-missions.csv").Rows.Select(static (row, number) => new SevenDayMission(number, row))];

    public RewardTrack Steps { get; }

    /// <summary>Missions that are claimed.</summary>
    public int Claimed => Missions.Count(static mission => mission.IsClaimed);

    public bool AreAllClaimed => Claimed == Missions.Count;

    /// <summary>To be followed by whoever shows what is claimed.</summary>
    public Watched[] Claims => [Steps.Changes, .. Missions.Select(static mission => mission.Claims)];

    public Watched[] Changes =>
        [DB_PlayerGameData.Ins.sevenAttendanceCnt, .. Claims, .. Missions.Select(static mission => mission.Kind).Distinct().SelectMany(static kind => kind.Changes)];

    /// <summary>The last day that has opened, counted from 1.</summary>
    public static int Today => Math.Clamp(DB_PlayerGameData.Ins.sevenAttendanceCnt.Value, 1, Days);

    /// <summary>0 for a day that is open.</summary>
    public static int DaysUntil(int day) => Math.Max(0, day - DB_PlayerGameData.Ins.sevenAttendanceCnt.Value);

    public static string WhenOpens(int day) => DaysUntil(day) switch
    {
        0 => "",
        1 => TD.Text("SevenDays/Tomorrow"),
        var days => TextTable.Fill(TD.Text("SevenDays/InDays"), days),
    };

    public IEnumerable<SevenDayMission> Of(int day) => Missions.Where(mission => mission.Day == day);

    public static void Claim(SevenDayMission mission)
    {
        if (mission.Claim() is { } grant)
        {
            grant.Tell();
            ItemEarnPopup.ShowPopup(grant.Rewards);
        }
        TellOfClaim();
    }

    /// <summary>Pays a step. One that isn't to be had yet tells what it would bring.</summary>
    public void ClaimStep(int step)
    {
        if (!Steps.Claim(step))
        {
            ItemInfoPopup.SetItemInfo_Int(Table[step].Info);
            return;
        }
        if (Steps.Claimed == Steps.Rows.Count)
        {
            ShopManager.instance.OfferOnce(OfferOfLastStep);
            AwakeningOffers.Start();
        }
        TellOfClaim();
    }

    static void TellOfClaim()
    {
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        GameManager.instance.UpdateUI();
    }
}
