namespace Tarnwick.Game.UI;

/// <summary>A row of choices of which one is chosen: presets, pages, amounts, hours.</summary>
public sealed class PresetButtons : Panel
{
    const float Faint = .45f;

    static readonly Surface Chosen = Style.Button(Style.Sky, 12);

    readonly Button[] _buttons;
    readonly Action<int> _choose;

    public PresetButtons(IReadOnlyList<string> names, Action<int> choose, float each = 72)
        : this([.. names.Select(static name => new Label(name, Style.SoftText, Align.Center) { Pin = new(.5f, .5f) })], choose, each) { }

    /// <param name="choices">Any nodes; labels change their style with the mark.</param>
    public PresetButtons(IReadOnlyList<Node> choices, Action<int> choose, float each, float height = 46) : base(Style.Well)
    {
        _choose = choose;
        Height = height;
        _buttons = [.. choices.Select((choice, i) => new Button(Surface.None, () => Choose(i)) { Name = $"{i}", Width = each, Height = height - 8, Content = [choice] })];
        Add(new Row { Pad = new(4), Content = _buttons });
        Mark(0);
        RefreshedBy(ShowNow);
    }

    /// <summary>
    /// Where a choice asks first or may be refused: what is chosen now. The mark then follows this and not the press.
    /// </summary>
    public Func<int>? Now { get; init; }

    /// <summary>Why a choice can't be made yet; null when it can.</summary>
    public Func<int, string?>? ClosedBy { get; init; }

    public int Index { get; private set; }
    public int Count => _buttons.Length;

    public void Choose(int index)
    {
        if (ClosedBy?.Invoke(index) is { } why)
        {
            UI_Controller.Ins.ShowToast(why);
            return;
        }
        if (Now is null) Mark(index);
        _choose(index);
        ShowNow();
    }

    /// <summary>To be called when what is chosen or open has changed.</summary>
    public void ShowNow()
    {
        if (Now != null) Mark(Now());
        if (ClosedBy is null) return;
        for (int i = 0; i < _buttons.Length; i++) _buttons[i].Alpha = ClosedBy(i) is null ? 1 : Faint;
    }

    public void Mark(int index)
    {
        Index = index;
        for (int i = 0; i < _buttons.Length; i++)
        {
            _buttons[i].Surface = i == index ? Chosen : Surface.None;
            if (_buttons[i].Kids[0] is Label label) label.Style = i == index ? Style.BodyLight : Style.SoftText;
        }
    }
}
