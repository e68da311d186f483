/*
 * Shows the pass window to a player who is in the middle of many passes and checks its layout, its
 * language change and a whole purchase. The two smaller tests place a WindowLayer in the scene
 * themselves, while the long one loads MainScene and lets an in-memory server answer the store.
 * Open, Claim and CloseRewards wrap the clicks and waits. The player state comes from one text
 * that a test can extend with values of its own.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Passes;

/// <summary>A player in the middle of all passes, who owns two of them.</summary>
public sealed class PassWindowTests : IDisposable
{
    /// <summary>
    /// Entries are name=value pairs divided by blanks or line breaks, and an index in brackets
    /// picks a place in an array.
    /// </summary>
    const string SheIsHere =
        """
        questGuideNumber=253 equippedCharacter=28 fSelCha=28 petGrade=4 petEquip=0 dailyKillCount=4120 cntDayKillFreeRwd=4 killCount=684210
        getKillFreeCount=14 getKillPayCount=14 buyKillPass=1 playerLevel=412 cntLevelPassFreeRwd=17 cntLevelPassPaidRwd=17 buyLevelPass=1
        attendanceCount=9 getAttendanceFreeCount=7 getAttendancePayCount=7 buyAttendancePass=1 stageClearIndex=165 cntStagePassFreeRwd=13
        anvilLevel=17 cntCreateFreeRwdNew=7 essenceLevel[1]=10 essenceLevel[2]=4 sumCharacterTicketSummonCount=2840 cntCharacterSummonFreeRwd=11
        weaponSummonLevel=10 cntWeaponSummonFreeRwd=2 sumSkillTicketSummonCount=620 characterAwakeningArr[30]=10 characterAwakeningArr[31]=8
        """;

    readonly HeadlessGame _game = new(new GameOptions());
    readonly ServerInMemory _server = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void Every_pass_fits(string language)
    {
        PlayerValues.Set(SheIsHere);
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        _game.Scene.Terms.Language = language;
        var window = Open(GameScenePopupIndex.PassPopup);
        foreach (var pass in PassBook.All)
        {
            _game.Click(window.Find<PassEntry>(pass.Name));
            _game.Run(.8);
            Screens.Check(_game, window, $"pass-{pass.Name}-{language}", 1920, 1080);
        }
        // The forging pass has a window of its own and is looked at after the others are closed.
        PopupManager.instance.HidePopupAll();
        Screens.Check(_game, Open(GameScenePopupIndex.ForgingPassPopup), $"pass-103-{language}", 1920, 1080);
    }

    [Fact]
    public void Goals_follow_the_language()
    {
        PlayerValues.Set(SheIsHere);
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        var window = Open(GameScenePopupIndex.PassPopup);
        _game.Click(window.Find<PassEntry>("Essence"));
        _game.Run(.2);
        // The label is kept across the change, so the test demands that this very label gets new
        // text, not that a new row is built.
        var goal = window.Find<Signpost>("row0").Find<Label>("goal");
        string before = goal.Text;
        _game.Scene.Terms.Language = "ko";
        // The window learns of the new language through this event, so the test sends it after
        // setting the language.
        GlobalEventModule.EmitEvent(DataChanged.OnLanguageChanged);
        _game.Run(.1);
        Assert.NotEqual(before, goal.Text);
    }

    [Fact]
    public void She_claims_one_buys_the_pass_and_takes_the_rest_at_once_until_midnight_begins_anew()
    {
        _server.Serve(_game, "guest");
        // the friend would have much to say first
        ZtGameSetting.Ins.i_lock_npc_guide = 1;
        // Later entries win over earlier ones. The daily kill pass thus starts with nothing
        // claimed, although the shared text says 4.
        PlayerValues.Set(SheIsHere + " buyKillPass=0 cntCreateFreeRwdNew=8 cntDayKillFreeRwd=0");
        _game.Game.Load(new MainScene());
        _game.Find<TalkLayer>().Active = false;
        _game.Run(3);
        PopupManager.instance.HidePopupAll();
        var window = Open(GameScenePopupIndex.PassPopup);
        _game.Click(window.Find<PassEntry>("DailyKills"));
        _game.Run(.5);
        _game.KeepPicture("pass-live");

        // out of turn first
        Claim(window, row: 1);
        // The goal of the second row is reached, yet it stays unpaid until the first one is
        // claimed.
        Assert.Equal(0, Player.cntDayKillFreeRwd.Value);
        Claim(window, row: 0);
        Assert.Equal(1, Player.cntDayKillFreeRwd.Value);

        _game.Click(window.Find<DeedButton>("buy"));
        _game.Run(1);
        _game.Click(_game.Find<Node>("store").Find<Button>("buy"));
        _game.Run(3);
        Assert.Equal(1, Player.buyDayKillPass.Value);
        while (PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup)) CloseRewards();
        Assert.False(window.Find<DeedButton>("buy").Active);
        // Enter works as the main button here and claims both sides at once. The free side goes
        // from 1 to 7 and the paid one from 0 to 7.
        _game.Press(Key.Enter);
        Assert.Equal((7, 7), (Player.cntDayKillFreeRwd.Value, Player.cntDayKillPaidRwd.Value));
        CloseRewards();

        // Thirteen hours reach midnight only if the game's clock stands at eleven in the morning
        // or later, so this depends on the hour at which the headless game starts.
        _game.Clock.Pass(TimeSpan.FromHours(13));
        // The heartbeat lets the game notice the new day. The pass is then back at its first goal
        // of 100 kills, and with none reached the main button is dead.
        _game.Heartbeat();
        _game.Run(.5);
        Assert.EndsWith(" / 100", window.Find<PassEntry>("DailyKills").Find<Label>("count").Text, StringComparison.Ordinal);
        Assert.False(window.Find<DeedButton>("main").Interactable);
    }

    void Claim(PopupObjectParent window, int row)
    {
        _game.Click(window.Find<Signpost>($"row{row}").Find<RewardTile>("free").Place);
        _game.Run(.5);
        // A claim out of turn opens no reward window, so closing is tried only when one is there.
        if (PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup)) CloseRewards();
    }

    void CloseRewards() => _game.Close(GameScenePopupIndex.ItemEarnPopup);

    PopupObjectParent Open(GameScenePopupIndex index)
    {
        PopupManager.instance.Popup(index);
        _game.Scene.Settle();
        _game.Run(.5);
        return PopupManager.instance.Find(index);
    }
}
