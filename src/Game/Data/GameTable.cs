namespace Tarnwick.Game.Data;

/// <summary>The game's own tables, which are built into it.</summary>
public static class GameTable
{
    public static CsvTable Open(string file) => CsvTable.FromResource(typeof(GameTable).Assembly, $"Data/{file}");
}
