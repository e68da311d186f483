namespace Tarnwick.Server;

public sealed class RankingTests : IDisposable
{
    readonly ServerCaller _player = new();

    [Fact]
    public void Boards_rank_the_saved_values()
    {
        _player.SignIn();
        _player.Save(1, ("stgClear", 20), ("bgTreasure", "9"), ("eHeroIdx", 30), ("warClaLv", 5));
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
    public void A_summary_has_a_row_for_each_of_its_boards()
    {
        _player.SignIn();
        _player.Save(1, ("warClaLv", 5), Season(6), ("wRRecordN6", "7"));
        string[] classes = [.. _player.Ask("ranking_get_list", ("rankingType", 7))[0]!.AsArray().Select(row => (string)row!["RV"]!)];
        Assert.Equal(["0", "5", "0", "0"], classes);
        var raid = _player.Ask("ranking_get_list", ("rankingType", 510))[0]!.AsArray();
        Assert.Equal(["7", "0", "0", "0", "0", "0", "7"], raid.Select(static row => (string)row!["RV"]!));
        Assert.Equal(1, (int)raid[6]!["SN"]!);
        // nobody has fought the first boss yet
        Assert.Equal("", (string)raid[1]!["NI"]!);
    }

    [Fact]
    public void A_raid_board_stays_until_its_boss_comes_again()
    {
        _player.SignIn();
        int boss = Enumerable.Range(1, 6).MaxBy(number => (int)Season(number).Value);
        _player.Save(1, Season(boss), ($"wRRecordN{boss}", "40"));
        var second = _player.Another("second");
        second.SignIn();
        second.Save(1, Season(boss), ($"wRRecordN{boss}", "9223372036854775807"));
        for (int turn = 0; turn < 4; turn++)
        {
            Assert.Equal("9223372036854775807, 40; own place 2", Board(500 + boss));
            Assert.Equal("9223372036854775807, 40; own place 2", Board(500));
            _player.Now += TimeSpan.FromDays(14);
        }
        // an old record that is saved again stays an old one
        _player.Save(2, ("stgClear", 3));
        Assert.Equal("; own place 0", Board(500 + boss));
        Assert.Equal("; own place 0", Board(500));
        _player.Save(3, Season(boss), ($"wRRecordN{boss}", "2"));
        Assert.Equal("2; own place 1", Board(500 + boss));
    }

    [Fact]
    public void An_odd_score_does_not_close_the_side_board()
    {
        _player.SignIn();
        _player.Save(1, ("stgClear", "1.5E+30"));
        var form = new Dictionary<string, string> { ["rankingBoardId"] = "\"stage_ranking\"", ["count"] = "10" };
        Assert.Contains("\"status\":true", _player.Server.Answer("ranking/loadRanking", form));
    }

    public void Dispose() => _player.Dispose();

    string Board(int number)
    {
        var board = _player.Ask("ranking_get_list", ("rankingType", number));
        return $"{string.Join(", ", board[0]!.AsArray().Select(static row => row!["RV"]))}; own place {board[1]!["MyR"]}";
    }

    /// <summary>What a client that knows the present settings saves with a boss's record.</summary>
    (string Key, object Value) Season(int boss) =>
        ($"wrRReset{boss - 1}", (int)_player.Data("game_main_check_all", ("gsv", "0"))["gameSettingData"]![$"i_raid_rank_reset_{boss - 1}"]!);
}
