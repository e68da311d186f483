namespace Tarnwick.Game.UI;

/// <summary>Received things, four a row. Fewer stand in the middle; they have their places before all have come.</summary>
public sealed class RewardGrid : Node
{
    public const int ARow = 4;
    public const float Gap = 14;

    /// <summary>How many there will be.</summary>
    public int Expected { get; set; }

    public int Rows => (Math.Max(1, Expected) + ARow - 1) / ARow;

    public static float HeightOf(int rows) => rows * (EarnItemPanel.TileHeight + Gap) - Gap;

    protected override SKSize MeasureContent(SKSize room) => new(room.Width, HeightOf(Rows));

    protected override void LayOut(SKRect room)
    {
        for (int i = 0; i < Kids.Count; i++)
        {
            int inRow = Rows == 1 ? Expected : ARow;
            float width = inRow * (EarnItemPanel.TileWidth + Gap) - Gap;
            float x = room.MidX - width / 2 + i % ARow * (EarnItemPanel.TileWidth + Gap);
            Kids[i].Arrange(x, room.Top + i / ARow * (EarnItemPanel.TileHeight + Gap), EarnItemPanel.TileWidth, EarnItemPanel.TileHeight);
        }
    }
}
