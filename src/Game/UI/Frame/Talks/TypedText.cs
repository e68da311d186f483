using System.Globalization;

namespace Tarnwick.Game.UI;

/// <summary>Writes a text letter by letter into a label that already has room for all of it.</summary>
public sealed class TypedText : Node
{
    const float SecondsALetter = .028f;

    readonly Label _label;
    int[] _ends = [];
    string _text = "";
    float _time;
    int _written;

    public TypedText(TextStyle style) => _label = Add(new Label(style) { Name = "message", Wraps = true, Fills = true });

    public bool IsWriting => _written < _ends.Length;

    public void Show(string text, bool typed)
    {
        _text = text;
        _ends = typed ? [.. StringInfo.ParseCombiningCharacters(text).Skip(1), text.Length] : [];
        (_time, _written) = (0, 0);
        _label.Text = typed ? "" : text;
    }

    /// <summary>Shows the rest at once.</summary>
    public void SkipText()
    {
        _written = _ends.Length;
        _label.Text = _text;
    }

    protected override SKSize MeasureContent(SKSize room) => _label.Measure(room);

    protected override void OnFrame()
    {
        if (!IsWriting) return;
        _time += Scene.Clock.RealDelta;
        int due = Math.Min(_ends.Length, (int)(_time / SecondsALetter));
        if (due == _written) return;
        _written = due;
        _label.Text = due == _ends.Length ? _text : _text[.._ends[due - 1]];
    }
}
