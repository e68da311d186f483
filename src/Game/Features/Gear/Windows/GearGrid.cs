using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>All things of a kind: a column for each rank, so that merging leads downwards and then to the right.</summary>
sealed class GearGrid : Column
{
    const float Between = 8, Dots = 15;

    /// <summary>Below the copies of things that have no level.</summary>
    const float Foot = 9;

    readonly ItemTile[] _tiles;
    readonly PipRow[] _copies;

    /// <param name="clicked">Gets the number of the thing.</param>
    public GearGrid(GearKind kind, Action<int> clicked)
    {
        Kind = kind;
        Gap = Between;
        Keeps = true;
        int ranks = kind.Count / GearKind.ItemsPerRank;
        _copies = [.. Enumerable.Range(0, kind.Count).Select(_ => new PipRow(size: Dots) { IsOnColour = true, Pad = new(0, 0, 0, kind is HandGear ? 0 : Foot) })];
        _tiles = [.. Enumerable.Range(0, kind.Count).Select(item => MakeTile(item, clicked))];
        var heads = Enumerable.Range(0, ranks).Select(static rank => new Node { Grow = 1, Content = [new IconView($"{rank}a", 54).Pinned(.5f, .5f)] });
        Add(new Row { Height = 44, Gap = Between, Pad = new(10, 0), Content = heads });
        var rows = Enumerable.Range(0, GearKind.ItemsPerRank).Select(place => new Row
        {
            Grow = 1, Gap = Between, Items = Align.Stretch, Content = Enumerable.Range(0, ranks).Select(rank => _tiles[rank * GearKind.ItemsPerRank + place]),
        });
        Floor = Add(new Panel(Style.Well) { Grow = 1, Content = [new Column { Fills = true, Pad = new(10), Gap = Between, Content = rows }] });
    }

    public GearKind Kind { get; }

    /// <summary>What the tiles stand on; films can play over it.</summary>
    public Node Floor { get; }

    public Node TileOf(int item) => _tiles[item];

    /// <param name="tell">Writes what is special about the kind's things.</param>
    public void Show(int chosen, Action<ItemTile, int> tell)
    {
        for (int item = 0; item < _tiles.Length; item++)
        {
            _copies[item].Active = Kind is HandGear || Kind.Copies[item].Value > 0;
            _copies[item].Show(Math.Min(Kind.Copies[item].Value, GearKind.ToMerge), GearKind.ToMerge);
            _tiles[item].IsChosen = item == chosen;
            tell(_tiles[item], item);
        }
    }

    ItemTile MakeTile(int item, Action<int> clicked) => new(RankMarks.Color(GearKind.RankOf(item)), () => clicked(item), _copies[item])
    {
        Name = $"item{item}",
        Tip = () => new GearTip(Kind, item),
        Width = float.NaN,
        Height = float.NaN,
        Grow = 1,
    };
}
