namespace Tarnwick.Server;

/// <summary>The server inside the game goes on whatever happens to its file.</summary>
public sealed class DataFileTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick-").FullName;
    int _told;

    string Data => Path.Combine(_folder, "server.db");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_damaged_file_is_kept_aside_and_what_can_be_read_goes_on()
    {
        using (var player = Open())
        {
            player.SignIn();
            player.Save(3, ("pLv", 9));
            for (int i = 0; i < 300; i++) player.Data("chat_report", ("chatMsg", $"rude line {i}"));
        }
        byte[] whole = File.ReadAllBytes(Data);
        int reports = whole.AsSpan().IndexOf("rude line 150"u8) / 4096 * 4096;
        whole.AsSpan(reports, 4096).Fill(7);
        File.WriteAllBytes(Data, whole);
        using (var player = Open())
        {
            Assert.Equal(9, (int)player.SignIn(newNickname: "")["gameData"]!["pLv"]!);
            Assert.Equal(3, player.Mails().Count);
        }
        Assert.Equal(1, _told);
        Assert.Equal(whole, File.ReadAllBytes(Data + ".damaged-1"));

        File.WriteAllText(Data, new string('?', 5000));
        using (var player = Open()) Assert.Equal(1, (int)player.SignIn(newNickname: "")["accountStatus"]!);
        using (var player = Open()) player.SignIn();
        Assert.Equal((2, false), (_told, File.Exists(Data + ".damaged-3")));
    }

    [Fact]
    public void A_file_that_lost_its_end_still_knows_her()
    {
        using (var player = Open())
        {
            player.SignIn();
            for (int i = 0; i < 300; i++) player.Data("chat_report", ("chatMsg", $"rude line {i}"));
        }
        using (var file = File.OpenWrite(Data)) file.SetLength(file.Length / 2);
        using (var player = Open()) Assert.Equal(0, (int)player.SignIn(newNickname: "")["accountStatus"]!);
        Assert.Equal(1, _told);
    }

    [Fact]
    public void Damage_that_shows_only_while_she_plays_doesnt_sign_her_out()
    {
        using (var player = Open()) player.SignIn();
        byte[] file = File.ReadAllBytes(Data);
        // a column that the sign-in doesn't ask for
        file[file.AsSpan().IndexOf("beat INTEGER"u8)]++;
        File.WriteAllBytes(Data, file);
        using (var player = Open())
        {
            player.SignIn();
            Assert.Equal(0, _told);
            Assert.Equal(3, player.Mails().Count);
        }
        Assert.Equal(1, _told);
    }

    [Fact]
    public void While_the_disk_takes_nothing_the_player_comes_in_but_nothing_counts_as_saved()
    {
        using (var player = Open())
        {
            player.SignIn();
            player.Save(3, ("pLv", 9));
        }
        // where the journal would go
        Directory.CreateDirectory(Data + "-wal");
        using (var player = Open())
        {
            Assert.Equal(9, (int)player.SignIn()["gameData"]!["pLv"]!);
            Assert.Equal(3, player.Mails().Count);
            var name = new Dictionary<string, string> { ["uid"] = "\"first\"", ["nickname"] = "\"Irina\"" };
            Assert.Contains("true", player.Server.Answer("account/setNickname", name, player.LoginKey));
            Assert.Equal("server_data_not_kept", player.Refused("account_cloud_save", ("saveVer", 4), ("pLv", 10)));
            Directory.Delete(Data + "-wal");
            player.Save(4, ("pLv", 10));
        }
        using (var player = Open())
        {
            var data = player.SignIn()["gameData"]!;
            Assert.Equal((10, "Irina"), ((int)data["pLv"]!, (string)data["nickname"]!));
        }
        Assert.Equal(0, _told);
    }

    [Fact]
    public void Only_its_owner_reads_it()
    {
        if (OperatingSystem.IsWindows()) return;
        File.WriteAllText(Data, "");
        File.SetUnixFileMode(Data, (UnixFileMode)0b110_100_100);
        using var player = Open();
        player.SignIn();
        foreach (string file in Directory.GetFiles(_folder)) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    ServerCaller Open() => new(new ServerOptions { DatabasePath = Data, IsForOnePlayer = true, Damaged = () => _told++ });
}
