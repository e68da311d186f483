using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Coupon;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Menu;

/// <summary>The last place of the menu bar: tiles for everything that has no place of its own there.</summary>
public sealed class MenuPopup() : PopupObjectParent(WindowKind.Side)
{
    /// <summary>What opens each stands in menu-unlocks.csv under the name of its door; those without one are always there.</summary>
    static readonly (Icon Icon, string Term, string? Door, GameScenePopupIndex Window, string? Badge)[] Tiles =
    [
        (Icon.Tree, "Menu/GrowthBoards", "GrowthBoards", GameScenePopupIndex.GrowthPopup, "Menu/GrowthBoards"),
        (Icon.Essence, "Menu/Essence", "Essence", GameScenePopupIndex.EssencePopup, "Menu/Essence"),
        (Icon.Achievements, "Menu/Achievements", "Achievements", GameScenePopupIndex.AchievementPopup, "Menu/Achievements"),
        (Icon.Collection, "Menu/Collection", "Collection", GameScenePopupIndex.ColeectionPopup, "Menu/Collection"),
        (Icon.Fate, "Menu/Fate", "Fate", GameScenePopupIndex.FatePopup, "Menu/Fate"),
        (Icon.Fishing, "Menu/Fishing", "Fishing", GameScenePopupIndex.FishingPopup, "Menu/Fishing"),
        (Icon.Trophy, "Hud/Ranking", "Ranking", GameScenePopupIndex.Ranking_Popup, "Menu/Ranking"),
        (Icon.Boosts, "Menu/Boosts", null, GameScenePopupIndex.BuffPopup, "Menu/Boosts"),
        (Icon.Profile, "Menu/Profile", null, GameScenePopupIndex.ProfilePopup, null),
        (Icon.Settings, "Menu/Settings", null, GameScenePopupIndex.SettingPopup, null),
        (Icon.Notice, "Menu/Notice", null, GameScenePopupIndex.NoticePopup, null),
        (Icon.Coupon, "Menu/Coupon", null, GameScenePopupIndex.CouponPoup, null),
        (Icon.PowerSaving, "Menu/PowerSaving", null, GameScenePopupIndex.EnergySavingPanel, null),
    ];

    readonly IconView _fishingLock = new IconView(Icon.Lock, 46).Pinned(.5f, .5f, 26, 2);
    Button[] _tiles = [];

    public override void PopupStart()
    {
        base.PopupStart();
        for (int i = 0; i < _tiles.Length; i++) _tiles[i].Active = IsOpen(Tiles[i].Door, Tiles[i].Window);
        // it can be looked at before it opens; its window says how long that takes
        _fishingLock.Active = !QuestGate.IsOpen("Fishing/Water");
        Fishing.Kids[0].Alpha = _fishingLock.Active ? .5f : 1;
    }

    Button Fishing => _tiles[Array.FindIndex(Tiles, static tile => tile.Window == GameScenePopupIndex.FishingPopup)];

    protected override Node Build()
    {
        _tiles = [.. Tiles.Select(static tile => Tile(tile.Icon, tile.Term, tile.Window, tile.Badge))];
        Fishing.Add(_fishingLock);
        return new WindowFrame("Menu/Menu", new ScrollView(new Grid { Columns = 4, CellHeight = 152, Gap = Style.Gap, Content = _tiles }), Leave);
    }

    static bool IsOpen(string? door, GameScenePopupIndex window) =>
        window == GameScenePopupIndex.CouponPoup ? GameManager.instance.enterCoupon.Shown : door is null || QuestGate.IsOpen(door);

    static void Open(GameScenePopupIndex window)
    {
        if (window == GameScenePopupIndex.CouponPoup) CouponPopup.ShowPopup();
        else PopupManager.instance.Popup(window);
    }

    static Button Tile(Icon icon, string term, GameScenePopupIndex window, string? badge) => new(Style.Card with { Lip = 5 }, () => Open(window))
    {
        Name = $"{window}",
        Content =
        [
            new Column
            {
                Fills = true,
                Pad = new(8, 0),
                Gap = Style.Tight,
                Items = Align.Center,
                Along = Align.Center,
                Content = [new IconView(icon, 76), new Label(Style.BodyText, Align.Center) { Term = term, Wraps = true }],
            },
            badge is null ? null : new BoundBadge(badge) { Pin = new(1, 0, -10, 10) },
        ],
    };
}
