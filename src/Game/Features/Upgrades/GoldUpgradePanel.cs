/*
 * Shows a row for each gold upgrade and lets the player buy 1, 10 or 100 levels with a press. The
 * chosen batch is shared by all rows: it sets the price and the gain they show and the amount that
 * Buy asks for. Redrawing is driven by changed stats, a changed language or a new batch, and goes
 * through UpdateUI to Show for each row.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The ten gold upgrades and how many levels one press buys.</summary>
public sealed class GoldUpgradePanel : Node
{
    static readonly int[] Batches = [1, 10, 100];

    /// <summary>
    /// Looked up by the number of the upgrade's type, so the order follows the enum.
    /// </summary>
    static readonly (Icon Icon, SKColor Color)[] Pictures =
    [
        (Icon.Sword, Style.Coral), (Icon.Target, Style.Honey), (Icon.Slash, Style.Sky), (Icon.Bolt, Style.Violet), (Icon.Arrows, Style.Sky),
        (Icon.Reload, Style.Mint), (Icon.Bow, Style.Honey), (Icon.Boot, Style.Mint), (Icon.Axe, Style.Coral), (Icon.Meteor, Style.Violet),
    ];

    readonly UpgradeRow[] _rows;
    readonly Refresher _refresher;

    public GoldUpgradePanel()
    {
        // Built in the order of GoldUpgrade.All, because UpdateUI pairs rows and upgrades by
        // index.
        _rows = [.. GoldUpgrade.All.Select(MakeRow)];
        BatchChoice = new PresetButtons([.. Batches.Select(static batch => $"x{batch}")], i => ChangeGoldUpIndex(Batches[i]));
        Fills = true;
        Add(new ScrollView(new Column { Gap = Style.RowGap, Content = _rows }) { Fills = true });
        _refresher = this.Follows([PlayerStat.OnStatChanged, DataChanged.OnLanguageChanged], UpdateUI);
    }

    /// <summary>Stands in the title bar of the window.</summary>
    public PresetButtons BatchChoice { get; }

    public int Batch { get; private set; } = 1;

    public void ChangeGoldUpIndex(int batch)
    {
        Batch = batch;
        // The batch is not among the followed events, so prices and gains would stay those of the
        // old batch without this.
        _refresher.Ask();
    }

    UpgradeRow MakeRow(GoldUpgrade upgrade)
    {
        var (icon, color) = Pictures[(int)upgrade.Type];
        var price = new PriceButton(() => Buy(upgrade), Style.Mint);
        return new UpgradeRow(new PatchedIcon(icon, color, UpgradeRow.PictureSize), upgrade.TitleTerm, price) { Name = $"{upgrade.Type}" };
    }

    void Buy(GoldUpgrade upgrade)
    {
        if (upgrade.Buy(Batch)) SoundManager.instance.Play("Sounds/SFX/Buff 3", useRewind: true);
    }

    void UpdateUI()
    {
        for (int i = 0; i < _rows.Length; i++) Show(_rows[i], GoldUpgrade.All[i]);
    }

    void Show(UpgradeRow row, GoldUpgrade upgrade)
    {
        // Comes before the level is read, so that a level above the maximum is neither shown nor
        // used to look up an effect.
        upgrade.StayInRange();
        int now = upgrade.Level.Value;
        string level = Words.Level(now, upgrade.MaxLevel);
        // The order of the cases matters: a missing earlier upgrade is named first, then the pet,
        // and only an open row can be full or have a price.
        if (upgrade.OpensAfter is { } full) row.ShowClosed(level, Scene.Terms.Format("Upgrades/OpensWhenFull", Scene.Terms[full.TitleTerm]));
        else if (upgrade.AwaitsPet) row.ShowClosed(level, Scene.Terms["Upgrades/OpensWithPet"]);
        else if (upgrade.IsFull) row.Show(level, null, new Gain(upgrade.Effect(now)));
        else row.Show(level, (GoodsType.Gold, upgrade.GetPriceToPay(Batch)), new Gain(upgrade.Effect(now), upgrade.Effect(now + upgrade.Levels(Batch))));
    }
}
