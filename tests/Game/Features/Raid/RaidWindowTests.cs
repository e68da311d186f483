using Tarnwick.Game.App;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

public sealed class RaidWindowTests : IDisposable
{
    const GameScenePopupIndex Raid = GameScenePopupIndex.WorldRaidTabView;
    const int Leader = 28, Friend = 12, Rivals = 5;

    static readonly (int Width, int Height)[] Sizes = [(1920, 1080), (1280, 720), (2560, 1080)];

    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();

    public RaidWindowTests()
    {
        _server.Serve(_game, "guest");
        PlayerValues.Set($"questGuideNumber=260 stageClearIndex=350 petGrade=0 petEquip=0 goldDmg=40000 fSelCha={Leader}");
        for (int heroine = 0; heroine < DB_PlayerGameData.characterAllCount; heroine += 2)
            (Player.characterUnlockArr[heroine].Value, Player.characterLevelArr[heroine].Value, Player.characterAwakeningArr[heroine].Value) = (1, 1 + heroine * 37 % 100, heroine % 4);
        _game.Game.Load(new MainScene());
        _game.Run(.5);
        _game.Scene.Root.Find<TalkLayer>().Active = false;
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static PopupManager Windows => PopupManager.instance;
    static WorldRaidTabView Window => Windows.Find<WorldRaidTabView>(Raid);

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Theory]
    [InlineData("en", 4, 44)]
    [InlineData("ko", 1, 4)]
    [InlineData("ko", 6, 12)]
    [InlineData("en", 2, 12)]
    public void Everything_fits(string language, int boss, int leader)
    {
        _game.Scene.Terms.Language = language;
        string end = $"{boss}-{language}";
        Today.Ins.worldraidTwoWeek = 0;
        Open();
        Look($"raid-unknown-{end}");
        Today.Ins.worldraidTwoWeek = boss;
        Open();
        Look($"raid-new-{end}");
        Windows.HidePopup(Raid);
        Windows.Popup(GameScenePopupIndex.Dungeon_Popup);
        _game.Run(.6);
        _game.Click(Windows.Find(GameScenePopupIndex.Dungeon_Popup)!.Find<Panel>("Hud/WorldRaid"));
        _game.Run(2);
        Screens.Check(_game, Windows.Find(GameScenePopupIndex.Dungeon_Popup)!, $"raid-hub-{end}", 1920, 1080);
        RaidRivals.Join(_server, Rivals);
        (Player.worldRaidRecords[1].Value, Player.worldRaidRecords[4].Value, Player.worldRaidRecords[6].Value) = (6_214_800_000, 621_480_000, 15_000_000);
        (RaidBoss.OfSeason!.GradeOfDay.Value, Player.worldraidRewardAvail.Value) = (7, 1);
        (SeasonReward.Boss!.GradeOfDay.Value, Player.worldraidWeekRwdAvail.Value) = (5, 1);
        Player.worldraidGoods.Value = 1240;
        Form(leader, 28, 40, 60, -1);
        Open();
        Look($"raid-{end}");
        Press("form");
        Look($"raid-list-{end}");
        Press("back");
        foreach (string claim in new[] { "grade", "last season" })
        {
            _game.Click(Window.Find<ClaimPlace>(claim).Find<Button>("claim"));
            _game.Run(.6);
            Windows.HidePopup(GameScenePopupIndex.ItemEarnPopup);
            _game.Run(.5);
        }
        _game.Run(2);
        Look($"raid-claimed-{end}");
    }

    [Fact]
    public void A_party_formed_by_clicks_fights_and_her_own_stays()
    {
        PlayerValues.Set($"equippedCharacter={Leader} subCharacterEquipArr[1]={Friend}");
        foreach (var unlocked in Player.characterUnlockArr) unlocked.Value = 0;
        int[] common = OfRank(CharacterRank.C, 1), rare = OfRank(CharacterRank.R, 2), ultra = OfRank(CharacterRank.UR, 1);
        foreach (int heroine in common.Concat(rare).Concat(ultra)) Player.characterUnlockArr[heroine].Value = 1;
        Today.Ins.worldraidTwoWeek = 4;
        Open();
        Assert.False(Window.Find<Button>("main").Interactable);
        Press("place0");
        Pick(rare[0]);
        Put(ultra[0], 1, refusal: "New/Party_Popup_Grade2");
        Put(rare[0], 1, refusal: "New/Party_Popup_Grade3");
        Put(rare[1], 4);
        Put(common[0], 0, refusal: "New/Party_Popup_Grade");
        Put(common[0], 2);
        Assert.Equal([rare[0], -1, common[0], -1, rare[1]], RaidEntry.Party.Members);
        Press("back");
        Press("main");
        Assert.Equal((DungeonType.WORLD_RAID, 0, rare[0]), (CurrentFight.Ins.dungeonType, Windows.PopupActiveCount(), Player.equippedCharacter.Value));
        _game.Run(40);
        Assert.Equal((Leader, Friend, true), (Player.equippedCharacter.Value, Player.subCharacterEquipArr[1].Value, CurrentFight.Ins.dungeonType.IsCampaign()));

        void Put(int heroine, int place, string? refusal = null)
        {
            string before = UI_Controller.Ins.LastToast;
            Pick(heroine);
            Press($"place{place}");
            Assert.Equal(refusal is null ? before : TD.Text(refusal), UI_Controller.Ins.LastToast);
        }

        void Pick(int heroine)
        {
            _game.Scene.Settle();
            _game.Click(Window.Find<HeroineRoster>().TileOf(heroine)!);
            _game.Run(.4);
        }
    }

    [Fact]
    public void A_season_that_begins_behind_the_open_window_brings_its_board()
    {
        Open();
        _game.Clock.Set(_game.Clock.UtcNow.AddDays(14));
        ZtServerAction.Ins.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        _game.Run(1);
        Assert.Equal(StandingsState.Here, RankingBoards.Ins[RaidBoss.OfSeason!.Board].State);
    }

    static int[] OfRank(CharacterRank rank, int count) => [.. CharacterInfoManager.instance.characters.Where(she => she.characterRank == rank).Select(static she => she.index).Take(count)];

    void Open()
    {
        Windows.HidePopup(Raid);
        _game.Run(.4);
        Windows.Popup(Raid);
        _game.Run(3);
    }

    static void Form(params int[] party)
    {
        for (int place = 0; place < party.Length; place++) Player.worldRaidFormingArr[place].Value = party[place];
    }

    void Look(string name)
    {
        foreach (var (width, height) in Sizes) Screens.Check(_game, Window, $"{name}-{width}", width, height);
        _game.Scene.View.Fit(1920, 1080);
    }

    void Press(string button)
    {
        _game.Click(Window.Find<Button>(button));
        _game.Run(.6);
    }
}
