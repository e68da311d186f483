using Tarnwick.Game.Features.Fishing;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Chat;

public sealed class ChatWindowTests : IDisposable
{
    readonly ServerInMemory _server = new();
    readonly Talker _amber;

    public ChatWindowTests() => _amber = new(_server, "Amber", face: 28);

    HeadlessGame Game => _amber.Game;

    static PopupObjectParent Window => PopupManager.instance.Find(GameScenePopupIndex.ChatPopup);

    [Fact]
    public void A_talk_reads_well_in_each_size_and_language()
    {
        foreach (string language in new[] { "en", "ko" })
        {
            Game.Scene.Terms.Language = language;
            Hear(language == "en" ? English : Korean);
            Game.Press(Key.Enter);
            Game.Type(language == "en" ? "Wait for me, Nutmeg" : "기다려, 너트메그");
            Game.Run(1);
            Screens.Check(Game, Window, $"chat-{language}", 1920, 1080);
            Game.Click(Window.Find<Button>("size"));
            Game.Run(1);
            var large = PopupManager.instance.Find(GameScenePopupIndex.ChatLargePopup);
            Assert.Equal(language == "en" ? "Wait for me, Nutmeg" : "기다려, 너트메그", large.Find<InputField>().Text);
            Screens.Check(Game, large, $"chat-large-{language}", 1920, 1080);
            Game.Click(large.Find<Button>("size"));
            Game.Run(1);
            Window.Find<InputField>().Text = "";
            Game.Click(Window.Everything().OfType<Label>().Last(static label => label is { Name: "who", IsLive: true } && label.Text != "Amber"));
            Game.Run(1);
            Screens.Check(Game, PopupManager.instance.Find(GameScenePopupIndex.ChatLinePopup), $"chat-line-{language}", 1920, 1080);
            PopupManager.instance.HidePopup(GameScenePopupIndex.ChatLinePopup);
            Game.Run(1);
            BlockedPlayers.Add("77", "Clove");
            BlockedPlayers.Add("78", "나무늘보");
            Game.Click(Window.Find<Button>("blocked"));
            Game.Run(1);
            Screens.Check(Game, PopupManager.instance.Find(GameScenePopupIndex.ChatBlockedPopup), $"chat-blocked-{language}", 1920, 1080);
            PopupManager.instance.HidePopup(GameScenePopupIndex.ChatBlockedPopup);
            Game.Run(1);
        }
    }

    [Fact]
    public void Enter_opens_it_over_any_window_and_one_click_blocks_who_spoke()
    {
        Game.Open(GameScenePopupIndex.GrowthPopup);
        Game.Press(Key.Enter);
        Game.Run(.5);
        Assert.Equal([GameScenePopupIndex.GrowthPopup, GameScenePopupIndex.ChatPopup], PopupManager.instance.popupGoStack);
        Hear([";Clove;rude;902;23;7;1;Global"]);
        Game.Run(.5);
        Game.Click(Window.Find<Label>("who"));
        Game.Run(.5);
        Game.Click(PopupManager.instance.Find(GameScenePopupIndex.ChatLinePopup).Find<Button>("Chat/Block"));
        Hear([";Clove;ruder;902;23;7;1;Global"]);
        Assert.Equal(["Clove: rude"], _amber.Words);
        for (int i = 0; i < 2; i++, Game.Run(.5)) Game.Press(Key.Escape);
        Assert.Equal([GameScenePopupIndex.GrowthPopup], PopupManager.instance.popupGoStack);
    }

    [Fact]
    public void She_talks_by_the_water_while_her_line_is_out()
    {
        DB_PlayerGameData.Ins.stageClearIndex.Value = ZtGameSetting.Ins.i_fishing_open_stg;
        Game.Open(GameScenePopupIndex.FishingPopup);
        Assert.True(FishingTrip.Ins.Throw());
        _amber.Game.Click(_amber.Game.Find<Button>("chat"));
        Game.Run(.5);
        Hear(English);
        Assert.True(FishingTrip.Ins.IsLineOut);
        Screens.Check(Game, Window, "chat-by-the-water", 1920, 1080);
        Game.Run(10);
        Assert.False(FishingTrip.Ins.IsLineOut);
        Assert.Equal([GameScenePopupIndex.FishingPopup, GameScenePopupIndex.ChatPopup], PopupManager.instance.popupGoStack);
    }

    static string[] English =>
    [
        ";Sorrel;Which class shall I level first?;901;3;873;1;Global",
        ";Clove;The one you like best. I'm all for wizards.;902;23;7;1;Global",
        $";Amber;And save your tickets: ten heroines at once are ten times the fun!;{SignedIn.Ins.UN};28;87;1;Global",
        ";Nutmeg;My bird queen made grade SS. Who's next?;903;104;3;1;Global",
        ";Pepper;Not me, I fell asleep while fishing.;904;14;412;1;Global",
        $";Amber;Give me ten minutes and a sharper sword.;{SignedIn.Ins.UN};28;87;1;Global",
        ";[GM]Clarion;Tonight from 4 to 5 the server has a rest.;905;11;0;1;Global",
    ];

    static string[] Korean =>
    [
        ";나무늘보;어느 직업부터 키우면 좋을까요?;901;3;0;1;Global",
        ";Clove;제일 좋아하는 걸로요. 저는 마법사가 좋아요.;902;23;1;1;Global",
        $";Amber;소환권은 모아 두세요. 열 명을 한 번에 만나면 열 배로 즐거워요!;{SignedIn.Ins.UN};28;2;1;Global",
        ";달빛토끼;낚시하다가 잠들었어요.;904;14;25;1;Global",
    ];

    static void Hear(string[] lines) => ((IChatListener)ChatManager.Ins).OnGetMessages(ChatRoom.Server.Channel(), lines);

    public void Dispose()
    {
        _amber.Dispose();
        _server.Dispose();
    }
}
