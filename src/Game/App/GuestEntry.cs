using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>
/// The way into the game for checks, which have nobody to click: the player is signed in as a guest, with a new account
/// where there is none, and then the main scene opens.
/// </summary>
public sealed class GuestEntry : Node
{
    static readonly Surface Ground = new(Style.Plum, Style.PlumDeep, 0);

    public GuestEntry()
    {
        Name = "entry";
        Fills = true;
        Content =
        [
            new Panel(Ground) { Fills = true },
            new Label("Tarnwick", Style.DisplayLight, Align.Center) { Pin = new(.5f, .45f) },
            new ToastLayer(),
            new MessageBoxLayer(),
        ];
    }

    protected override void OnWake()
    {
        ZtServerAction.Ins.FirstSettingTaken += Begin;
        UI_Controller.Ins.GameStarts += OpenMainScene;
    }

    protected override void OnDestroyed()
    {
        ZtServerAction.Ins.FirstSettingTaken -= Begin;
        UI_Controller.Ins.GameStarts -= OpenMainScene;
    }

    void Begin() => Run(SignIn());

    IEnumerator<Wait> SignIn()
    {
        var client = ZtServerAction.Ins;
        ZtAuth.beforeLoginType = ZtAuth.Guest;
        SignedIn.Ins.UID_GS = GuestIdentity.Ins.Id;
        SignedIn.Ins.GAME_SERVICE_LOGINED = true;
        client.game_start_check_doing();
        // what went wrong is read first; a success ends this scene and its tasks
        yield return Wait.Until(() => !client.ATTEMPT_COROUTINE_PLAY && UI_PopUp.iPopUpCnt == 0);
        if (!SignedIn.Ins.bLogined)
            UI_PopUp.MakePopUp_OK_CANCEL_Uppest(TD.TITLE_ACCOUNT, TD.GPGS_LOGIN_FAILED, TD.RETRY, Begin, TD.GAME_EXIT, client.Quit);
    }

    static void OpenMainScene() => TarnwickGame.Current.Load(new MainScene());
}
