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
}
