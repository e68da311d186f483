using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Features.Raid;

public sealed class RaidResultTests : IDisposable
{
    const GameScenePopupIndex Result = GameScenePopupIndex.WorldRaidResultPopup, Raid = GameScenePopupIndex.WorldRaidTabView;

    const int Leader = 12, Friend = 28;

    static readonly int[] Own = [Leader, -1, Friend, -1, -1], Party = [40, Leader, -1, Friend, -1];

    readonly KeptSaves _saves = new();
    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game;

    public RaidResultTests()
    {
        _game = new(new() { DataFolder = _saves.Played, PlaysByItself = true });
        ZtGameSetting.Ins.InitGameSettingAtClient();
        Provide();
        _game.Game.Load(new MainScene());
        _game.Run(.2);
        Begin(4);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static PopupManager Windows => PopupManager.instance;

    static int[] Fighting => [Player.equippedCharacter.Value, .. Player.subCharacterEquipArr.Select(static place => place.Value)];

    static DungeonType Mode => EnemySpawnManager.instance!.dungeonType;

    static Node Window => Windows.Find(Result);

    static string Shown => $"{Window.Find<BigNumber>("damage").Text} {Window.Find<Label>("best").Text}";

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
        _saves.Dispose();
    }

    [Theory]
    [InlineData("record-of-4", "en", 4, 43, "13000000000000000", "621480000000000")]
    [InlineData("first-of-1", "ko", 1, 3, "13000000000000000", "0")]
    [InlineData("huge-of-6", "ko", 6, 12, "79228162514264337593543950335", "7922816251426433759354395033")]
    [InlineData("small-of-2", "en", 2, 12, "9012345", "70000")]
    [InlineData("none-of-4", "ko", 4, 12, "9912345678", "9999999999999")]
    [InlineData("none-of-6", "en", 6, 43, "70550", "70000")]
    public void Every_run_fits(string name, string language, int number, int leader, string damage, string before)
    {
        _game.Scene.Terms.Language = language;
        Begin(number);
        var boss = RaidBoss.Of(number)!;
        bool isFavoured = CharacterInfoManager.instance.characters[leader].characterClass == boss.Favours;
        var (dealt, best) = (decimal.Parse(damage), decimal.Parse(before));
        RaidResult.Ins.Last = new(boss, dealt, best, dealt > best * 1.1m, isFavoured, [leader, 28, 40, 60, 15]);
        Windows.Popup(Raid);
        Windows.Popup(Result);
        _game.Run(4.5);
        foreach (var (width, height) in new[] { (1920, 1080), (1280, 720), (2560, 1080) })
            Screens.Check(_game, Window, $"result-{name}-{language}-{width}", width, height);
    }

    [Fact]
    public void A_run_stays_as_it_was_and_can_be_done_again_while_the_season_lasts()
    {
        Player.worldRaidRecords[4].Value = 2;
        Assert.True(RaidEntry.Fight(RaidBoss.Of(4)!));
        End(5_000_000);
        Assert.Equal([Raid, Result], Windows.popupGoStack);
        Assert.StartsWith("0 ", Shown);
        _game.Click(Window.Find<Moment>());
        Player.worldRaidRecords[4].Value = 9000;
        GlobalEventModule.EmitEvent(GlobalEventModule_EventNames.DataChanged.OnDungeonChanged);
        _game.Run(1);
        Assert.Equal("5,000,000 Old record: 2,000", Shown);

        _game.Click(Window.Find<Button>("main"));
        Assert.Equal((DungeonType.WORLD_RAID, 4, 0m, 0), (Mode, RaidBoss.Fought!.Number, RaidFight.Ins.Damage, Windows.PopupActiveCount()));
        Assert.Equal(Party, Fighting);
        End(3_000_000);
        _game.Press(Key.Enter);
        Assert.Equal("3,000,000 Best run: 9,000,000", Shown);
        Begin(1);
        _game.Press(Key.Enter);
        Assert.Equal((DungeonType.NORMAL, true), (Mode, Windows.IsOpen(Result)));
        _game.Click(Window.Find<Moment>());
        Assert.Equal([Raid], Windows.popupGoStack);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("questGuideNumber=100", false)]
    [InlineData("worldRaidFormingArr[0]=-1", false)]
    [InlineData("", false, 0)]
    [InlineData("", false, 1, 6)]
    [InlineData("", false, 1, 4, 0)]
    public void Nobody_fights_without_a_leader_or_out_of_season(string values, bool begins, int isOn = 1, int boss = 4, int secondsLeft = 1000)
    {
        PlayerValues.Set(values);
        ZtGameSetting.Ins.i_world_raid_on_off = isOn;
        Today.Ins.EndsIn(ResetPeriod.TwoWeeks, secondsLeft);
        Assert.Equal(begins, RaidEntry.Fight(RaidBoss.Of(boss)!));
        Assert.Equal(begins, Mode == DungeonType.WORLD_RAID);
    }

    [Fact]
    public void Her_own_party_is_what_a_kill_at_any_moment_leaves()
    {
        _saves.Begin();
        ZtGameSetting.Ins.i_pref_save_interval_count = int.MaxValue;
        RaidEntry.Fight(RaidBoss.Of(4)!);
        Kill();
        ExitButton.ExitStage();
        Kill();
        RaidEntry.Fight(RaidBoss.Of(4)!);
        End(5_000_000);
        Kill();
        RaidEntry.Fight(RaidBoss.Of(4)!);
        Kill();
        KeptSaves.End();
        _game.Dispose();
        for (int save = 0; save < _saves.Count; save++)
        {
            using var game = new HeadlessGame(new() { DataFolder = _saves[save] });
            Assert.Equal(Own, Fighting);
            Assert.Equal(Party, Player.worldRaidFormingArr.Select(static place => place.Value));
        }

        void Kill()
        {
            _game.Run(3);
            int saves = _saves.Count;
            DB_Pref.Store.Save();
            Assert.True(_saves.Count > saves);
        }
    }

    [Theory]
    [InlineData("answered", .5)]
    [InlineData("failed", .5)]
    [InlineData("silent", 5.1)]
    public void Her_new_place_is_asked_for_once_when_the_record_is_saved(string save, double seconds)
    {
        _server.Serve(_game, "somebody");
        ZtServerAction.Ins.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        _game.Run(.1);
        Provide();
        var boss = RaidBoss.OfSeason!;
        Assert.True(RaidEntry.Fight(boss));
        _server.Requests.Clear();
        if (save == "failed") _server.Lost = IsSave;
        if (save == "silent") _server.Silent = IsSave;
        End(5_000_000);
        _game.Run(seconds);
        string[] asked = [.. _server.Requests.Where(request => IsSave(request) || request["rankingType"] == $"{boss.Board}").Select(static request => request["action"]!)];
        Assert.Equal(["account_cloud_save", "ranking_get_list"], asked);
        Assert.Equal(1, RankingBoards.Ins[boss.Board].OwnPlace);

        static bool IsSave(JsonFields request) => request["action"] == "account_cloud_save";
    }

    static void Provide()
    {
        PlayerValues.Set($"questGuideNumber=260 stageClearIndex=350 fSelCha={Leader} equippedCharacter={Leader} subCharacterEquipArr[1]={Friend} petGrade=0 petEquip=0 goldDmg=40000");
        for (int place = 0; place < Party.Length; place++) Player.worldRaidFormingArr[place].Value = Party[place];
    }

    /// <summary>The season of this boss, who is measured in thousands.</summary>
    static void Begin(int boss)
    {
        ZtGameSetting.Ins.i_world_raid_min = 1000;
        Today.Ins.worldraidTwoWeek = boss;
        Today.Ins.EndsIn(ResetPeriod.TwoWeeks, 800_000);
    }

    void End(decimal damage)
    {
        _game.Run(1.5);
        GameManager.instance.doneResetWorldRaid = false;
        RaidFight.Ins.Damage = damage;
        BossTimeManager.instance!.time = .01f;
        _game.Run(.1);
    }
}
