using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>How many items one strike makes. What the anvil can't do yet has a lock.</summary>
sealed class AtOnceRow : Row
{
    const int Most = 10;

    readonly (Button Button, Label Number, IconView Lock)[] _counts;

    public AtOnceRow(Action changed)
    {
        Height = 44;
        Gap = 4;
        Items = Align.Stretch;
        _counts = [.. Enumerable.Range(1, Most).Select(items => Make(items, changed))];
        foreach (var (button, _, _) in _counts) Add(button);
    }

    public void Show(int chosen)
    {
        for (int i = 0; i < Most; i++)
        {
            var (button, number, closed) = _counts[i];
            bool isOpen = i < Anvil.MostAtOnce, isChosen = i + 1 == chosen;
            button.Surface = isChosen ? Style.Button(Style.Sky, 11) : isOpen ? Style.Card with { Radius = 11 } : Surface.None;
            number.Style = isChosen ? Style.BodyLight : Style.BodyText;
            (number.Active, closed.Active) = (isOpen, !isOpen);
        }
    }

    static (Button, Label, IconView) Make(int items, Action changed)
    {
        var number = Words.Plain($"{items}", Style.BodyText, Align.Center).Pinned(.5f, .5f);
        var closed = new IconView(Icon.Lock, 26).Pinned(.5f, .5f);
        var button = new Button(Surface.None, () => Take(items, changed)) { Name = $"{items} at once", Grow = 1, Content = [number, closed] };
        button.Tip = () => new Panel(Style.Bubble) { Pad = new(18, 10), Content = [Words.Term("Forge/AnvilLevel", Style.BodyText, Align.Start, Anvil.LevelFor(items))] };
        return (button, number, closed);
    }

    static void Take(int items, Action changed)
    {
        if (RandomEquipManager.instance.Wishes.TakeAtOnce(items)) changed();
    }
}
