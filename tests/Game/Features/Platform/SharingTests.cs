using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Platform;

public sealed class SharingTests : IDisposable
{
    readonly HeadlessGame _game = new();
    readonly List<Uri> _opened = [];

    public SharingTests() => OS_Support.Ins.AddressOpened += _opened.Add;

    [Fact]
    public void An_invitation_is_paid_once_when_she_comes_back()
    {
        OS_Support.Ins.OnApplicationFocus(true);
        for (int i = 0; i < 2; i++)
        {
            ScreenShotAndShare.Ins.ClickShare();
            Assert.Equal(i * 30, DB_PlayerGameData.Ins.characterSummonTicket.Value);
            OS_Support.Ins.OnApplicationFocus(false);
            OS_Support.Ins.OnApplicationFocus(true);
            Assert.Equal(30, DB_PlayerGameData.Ins.characterSummonTicket.Value);
        }
        Assert.Equal(["mailto", "mailto"], _opened.Select(static address => address.Scheme));
    }

    [Fact]
    public void A_page_that_does_not_exist_says_so()
    {
        OpenURL.GuideURL();
        Assert.Equal(TD.FUNCTION_DEVELOPING, UI_Controller.Ins.LastToast);
        ZtGameSetting.Ins.s_url_event_hot = "https://example.org/event";
        OpenURL.EventURL();
        Assert.Equal("https://example.org/event", Assert.Single(_opened).AbsoluteUri);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void The_invitation_fits_its_window(string language)
    {
        _game.Scene.Terms.Language = language;
        DB_PlayerGameData.Ins.shareEvtRwd.Value = language == "ko" ? 1 : 0;
        var frame = new WindowFrame("Menu/Events", new InvitePage(), null);
        _game.Scene.Root.Add(new WindowSpot(WindowKind.Side) { Fills = true, Content = [frame] });
        _game.Run(.2);
        Screens.Check(_game, frame, $"invite-{language}", 1280, 720);
    }

    public void Dispose() => _game.Dispose();
}
