using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.Features.MiniGames;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Tests.Game.Features.MiniGames;

/// <summary>An average player shoots five times a day in the two weeks of the gallery; eight weeks later it comes back.</summary>
public sealed class FourTurnsTests : IDisposable
{
    const int GamesADay = 5, Turn = 14;

    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();
    readonly Random _dice = new(11);

    public FourTurnsTests() => _server.Serve(_game, "guest");

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static MiniGame Gallery => MiniGame.Of("Gallery");

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void Its_missions_pay_its_coins_buy_and_its_next_turn_begins_at_nothing()
    {
        WaitForGallery();
        Assert.Equal(["Gallery", "Hammer", "Rhythm", "Trading"], MiniGame.InTurn.Select(static game => game.Name));
        int days = 0;
        for (; Gallery.Missions.Any(static mission => mission.State == ClaimState.Counting); days++)
        {
            Assert.True(days < Turn, $"{Gallery.Total} points after {days} days, best {Gallery.Best}");
            for (int i = 0; i < GamesADay; i++) Gallery.Finish(Shoot());
            Pass(1);
        }
        Assert.Equal(days * MiniGame.CoinsOfDay, Player.halfGameMoney.Value);

        int diamonds = Player.diamond.Value;
        Assert.True(MiniGameMission.Claim(Gallery.Missions));
        Assert.False(MiniGameMission.Claim(Gallery.Missions));
        Assert.Equal((19_000, 1000), (Player.diamond.Value - diamonds, Player.characterPickUpTicket.Value));
        int coins = Player.halfGameMoney.Value;
        Assert.True(ExchangeGood.Of(ExchangeShop.MiniGame, 1).Exchange(100));
        Assert.Equal((coins - 500, 100), (Player.halfGameMoney.Value, Player.MiniGameShop()[1].Value));

        Pass(Turn);
        Assert.Equal("Hammer", MiniGame.Running.Name);
        WaitForGallery();
        Assert.Equal((0, 0, 0, 0, false), (Gallery.Best, Gallery.Total, Player.halfGameMoney.Value, Player.MiniGameShop()[1].Value, Gallery.IsPaid));
        Assert.All(Gallery.Missions, static mission => Assert.Equal(ClaimState.Counting, mission.State));
    }

    void WaitForGallery()
    {
        for (Pass(0); MiniGame.Running != Gallery;) Pass(1);
    }

    void Pass(int days)
    {
        _game.Clock.Pass(TimeSpan.FromDays(days));
        ZtServerAction.Ins.game_main_check_all_doing(0);
        _game.Run(.1);
    }

    int Shoot()
    {
        var round = new GalleryRound(static () => Gallery.IsPaid ? 2 : 1, _dice);
        var she = new AverageShooter(_dice);
        while (!round.IsOver)
        {
            round.Advance();
            if (she.Shot(round) is { } at) round.Shoot(at);
        }
        return round.Score;
    }
}
