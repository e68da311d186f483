using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Menu;

/// <summary>The last place of the menu bar: tiles for everything that has no place of its own there.</summary>
public sealed class MenuPopup() : PopupObjectParent(WindowKind.Side)
{
    const int Always = -1;

    static readonly (Icon Icon, string Term, int Entry, GameScenePopupIndex Window)[] Tiles =
    [
        (Icon.Tree, "Menu/GrowthBoards", 21, GameScenePopupIndex.GrowthPopup),
        (Icon.Essence, "Menu/Essence", 13, GameScenePopupIndex.EssencePopup),
        (Icon.Achievements, "Menu/Achievements", 12, GameScenePopupIndex.AchievementPopup),
        (Icon.Collection, "Menu/Collection", 37, GameScenePopupIndex.ColeectionPopup),
        (Icon.Fate, "Menu/Fate", 38, GameScenePopupIndex.FatePopup),
        (Icon.Fishing, "Menu/Fishing", 16, GameScenePopupIndex.FishingPopup),
        (Icon.Trophy, "Hud/Ranking", 11, GameScenePopupIndex.Ranking_Popup),
        (Icon.Boosts, "Menu/Boosts", Always, GameScenePopupIndex.BuffPopup),
        (Icon.Profile, "Menu/Profile", Always, GameScenePopupIndex.ProfilePopup),
        (Icon.Settings, "Menu/Settings", Always, GameScenePopupIndex.SettingPopup),
        (Icon.Notice, "Menu/Notice", Always, GameScenePopupIndex.NoticePopup),
        (Icon.Coupon, "Menu/Coupon", Always, GameScenePopupIndex.CouponPoup),
        (Icon.PowerSaving, "Menu/PowerSaving", Always, GameScenePopupIndex.EnergySavingPanel),
    ];

    Button[] _tiles = [];

    public override void PopupStart()
    {
        base.PopupStart();
        for (int i = 0; i < _tiles.Length; i++) _tiles[i].Active = IsOpen(Tiles[i].Entry);
    }

    protected override Node Build()
    {
        _tiles = [.. Tiles.Select(static tile => Tile(tile.Icon, tile.Term, tile.Window))];
        return new WindowFrame("Menu/Menu", new ScrollView(new Grid { Columns = 4, CellHeight = 152, Gap = Style.Gap, Content = _tiles }), Leave);
    }

    static bool IsOpen(int entry) => entry == Always || GameManager.instance is { } hub && hub.unlockMenuGoArr[entry].Shown;

    static Button Tile(Icon icon, string term, GameScenePopupIndex window) => new(Style.Card with { Lip = 5 }, () => PopupManager.instance.Turn(window))
    {
        Name = $"{window}",
        Content =
        [
            new Column { Fills = true, Items = Align.Center, Along = Align.Center, Gap = Style.Tight, Content = [new IconView(icon, 76), Words.Term(term, Style.BodyText, Align.Center)] },
        ],
    };
}
