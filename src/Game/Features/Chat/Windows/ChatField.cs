using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Features.Chat;

/// <summary>Where the player writes. Her words stay until somebody can hear them.</summary>
sealed class ChatField : Row
{
    const float FlySeconds = .3f;

    readonly InputField _input = new(Looks.Input, ChatCall.MostCharacters) { Name = "say", Grow = 1, Height = 58 };
    readonly IconView _plane = new(Icon.Send, 44) { Pin = new(.5f, .5f) };

    public ChatField()
    {
        Gap = 10;
        Height = 62;
        _input.Entered += _ => Send();
        Add(_input);
        Add(new Button(Style.Button(Style.Honey, 18), Send) { Name = "send", Width = 92, Height = 62, Content = [_plane] });
    }

    public string Text { get => _input.Text; set => _input.Text = value; }

    public void Focus() => Scene.Input.SetFocus(_input);

    public void WriteHint() => _input.Hint = ChatManager.MayWrite
        ? TD.Text("Chat/Hint")
        : TextTable.Fill(TD.Text("New/Chat_LockMsg"), ZtGameSetting.Ins.i_chat_need_lv);

    void Send()
    {
        if (!ChatManager.Ins.Say(Text)) return;
        Text = "";
        _plane.KillTweens();
        _plane.ShiftTo(60, -50, FlySeconds, Ease.InQuad).Then(() => _plane.ShiftX = _plane.ShiftY = 0);
    }
}
