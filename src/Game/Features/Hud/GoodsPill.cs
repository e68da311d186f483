using System.Globalization;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>One kind of goods and how much the player has of it; it swells a little when more arrives.</summary>
public sealed class GoodsPill : Button
{
    /// <summary>From here on a number is written with a unit.</summary>
    const decimal WrittenOut = 10_000_000;

    readonly Func<decimal> _amount;
    readonly IconView _icon;
    readonly Label _label = new(Style.BodyLight, Align.End) { Name = "amount", Plain = true, Grow = 1 };
    decimal _shown = -1;

    public GoodsPill(Icon icon, Func<decimal> amount, Action clicked, Action? more = null) : base(Style.Pill, clicked)
    {
        _amount = amount;
        Height = 52;
        _icon = new IconView(icon, 42);
        Add(new Row
        {
            Fills = true,
            Pad = new(6, 4, 10, 4),
            Gap = Style.Tight,
            Content = [_icon, _label, more is null ? null : new Button(Style.Button(Style.Mint, 15) with { Lip = 0 }, more) { Name = "more", Width = 30, Height = 30, Content = [new PlusMark { Fills = true }] }],
        });
    }

    public static string Write(decimal amount) => amount < WrittenOut
        ? amount.ToString("N0", CultureInfo.InvariantCulture)
        : ToStringWithUnit.GetValueWithUnit((double)amount, 1);

    protected override void OnStart() => GlobalEventModule.AddEvent(DataChanged.OnLanguageChanged, ForgetAmount);

    protected override void OnFrame()
    {
        decimal amount = _amount();
        if (amount == _shown) return;
        if (amount > _shown && _shown >= 0) Swell();
        _shown = amount;
        _label.Text = Write(amount);
    }

    /// <summary>Its unit is a word.</summary>
    void ForgetAmount(object? _) => _shown = -1;

    void Swell()
    {
        if (_icon.ScaleX != 1) return;
        _icon.ScaleTo(1.18f, .08f).Then(() => _icon.ScaleTo(1, .14f));
    }
}
