using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Raid;

/// <summary>The way to the raid's windows. While the server prepares a season only the ranking can be read.</summary>
public static class RaidWindows
{
    public static void Open(GameScenePopupIndex window)
    {
        if (RaidSeason.IsOn || window == GameScenePopupIndex.WorldRaidRanking) PopupManager.instance.Popup(window);
        else
            UI_PopUp.MakePopUp_OK_CANCEL(
                TD.Text("New/Popup_Guidance"), TD.Text("New/Competition_Raid_Season"), TD.OK, null, TD.Text("Menu/Notice"), ZtServerAction.Ins.Goto_CAFE_Page);
    }
}
