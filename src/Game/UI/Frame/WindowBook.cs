using Tarnwick.Game.Features.Menu;
using Tarnwick.Game.Features.Skills;
using Tarnwick.Game.Features.Upgrades;
using Tarnwick.Game.Features.Worlds;

namespace Tarnwick.Game.UI;

/// <summary>All windows that are built, one line each. Opening another one tells the player that it is still to come.</summary>
static class WindowBook
{
    static readonly Dictionary<GameScenePopupIndex, Func<PopupObjectParent>> Windows = new()
    {
        [GameScenePopupIndex.MenuPopup] = static () => new MenuPopup(),
        [GameScenePopupIndex.MapSelectPopup] = static () => new MapSelectPopup(),
        [GameScenePopupIndex.BasicUpgradePopup] = static () => new BasicUpgradePopup(),
        [GameScenePopupIndex.SkillPopup] = static () => new SkillPopup(),
        [GameScenePopupIndex.SkillDetailPopup] = static () => new SkillDetailPopup(),
        [GameScenePopupIndex.ItemEarnPopup] = static () => new ItemEarnPopup(),
        [GameScenePopupIndex.ItemInfoPopup] = static () => new ItemInfoPopup(),
        [GameScenePopupIndex.TwoWay_Popup] = static () => new TwoWayPopup(),
        [GameScenePopupIndex.ExitPopup] = static () => new ExitPopup(),
    };

    public static IEnumerable<GameScenePopupIndex> Built => Windows.Keys;

    public static PopupObjectParent? Make(GameScenePopupIndex index) => Windows.TryGetValue(index, out var make) ? make() : null;
}
