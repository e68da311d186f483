/*
 * Shows a grid of tiles, one for each row of a fixed table, and lets each tile open its window.
 * Build makes the buttons in the order of the table, so one index means the same entry in both
 * arrays; PopupStart relies on that when it shows or hides them. Two windows are special: the
 * coupon has its own rule for being shown and its own way to open, and the fishing tile can stand
 * there dimmed under a lock.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Coupon;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Menu;

/// <summary>The last place of the menu bar: tiles for everything that has no place of its own there.</summary>
public sealed class MenuPopup() : PopupObjectParent(WindowKind.Side)
{
    /// <summary>What opens each stands in menu-unlocks.csv under the name of its badge; those without a row are always there.</summary>
    static readonly (Icon Icon, string Term, GameScenePopupIndex Window, string? Badge)[] Tiles =
    [
        (Icon.Tree, "Menu/GrowthBoards", GameScenePopupIndex.GrowthPopup, "Menu/GrowthBoards"),
        (Icon.Essence, "Menu/Essence", GameScenePopupIndex.EssencePopup, "Menu/Essence"),
        (Icon.Achievements, "Menu/Achievements", GameScenePopupIndex.AchievementPopup, "Menu/Achievements"),
        (Icon.Collection, "Menu/Collection", GameScenePopupIndex.ColeectionPopup, "Menu/Collection"),
        (Icon.Fate, "Menu/Fate", GameScenePopupIndex.FatePopup, "Menu/Fate"),
        (Icon.Fishing, "Menu/Fishing", GameScenePopupIndex.FishingPopup, "Menu/Fishing"),
        (Icon.Trophy, "Hud/Ranking", GameScenePopupIndex.Ranking_Popup, "Menu/Ranking"),
        (Icon.Boosts, "Menu/Boosts", GameScenePopupIndex.BuffPopup, "Menu/Boosts"),
        (Icon.Profile, "Menu/Profile", GameScenePopupIndex.ProfilePopup, null),
        (Icon.Settings, "Menu/Settings", GameScenePopupIndex.SettingPopup, null),
        (Icon.Notice, "Menu/Notice", GameScenePopupIndex.NoticePopup, null),
        (Icon.Coupon, "Menu/Coupon", GameScenePopupIndex.CouponPoup, null),
        (Icon.PowerSaving, "Menu/PowerSaving", GameScenePopupIndex.EnergySavingPanel, null),
    ];

    readonly IconView _fishingLock = new IconView(Icon.Lock, 46).Pinned(.5f, .5f, 26, 2);
    /// <summary>
    /// Empty until Build has run; from then on it has the length and order of Tiles.
    /// </summary>
    Button[] _tiles = [];

    public override void PopupStart()
    {
        base.PopupStart();
        // The gates are asked again at each start, so a tile that has opened since then shows up
        // without a new Build.
        for (int i = 0; i < _tiles.Length; i++) _tiles[i].Active = IsOpen(Tiles[i].Badge, Tiles[i].Window);
        // it can be looked at before it opens; its window says how long that takes
        _fishingLock.Active = !QuestGate.IsOpen("Fishing/Water");
        // Kids[0] is the column with the icon and the words, so only these fade; the badge and the
        // lock are later kids and keep their full strength.
        Fishing.Kids[0].Alpha = _fishingLock.Active ? .5f : 1;
    }

    /// <summary>
    /// Searched by its window, so the rows of Tiles may change places. The row itself must stay:
    /// without it the index is -1 and the access throws.
    /// </summary>
    Button Fishing => _tiles[Array.FindIndex(Tiles, static tile => tile.Window == GameScenePopupIndex.FishingPopup)];

    protected override Node Build()
    {
        _tiles = [.. Tiles.Select(static tile => Tile(tile.Icon, tile.Term, tile.Window, tile.Badge))];
        Fishing.Add(_fishingLock);
        return new WindowFrame("Menu/Menu", new ScrollView(new Grid { Columns = 4, CellHeight = 152, Gap = Style.Gap, Content = _tiles }), Leave);
    }

    /// <summary>
    /// The coupon goes by its own flag and ignores the badge. Otherwise no badge means always
    /// there, as for the profile, and a badge hides the tile only while its gate is closed.
    /// </summary>
    static bool IsOpen(string? badge, GameScenePopupIndex window) =>
        window == GameScenePopupIndex.CouponPoup ? GameManager.instance.enterCoupon.Shown : badge is null || !QuestGate.IsClosed(badge);

    static void Open(GameScenePopupIndex window)
    {
        if (window == GameScenePopupIndex.CouponPoup) CouponPopup.ShowPopup();
        else PopupManager.instance.Popup(window);
    }

    /// <summary>
    /// The column must stay first in the content, because PopupStart dims the fishing tile through
    /// its first kid.
    /// </summary>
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
