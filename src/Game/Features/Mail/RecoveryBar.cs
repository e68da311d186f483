using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Mail;

/// <summary>Brings back letters that were claimed but whose goods never came.</summary>
sealed class RecoveryBar : Panel
{
    readonly PostBird _bird = new PostBird().Placed(0, 0);
    readonly Row _words;

    public RecoveryBar() : base(Style.Well)
    {
        Height = 92;
        Add(_bird);
        _words = Add(new Row
        {
            Fills = true,
            Gap = Style.Gap,
            Content =
            [
                new Column
                {
                    Grow = 1,
                    Along = Align.Center,
                    Content = [Words.Term("Mail/Missing", Style.BodyText), Words.Term("Mail/MissingAbout", Style.NoteText, Align.Start, ZtServerAction.RememberedMails)],
                },
                new DeedButton("Mail/Recover", Style.Violet, ZtServerAction.Ins.mail_recovery_doing) { Name = "recover", Width = 138 },
            ],
        });
    }

    /// <summary>She can't be here while she sleeps elsewhere.</summary>
    public bool HasBird
    {
        set
        {
            _bird.Active = value;
            _words.Pad = new(value ? 140 : 20, 8, 14, 8);
        }
    }
}
