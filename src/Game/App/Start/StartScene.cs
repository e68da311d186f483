using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The title screen. It signs the player in, and leads a newcomer through terms and name to her first fight.</summary>
public sealed class StartScene : Node
{
    const float AboveWindows = .08f;

    readonly Label _status = new(Style.HeadingLight) { Name = "status" };
    readonly Label _tap = new(Style.TitleLight) { Name = "tap to start", Term = "Title/TapToStart", Active = false };
    readonly LoginPanel _login = new() { Active = false };
    readonly TouchBlocker _picture = new();
    readonly FrontLayers _front = new(new ToastLayer(AboveWindows));
    readonly StartSceneInitializer _initializer;

    public StartScene()
    {
        Name = "title";
        Fills = true;
        _initializer = new(_status);
        _picture.Clicked += TapToStart;
        Content =
        [
            new BGMPlayer(),
            new TitlePicture(),
            _picture,
            new TitleLogo { Pin = new(0, 0, 90, 150) },
            new Column { Pin = new(0, 0, 130, 500), Width = 700, Gap = Style.Margin, Items = Align.Start, Content = [_status, _tap, _login] },
            new Start_Local_Select { Pin = new(1, 0, -Style.Edge, Style.Edge) },
            Words.Plain($"cv{OS_Support.GetGameVersion()}   pv{OS_Support.PackageVersion}", Style.NoteLight).Pinned(0, 1, Style.Edge, -Style.Margin),
            Windows,
            UI_Controller.Ins.uiTouchBlock.MakeShield(),
            _front,
        ];
    }

    public PopupManagerStartScene Windows { get; } = new();

    protected override void OnWake()
    {
        var (client, ui) = (ZtServerAction.Ins, UI_Controller.Ins);
        client.FirstSettingTaken += ZtAuth.Ins.Init_Login_Process;
        ui.TouchToStartShown += OfferStart;
        ui.TermsAsked += AskForTerms;
        ui.GameStarts += _initializer.InitStartScene;
        Scene.Input.KeyPressed += TakeKey;
        if (client.isCompleteFirstSetting) ZtAuth.Ins.Init_Login_Process();
    }

    protected override void OnDestroyed()
    {
        var (client, ui) = (ZtServerAction.Ins, UI_Controller.Ins);
        client.FirstSettingTaken -= ZtAuth.Ins.Init_Login_Process;
        ui.TouchToStartShown -= OfferStart;
        ui.TermsAsked -= AskForTerms;
        ui.GameStarts -= _initializer.InitStartScene;
        RunningGame.Current.Get<Scene>().Input.KeyPressed -= TakeKey;
    }

    protected override void OnFrame()
    {
        _login.Active = ZtServerAction.Ins.isCompleteFirstSetting && !ZtAuth.Ins.IsLoginPanelHidden;
        _tap.Alpha = .78f + .22f * (float)Math.Cos(Scene.Clock.RealTime * 3);
    }

    void OfferStart() => _tap.Active = true;

    void AskForTerms() => Windows.Popup(StartScenePopupIndex.Terms_of_Use);

    void TapToStart()
    {
        if (_tap.Active && !ZtServerAction.Ins.ATTEMPT_COROUTINE_PLAY) StartSceneInitializer.TapToStart();
    }

    /// <summary>Any key starts, where the game is ready to start.</summary>
    void TakeKey(KeyPress key)
    {
        if (key.Repeated || UI_Controller.Ins.IsWaiting || _front.Boxes.TakeKey(key.Key)) return;
        if (key.Key == Key.Escape) Windows.GoBack();
        else if (Windows.popupGoStack.Count > 0) Windows.TakeKey(key.Key);
        else if (_login.Active && key.Key == Key.Enter) ZtAuth.Ins.Button_Login_Anony();
        else TapToStart();
    }
}
