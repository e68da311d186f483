using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Notices;

/// <summary>What the server has to tell everybody.</summary>
public class NoticePopup() : PopupObjectParent(WindowKind.Dialog)
{
    readonly Label noticeMain = new(Style.HeadingText, Align.Center) { Name = "notice", Wraps = true };

    public override void PopupStart()
    {
        base.PopupStart();
        string notice = ZtGameSetting.Ins.noticeMsg_01;
        if (notice == "") noticeMain.Term = "Notice/Quiet";
        else noticeMain.Text = notice.Replace("\\n", "\n");
    }

    protected override Node Build() => new WindowFrame("Menu/Notice", new ScrollView(new Column { Pad = new(Style.Margin), Content = [noticeMain] }), Leave);
}
