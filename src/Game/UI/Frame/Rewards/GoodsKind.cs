using Tarnwick.Game.Data;

namespace Tarnwick.Game.UI;

/// <summary>How a kind of goods looks and what it is called. Name and Info are terms.</summary>
public sealed record GoodsKind(string Icon, SKColor Ground, string Name, string Info)
{
    static readonly Dictionary<GoodsType, GoodsKind[]> Kinds =
        GameTable.Open("goods.csv").Rows.ToDictionary(static row => row.Enum<GoodsType>("name"), Read);

    public static GoodsKind Of(GoodsType type)
    {
        var kinds = Kinds[type];
        return kinds[kinds.Length > 1 ? DB_PlayerGameData.Ins.currentEventRotationNum.Value % 2 : 0];
    }

    /// <summary>The goods of the exchange have two looks in turn.</summary>
    static GoodsKind[] Read(CsvRow row) =>
        [.. row.Text("icon").Split(';').Zip(row.Text("nameTerm").Split(';'), (icon, name) => new GoodsKind(icon, Grounds.Of(row.Text("ground")), name, row.Text("infoTerm")))];
}
