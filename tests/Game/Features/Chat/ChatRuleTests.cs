using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Chat;

public sealed class ChatRuleTests : IDisposable
{
    readonly ServerInMemory _server = new();
    readonly Talker _amber;

    public ChatRuleTests() => _amber = new(_server, "Amber");

    static ChatManager Chat => ChatManager.Ins;
    static ZtGameSetting Setting => ZtGameSetting.Ins;

    [Theory]
    [InlineData(";Knight;hi;123;5;1;7;Korea", ChatRoom.Server, "No. 1", 0x08D1F1)]
    [InlineData(";Knight;hi;123;5;1;7;Korea", ChatRoom.Region, "7, No. 1", 0x08D1F1)]
    [InlineData(";Knight;hi;123;5;1;7;Korea", ChatRoom.World, "Ko7, No. 1", 0x08D1F1)]
    [InlineData(";Knight;hi;123;5;12;7;Korea", ChatRoom.Server, "No. 12", 0x763E53)]
    [InlineData(";Knight;hi;123;5;1000;7;Korea", ChatRoom.Server, "No. 1000", 0x505050)]
    [InlineData(";Knight;hi;123;5;1001;7;Korea", ChatRoom.Server, "No. -", 0x505050)]
    [InlineData(";Knight;hi;123;5;abc;7;Korea", ChatRoom.Server, "No. -", 0x505050)]
    [InlineData(";[GM]Knight;hi;123;5;1;7;Korea", ChatRoom.Server, "No. 1", 0xCF1CA7)]
    [InlineData(";Knight;hi;123;5;1", ChatRoom.Server, "No. 1", 0x08D1F1)]
    [InlineData(";Knight;hi;123;5;1", ChatRoom.Region, null, 0)]
    [InlineData(";Knight;hi;123;5;1;7;K", ChatRoom.World, null, 0)]
    [InlineData(";Knight;hi;123;5", ChatRoom.Server, null, 0)]
    [InlineData("Knight;hi;123;5;1;7;Korea;x", ChatRoom.Server, null, 0)]
    public void A_line_tells_the_place_of_its_speaker_or_is_no_line(string text, ChatRoom room, string? place, int color)
    {
        var line = ChatLine.Read(text, room);
        Assert.Equal(place, line?.Place);
        if (line != null) Assert.Equal(Colors.Hex((uint)color), line.Rank.Color);
    }

    [Theory]
    [InlineData("a;b", "Amber: ab")]
    [InlineData("<b>x</b>", "Amber: bxb")]
    [InlineData("<>", "Amber: ")]
    [InlineData(";hi", null)]
    [InlineData("¿Qué? Grüße，你好；元気？", "Amber: ¿Qué? Grüße，你好；元気？")]
    public void Signs_with_a_meaning_are_left_out(string typed, string? heard)
    {
        Assert.True(Chat.Say(typed));
        _amber.Run(.1);
        Assert.Equal(heard is null ? [] : [heard], _amber.Words);
    }

    [Fact]
    public void The_muted_and_newcomers_are_not_heard()
    {
        Setting.i_chat_stop[9] = SignedIn.Ins.UN;
        Chat.Say("muted");
        Setting.i_chat_stop[9] = 0;
        DB_PlayerGameData.Ins.questGuideNumber.Value = 118;
        Chat.Say("too early");
        _amber.Run(.1);
        Assert.Empty(_amber.Words);
        Assert.Contains("119", Chat.Lines[^1].Words);
    }

    [Fact]
    public void The_chat_rests_once_she_is_gone_and_comes_back_with_a_key()
    {
        Chat.Say("before");
        _amber.Run(1);
        _amber.Game.Press(Key.Left);
        _amber.Run(58);
        Assert.True(Chat.IsConnected);
        _amber.Run(5);
        Assert.False(Chat.IsConnected);
        Assert.False(Chat.Say("lost"));
        Assert.Single(Chat.Lines, static line => line.IsOfGame && line.Words.Contains("rests"));
        _amber.Game.Press(Key.Left);
        _amber.Run(.1);
        Assert.True(Chat.IsConnected);
        Assert.Equal(["Amber: before"], _amber.Words);
    }

    [Fact]
    public void Closed_channels_lead_to_the_servers_and_a_change_takes_its_time()
    {
        _amber.Run(2);
        Chat.Choose(ChatRoom.World);
        Chat.Choose(ChatRoom.Region);
        Assert.Equal(ChatRoom.World, Chat.Room);
        _amber.Run(2.1);
        Chat.Choose(ChatRoom.Language);
        Assert.Equal(2, DB_PlayerGameData.Ins.chatChannel.Value);
        _amber.Run(.1);
        Setting.i_chat_all_channel_on = 0;
        _amber.Run(.1);
        Assert.Equal((ChatRoom.Server, 1), (Chat.Room, DB_PlayerGameData.Ins.chatChannel.Value));
        _amber.Run(2.1);
        Chat.Choose(ChatRoom.World);
        Assert.Equal(ChatRoom.Server, Chat.Room);
    }

    [Fact]
    public void Another_language_leads_to_those_who_speak_it()
    {
        TD.ChangeLanguage(1);
        _amber.Run(.1);
        Assert.Equal((ChatRoom.Language, "Global-KOR", true), (Chat.Room, Chat.Room.Channel(), Chat.IsConnected));
        Chat.Say("안녕하세요");
        _amber.Run(.1);
        Assert.Equal(["Amber: 안녕하세요"], _amber.Words);
    }

    [Fact]
    public void Only_reports_that_arrive_count()
    {
        var line = ChatLine.Read(";Knight;rude;123;5;1;7;Korea", ChatRoom.Server)!;
        _server.Instead = static request => request["action"] == "chat_report" ? new(HttpState.Error) : null;
        Assert.Equal("Chat/NotReported", Report(line));
        SignedIn.Ins.bLogined = false;
        Assert.Equal("Chat/NotReported", Report(line));
        SignedIn.Ins.bLogined = true;
        _server.Instead = null;
        Assert.Equal("New/Chat_Report_GM", Report(line with { Who = "[GM]Knight" }));
        Assert.Equal("Chat/NotReported", Report(line with { Id = "x" }));
        for (int i = 0; i < 6; i++)
        {
            Assert.Equal("New/Chat_Report_Done", Report(line));
            Assert.Equal(i < 5 ? "New/Chat_Report_Time" : "New/Chat_Report_Day", Report(line));
            ChatReports.Ins.Frame(Setting.i_chat_report_cooltime);
        }
        _amber.Game.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal("New/Chat_Report_Done", Report(line));
    }

    [Fact]
    public void The_list_of_blocked_players_has_ten_places_without_gaps()
    {
        for (int i = 0; i < 10; i++) Assert.Equal("New/Chat_BlockDone", BlockedPlayers.Add($"{i}", i == 4 ? "" : $"name {i}"));
        Assert.Equal("New/Chat_Black_Full", BlockedPlayers.Add("11", "eleven"));
        BlockedPlayers.Remove("3");
        Assert.Equal("New/Chat_Black_Already", BlockedPlayers.Add("4", "four"));
        Assert.Equal([("2", "name 2"), ("4", ""), ("5", "name 5")], BlockedPlayers.All[2..5]);
        Assert.Equal(("", ""), (DB_PlayerGameData.Ins.blockSave_Id[9].Value, DB_PlayerGameData.Ins.blockSave_Name[9].Value));
        Setting.i_chat_ignore_max = 5;
        Assert.Equal(5, BlockedPlayers.All.Length);
    }

    /// <summary>The last word about it.</summary>
    string Report(ChatLine line)
    {
        string last = "";
        ChatReports.Ins.Send(line, term => last = term);
        _amber.Run(.1);
        return last;
    }

    public void Dispose()
    {
        _amber.Dispose();
        _server.Dispose();
    }
}
