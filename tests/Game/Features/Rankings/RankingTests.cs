using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Rankings;

public sealed class RankingTests : IDisposable
{
    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static RankingBoard Mine => RankingBoards.Ins[5];

    int Asked => _server.Actions.Count(static action => action == "ranking_get_list");

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_board_rests_after_an_answer_and_each_answer_replaces_it_whole()
    {
        _server.Serve(_game, "guest");
        Answer("""[[{"RO":1,"RV":"7","NI":"Nutmeg","HI":3},{"RO":2,"RV":"5","NI":"Clove","HI":-1},{"RO":0,"RV":"1","NI":"Nobody","HI":1}],{"RESULT":true,"MyR":37}]""");
        for (int i = 0; i < 3; i++) Look();
        Assert.Equal((1, 37), (Asked, Mine.OwnPlace));
        Assert.Equal([("Nutmeg", 3), ("Clove", 44)], Mine.Rows.Select(static row => (row.Nickname, row.EHeroIdx)));

        Answer("""[[],{"RESULT":true,"MyR":0}]""");
        _game.Run(Mine.SecondsToNext);
        Look();
        Assert.Equal((2, 0, 0), (Asked, Mine.Rows.Count, Mine.OwnPlace));
    }

    [Fact]
    public void A_board_that_failed_is_asked_again_at_the_next_look()
    {
        _server.Serve(_game, "guest");
        Answer("""[{"RESULT":"ranking_get_list_no_board"}]""");
        Look();
        Assert.Equal(StandingsState.Failed, Mine.State);
        Look();
        Assert.Equal(2, Asked);
    }

    [Fact]
    public void Without_a_server_a_load_gives_up_after_ten_seconds()
    {
        Mine.Open();
        _game.Run(9.9);
        Assert.Equal(StandingsState.Asked, Mine.State);
        _game.Run(.2);
        Assert.Equal(StandingsState.Failed, Mine.State);
    }

    [Theory]
    [InlineData(-1, 100, 10)]
    [InlineData(99, 100, 10)]
    [InlineData(100, 200, 10)]
    [InlineData(1299, 1400, 30)]
    [InlineData(1300, 2000, 60)]
    [InlineData(2499, 5500, 90)]
    [InlineData(2500, 5600, 120)]
    [InlineData(250000, 12100, 160)]
    public void A_day_pays_once_for_the_best_stage_before_it(int best, int diamonds, int tickets)
    {
        Player.bfBestStgClear.Value = best;
        Player.stgRewardCnt.Value = 1;
        Player.weeklyEarnRanking.Value = -1;
        Player.diamond.Value = Player.characterSummonTicket.Value = 0;
        StageReward.Claim();
        StageReward.Claim();
        Assert.Equal((diamonds, diamonds, tickets), (Player.diamond.Value, Player.accountAllGetDiamond.Value, Player.characterSummonTicket.Value));
        Assert.Equal((1, -1, 1), (Player.dailyEarnRanking.Value, Player.weeklyEarnRanking.Value, Player.sevenRakingRwdCnt.Value));
    }

    void Answer(string reply) => _server.Instead = request => request["action"] == "ranking_get_list" ? _server.Reply(reply) : null;

    void Look()
    {
        Mine.Open();
        _game.Run(.1);
    }
}
