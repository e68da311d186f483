using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Raid;
using Tarnwick.Game.Features.Worlds;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>
/// Everything around the fight. The middle stays free for it. What a side window would cover steps aside; the anvil,
/// the stage and the quest never move.
/// </summary>
public sealed class MainHud : Node
{
    const float AboveMenu = -(MenuBar.BarHeight + 14);

    /// <summary>Each name is that of its term, its badge and its row in menu-unlocks.csv.</summary>
    static readonly (int Key, Icon Icon, string Name, GameScenePopupIndex Window)[] Places =
    [
        (1, Icon.Growth, "Growth", GameScenePopupIndex.BasicUpgradePopup),
        (2, Icon.Heroes, "Heroines", GameScenePopupIndex.EquipmentPopup),
        (3, Icon.Forge, "Forge", GameScenePopupIndex.RanodmEquipSlotPopup),
        (4, Icon.Summon, "Summon", GameScenePopupIndex.GachaPopup),
        (5, Icon.Dungeon, "Dungeons", GameScenePopupIndex.Dungeon_Popup),
        (6, Icon.Scroll, "Missions", GameScenePopupIndex.MissionPopup),
        (7, Icon.Festival, "Events", GameScenePopupIndex.EventPopup),
        (8, Icon.Pass, "Pass", GameScenePopupIndex.PassPopup),
        (9, Icon.Shop, "Shop", GameScenePopupIndex.ShopPopup),
    ];

    readonly WindowLayer _windows;
    readonly Node _aside = new() { Fills = true };

    /// <summary>All but the menu. On a wide screen it would show beside full windows.</summary>
    readonly Node _around = new() { Fills = true };

    /// <summary>What a world raid has no use for; the raid's own stands in its place.</summary>
    readonly Node _everyday = new() { Fills = true }, _marks = new() { Fills = true };
    readonly RaidHud _raid = new(AboveMenu) { Active = false };
    readonly StagePanel _stage;
    readonly SkillBar _skills;
    readonly FightResult _result = new();
    readonly Remark _remark = new();
    int _stagesOpened = GameManager.instance.StagesOpened;

    public MainHud(WindowLayer windows, Action<GameScenePopupIndex> open)
    {
        _windows = windows;
        Fills = true;
        _stage = new StagePanel(() => OpenMap(open), BossButton.ChallengeBoss, TurnAutomaticBoss)
        {
            X = 530,
            Y = 20,
        };
        _skills = new SkillBar(() => open(GameScenePopupIndex.SkillPopup)) { Pin = new(.5f, 1, 0, AboveMenu) };
        Add(_around);
        _around.Add(_result);
        _around.Add(_aside);
        _around.Add(new ChallengePanel(static () => ExitButton.ExitStage()));
        _around.Add(_everyday);
        _around.Add(_raid);
        _everyday.Add(_remark);
        _everyday.Add(new NewMailNotice());
        _aside.Add(_marks);
        _marks.Add(new EventRow(open) { Pin = new(1, 0, -10, 86) });
        _aside.Add(new SupporterBar { Pin = new(1, 1, -24, AboveMenu) });
        _around.Add(new ProfileCard(() => open(GameScenePopupIndex.ProfilePopup)) { X = 24, Y = 20 });
        _everyday.Add(new QuestBar((from, paid) => PaidGoods.Fly(this, from, paid)) { X = 24, Y = 140 });
        _everyday.Add(new BoostChips(() => open(GameScenePopupIndex.BuffPopup)) { X = 24, Y = 230 });
        _everyday.Add(new FriendCorner { X = 24, Y = 284 });
        _everyday.Add(_stage);
        _everyday.Add(new GoodsBar(static () => PopupManager.instance.Popup(GameScenePopupIndex.ShopPopup, Shop.ShopTab.Diamonds)) { Pin = new(1, 0, -24, 20) });
        _everyday.Add(new ForgeCorner { Pin = new(0, 1, 24, AboveMenu) });
        _around.Add(_skills);
        Add(new Column { Fills = true, Along = Align.End, Content = [Menu(open)] });
        this.Follows([InGameStatus.OnGameInit, DataChanged.OnLanguageChanged], NameStage);
    }

    protected override void OnFrame()
    {
        bool beside = _windows.LeavesFightBeside;
        _aside.Active = !beside;
        _result.Covered = beside ? WindowLayer.SideWindow : 0;
        _around.Alpha = _windows.CoversFight ? 0 : 1;
        (_remark.X, _remark.Y) = beside ? (580, 312) : (1230, 212);
        _skills.Pin = beside ? new(0, 1, 374, AboveMenu) : new(.5f, 1, 0, AboveMenu);
        bool isRaid = CurrentFight.Ins.IsRaid;
        _everyday.Active = _marks.Active = !isRaid;
        _raid.Active = isRaid;
        if (!isRaid) ShowStage();
    }

    static void TurnAutomaticBoss(bool on)
    {
        GameManager.instance.autoBossBattleToggle = on;
        GameManager.instance.AutoBossEffectOff();
        if (on) UI_Controller.Ins.ShowToastForScene("Hud/AutoAbout");
    }

    static void OpenMap(Action<GameScenePopupIndex> open)
    {
        if (WorldMap.CanTravel) open(GameScenePopupIndex.MapSelectPopup);
        else UI_Controller.Ins.ShowToastForScene("Map/Rests");
    }

    void NameStage()
    {
        if (EnemySpawnManager.instance is { } fight) _stage.StageName = FightNames.Of(fight.dungeonType);
    }

    void ShowStage()
    {
        if (EnemySpawnManager.instance is not { } waves) return;
        var hub = GameManager.instance;
        var mode = waves.Mode;
        _stage.BossButton.Active = hub.bossBtn.Shown;
        _stage.BossButton.Interactable = mode.Type == DungeonType.NORMAL;
        _stage.ShowsAutomatic = hub.autoBossBtn.Shown;
        _stage.AutomaticCalls = hub.AutoBossButtonCalls;
        _stage.AutomaticBoss.IsOn = hub.autoBossBattleToggle;
        _stage.Enemies = mode.CountsEnemies ? waves.EnemiesLeft : null;
        _stage.Show(mode.LineOf(waves));
        if (_stagesOpened != hub.StagesOpened) WelcomeStage(hub.StagesOpened);
    }

    /// <summary>The fight there begins only a moment later.</summary>
    void WelcomeStage(int opened)
    {
        _stagesOpened = opened;
        NameStage();
        _stage.Swell();
    }

    static MenuBar Menu(Action<GameScenePopupIndex> open) => new(new ChatLines(),
    [
        .. Places.Select(place => new MenuPlace(place.Key, place.Icon, $"Menu/{place.Name}", place.Name,
            () => GameManager.instance.MenuPlace(place.Name).Shown,
            () => PopupManager.instance.IsOpen(place.Window),
            () => open(place.Window))),
        new MenuPlace(
            0, Icon.Menu, "Menu/Menu", "Menu", static () => true,
            static () => PopupManager.instance.IsOpen(GameScenePopupIndex.MenuPopup),
            () => open(GameScenePopupIndex.MenuPopup)),
    ]);
}
