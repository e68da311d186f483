namespace Tarnwick.Tests.Server;

public sealed class RankingTests : IDisposable
{
    readonly ServerCaller _player = new();

    [Fact]
    public void BoardsRankTheSavedValues()
    {
        _player.SignIn();
        _player.Save(1, ("stgClear", 20), ("bgTreasure", "9"), ("eHeroIdx", 30), ("warClaLv", 5), ("wRRecordN1", "7"));
        var second = _player.Another("second");
        second.SignIn();
        second.Save(1, ("stgClear", 350), ("bgTreasure", "10000000000000000000000"), ("eHeroIdx", 31));
        var third = _player.Another("third");
        third.SignIn();
        third.Save(1, ("stgClear", 20));

        var board = _player.Ask("ranking_get_list", ("rankingType", 1));
        Assert.Equal([(1, "350", 31), (2, "20", 30), (3, "20", -1)],
            board[0]!.AsArray().Select(row => ((int)row!["RO"]!, (string)row["RV"]!, (int)row["HI"]!)));
        Assert.Equal(2, (int)board[1]!["MyR"]!);
        Assert.Equal("10000000000000000000000", (string)_player.Ask("ranking_get_list", ("rankingType", 4))[0]![0]!["RV"]!);

        var own = third.Data("ranking_get_personal");
        Assert.Equal(24, own.Count);
        Assert.Equal((3, 0), ((int)own["stgClear"]!, (int)own["bgTreasure"]!));
    }

    [Fact]
    public void ASummaryHasARowForEachOfItsBoards()
    {
        _player.SignIn();
        _player.Save(1, ("warClaLv", 5), ("wRRecordN6", "7"));
        string[] classes = [.. _player.Ask("ranking_get_list", ("rankingType", 7))[0]!.AsArray().Select(row => (string)row!["RV"]!)];
        Assert.Equal(["0", "5", "0", "0"], classes);
        var raid = _player.Ask("ranking_get_list", ("rankingType", 510))[0]!.AsArray();
        Assert.Equal((7, "7", 1), (raid.Count, (string)raid[6]!["RV"]!, (int)raid[6]!["SN"]!));
    }

    [Fact]
    public void AnOddScoreDoesNotCloseTheSideBoard()
    {
        _player.SignIn();
        _player.Save(1, ("stgClear", "1.5E+30"));
        var form = new Dictionary<string, string> { ["rankingBoardId"] = "\"stage_ranking\"", ["count"] = "10" };
        Assert.Contains("\"status\":true", _player.Server.Answer("ranking/loadRanking", form));
    }

    public void Dispose() => _player.Dispose();
}
