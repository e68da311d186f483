namespace Tarnwick.Game.UI;

/// <summary>A few names to choose one of; the present one is marked.</summary>
public sealed class ChoiceGrid<T> : Column where T : class
{
    readonly Func<T, string> _term;
    readonly Action<T> _chosen;
    readonly Grid _tiles;

    /// <param name="term">The term of a choice's name.</param>
    public ChoiceGrid(int columns, Func<T, string> term, Action<T> chosen)
    {
        (_term, _chosen) = (term, chosen);
        Along = Align.Center;
        _tiles = Add(new Grid { Columns = columns, Gap = Style.Gap });
    }

    public void Show(IEnumerable<T> choices, float tileHeight, Func<T, bool> isPresent)
    {
        _tiles.DestroyKids();
        foreach (var choice in choices)
        {
            var tile = Buttons.Make(_term(choice), isPresent(choice) ? Style.Honey : Style.Sky, () => _chosen(choice), style: Style.HeadingLight);
            tile.Height = tileHeight;
            _tiles.Add(tile.Named(_term(choice)));
        }
    }
}
