namespace Tarnwick.Game.UI;

/// <summary>A row of choices of which one is chosen: presets, pages, amounts.</summary>
public sealed class PresetButtons : Panel
{
    static readonly Surface Chosen = Style.Button(Style.Sky, 12);

    readonly Button[] _buttons;
    readonly Label[] _labels;
    readonly Action<int> _choose;

    public PresetButtons(IReadOnlyList<string> names, Action<int> choose, int chosen = 0, float each = 72) : base(Style.Well)
    {
        _choose = choose;
        Height = 46;
        _labels = [.. names.Select(static name => new Label(name, Style.SoftText, Align.Center) { Pin = new(.5f, .5f) })];
        _buttons = [.. _labels.Select((label, i) => new Button(Surface.None, () => Choose(i)) { Name = $"{i}", Width = each, Height = 38, Content = [label] })];
        Add(new Row { Pad = new(4), Content = _buttons });
        Mark(chosen);
    }

    public int Index { get; private set; }
    public int Count => _buttons.Length;

    public void Choose(int index)
    {
        Mark(index);
        _choose(index);
    }

    public void Mark(int index)
    {
        Index = index;
        for (int i = 0; i < _buttons.Length; i++)
        {
            _buttons[i].Surface = i == index ? Chosen : Surface.None;
            _labels[i].Style = i == index ? Style.BodyLight : Style.SoftText;
        }
    }
}
