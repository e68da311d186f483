namespace Tarnwick.Game;

/// <summary>The game's tables by file name. Each is read once, by the type that turns its rows into records.</summary>
public static class GameTable
{
    public static CsvTable Load(string name) => CsvTable.FromResource(typeof(GameTable).Assembly, $"Data/{name}");
}
