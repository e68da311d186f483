using Tarnwick.Game.Features.Collaboration;
using Tarnwick.Game.Features.SevenDays;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

public sealed class EventTabsTests
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(1, 49)]
    [InlineData(5, 0)]
    public void The_events_open_on_the_asked_page_even_when_its_tab_has_gone(int page, int claimed)
    {
        using var game = new HeadlessGame();
        game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        DB_PlayerGameData.Ins.questGuideNumber.Value = 300;
        for (int i = 0; i < claimed; i++) DB_PlayerGameData.Ins.sevenMissionRwdCnts[i].Value = 1;
        game.Open(GameScenePopupIndex.EventPopup, page);
        Assert.True(page == 1 ? game.Find<SevenDaysPage>().IsLive : game.Find<CollaborationDaysPage>().IsLive);
    }
}
