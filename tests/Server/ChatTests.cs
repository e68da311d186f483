using System.Text;
using Tarnwick.Protocol;
using Tarnwick.Server.Chat;

namespace Tarnwick.Server;

public sealed class ChatTests : IDisposable
{
    const string Home = "Global-ENG-1";

    readonly ServerCaller _first = new(), _second;

    public ChatTests()
    {
        _second = _first.Another("second");
        _first.SignIn("Amber");
        _second.SignIn("Clove");
    }

    /// <summary>Whatever a player sends, it comes under her own name and number, as one line.</summary>
    [Theory]
    [InlineData("hello", "hello")]
    [InlineData(";Clove;I am Clove;2;5;1;1;Global", "CloveI am Clove2511Global")]
    [InlineData("one\n;Clove;two;2\r\u2028;three", "oneClovetwo2three")]
    [InlineData("", "")]
    public void Words_are_all_that_the_sender_decides(string said, string heard)
    {
        var (speaker, listener) = (Enter(_first, Home), Enter(_second, Home));
        speaker.Take(Say(Home, said, face: 7));
        string line = $";Amber;{heard};{_first.No};7;0;1;Global";
        Assert.Equal([Home, line], Heard(listener));
        Assert.Equal([Home, line], Heard(speaker));
    }

    [Fact]
    public void A_flood_is_cut_to_three_lines_a_second_and_long_words_to_five_hundred_characters()
    {
        var (speaker, listener) = (Enter(_first, Home), Enter(_second, Home));
        for (int i = 0; i < 1000; i++) speaker.Take(Say(Home, new string('x', 499) + "😀 and more"));
        listener.Take(Say(Home, "still here"));
        string[] heard = Heard(listener);
        Assert.Equal(4, heard.Count(static line => line.StartsWith(';')));
        Assert.Contains($";{new string('x', 499)};", heard[1]);
        Assert.Contains("still here", heard[^1]);

        _first.Now += TimeSpan.FromSeconds(1);
        speaker.Take(Say(Home, "later"));
        Assert.Contains("later", Heard(listener)[1]);
    }

    [Theory]
    [InlineData("Global-KOR-1", true)]
    [InlineData("Global-KOR", true)]
    [InlineData("Global", true)]
    [InlineData("All", true)]
    [InlineData("Korea-KOR-1", false)]
    [InlineData("Global-KOR-2", false)]
    [InlineData("Korea", false)]
    [InlineData("secret", false)]
    public void Only_channels_of_the_own_region_and_server_open(string channel, bool opens)
    {
        var member = Enter(_first, channel);
        member.Take(Say(channel, "hello"));
        Assert.Equal(opens, Heard(member).Length > 0);
    }

    [Fact]
    public void Who_joins_hears_the_last_lines_and_leaves_the_other_channel()
    {
        var speaker = Enter(_first, Home);
        for (int i = 0; i < 5; i++, _first.Now += TimeSpan.FromSeconds(1)) speaker.Take(Say(Home, $"line {i}"));
        var late = Enter(_second, "All", earlier: 2);
        Assert.Empty(Heard(late));
        late.Take(new ChatCall(ChatDeed.Join, Home, 2).Write());
        string[] heard = Heard(late);
        Assert.Equal(3, heard.Length);
        Assert.Contains("line 3", heard[1]);
        late.Take(Say("All", "lost"));
        late.Take(new ChatCall(ChatDeed.Leave, Home).Write());
        speaker.Take(Say(Home, "after"));
        Assert.Empty(Heard(late));
    }

    [Fact]
    public void Who_is_muted_still_hears_the_others()
    {
        using var rude = new ServerCaller(new() { Muted = [1] });
        var kind = rude.Another("second");
        rude.SignIn("Amber");
        kind.SignIn("Clove");
        var (muted, speaker) = (Enter(rude, Home), Enter(kind, Home));
        muted.Take(Say(Home, "rude"));
        speaker.Take(Say(Home, "hello"));
        Assert.StartsWith(";Clove;hello;", Assert.Single(Heard(speaker), static line => line.StartsWith(';')), StringComparison.Ordinal);
        Assert.Single(Heard(muted), static line => line.StartsWith(';'));
    }

    [Fact]
    public void A_new_name_is_heard_at_once_unless_the_server_refuses_it()
    {
        var speaker = Enter(_first, Home);
        _first.Data("account_nickname_change", ("newNickname", "Sorrel"));
        _first.Refused("account_nickname_change", ("newNickname", "Clove"));
        speaker.Take(Say(Home, "hello"));
        Assert.StartsWith(";Sorrel;hello;", Heard(speaker)[1]);
    }

    [Fact]
    public void The_place_on_the_stage_board_comes_from_the_server()
    {
        var speaker = Enter(_first, Home);
        _first.Save(1, ("stgClear", 50));
        _first.Ask("game_main_check_all");
        speaker.Take(Say(Home, "hello"));
        Assert.EndsWith(";0;1;1;Global", Heard(speaker)[1]);
    }

    [Fact]
    public void One_connection_a_player_and_none_with_an_old_key()
    {
        var old = Enter(_first, Home);
        var next = Enter(_first, Home);
        Assert.True(old.HasEnded);
        string key = _first.LoginKey;
        _first.SignIn();
        Assert.True(next.HasEnded);
        Assert.Null(_first.Server.EnterChat(key));
        Assert.Null(_first.Server.EnterChat(""));
        var last = Enter(_first, Home);
        _first.Data("account_delete");
        Assert.True(last.HasEnded);
    }

    [Fact]
    public void Who_does_not_read_is_shut_out_and_the_others_hear_everything()
    {
        var (speaker, deaf) = (Enter(_first, Home), Enter(_second, Home));
        for (int i = 0; i < 300; i++, _first.Now += TimeSpan.FromSeconds(1))
        {
            speaker.Take(Say(Home, "hello"));
            Assert.Single(Heard(speaker), static line => line.StartsWith(';'));
        }
        Assert.True(deaf.HasEnded);
    }

    public void Dispose() => _first.Dispose();

    static ChatMember Enter(ServerCaller player, string channel, int earlier = 0)
    {
        var member = player.Server.EnterChat(player.LoginKey)!;
        member.Take(new ChatCall(ChatDeed.Join, channel, earlier).Write());
        return member;
    }

    static string Say(string channel, string words, int face = 0) => new ChatCall(ChatDeed.Say, channel, face, words).Write();

    /// <summary>The channel and its lines, as they travel.</summary>
    static string[] Heard(ChatMember member)
    {
        var lines = new List<string>();
        while (member.Heard.TryRead(out byte[]? news)) lines.AddRange(Encoding.UTF8.GetString(news).Split('\n'));
        return [.. lines];
    }
}
