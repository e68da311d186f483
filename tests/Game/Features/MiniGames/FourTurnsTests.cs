using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>An average player plays five times a day in the two weeks of a game; eight weeks later it comes back.</summary>
public sealed class FourTurnsTests : IDisposable
{
    const int GamesADay = 5, Turn = 14;

    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();
    readonly Random _dice = new(11);

    public FourTurnsTests() => _server.Serve(_game, "guest");

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static int Coins => (int)GoodsKind.Of(MiniGame.Running.Coins).Amount;

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Theory]
    [InlineData("Gallery", "Hammer")]
    [InlineData("Trading", "Gallery")]
    [InlineData("Rhythm", "Trading")]
    [InlineData("Hammer", "Rhythm")]
    public void Its_missions_pay_its_coins_buy_and_its_next_turn_begins_at_nothing(string name, string next)
    {
        var game = MiniGame.Of(name);
        WaitFor(game);
        Assert.Equal([name, next], MiniGame.InTurn.Take(2).Select(static game => game.Name));
        int days = 0;
        for (; game.Missions.Any(static mission => mission.State == ClaimState.Counting); days++)
        {
            Assert.True(days < Turn, $"{game.Total} points after {days} days, best {game.Best}");
            for (int i = 0; i < GamesADay; i++) game.Finish(Play(name));
            Pass(1);
        }
        Assert.Equal(days * MiniGame.CoinsOfDay, Coins);

        int diamonds = Player.diamond.Value;
        Assert.True(MiniGameMission.Claim(game.Missions));
        Assert.False(MiniGameMission.Claim(game.Missions));
        Assert.Equal((19_000, 1000), (Player.diamond.Value - diamonds, Player.characterPickUpTicket.Value));
        int coins = Coins;
        Assert.True(ExchangeGood.Of(ExchangeShop.MiniGame, 1).Exchange(100));
        Assert.Equal((coins - 500, 100), (Coins, Player.MiniGameShop()[1].Value));

        Player.MiniGameShopPackage()[0].Value = 1;
        Pass(Turn);
        Assert.Equal(next, MiniGame.Running.Name);
        WaitFor(game);
        Assert.Equal((0, 0, 0, 0, 0, false), (game.Best, game.Total, Coins, Player.MiniGameShop()[1].Value, Player.MiniGameShopPackage()[0].Value, game.IsPaid));
        Assert.All(game.Missions, static mission => Assert.Equal(ClaimState.Counting, mission.State));
    }

    [Fact]
    public void What_was_bought_for_one_game_is_there_again_with_the_next()
    {
        _game.EnterQuietly();
        Pass(0);
        _game.Open(GameScenePopupIndex.MiniEventShopPopup).Find<Tabs>().Next();
        Player.MiniGameShopPackage()[0].Value = 1;
        _game.Run(.1);
        Assert.False(IsForSale());
        Pass(Turn);
        Assert.True(IsForSale());
        Player.MiniGameShopPackage()[0].Value = 1;
        _game.Run(.1);
        Assert.False(IsForSale());

        bool IsForSale() => _game.Find<ProductCard>("vardolin_event_game1").Everything().Any(static node => node.Name == "buy");
    }

    void WaitFor(MiniGame game)
    {
        for (Pass(0); MiniGame.Running != game;) Pass(1);
    }

    void Pass(int days)
    {
        _game.Clock.Pass(TimeSpan.FromDays(days));
        _game.Heartbeat();
    }

    int Play(string name) => name switch
    {
        "Gallery" => Shoot(),
        "Rhythm" => AverageTapper.Play(_dice),
        "Hammer" => AverageSmith.Play(_dice),
        _ => new AverageTrader().Play(_dice),
    };

    int Shoot()
    {
        var round = new GalleryRound(static () => MiniGame.Running.IsPaid ? 2 : 1, _dice);
        var she = new AverageShooter(_dice);
        while (!round.IsOver)
        {
            round.Advance();
            if (she.Shot(round) is { } at) round.Shoot(at);
        }
        return round.Score;
    }
}
