/*
 * Drives the team dungeon's windows with presses and checks both what they show and what the save
 * holds afterwards. The constructor prepares an advanced save; Start then loads the main scene
 * and, if asked, sets the day, and only after that are windows opened. Fights run in game time, so
 * the tests let the game run until the floor has changed.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.TeamDungeon;

public sealed class TeamWindowTests : IDisposable
{
    const GameScenePopupIndex Teams = GameScenePopupIndex.DailyDungeon_Popup, Sweeps = GameScenePopupIndex.Daily_AutoBattle_Popup;
    const int Leader = 28, Friend = 12, LongestRun = 60;

    readonly HeadlessGame _game = new();

    public TeamWindowTests()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set($"questGuideNumber=253 stageClearIndex=350 petGrade=0 petEquip=0 goldDmg=40000 fSelCha={Leader} equippedCharacter={Leader} subCharacterEquipArr[1]={Friend}");
        // Every second heroine is owned, with levels spread from 1 to 100: heroine 4 gets 1 + 148
        // % 100 = 49. Awakening comes out as 0 or 2, since the indices are even.
        for (int heroine = 0; heroine < DB_PlayerGameData.characterAllCount; heroine += 2)
            (Player.characterUnlockArr[heroine].Value, Player.characterLevelArr[heroine].Value, Player.characterAwakeningArr[heroine].Value) = (1, 1 + heroine * 37 % 100, heroine % 4);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void On_the_last_day_six_parties_fight_and_sweep()
    {
        Start(day: 6);
        _game.Open(Teams);
        foreach (var dungeon in DungeonOfTeam.All)
        {
            // The purse grows from dungeon to dungeon, so each one is measured from its own start.
            int diamonds = Player.diamond.Value;
            _game.Press($"{dungeon.Team}", Teams);
            // There is no party yet, so the fight cannot be started.
            Assert.False(HeadlessGame.ButtonOf("main", Teams).Interactable);
            _game.Press("form", Teams);
            _game.Press("main", Teams);
            Assert.Equal((DungeonType.DAILY_DUNGEON, 0, dungeon.Party.Leader), (CurrentFight.Ins.dungeonType, Windows.PopupActiveCount(), Player.equippedCharacter.Value));
            // Waits second by second for the first floor to be won and gives up after LongestRun;
            // the assert below then fails. The two seconds after it let her own party return.
            for (int passed = 0; dungeon.Floor == 0 && passed < LongestRun; passed++) _game.Run(1);
            _game.Run(2);
            Assert.Equal((1, 2, Leader, Friend), (dungeon.Floor, dungeon.RunsLeft, Player.equippedCharacter.Value, Player.subCharacterEquipArr[1].Value));
            _game.Close(GameScenePopupIndex.ItemEarnPopup);

            _game.Press(_game.Find<TeamSheet>().Find<Button>("sweep"));
            _game.Close(GameScenePopupIndex.ItemEarnPopup);
            Assert.Equal((1, 1000), (dungeon.RunsLeft, Player.diamond.Value - diamonds));
            _game.Press(_game.Find<TeamCard>($"{dungeon.Team}").Find<Button>("sweep"));
            // Only one try is left, so three sweeps cannot be chosen.
            Assert.False(HeadlessGame.ButtonOf("sweep 3", Sweeps).Interactable);
            _game.Press("sweep 1", Sweeps);
            // The fight and the first sweep brought 1000 diamonds together; this last sweep adds
            // none and closes its window.
            Assert.Equal((0, 1000, false), (dungeon.RunsLeft, Player.diamond.Value - diamonds, Windows.IsOpen(Sweeps)));
            _game.Close(GameScenePopupIndex.ItemEarnPopup);
            Assert.False(HeadlessGame.ButtonOf("main", Teams).Interactable);
        }
        Assert.Equal((6, 18), (Player.allDailyFloor.Value, Player.dailyDungeonEnterCount.Value));
    }

    [Fact]
    public void At_midnight_another_dungeon_opens_and_the_old_one_closes()
    {
        using var server = new ServerInMemory();
        server.Serve(_game, "guest");
        Start();
        // The South has used all three tries, so the new day must also give them back.
        PlayerValues.Set("eastFloor=4 southFloor=9 dailyDungeonClearCount[2]=3");
        Windows.Popup(Teams);
        _game.Open(Sweeps, CharacterTeam.East);
        Assert.Equal((1, true), (Today.Ins.whatDay, HeadlessGame.ButtonOf("sweep 3", Sweeps).Interactable));
        // The clock alone is not enough: the heartbeat and a little time let the game notice the
        // new day.
        _game.Clock.Pass(TimeSpan.FromDays(1));
        _game.Heartbeat();
        _game.Run(.6);
        // The window still shows the East, which has just closed, so even a single sweep is no
        // longer possible.
        Assert.Equal((2, false), (Today.Ins.whatDay, HeadlessGame.ButtonOf("sweep 1", Sweeps).Interactable));
        _game.Close(Sweeps);
        Assert.Equal((3, "110"), (DungeonOfTeam.OfToday.RunsLeft, _game.Find<TeamSheet>().Find<Label>("coins").Text));
        _game.Press(_game.Find<TeamSheet>().Find<Button>("sweep"));
        // The sweep went to the South, where floor 9 pays 60, and not to the East of the day
        // before.
        Assert.Equal((0, 60), (Player.eastCoin.Value, Player.southCoin.Value));
    }

    [Fact]
    public void A_party_is_formed_by_clicks()
    {
        Start(day: 0);
        _game.Open(Teams);
        var party = DungeonOfTeam.All[0].Party;
        int[] team = [.. party.Heroines.Take(3)];
        // Both ways are tried: a heroine first and then her place, as here, or the place first and
        // then the heroine, as for place 3.
        Click(team[0]);
        _game.Press("place0", Teams);
        _game.Press("place3", Teams);
        Click(team[1]);
        Click(team[2]);
        _game.Press("place1", Teams);
        Assert.Equal([team[0], team[2], -1, team[1], -1], party.Members);
        _game.Press("place3", Teams);
        // The button for taking out sits inside the place, so the place is pressed first to select
        // it.
        _game.Press(HeadlessGame.ButtonOf("place3", Teams).Find<Button>("take out"));
        Assert.Equal([team[0], team[2], -1, -1, -1], party.Members);

        void Click(int heroine)
        {
            // The roster has to be laid out before a tile can be pressed where it lies.
            _game.Scene.Settle();
            _game.Press(_game.Find<HeroineRoster>().TileOf(heroine)!);
        }
    }

    /// <summary>
    /// Each language is paired with another day, so one run shows a single open dungeon and the
    /// other all of them.
    /// </summary>
    [Theory]
    [InlineData("en", 1)]
    [InlineData("ko", 6)]
    public void Everything_fits(string language, int day)
    {
        PlayerValues.Set("eastFloor=21 forestFloor=104 southFloor=3 dailyDungeonClearCount[1]=1 dailyDungeonClearCount[0]=3 eastCoin=1840");
        _game.Scene.Terms.Language = language;
        Start(day);
        _game.Open(Teams);
        Look($"team-empty-{language}");
        _game.Press("form", Teams);
        _game.Run(2);
        Look($"team-formed-{language}");
        _game.Press(_game.Find<HeroineRoster>().TileOf(DungeonOfTeam.OfToday.Party.Members[2])!);
        Look($"team-called-{language}");
        // Drops the heroine called above; otherwise the next press would put her into place 1
        // instead of selecting it.
        _game.Press("never mind", Teams);
        _game.Press("place1", Teams);
        Look($"team-place-{language}");
        _game.Press("help", Teams);
        // Checks the whole scene and not just the team window, unlike Look.
        Screens.Check(_game, _game.Scene.Root, $"team-help-{language}", 1920, 1080);
    }

    void Start(int? day = null)
    {
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        // Without a day the game keeps the one it found by itself, which the midnight test needs.
        if (day is not { } given) return;
        Today.Ins.whatDay = given;
        // The day was written straight into Today, so those who listen for a new day have to be
        // told by hand.
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
    }

    void Look(string name) => Screens.Check(_game, Windows.Find(Teams), name, 1920, 1080);
}
