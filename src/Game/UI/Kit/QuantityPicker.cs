namespace Tarnwick.Game.UI;

/// <summary>Chooses an amount by buttons or a slider, from 1 to what there is, and shows what it costs.</summary>
public sealed class QuantityPicker : Column
{
    readonly Label _amount = new(Style.TitleText, Align.Center) { Name = "amount", Plain = true, Grow = 1 };
    readonly Slider _slider;
    readonly int _most;
    readonly Action<int> _changed;

    public QuantityPicker(int most, Action<int> changed)
    {
        _most = Math.Max(1, most);
        _changed = changed;
        Gap = Style.Gap;
        _slider = new Slider(Looks.Slider, 0, value => Set(1 + (int)MathF.Round(value * (_most - 1)))) { Height = 34 };
        Add(new Row
        {
            Gap = Style.Gap,
            Height = Buttons.Height,
            Content = [Step("-10", -10), Step("-1", -1), _amount, Step("+1", 1), Step("+10", 10)],
        });
        Add(_slider);
        Amount = 1;
        _amount.Text = "1";
    }

    public int Amount { get; private set; }

    public void Set(int amount)
    {
        amount = Math.Clamp(amount, 1, _most);
        if (amount == Amount) return;
        Amount = amount;
        _amount.Text = Words.Whole(amount);
        _slider.Value = _most == 1 ? 1 : (amount - 1f) / (_most - 1);
        _changed(amount);
    }

    HoldableButton Step(string text, int by) => new(Style.Button(Style.Sky), () => Set(Amount + by))
    {
        Name = text,
        Width = 76,
        Height = 52,
        Content = [Words.Plain(text, Style.BodyLight, Align.Center).Pinned(.5f, .5f)],
    };
}
