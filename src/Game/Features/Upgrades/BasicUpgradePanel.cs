/*
 * Shows one gold upgrade as a row with its level, its effect now and after the purchase, and a
 * price button. The button calls Upgrade, which buys as many levels as the page's batch allows and
 * then has the page redrawn. UpdateUI also runs whenever the player's stats change, and shows the
 * row as closed, full or for sale.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The row that buys one gold upgrade.</summary>
public sealed class BasicUpgradePanel : Node
{
    /// <summary>
    /// Indexed by the upgrade's number, so order and count must match BasicUpgradeTypes:
    /// moveSpeedLevel is 7 and gets the boot.
    /// </summary>
    static readonly (Icon Icon, SKColor Color)[] Looks =
    [
        (Icon.Sword, Style.Coral), (Icon.Target, Style.Honey), (Icon.Slash, Style.Sky), (Icon.Bolt, Style.Violet), (Icon.Arrows, Style.Sky),
        (Icon.Reload, Style.Mint), (Icon.Bow, Style.Honey), (Icon.Boot, Style.Mint), (Icon.Axe, Style.Coral), (Icon.Meteor, Style.Violet),
    ];

    readonly GoldUpgradePanel _page;
    readonly UpgradeRow _row;

    public BasicUpgradePanel(GoldUpgradePanel page, GoldUpgrade upgrade)
    {
        _page = page;
        Rules = upgrade;
        Name = $"{upgrade.Type}";
        var (icon, color) = Looks[(int)upgrade.Type];
        _row = Add(new UpgradeRow(IconPictures.Name(icon), color, upgrade.TitleTerm, new PriceButton(Upgrade, Style.Mint) { Writes = GoodsLabel.InUnits }) { Fills = true });
        Height = UpgradeRow.RowHeight;
        this.Follows([PlayerStat.OnStatChanged], UpdateUI);
    }

    public GoldUpgrade Rules { get; }
    public HoldableButton Button => _row.Price;

    public void Upgrade()
    {
        if (!Rules.Buy(_page.Batch)) return;
        SoundManager.instance.Play("Sounds/SFX/Buff 3", useRewind: true);
        // Redraws the page and not just this row, because another row may open once this upgrade
        // is full.
        _page.UpdateUI();
    }

    public void UpdateUI()
    {
        int level = Rules.Level.Value;
        // A level above the maximum is lowered in the stored value too, not only in the text.
        if (level > Rules.MaxLevel) Rules.Level.Value = level = Rules.MaxLevel;
        string shown = $"Lv. {level}/{Rules.MaxLevel}";
        if (Rules.OpensAfter is { } full)
        {
            _row.ShowClosed(shown, Scene.Terms.Format("Upgrades/OpensWhenFull", Scene.Terms[full.TitleTerm]));
            return;
        }
        // Null stands for no next effect, as a full upgrade has none.
        _row.ShowEffect(shown, Rules.Effect(level), Rules.IsFull ? null : Rules.Effect(level + Rules.Levels(_page.Batch)));
        if (Rules.IsFull) _row.Price.ShowFull();
        else _row.Price.Show(GoodsType.Gold, Rules.GetPriceToPay(_page.Batch));
    }
}
