namespace Tarnwick.Game.UI;

/// <summary>Several goods with their amounts, side by side: what something holds, brings or costs.</summary>
public sealed class GoodsList : Node
{
    readonly float _size;
    readonly int _columns;
    readonly TextStyle? _style;

    /// <param name="size">Of the pictures; the numbers follow.</param>
    /// <param name="columns">Equal columns that take the whole width; 0 is one line, no longer than it must be.</param>
    /// <param name="style">Of the numbers; dark for paper if none is given.</param>
    public GoodsList(IEnumerable<GoodsAmount>? goods = null, float size = 36, int columns = 0, TextStyle? style = null)
    {
        (_size, _columns, _style) = (size, columns, style);
        Show(goods ?? []);
    }

    public void Show(IEnumerable<GoodsAmount> goods)
    {
        DestroyKids();
        var labels = goods.Select(amount => new GoodsLabel(amount, _size, _style));
        Add<Node>(_columns == 0
            ? new Row { Gap = _size * .4f, Content = labels }
            : new Grid { Columns = _columns, CellHeight = _size, Gap = Style.Tight, Content = labels });
    }
}
