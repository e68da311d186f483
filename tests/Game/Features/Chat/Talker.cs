using Tarnwick.Game.App;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Chat;

/// <summary>One of several players with a whole game each. Games share the test's thread, so each is bound before it acts.</summary>
sealed class Talker : IDisposable
{
    readonly RunningGame _services;

    public Talker(ServerInMemory server, string name, int face = 0)
    {
        Game = new();
        _services = RunningGame.Current;
        server.Serve(Game, name);
        ZtServerAction.Ins.account_nickname_change_doing(name);
        Game.Run(.1);
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        boxes.Press(boxes.Open[0], boxes.Open[0].Buttons[0]);
        DB_PlayerGameData.Ins.questGuideNumber.Value = ZtGameSetting.Ins.i_chat_need_lv;
        DB_PlayerGameData.Ins.petGrade.Value = DB_PlayerGameData.Ins.petEquip.Value = 0;
        DB_PlayerGameData.Ins.equippedCharacterProfile.Value = face;
        Game.Game.Load(new MainScene());
        Run(2.1);
    }

    public HeadlessGame Game { get; }

    public ChatManager Chat => Here(static () => ChatManager.Ins);

    /// <summary>What others have said, as this player sees it.</summary>
    public string[] Words => Here(() => ChatManager.Ins.Lines.Where(static line => !line.IsOfGame).Select(static line => $"{line.Who}: {line.Words}").ToArray());

    public T Here<T>(Func<T> deed)
    {
        _services.Bind();
        return deed();
    }

    public void Run(double seconds)
    {
        _services.Bind();
        Game.Run(seconds);
    }

    /// <summary>By the keys alone: Enter opens the chat, and Enter sends.</summary>
    public void Say(string words)
    {
        _services.Bind();
        if (!PopupManager.instance.IsOpen(GameScenePopupIndex.ChatPopup)) Game.Press(Key.Enter);
        Game.Run(.4);
        Game.Type(words);
        Game.Press(Key.Enter);
    }

    public void Dispose()
    {
        _services.Bind();
        Game.Dispose();
    }
}
