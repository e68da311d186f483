using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Two keys, what they change, and how much of it there is now.</summary>
sealed class KeyRow : Row
{
    readonly Label _value = new(Style.BodyText, Align.End) { Plain = true, Width = 84 };
    readonly Func<string> _now;

    public KeyRow(Key less, Key more, string term, Func<string> now)
    {
        _now = now;
        Gap = 8;
        Content = [new KeyCap(less), new KeyCap(more), Words.Term(term, Style.BodyText).Growing(), _value];
    }

    protected override void OnFrame() => _value.Text = _now();
}
