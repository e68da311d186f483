namespace Tarnwick.Game.UI;

/// <summary>How choices look: what they lie on, and each while it rests, is chosen or is closed.</summary>
public sealed record ChoiceLook(Surface Ground, Surface Rest, Surface Chosen, Surface? Closed = null)
{
    public static readonly ChoiceLook
        Well = new(Style.Well, Surface.None, Style.Button(Style.Sky, 12)),
        Cards = new(Surface.None, Style.Card with { Radius = 18, Lip = 5 }, Style.Button(Style.Sky, 18), Style.Well with { Radius = 18 });
}

/// <summary>A row of choices of which one is chosen: presets, pages, amounts, hours.</summary>
public sealed class PresetButtons : Panel
{
    const float Faint = .45f;

    readonly ChoiceLook _look;
    readonly Button[] _buttons;
    readonly Action<int> _choose;

    public PresetButtons(IReadOnlyList<string> names, Action<int> choose, float each = 72)
        : this([.. names.Select(static name => new Label(name, Style.SoftText, Align.Center) { Pin = new(.5f, .5f) })], choose, each) { }

    /// <summary>Cards with a content of their own, which share the width.</summary>
    public PresetButtons(IReadOnlyList<Node> cards, Action<int> choose, ChoiceLook look, float height) : base(look.Ground)
    {
        (_look, _choose) = (look, choose);
        Height = height;
        _buttons = [.. cards.Select((card, i) => new Button(_look.Rest, () => Choose(i)) { Name = $"{i}", Grow = 1, Content = [card] })];
        Add(new Row { Fills = true, Gap = 10, Items = Align.Stretch, Content = _buttons });
        RefreshedBy(ShowNow);
    }

    /// <param name="choices">Any nodes; labels change their style with the mark.</param>
    public PresetButtons(IReadOnlyList<Node> choices, Action<int> choose, float each, float height = 46) : base(ChoiceLook.Well.Ground)
    {
        (_look, _choose) = (ChoiceLook.Well, choose);
        Height = height;
        _buttons =
        [
            .. choices.Select((choice, i) =>
                new Button(Surface.None, () => Choose(i)) { Name = $"{i}", Width = each, Height = height - 8, Content = [choice] }),
        ];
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
        for (int i = 0; i < _buttons.Length; i++)
        {
            bool isOpen = ClosedBy(i) is null;
            if (_look.Closed is null) _buttons[i].Alpha = isOpen ? 1 : Faint;
            else if (!isOpen) _buttons[i].Surface = _look.Closed;
        }
    }

    public void Mark(int index)
    {
        Index = index;
        for (int i = 0; i < _buttons.Length; i++)
        {
            _buttons[i].Surface = i == index ? _look.Chosen : _look.Rest;
            if (_buttons[i].Kids[0] is Label label) label.Style = i == index ? Style.BodyLight : Style.SoftText;
        }
    }
}
