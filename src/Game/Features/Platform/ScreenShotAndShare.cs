using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Platform;

/// <summary>
/// Writes an invitation for the player's mail program. When she comes back she is paid, whether or not she has sent it;
/// once, until the server brings the reward back.
/// </summary>
public sealed class ScreenShotAndShare
{
    public static readonly GoodsAmount Pay = new(GoodsType.CharacterTicket, 30);

    bool canReward;

    public ScreenShotAndShare() => OS_Support.Ins.Returned += PayOnReturn;

    public static ScreenShotAndShare Ins => RunningGame.Current.Get<ScreenShotAndShare>();

    public static bool RewardDone => Player.shareEvtRwd.Value != 0;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void ClickShare()
    {
        canReward = true;
        string text = $"{TD.Text("New/Vardolin_Invite")}\n{ZtServerAction.Ins.Links["URL_RECOMMEND_GOOGLEPLAY"]}".TrimEnd();
        OS_Support.Ins.OpenAddress($"mailto:?subject={ZtServerAction.EscapeURL(TD.APP_NAME)}&body={ZtServerAction.EscapeURL(text)}");
    }

    void PayOnReturn()
    {
        if (!canReward || RewardDone) return;
        canReward = false;
        Player.shareEvtRwd.Value = 1;
        ItemEarnPopup.ShowPopup([Pay.Give()]);
    }
}
