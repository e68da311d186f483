/*
 * Offers a grid of choices and closes once one is taken. PopupStart makes a tile for each of
 * Choices, and a click on it goes through Take to Choose and then to Leave. Derived classes supply
 * the choices, their terms and the effect of choosing.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Lets the player choose one of a few names; the present one is marked.</summary>
public abstract class ChoicePopup<T>(string title, WindowKind kind, int columns) : PopupObjectParentStartScene(kind) where T : class
{
    readonly Grid _choices = new() { Columns = columns, Gap = Style.Gap };

    public override void PopupStart(object? arguments, Action? confirm, Action? decline)
    {
        base.PopupStart(arguments, confirm, decline);
        // One window object serves all openings, so the old tiles must go first, or a second
        // opening would show each choice twice.
        _choices.DestroyKids();
        foreach (var choice in Choices) _choices.Add(Tile(choice));
    }

    protected abstract float TileHeight { get; }
    protected abstract IEnumerable<T> Choices { get; }
    protected abstract bool IsChosen(T choice);
    protected abstract string Term(T choice);
    protected abstract void Choose(T choice);

    protected override Node Build() => new WindowFrame(title, new Column { Along = Align.Center, Content = [_choices] }, Leave);

    Button Tile(T choice)
    {
        var tile = Buttons.Make(Term(choice), IsChosen(choice) ? Style.Honey : Style.Sky, () => Take(choice), style: Style.HeadingLight).Named(Term(choice));
        tile.Height = TileHeight;
        return tile;
    }

    void Take(T choice)
    {
        Choose(choice);
        Leave();
    }
}
