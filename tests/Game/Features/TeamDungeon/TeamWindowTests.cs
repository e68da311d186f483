using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.TeamDungeon;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using Tarnwick.Tests.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Tests.Game.Features.TeamDungeon;

public sealed class TeamWindowTests : IDisposable
{
    const GameScenePopupIndex Teams = GameScenePopupIndex.DailyDungeon_Popup, Sweeps = GameScenePopupIndex.Daily_AutoBattle_Popup;
    const int Leader = 28, Friend = 12, LongestRun = 60;

    readonly HeadlessGame _game = new();

    public TeamWindowTests()
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        PlayerValues.Set($"questGuideNumber=253 stageClearIndex=350 petGrade=0 petEquip=0 goldDmg=40000 fSelCha={Leader} equippedCharacter={Leader} subCharacterEquipArr[1]={Friend}");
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
        Windows.Popup(Teams);
        _game.Run(.6);
        foreach (var dungeon in DungeonOfTeam.All)
        {
            int diamonds = Player.diamond.Value;
            Press(Teams, $"{dungeon.Team}");
            Assert.False(Find(Teams, "main").Interactable);
            Press(Teams, "form");
            Press(Teams, "main");
            Assert.Equal((DungeonType.DAILY_DUNGEON, 0, dungeon.Party.Leader), (CurrentFight.Ins.dungeonType, Windows.PopupActiveCount(), Player.equippedCharacter.Value));
            for (int passed = 0; dungeon.Floor == 0 && passed < LongestRun; passed++) _game.Run(1);
            _game.Run(2);
            Assert.Equal((1, 2, Leader, Friend), (dungeon.Floor, dungeon.RunsLeft, Player.equippedCharacter.Value, Player.subCharacterEquipArr[1].Value));
            Windows.HidePopup(GameScenePopupIndex.ItemEarnPopup);
            _game.Run(.4);

            Press(_game.Find<TeamSheet>().Find<Button>("sweep"));
            Windows.HidePopup(GameScenePopupIndex.ItemEarnPopup);
            _game.Run(.4);
            Assert.Equal((1, 1000), (dungeon.RunsLeft, Player.diamond.Value - diamonds));
            Press(_game.Find<TeamCard>($"{dungeon.Team}").Find<Button>("sweep"));
            Assert.False(Find(Sweeps, "sweep 3").Interactable);
            Press(Sweeps, "sweep 1");
            Assert.Equal((0, 1000, false), (dungeon.RunsLeft, Player.diamond.Value - diamonds, Find(Sweeps, "sweep 1").Interactable));
            Windows.HidePopup(GameScenePopupIndex.ItemEarnPopup);
            Windows.HidePopup(Sweeps);
            _game.Run(.4);
            Assert.False(Find(Teams, "main").Interactable);
        }
        Assert.Equal((6, 18), (Player.allDailyFloor.Value, Player.dailyDungeonEnterCount.Value));
    }

    [Fact]
    public void At_midnight_another_dungeon_opens_and_the_old_one_closes()
    {
        using var server = new ServerInMemory();
        server.Serve(_game, "guest");
        Start();
        PlayerValues.Set("eastFloor=4 southFloor=9 dailyDungeonClearCount[2]=3");
        Windows.Popup(Teams);
        Windows.Popup(Sweeps, CharacterTeam.East);
        _game.Run(.6);
        Assert.Equal((1, true), (Today.Ins.whatDay, Find(Sweeps, "sweep 3").Interactable));
        _game.Clock.Pass(TimeSpan.FromDays(1));
        ZtServerAction.Ins.game_main_check_all_doing(0);
        _game.Run(.6);
        Assert.Equal((2, false), (Today.Ins.whatDay, Find(Sweeps, "sweep 1").Interactable));
        Windows.HidePopup(Sweeps);
        _game.Run(.4);
        Assert.Equal((3, "110"), (DungeonOfTeam.OfToday.RunsLeft, _game.Find<TeamSheet>().Find<Label>("coins").Text));
        Press(_game.Find<TeamSheet>().Find<Button>("sweep"));
        Assert.Equal((0, 60), (Player.eastCoin.Value, Player.southCoin.Value));
    }

    [Fact]
    public void A_party_is_formed_by_clicks()
    {
        Start(day: 0);
        Windows.Popup(Teams);
        _game.Run(.6);
        var party = DungeonOfTeam.All[0].Party;
        int[] team = [.. party.Heroines.Take(3)];
        Click(team[0]);
        Press(Teams, "place0");
        Press(Teams, "place3");
        Click(team[1]);
        Click(team[2]);
        Press(Teams, "place1");
        Assert.Equal([team[0], team[2], -1, team[1], -1], party.Members);
        Press(Teams, "place3");
        Press(Find(Teams, "place3").Find<Button>("take out"));
        Assert.Equal([team[0], team[2], -1, -1, -1], party.Members);

        void Click(int heroine)
        {
            _game.Scene.Settle();
            Press(_game.Find<HeroineRoster>().TileOf(heroine)!);
        }
    }

    [Theory]
    [InlineData("en", 1)]
    [InlineData("ko", 6)]
    public void Everything_fits(string language, int day)
    {
        PlayerValues.Set("eastFloor=21 forestFloor=104 southFloor=3 dailyDungeonClearCount[1]=1 dailyDungeonClearCount[0]=3 eastCoin=1840");
        _game.Scene.Terms.Language = language;
        Start(day);
        Windows.Popup(Teams);
        _game.Run(.6);
        Look($"team-empty-{language}");
        Press(Teams, "form");
        _game.Run(2);
        Look($"team-formed-{language}");
        Press(_game.Find<HeroineRoster>().TileOf(DungeonOfTeam.OfToday.Party.Members[2])!);
        Look($"team-called-{language}");
        Press(Teams, "never mind");
        Press(Teams, "place1");
        Look($"team-place-{language}");
        Press(Teams, "help");
        Screens.Check(_game, _game.Scene.Root, $"team-help-{language}", 1920, 1080);
    }

    void Start(int? day = null)
    {
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        if (day is not { } given) return;
        Today.Ins.whatDay = given;
        GlobalEventModule.EmitEvent(DataChanged.OnAttendance);
    }

    void Look(string name) => Screens.Check(_game, Windows.Find(Teams)!, name, 1920, 1080);

    static Button Find(GameScenePopupIndex window, string button) => Windows.Find(window)!.Find<Button>(button);

    void Press(GameScenePopupIndex window, string button) => Press(Find(window, button));

    void Press(Button button)
    {
        _game.Click(button);
        _game.Run(.4);
    }
}
