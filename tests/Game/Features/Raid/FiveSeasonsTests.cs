using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Thirty players with a game each fight through five seasons on one server. Some stay away now and then.</summary>
public sealed class FiveSeasonsTests : IDisposable
{
    const int Players = 30, Seasons = 5, DaysOfSeason = 14, Fight = 1;

    readonly ServerInMemory _server = new();
    readonly List<(HeadlessGame Game, RunningGame Running)> _games = [];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static RankingBoard Board => RankingBoards.Ins[RaidBoss.OfSeason!.Board];

    public void Dispose()
    {
        foreach (var (game, running) in _games)
        {
            running.Bind();
            game.Dispose();
        }
        _server.Dispose();
    }

    [Theory]
    [InlineData(0, 3000, 100)]
    [InlineData(1, 50000, 1000)]
    [InlineData(3, 30000, 800)]
    [InlineData(4, 20000, 500)]
    [InlineData(10, 15000, 300)]
    [InlineData(11, 13000, 200)]
    [InlineData(30, 10000, 150)]
    [InlineData(31, 3000, 100)]
    public void A_place_pays(int place, int diamonds, int tickets) =>
        Assert.Equal([new(GoodsType.Diamond, diamonds), new(GoodsType.CharacterTicket, tickets)], SeasonReward.PrizeOf(place).Goods[..2]);

    [Fact]
    public void Each_season_begins_anew_and_pays_everybody_once_for_her_place()
    {
        for (int player = 0; player < Players; player++)
        {
            var game = new HeadlessGame();
            _games.Add((game, RunningGame.Current));
            _server.Serve(game, $"player{player}");
        }
        var start = _games[0].Game.Clock.UtcNow;
        HashSet<int> bosses = [];
        int paid = 0;
        for (int season = 0; season <= Seasons; season++)
        {
            int fought = 0;
            foreach (int player in Enumerable.Range(0, Players).Where(player => Plays(player, season)))
            {
                Meet(player, start.AddDays(season * DaysOfSeason));
                bosses.Add(RaidBoss.OfSeason!.Number);
                Look(Board);
                Assert.Equal((fought, 0, 0L), (Board.Rows.Count, Board.OwnPlace, RaidBoss.OfSeason.Record.Value));
                paid += Claim(player, season);
                Strike(DamageOf(player, season));
                fought++;
                // an old place, which the end of the season must not pay
                RankingBoards.Ins.AskRaidAgain();
                Look(Board);
                Assert.Equal(fought, Board.Rows.Count);
            }
        }
        Assert.Equal(4, bosses.Count);
        Assert.True(paid > Players * 2);
    }

    /// <summary>Everybody misses a season in five; every sixth player comes back when the first boss does.</summary>
    static bool Plays(int player, int season) => player % 6 == 5 ? season is 0 or 4 or 5 : (player + season) % 5 != 0;

    /// <summary>No two deal the same.</summary>
    static long DamageOf(int player, int season) => 1000 + (player * 7 + season * 11) % Players;

    static int PlaceOf(int player, int season) =>
        1 + Enumerable.Range(0, Players).Count(other => Plays(other, season) && DamageOf(other, season) > DamageOf(player, season));

    /// <returns>1 if she had something to claim.</returns>
    int Claim(int player, int season)
    {
        bool wasThere = season > 0 && Plays(player, season - 1);
        Assert.Equal(wasThere, SeasonReward.IsWaiting);
        int before = Player.diamond.Value;
        // without an answer from after the turn nothing is paid
        SeasonReward.Claim();
        Assert.Equal(before, Player.diamond.Value);
        if (!wasThere) return 0;
        Look(SeasonReward.Board!);
        Assert.Equal(PlaceOf(player, season - 1), SeasonReward.Place);
        for (int i = 0; i < 2; i++) SeasonReward.Claim();
        Assert.Equal(before + (int)SeasonReward.PrizeOf(PlaceOf(player, season - 1)).Goods[0].Count, Player.diamond.Value);
        return 1;
    }

    /// <summary>She comes back to her game, which hears what has turned meanwhile.</summary>
    void Meet(int player, DateTimeOffset now)
    {
        var (game, running) = _games[player];
        running.Bind();
        _server.TurnTo(game);
        game.Clock.Set(now);
        ZtServerAction.Ins.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        game.Run(.1);
    }

    void Strike(long damage)
    {
        RaidBoss.OfSeason!.Record.Value = damage;
        RaidBoss.SumUp();
        ZtServerAction.Ins.account_cloud_save_doing(Fight, true);
        Step();
    }

    void Look(RankingBoard board)
    {
        board.Open();
        Step();
    }

    void Step() => _games.First(static game => game.Running == RunningGame.Current).Game.Run(.1);
}
