/*
 * Gathers the growth pages as tabs in one window. The gold page is made up front, because the
 * window's frame holds its batch choice, which is shown or hidden as tabs change. The seal and
 * team tabs also ask QuestGate whether they are closed.
 */
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The window of everything that makes the player stronger by gold and levels.</summary>
public sealed class BasicUpgradePopup() : PopupObjectParent(WindowKind.Side)
{
    const int GoldTab = 0;

    public TabPages Pages { get; private set; } = null!;

    protected override Node Build()
    {
        var gold = new GoldUpgradePanel();
        Pages = new TabPages(
        [
            new("Upgrades/Gold", () => gold),
            new("Upgrades/Level", static () => new LevelUpPanel { Fills = true }, Badge: "Growth/Level"),
            new("Upgrades/Seals", static () => new SealPanel(), static () => QuestGate.ClosedBy("Growth/Seals"), "Growth/Seals"),
            new("Upgrades/Teams", static () => new TeamPanel(), static () => QuestGate.ClosedBy("Growth/Teams"), "Growth/Teams"),
            new("Upgrades/AllStats", static () => new StatInfoTabView()),
        ]);
        // The batch only matters for gold purchases. GoldTab has to stay the place of the gold
        // page in the list above.
        Pages.Changed += tab => gold.BatchChoice.Active = tab == GoldTab;
        return new WindowFrame("Menu/Growth", Pages, Leave, gold.BatchChoice);
    }
}
