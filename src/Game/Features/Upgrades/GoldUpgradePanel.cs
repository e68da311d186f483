using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The ten gold upgrades and how many levels one press buys.</summary>
public sealed class GoldUpgradePanel : Node
{
    static readonly int[] Batches = [1, 10, 100];

    readonly BasicUpgradePanel[] _rows;

    public GoldUpgradePanel()
    {
        _rows = [.. GoldUpgrade.All.Select(upgrade => new BasicUpgradePanel(this, upgrade))];
        BatchChoice = new PresetButtons([.. Batches.Select(static batch => $"x{batch}")], i => ChangeGoldUpIndex(Batches[i]));
        Fills = true;
        Add(new ScrollView(new Column { Gap = Style.RowGap, Content = _rows }) { Fills = true });
    }

    /// <summary>Stands in the title bar of the window.</summary>
    public PresetButtons BatchChoice { get; }

    public int Batch { get; private set; } = 1;

    public void ChangeGoldUpIndex(int batch)
    {
        Batch = batch;
        UpdateUI();
    }

    public void UpdateUI()
    {
        foreach (var row in _rows) row.UpdateUI();
    }

    protected override void OnShown() => CloseLateRows();

    void CloseLateRows()
    {
        var player = DB_PlayerGameData.Ins;
        var second = GoldUpgrade.All[(int)BasicUpgradeTypes.DamageLevel2];
        RowOf(BasicUpgradeTypes.DamageLevel2).ClosedBy = GoldUpgrade.All[0].IsFull ? null : Why(BasicUpgradeTypes.DamageLevel);
        RowOf(BasicUpgradeTypes.DamageLevel3).ClosedBy = player.petGoldDmg3Open.Value != 0 && second.IsFull ? null : Why(BasicUpgradeTypes.DamageLevel2);
    }

    BasicUpgradePanel RowOf(BasicUpgradeTypes type) => _rows[(int)type];

    string Why(BasicUpgradeTypes full) => Scene.Terms.Format("Upgrades/OpensWhenFull", Scene.Terms[GoldUpgrade.All[(int)full].TitleTerm]);
}
