/*
 * Books what an answer brings and then plays it out on screen. Give must run before Show: it
 * changes the saved values, while Show only animates the gauge, presents the reward and ends the
 * talk. Fill is shared with the end of the first story.
 */
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Friend;

/// <summary>What an answer brings. It counts at once, whole; the gauge and the rewards only show it, and a click ends that.</summary>
static class TalkPay
{
    const float PointsASecond = 8;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static void Give(FriendTalk talk, FriendAnswer answer)
    {
        DB_Pref.SaveTogether(() =>
        {
            answer.Pays.Give();
            talk.Besides?.Give();
            Player.npcDialogueCnt.Value++;
        });
        if (Affinity.IsSecondGauge)
        {
            // Comes after the count was raised, because Done works out its talk number from it.
            TalkLog.Done();
            ZtServerAction.Ins.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_QUEST_UNIQUE, true);
        }
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
    }

    public static IEnumerator<Wait> Show(FriendTalk talk, FriendAnswer answer)
    {
        var box = UI_NpcPopUp.Current!;
        var filling = Fill(box, talk.Gain);
        while (filling.MoveNext()) yield return filling.Current;
        ItemEarnPopup.ShowPopup([answer.Pays.AsReward]);
        // The talk ends only once the reward popup is closed, as End may bring up the next one.
        yield return Wait.Until(static () => !PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup));
        FriendTalks.instance.End(box);
    }

    /// <summary>The gauge shows what has been gained.</summary>
    public static IEnumerator<Wait> Fill(UI_NpcPopUp box, float gain)
    {
        SoundManager.instance.Play("Sounds/SFX/Dungeon_clear", useRewind: true);
        // The gauge starts below its value by the gain and climbs: 4 points take half a second.
        for (float left = gain; left > 0 && !box.IsHurried; left -= PointsASecond * GControl.deltaTime)
        {
            box.ReflashGage(-left);
            yield return Wait.Frame;
        }
        // Sets the exact end, also after a click or when the last frame overshoots.
        box.ReflashGage(0);
    }
}
