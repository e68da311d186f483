using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

public sealed class EventWindowTests : IDisposable
{
    static readonly (int Width, int Height)[] Sizes = [(1920, 1080), (1280, 720), (2560, 1080)];

    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(EventTab.Gifts, "gifts")]
    [InlineData(EventTab.Gifts, "play")]
    [InlineData(EventTab.Kills, "kills")]
    [InlineData(EventTab.LuckyBoxes, "boxes")]
    [InlineData(EventTab.Exchange, "exchange")]
    [InlineData(EventTab.Invite, "invite")]
    [InlineData(EventTab.MiniGames, "games")]
    public void Every_page_fits_every_screen_and_language(int tab, string name)
    {
        Prepare(name);
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            foreach (var (width, height) in Sizes)
            {
                _game.Scene.View.Fit(width, height);
                PopupManager.instance.Popup(GameScenePopupIndex.EventPopup, tab);
                _game.Run(1);
                Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.EventPopup), $"events-{name}-{language}-{width}", width, height);
                PopupManager.instance.HidePopupAll();
                _game.Run(.4);
            }
        }
    }

    void Prepare(string page)
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        Player.questGuideNumber.Value = 253;
        Player.attendanceCount.Value = 4;
        Player.noobDailyRewardCount.Value = page == "play" ? 7 : 2;
        (Player.repeatDailyCount.Value, Player.repeatDailyRwdCount.Value, Player.repeatDailyTimer.Value) = (3, 2, 23);
        (Player.dailyKillCount.Value, Player.dailyKillRewardEarned.Value, Player.dailyKillAdsRewardEarned.Value) = (4120, 4, 2);
        (Player.luckyBox.Value, Player.rotationEventGoods.Value, Player.rota3BuyCount.Value) = (9, 1260, 500);
    }
}
