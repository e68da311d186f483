using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Collaboration;

/// <summary>Seven days of a collaboration on which she comes; the last one brings the guest herself.</summary>
public static class CollaborationDays
{
    public const int Guest = 87;

    static readonly TrackRow[] Table = GameTable.Open("collaboration-days.csv").Read(static row => new TrackRow(row.Int("day"), row.Text("gift")));

    /// <summary>Two saved counts take turns, so that each collaboration begins anew.</summary>
    public static RewardTrack Gifts { get; } = new("HDRwdCnt", Table, static () => Came) { OutOfTurn = static _ => { } };

    public static int Came => Player.HDEvtCntN()?.Value ?? 0;

    public static bool IsUnderWay => ZtGameSetting.Ins.i_tavrimo_can == 0;

    public static long SecondsLeft => (long)ZtTime.Ins.RestUntil(ZtGameSetting.Ins.s_tavrimo_endtime).TotalSeconds;

    public static Watched[] Changes =>
        [DataChanged.OnAttendance, Player.currentSevenAttNum, Player.hundredEventCnt, Player.hundredRwdCnt, Player.tavrimoEventCnt, Player.tavrimoRwdCnt];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>How the gift of a day stands, counted from 0. What has to wait for an earlier gift doesn't offer itself yet.</summary>
    public static ClaimState StateOf(int day) => day > Gifts.Claimed ? ClaimState.Counting : Gifts.StateOf(day);

    /// <summary>Pays this day, counted from 0. One that isn't next tells what it would bring.</summary>
    public static void Claim(int day)
    {
        if (!IsUnderWay)
        {
            UI_PopUp.MakePopUp_OK(TD.Text("New/Popup_Notification"), TD.Text("New/Popup_Temporary_Inspection"), false);
            return;
        }
        bool isNew = !CharacterInfo.IsOwned(Guest);
        if (!Gifts.Claim(day))
        {
            if (GoodsKind.OfReward(Table[day].Gifts[0].What) is { } goods) ItemInfoPopup.SetItemInfo_Int(goods.Kind.Type);
            return;
        }
        if (isNew && CharacterInfo.IsOwned(Guest)) AwakeningOffers.Start();
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
    }
}
