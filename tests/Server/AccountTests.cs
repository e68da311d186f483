using System.Text.Json.Nodes;
using Tarnwick.Protocol;

namespace Tarnwick.Server;

public sealed class AccountTests : IDisposable
{
    readonly ServerCaller _player = new();

    [Fact]
    public void An_account_is_made_only_once_the_terms_are_accepted()
    {
        Assert.Equal(1, (int)_player.SignIn(newNickname: "")["accountStatus"]!);
        var data = _player.SignIn();
        Assert.Equal($"@{_player.No}", (string)data["gameData"]!["nickname"]!);
        Assert.Equal(1, (int)data["isLoadFromServer"]!);
        Assert.Equal([1201, 1202, 1203], _player.Mails().Select(mail => (int)mail!["t"]!));

        int no = _player.No;
        _player.SignIn(newNickname: "");
        Assert.Equal(no, _player.No);
    }

    [Fact]
    public void The_first_day_of_a_new_account_does_not_turn_at_its_first_heartbeat()
    {
        var saved = _player.SignIn()["gameData"]!;
        var heartbeat = _player.Data("game_main_check_all");
        foreach (string counter in (string[])["reDay", "reWeek1", "reWeek2", "reMonth"])
            Assert.Equal((int)heartbeat[counter]!, (int)saved[counter]!);
    }

    [Fact]
    public void What_is_saved_comes_back_to_a_device_that_lacks_it()
    {
        _player.SignIn();
        _player.Save(1, ("gold", "123456789012345678901234.50"), ("pLv", 7), ("abilPerVal0", "0.5"));
        _player.Save(3, ("pLv", 9));
        _player.Save(2, ("pLv", 8));

        var data = _player.SignIn(saveVer: -1);
        var saved = data["gameData"]!.AsObject();
        Assert.Equal(1, (int)data["isLoadFromServer"]!);
        Assert.Equal(3, (int)saved["saveVer"]!);
        Assert.Equal("123456789012345678901234.50", (string)saved["gold"]!);
        Assert.Equal(9, (int)saved["pLv"]!);
        Assert.False(saved.ContainsKey("a1") || saved.ContainsKey("chk") || saved.ContainsKey("lk"));

        Assert.Equal(0, (int)_player.SignIn(saveVer: 3)["isLoadFromServer"]!);
    }

    [Fact]
    public void Only_the_newest_login_key_and_an_untouched_request_pass()
    {
        _player.SignIn();
        string old = _player.LoginKey;
        _player.SignIn();
        string now = _player.LoginKey;
        _player.LoginKey = old;
        Assert.Equal("account_login_check_validation_duplicate_access", _player.Refused("account_cloud_save", ("saveVer", 9)));
        _player.LoginKey = "";
        Assert.Equal("account_login_check_validation_error_3", _player.Refused("account_delete"));
        _player.LoginKey = now;

        var changed = _player.Request("account_cloud_save", ("saveVer", 1), ("gold", "1"));
        changed.Set("gold", "999999");
        Assert.Equal("serveraction_wrong_data_1:", (string)_player.Post(changed)[^1]!["MESSAGE"]!);
        Assert.Equal("ostrelle_register_null_id_error", _player.Another("null").Refused("game_start_check"));
    }

    [Theory]
    [InlineData("Irina", null)]
    [InlineData("irina", null)]
    [InlineData("", "account_register_nickname_length_min_error")]
    [InlineData("다섯글자임", "account_register_nickname_length_error")]
    [InlineData("a b", "account_register_nickname_wrong_error")]
    [InlineData("Lumi", "account_nickname_change_duplicated")]
    [InlineData("lumi'--", "account_register_nickname_wrong_error")]
    public void The_server_has_the_last_word_on_names(string name, string? code)
    {
        _player.SignIn();
        var other = _player.Another("second");
        other.SignIn();
        other.Data("account_nickname_change", ("newNickname", "Lumi"));
        _player.Data("account_nickname_change", ("newNickname", "Irina"));

        if (code is null) Assert.Equal(name, (string)_player.Data("account_nickname_change", ("newNickname", name))["newNickname"]!);
        else Assert.Equal(code, _player.Refused("account_nickname_change", ("newNickname", name)));
    }

    [Fact]
    public void A_deleted_account_leaves_nothing_to_sign_in_to()
    {
        _player.SignIn();
        _player.Save(4, ("pLv", 9));
        _player.Data("account_delete");
        Assert.Equal("account_login_check_validation_error_3", _player.Refused("game_main_check_all"));
        Assert.Equal(1, (int)_player.SignIn(newNickname: "")["accountStatus"]!);
        Assert.False(_player.SignIn()["gameData"]!.AsObject().ContainsKey("pLv"));
    }

    [Fact]
    public void Half_a_character_is_refused_like_any_other_nonsense()
    {
        _player.SignIn();
        var form = new Dictionary<string, string> { ["uid"] = "\"first\"", ["nickname"] = "\"\\ud800\"" };
        Assert.Contains("false", _player.Server.Answer("account/setNickname", form, _player.LoginKey));
        Assert.False(JsonFields.TryParse("{\"newNickname\":\"\\ud800\"}", out _));
    }

    /// <summary>Her device may lose all that tells who she is. Others who are unknown are somebody new.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void The_server_of_one_player_knows_her_by_whatever_id(bool isForOnePlayer, int status)
    {
        using var player = new ServerCaller(new() { IsForOnePlayer = isForOnePlayer });
        player.SignIn();
        var forgotten = player.Another("second");
        Assert.Equal(isForOnePlayer, forgotten.Data("game_first_setting_version").ContainsKey("lastRegion"));
        Assert.Equal(status, (int)forgotten.SignIn(newNickname: "")["accountStatus"]!);
        Assert.Equal(isForOnePlayer ? player.No : 0, forgotten.No);
    }

    [Fact]
    public void A_save_has_its_size()
    {
        _player.SignIn();
        _player.Save(1, ("gold", "5"));
        Assert.Equal("serveraction_wrong_data_1", _player.Refused("account_cloud_save", ("saveVer", 2), ("gold", new string('9', 1 << 20))));
        Assert.Equal("5", (string)_player.SignIn()["gameData"]!["gold"]!);
    }

    [Theory]
    [InlineData("1.0.0", 0)]
    [InlineData("1.0.1", 1)]
    public void An_older_game_hears_of_the_newest_one(string newest, int told)
    {
        using var player = new ServerCaller(new() { NewestGame = Version.Parse(newest) });
        player.SignIn();
        Assert.Equal(told, (int)player.Data("game_main_check_all")["nup"]!);
    }

    [Fact]
    public void The_side_service_changes_only_the_name_of_whoever_holds_the_key()
    {
        _player.SignIn();
        _player.Save(1, ("stgClear", 5));
        var other = _player.Another("second");
        other.SignIn();
        other.Save(1, ("stgClear", 9));

        Assert.False(Status("account/setNickname", other.LoginKey, ("uid", "first"), ("nickname", "Stolen")));
        Assert.True(Status("account/setNickname", _player.LoginKey, ("uid", "first"), ("nickname", "Irina")));
        Assert.True(Status("ranking/loadMyRanking", "", ("rankingBoardId", "stage_ranking"), ("uid", "first")));
        Assert.Equal(1, (int)Side("ranking/loadMyRanking", "", ("rankingBoardId", "stage_ranking"), ("uid", "first"))["data"]!);
        Assert.False(Status("ranking/postRanking", "", ("rankingBoardId", "stage_ranking"), ("uid", "first")));
        Assert.DoesNotContain("first", Side("ranking/loadRanking", "", ("rankingBoardId", "stage_ranking"), ("count", 10)).ToJsonString());
    }

    public void Dispose() => _player.Dispose();

    bool Status(string path, string key, params (string, object)[] fields) => (bool)Side(path, key, fields)["status"]!;

    JsonNode Side(string path, string key, params (string Name, object Value)[] fields) => JsonNode.Parse(_player.Server.Answer(
        path, fields.ToDictionary(field => field.Name, field => System.Text.Json.JsonSerializer.Serialize(field.Value)), key)!)!;
}
