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
        RowOf(BasicUpgradeTypes.DamageLevel2).ClosedBy = GoldUpgrade.All[0].IsFull ? null : Why(BasicUpgradeTypes.DamageLevel);
        foreach (var row in _rows) row.UpdateUI();
    }

    /// <summary>The last row is judged only now, the one before it with every purchase.</summary>
    protected override void OnShown()
    {
        bool opens = DB_PlayerGameData.Ins.petGoldDmg3Open.Value != 0 && GoldUpgrade.All[(int)BasicUpgradeTypes.DamageLevel2].IsFull;
        RowOf(BasicUpgradeTypes.DamageLevel3).ClosedBy = opens ? null : Why(BasicUpgradeTypes.DamageLevel2);
        UpdateUI();
    }

    BasicUpgradePanel RowOf(BasicUpgradeTypes type) => _rows[(int)type];

    string Why(BasicUpgradeTypes full) => Scene.Terms.Format("Upgrades/OpensWhenFull", Scene.Terms[GoldUpgrade.All[(int)full].TitleTerm]);
}
