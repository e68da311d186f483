using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Platform;

/// <summary>A page for a window: asks the player to bring a friend, and shows what she gets for it.</summary>
public sealed class InvitePage : Column
{
    readonly IconView _rewardDone = new(Icon.Check, 60) { Pin = new(1, 0, 18, -18) };

    public InvitePage()
    {
        var ticket = RewardLook.Of(ScreenShotAndShare.Pay.AsReward);
        Gap = Style.Edge;
        Items = Align.Center;
        Along = Align.Center;
        Content =
        [
            new IconView(Icon.Invite, 150),
            Words.Term("Invite/Title", Style.TitleText, Align.Center),
            new Label(Style.HeadingText, Align.Center) { Term = "Invite/Words", Wraps = true, Width = 560 },
            new Node { Content = [new ItemTile(ticket.Icon, ticket.Count, ticket.Ground) { Interactable = false, Width = 120, Height = 120 }, _rewardDone] },
            Buttons.Make("Invite/Share", Style.Honey, ScreenShotAndShare.Ins.ClickShare, style: Style.HeadingLight).Named("share").Sized(320, 62),
        ];
        this.Follows([DB_PlayerGameData.Ins.shareEvtRwd], () => _rewardDone.Active = ScreenShotAndShare.RewardDone);
    }
}
