using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Calendar;

/// <summary>Each day on which she comes pays, and once more after an ad. After 28 of them a new round can begin.</summary>
public static class AttendanceCalendar
{
    const int Ad = 14, DayWithOffer = 2, Offer = 9;

    const string HeroineOfLuck = "drawnWithOffer";

    static readonly TrackRow[] Table = GameTable.Open("calendar-days.csv").Read(static row => new TrackRow(row.Int("day"), row.Text("gift")));

    public static int Days => Table.Length;

    /// <summary>The gifts of the days, counted from 0.</summary>
    public static RewardTrack Gifts { get; } = new("attendanceDayRwdCnt", Table, static () => Came) { OutOfTurn = SayEarlierWaits };

    /// <summary>The same ones again, for an ad each.</summary>
    public static RewardTrack Again { get; } = new("attendanceDayAdsCnt", Table, static () => Gifts.Claimed) { OutOfTurn = SayEarlierWaits };

    /// <summary>Days on which she came in this round.</summary>
    public static int Came => Player.attendanceDay.Value;

    /// <summary>The next of the two best gifts: a heroine, and later what the last day brings.</summary>
    public static int NextBest => Array.FindIndex(Table, static row => row.Gifts[0].What == HeroineOfLuck) is var she && Gifts.Claimed <= she ? she : Days - 1;

    public static bool IsFull => Came >= Days && Gifts.Claimed >= Days;

    public static Watched[] Changes => [Player.attendanceDay, Player.attendanceDayRwdCnt, Player.attendanceDayAdsCnt];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsHeroine(int day) => Table[day].Gifts[0].What == HeroineOfLuck;

    /// <summary>Does what this day is ready for.</summary>
    public static void Press(int day)
    {
        if (day >= Gifts.Claimed) Claim(day);
        else if (day < Again.Claimed) UI_Controller.Ins.ShowToastForScene("New/Att_Daily_Already");
        else if (day > Again.Claimed) SayEarlierWaits(day);
        else
            ZtAds.Ins.Show_RewardedAd(Ad, () =>
            {
                if (Again.Claim(day)) Finish();
            });
    }

    /// <summary>Its first day is the next one that comes. Gifts that still wait for an ad are lost, so that she is asked.</summary>
    public static void BeginNewRound()
    {
        if (!IsFull) return;
        if (Again.Claimed >= Days) Clear();
        else UI_PopUp.AskBeforeLoss(TD.Text("New/Att_Daily_AskReward"), TD.Text("New/Att_Daily_AdInfo"), Clear);
    }

    static void Claim(int day)
    {
        if (!Gifts.Claim(day)) return;
        if (day + 1 == DayWithOffer) ShopManager.instance.OfferOnce(Offer);
        Finish();
    }

    static void Finish()
    {
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.AttendanceClaimed, true);
    }

    static void Clear()
    {
        if (!IsFull) return;
        DB_Pref.SaveTogether(static () => Player.attendanceDay.Value = Player.attendanceDayRwdCnt.Value = Player.attendanceDayAdsCnt.Value = 0);
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
    }

    static void SayEarlierWaits(int day) => UI_Controller.Ins.ShowToastForScene("New/Att_Daily_Before");
}
