using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Notices;

/// <summary>What the server has to tell everybody; while that is nothing, the post bird sleeps here.</summary>
public class NoticePopup() : PopupObjectParent(WindowKind.Dialog)
{
    readonly Label noticeMain = new(Style.HeadingText, Align.Center) { Name = "notice", Wraps = true };
    readonly Column _quiet = new()
    {
        Pin = new(.5f, .5f),
        Items = Align.Center,
        Gap = Style.Gap,
        Content = [new PostBird(sleeps: true), Words.Term("Notice/Quiet", Style.HeadingText, Align.Center)],
    };

    public override void PopupStart()
    {
        base.PopupStart();
        string notice = ZtGameSetting.Ins.noticeMsg_01;
        _quiet.Active = notice == "";
        noticeMain.Text = notice.Replace("\\n", "\n");
    }

    protected override Node Build() => new WindowFrame("Menu/Notice", new Node
    {
        Content = [new ScrollView(new Column { Pad = new(Style.Margin), Content = [noticeMain] }) { Fills = true }, _quiet],
    }, Leave);
}
