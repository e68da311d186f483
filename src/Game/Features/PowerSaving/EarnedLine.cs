using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.PowerSaving;

/// <summary>One kind of goods and how much of it has come in.</summary>
sealed class EarnedLine : Panel
{
    readonly Func<decimal> _amount;
    readonly IconView _icon;
    readonly Label _label = new(Style.HeadingLight, Align.End) { Name = "amount", Plain = true, Grow = 1 };

    public EarnedLine(string picture, Func<decimal> amount) : base(Style.Pill)
    {
        _amount = amount;
        _icon = new IconView(picture, 48);
        Add(new Row { Fills = true, Pad = new(12, 4, 22, 4), Gap = Style.Gap, Content = [_icon, _label] });
        this.Follows([DataChanged.OnGoodsChanged, DataChanged.OnEssenceChanged], ShowAmount);
    }

    public string Picture { set => _icon.Picture = value; }

    void ShowAmount() => _label.Text = ToStringWithUnit.GetValueWithUnit((double)_amount(), 1);
}
