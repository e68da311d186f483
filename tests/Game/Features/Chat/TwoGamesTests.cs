using Tarnwick.Protocol;

namespace Tarnwick.Game.Features.Chat;

public sealed class TwoGamesTests : IDisposable
{
    readonly ServerInMemory _server = new();
    readonly Talker _amber, _clove;

    public TwoGamesTests() => (_amber, _clove) = (new(_server, "Amber", face: 5), new(_server, "Clove", face: 7));

    [Fact]
    public void They_talk_in_all_four_channels_until_one_blocks_the_other()
    {
        foreach (var room in Enum.GetValues<ChatRoom>())
        {
            Choose(_amber, room);
            if (room != ChatRoom.Server) Assert.DoesNotContain(_clove.Words, word => word.Contains($"in {room}"));
            Choose(_clove, room);
            _amber.Say($"hello in {room}");
            _clove.Run(.1);
            _clove.Say("hello you");
            _amber.Run(.1);
            Assert.Equal([$"Amber: hello in {room}", "Clove: hello you"], _amber.Words);
            Assert.Equal(_amber.Words, _clove.Words);
        }
        string amber = _amber.Here(static () => SignedIn.Ins.UN.ToString());
        _clove.Here(() => BlockedPlayers.Add(amber, "Amber"));
        _amber.Say("can you hear me?");
        _clove.Run(.1);
        Assert.DoesNotContain("Amber: can you hear me?", _clove.Words);
        Assert.Contains("Amber: can you hear me?", _amber.Words);
    }

    /// <summary>A client of her own, which keeps no rule.</summary>
    [Fact]
    public void A_stranger_cannot_speak_as_another_nor_drown_the_others()
    {
        string amber = _amber.Here(static () => SignedIn.Ins.UN.ToString());
        var stranger = _server.Neighbour("stranger");
        stranger.SignIn("Mallow");
        var member = stranger.Server.EnterChat(stranger.LoginKey)!;
        string channel = _clove.Here(static () => ChatRoom.Server.Channel());
        member.Take(new ChatCall(ChatDeed.Join, channel).Write());
        member.Take(new ChatCall(ChatDeed.Say, channel, 5, $"x\n;Amber;<b>I am Amber</b>;{amber};5;1;1;Global").Write());
        for (int i = 0; i < 1000; i++) member.Take(new ChatCall(ChatDeed.Say, channel, 5, "noise").Write());
        _clove.Run(.1);
        _amber.Say("I am here");
        _clove.Run(.1);
        Assert.Equal([$"Mallow: xAmber<b>I am Amber</b>{amber}511Global", "Mallow: noise", "Mallow: noise", "Amber: I am here"], _clove.Words);
        Assert.All(_clove.Chat.Lines.Where(static line => line.Who == "Mallow"), line => Assert.Equal(stranger.No.ToString(), line.Id));
    }

    public void Dispose()
    {
        _amber.Dispose();
        _clove.Dispose();
        _server.Dispose();
    }

    static void Choose(Talker talker, ChatRoom room)
    {
        talker.Run(2.1);
        talker.Here(() => { talker.Chat.Choose(room); return 0; });
        talker.Run(.1);
        Assert.Equal(room, talker.Chat.Room);
    }
}
