namespace Tarnwick.Game.Net;

/// <summary>What a player still has when files of her game are damaged or lost.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick-").FullName;

    static ZtServerAction Client => ZtServerAction.Ins;
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_server_fills_only_the_gaps_of_a_damaged_save()
    {
        using var server = new ServerInMemory();
        Play(server, () =>
        {
            (Player.diamond.Value, Player.stageClearIndex.Value) = (5, 7);
            Save();
            Player.diamond.Value = 6;
        });
        ChangeSave("UPDATE preference SET value = 'x' WHERE key LIKE '%stgClear'");
        Play(server, static () => Assert.Equal((6, 7, false), (Player.diamond.Value, Player.stageClearIndex.Value, DB_Pref.Store.HasGaps)));

        File.WriteAllText(Path.Combine(_folder, "player.db"), new string('?', 9000));
        Play(server, static () => Assert.Equal((5, 7), (Player.diamond.Value, Player.stageClearIndex.Value)));
    }

    [Fact]
    public void Gaps_that_the_server_cant_fill_stay_known_until_it_holds_her_game()
    {
        using (var server = new ServerInMemory()) Play(server, static () => Player.diamond.Value = 5);
        ChangeSave("UPDATE preference SET value = 'x' WHERE key LIKE '%dia'");
        using var fresh = new ServerInMemory();
        Play(fresh, static () =>
        {
            Assert.True(DB_Pref.Store.HasGaps);
            Save();
        });
        Play(fresh, static () => Assert.False(DB_Pref.Store.HasGaps));
    }

    [Fact]
    public void The_server_knows_in_which_region_she_played_last()
    {
        const int World = 8;
        using var server = new ServerInMemory();
        Play(server, static () => TD.EnterRegion(World));
        Play(server, static () =>
        {
            ((SetClock)GameOptions.Current.Clock).Pass(TimeSpan.FromHours(1));
            Player.diamond.Value = 5;
            Save();
        });
        File.WriteAllText(Path.Combine(_folder, "player.db"), new string('?', 9000));
        Play(server, static () => Assert.Equal((World, 5), (SignedIn.Ins.iServerRegion, Player.diamond.Value)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Files_with_mixed_up_names_are_put_right(int stepsBeforeAKill)
    {
        string saves = Path.Combine(_folder, "player.db"), data = Path.Combine(_folder, "server.db"), aside = data + ".aside";
        using (var server = new ServerInMemory(data)) Play(server, static () => Player.diamond.Value = 5);
        File.Move(saves, aside);
        File.Move(data, saves);
        File.Move(aside, data);
        if (stepsBeforeAKill > 0) File.Move(data, aside);
        if (stepsBeforeAKill > 1) File.Move(saves, data);
        // the second time there is nothing to do
        for (int i = 0; i < 2; i++) MixedUpFiles.PutRight(saves, data);
        using var same = new ServerInMemory(data);
        Play(same, static () => Assert.Equal(5, Player.diamond.Value));
        Assert.False(same.IsMended);
    }

    [Fact]
    public void A_server_that_has_forgotten_her_takes_her_back_with_name_and_progress()
    {
        string id = "";
        using (var server = new ServerInMemory())
            Play(server, () =>
            {
                Client.account_nickname_change_doing("Irina");
                Player.diamond.Value = 5;
                Save();
                id = SignedIn.Ins.UID_GS;
            });
        File.WriteAllText(Path.Combine(_folder, "guest.id"), "\0\0\0");
        using var fresh = new ServerInMemory();
        Play(fresh, () => Assert.Equal((id, "Irina", 5), (SignedIn.Ins.UID_GS, Player.nickname.Value, Player.diamond.Value)));
        Assert.Equal(id, File.ReadAllText(Path.Combine(_folder, "guest.id")));
    }

    /// <summary>Whichever of her files is hit and wherever: she comes in with all that was confirmed as saved, and hears of the damage.</summary>
    [Fact]
    public void Damage_at_random_costs_nothing_that_was_confirmed()
    {
        int rounds = int.Parse(Environment.GetEnvironmentVariable("DAMAGES") ?? "30");
        string whole = Path.Combine(_folder, "whole");
        Directory.CreateDirectory(whole);
        string name = "";
        using (var server = new ServerInMemory(Path.Combine(_folder, "server.db")))
            Play(server, () =>
            {
                Client.account_nickname_change_doing("Irina");
                for (int i = 0; i < 116; i++) (Player.characterUnlockArr[i].Value, Player.characterLevelArr[i].Value) = (1, 100 + i);
                Player.diamond.Value = 5;
                Save();
                name = SignedIn.Ins.UID_GS;
            });
        foreach (string file in Directory.GetFiles(_folder)) File.Copy(file, Path.Combine(whole, Path.GetFileName(file)));

        var random = new Random(7);
        var lost = new List<string>();
        for (int round = 0; round < rounds; round++)
        {
            foreach (string file in Directory.GetFiles(_folder)) File.Delete(file);
            foreach (string file in Directory.GetFiles(whole)) File.Copy(file, Path.Combine(_folder, Path.GetFileName(file)));
            string hit = Path.Combine(_folder, ((string[])["player.db", "player.db", "server.db", "guest.id"])[random.Next(4)]);
            string damage = Damage.At(hit, random);
            using var server = new ServerInMemory(Path.Combine(_folder, "server.db"));
            Play(server, () =>
            {
                bool isTold = server.IsMended || RunningGame.Current.Get<MessageBoxes>().Open.Count > 0;
                Assert.Equal(File.Exists(hit + ".damaged-1"), isTold);
                bool isWhole = (SignedIn.Ins.UID_GS, Player.nickname.Value, Player.diamond.Value) == (name, "Irina", 5)
                    && Enumerable.Range(0, 116).All(static i => (Player.characterUnlockArr[i].Value, Player.characterLevelArr[i].Value) == (1, 100 + i));
                if (!isWhole) lost.Add($"{round} {Path.GetFileName(hit)} {damage} {Player.nickname.Value} {Player.diamond.Value} {Player.characterLevelArr[7].Value}");
            });
        }
        Assert.Empty(lost);
    }

    /// <summary>Starts the game on the folder, signs in by itself, and plays.</summary>
    void Play(ServerInMemory server, Action plays)
    {
        using var game = new HeadlessGame(new() { DataFolder = _folder, PlaysByItself = true });
        server.Serve(game, GuestIdentity.Ins.Id);
        plays();
        game.Run(.1);
    }

    static void Save()
    {
        Client.account_cloud_save_doing(ZtGameSetting.CLOUD_SAVE_QUEST_UNIQUE, true);
        RunningGame.Current.Get<Scene>().Step();
    }

    void ChangeSave(string sql)
    {
        using var disk = new Microsoft.Data.Sqlite.SqliteConnection($"Data Source={Path.Combine(_folder, "player.db")};Pooling=False");
        disk.Open();
        using var command = disk.CreateCommand();
        command.CommandText = sql;
        Assert.Equal(1, command.ExecuteNonQuery());
    }
}
