using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Chat;

/// <summary>Joins the chat to the fight's scene: its frames, and every sign that the player is there.</summary>
public sealed class ChatPulse : Node
{
    readonly ChatManager _chat = ChatManager.Ins;

    protected override void OnWake()
    {
        _chat.Begin();
        Scene.Input.Used += _chat.Stay;
        GlobalEventModule.AddEvent(DataChanged.OnLanguageChanged, _ => _chat.ChangeLanguage(), this);
    }

    protected override void OnFrame() => _chat.Frame(Scene.Clock.Delta);

    protected override void OnDestroyed()
    {
        RunningGame.Current.Get<Scene>().Input.Used -= _chat.Stay;
        _chat.Disconnect();
    }
}
