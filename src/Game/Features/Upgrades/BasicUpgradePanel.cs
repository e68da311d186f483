using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>The row that buys one gold upgrade.</summary>
public sealed class BasicUpgradePanel : Node
{
    const int CloudSaveReason = 8;

    static readonly (Icon Icon, SKColor Color)[] Looks =
    [
        (Icon.Sword, Style.Coral), (Icon.Target, Style.Honey), (Icon.Slash, Style.Sky), (Icon.Bolt, Style.Violet), (Icon.Arrows, Style.Sky),
        (Icon.Reload, Style.Mint), (Icon.Bow, Style.Honey), (Icon.Boot, Style.Mint), (Icon.Axe, Style.Coral), (Icon.Meteor, Style.Violet),
    ];

    readonly GoldUpgradePanel _page;
    readonly UpgradeRow _row;
    readonly DelayedCloudSave _save;
    decimal _prevMoney = -1;
    string? _closedBy;

    public BasicUpgradePanel(GoldUpgradePanel page, GoldUpgrade upgrade)
    {
        _page = page;
        Rules = upgrade;
        _save = new(this, CloudSaveReason);
        Name = $"{upgrade.Type}";
        var (icon, color) = Looks[(int)upgrade.Type];
        _row = Add(new UpgradeRow(IconPictures.Name(icon), color, upgrade.TitleTerm, new PriceButton(IconPictures.Name(Icon.Gold), Upgrade)) { Fills = true });
        Height = UpgradeRow.RowHeight;
    }

    public GoldUpgrade Rules { get; }
    public HoldableButton Button => _row.Price.Button;

    /// <summary>Says why the row can't be used yet; nothing opens it.</summary>
    public string? ClosedBy
    {
        set
        {
            _closedBy = value;
            UpdateUI();
        }
    }

    public void Upgrade()
    {
        if (_closedBy != null || !Rules.Buy(_page.Batch)) return;
        _save.Ask();
        SoundManager.instance.Play("Sounds/SFX/Buff 3", useRewind: true);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        _page.UpdateUI();
    }

    public void UpdateUI()
    {
        int level = Rules.Level.Value;
        if (level > Rules.MaxLevel) Rules.Level.Value = level = Rules.MaxLevel;
        string shown = $"Lv. {level}/{Rules.MaxLevel}";
        if (_closedBy != null)
        {
            _row.ShowClosed(shown, _closedBy);
            return;
        }
        _row.ShowEffect(shown, Rules.Effect(level), Rules.IsFull ? null : Rules.Effect(level + Rules.Levels(_page.Batch)));
        if (Rules.IsFull) _row.Price.ShowFull();
        else ShowPrice(Rules.GetPriceToPay(_page.Batch));
    }

    protected override void OnShown() => UpdateUI();

    protected override void OnFixedStep()
    {
        decimal gold = DB_PlayerGameData.Ins.money.Value;
        if (gold == _prevMoney) return;
        _prevMoney = gold;
        UpdateUI();
    }

    void ShowPrice(decimal price)
    {
        bool payable = price <= DB_PlayerGameData.Ins.money.Value;
        _row.Price.ShowPrice(ToStringWithUnit.GetValueWithUnit((double)price, 1), payable);
        Button.Interactable = payable;
        if (!payable) Button.PointerUp();
    }
}
