using Tarnwick.Game.Net;
using Tarnwick.Protocol;

namespace Tarnwick.Game.App;

/// <summary>The last steps from the sign-in to the fight: the player's volumes, and her name if she has none.</summary>
public sealed class StartSceneInitializer(Label initStatusText)
{
    internal const string Queue = "StartSceneInit";

    bool isInit;

    public static void TapToStart()
    {
        UI_Controller.Ins.ShowProgressBar_Server();
        ZtServerAction.Ins.game_start_check_doing();
    }

    public void InitStartScene()
    {
        if (Objection() is { } objection)
        {
            UI_PopUp.MakePopUp_OK(TD.SERVER, objection, false);
            return;
        }
        if (isInit) return;
        isInit = true;
        SoundManager.instance.Play("Sounds/SFX/buff2");
        ActionQueueManager.AddActionQueue(Queue, TakeVolumes);
        ActionQueueManager.AddActionQueue(Queue, AskForName);
        ActionQueueManager.AddOnActionEndCallback(Queue, Leave);
        ActionQueueManager.DoAction(Queue);
    }

    static string? Objection() =>
        !ZtServerAction.Ins.isCompleteFirstSetting ? TD.MESSAGE_SERVER_FIRST_SETTING_NOT_INITIATED
        : !ZtServerAction.Ins.IsLogined() ? TD.Text("Title/NotSignedIn")
        : null;

    void TakeVolumes()
    {
        initStatusText.Term = "New/InitStatus2";
        var player = DB_PlayerGameData.Ins;
        SoundManager.instance.SetUserVolumeByGroup("SFX", player.playSFX.Value ? player.playSFXNum.Value : 0);
        SoundManager.instance.SetUserVolumeByGroup("BGM", player.playBGM.Value ? player.playBGMNum.Value : 0);
        ActionQueueManager.OnActionEnd(Queue);
    }

    /// <summary>The server gives everybody a name to begin with; that one isn't hers yet.</summary>
    static void AskForName()
    {
        string name = DB_PlayerGameData.Ins.nickname.Value ?? "";
        if (name == "" || name.StartsWith(Nickname.Unchosen, StringComparison.Ordinal)) PopupManagerStartScene.instance.Popup(StartScenePopupIndex.NicknamePopup);
        else ActionQueueManager.OnActionEnd(Queue);
    }

    void Leave()
    {
        initStatusText.Term = "New/InitStatus5";
        TarnwickGame.Current.Load(new MainScene());
    }
}
