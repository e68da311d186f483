/*
 * Lays out tiles that swap by dragging or by two calls of Choose: the first marks a tile, the
 * second clears the mark and swaps. The mark is kept in the tiles, where dragging sets it too.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Things to drag onto each other. Two numbers on the keyboard do the same.</summary>
sealed class SwapRow : Node
{
    static readonly Icon[] Things = [Icon.Apple, Icon.Honey, Icon.Feather, Icon.Potion, Icon.Egg];

    readonly SwapTile[] _tiles = [.. Things.Select(static (thing, i) => new SwapTile(i, Style.Grade(i + 1), IconPictures.Name(thing)))];

    public SwapRow() => Add(new Grid { LeastCellWidth = SwapTile.Side, CellHeight = SwapTile.Side, Gap = Style.Gap, Content = _tiles });

    public void Choose(int number)
    {
        // The number keys reach index 8, but the five tiles end at 4.
        if (number >= _tiles.Length) return;
        if (Array.Find(_tiles, static tile => tile.IsChosen) is not { } first)
        {
            _tiles[number].IsChosen = true;
            return;
        }
        first.IsChosen = false;
        first.Swap(_tiles[number]);
    }
}
