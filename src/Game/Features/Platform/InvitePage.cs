using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Platform;

/// <summary>A page for a window: asks the player to bring a friend, and shows what she gets for it.</summary>
public sealed class InvitePage : Node
{
    const int Land = 0;
    const float CardWidth = 700;

    static readonly (string Who, float Across, bool Mirrored)[] Friends = [("28_idle", .1f, false), ("6_idle", .22f, false), ("40_idle", .78f, true), ("62_idle", .9f, true)];

    readonly IconView _rewardDone = new(Icon.Check, 60) { Pin = new(1, 0, 18, -18) };

    public InvitePage()
    {
        Fills = true;
        var stage = Add(new StageView(Land) { Fills = true });
        foreach (var (who, across, mirrored) in Friends) stage.Stand(who, across, .85f, deed: "cheer", mirrored: mirrored);
        Add(new Panel(Style.Window) { Width = CardWidth, Pad = new(Style.Edge, 40), Pin = new(.5f, .5f), Content = [Invitation()] });
        this.Follows([DB_PlayerGameData.Ins.shareEvtRwd], () => _rewardDone.Active = ScreenShotAndShare.RewardDone);
    }

    Column Invitation() => new()
    {
        Gap = Style.Edge,
        Items = Align.Center,
        Content =
        [
            new IconView(Icon.Invite, 150),
            Words.Term("Invite/Title", Style.TitleText, Align.Center),
            new Label(Style.HeadingText, Align.Center) { Term = "Invite/Words", Wraps = true, Width = 560 },
            new Node { Content = [Ticket(), _rewardDone] },
            Buttons.Make("Invite/Share", Style.Honey, ScreenShotAndShare.Ins.ClickShare, style: Style.HeadingLight).Named("share").Sized(320, 62),
        ],
    };

    static ItemTile Ticket()
    {
        var ticket = RewardLook.Of(ScreenShotAndShare.Pay.AsReward);
        return new(ticket.Icon, ticket.Count, ticket.Ground) { Interactable = false, Width = 120, Height = 120 };
    }
}
