namespace Tarnwick.Art.Backdrops;

/// <summary>
/// The backdrops by their number: 0 to 90 the worlds (thirteen lands at seven hours), then the side modes, the daily
/// areas and the raids. Their tiles are found by name as well: "backdrop/12/near".
/// </summary>
public sealed class BackdropPictures : IPictureBook
{
    const string Root = "backdrop/";

    static readonly int Worlds = Lands.All.Length * Hour.All.Length;

    public static int Count => Worlds + Arenas.All.Length;

    public IEnumerable<string> Names => Enumerable.Range(0, Count).SelectMany(index => Backdrop(index).Layers.Select(layer => layer.Name));

    /// <summary>Cheap: nothing is painted yet.</summary>
    /// <param name="hour">Another hour than its own; its tiles have the same names then.</param>
    public static Backdrop Backdrop(int index, int? hour = null)
    {
        bool isWorld = index < Worlds;
        int turn = isWorld ? index / Lands.All.Length : 0;
        var land = isWorld ? Lands.All[index % Lands.All.Length] : Arenas.All[index - Worlds];
        return new LayerPainter(land, Hour.All[hour ?? turn], index, turn).Make();
    }

    public Picture? Find(string name)
    {
        if (!name.StartsWith(Root, StringComparison.Ordinal)) return null;
        string[] steps = name[Root.Length..].Split('/');
        if (!int.TryParse(steps[0], out int index) || index < 0 || index >= Count) return null;
        return Backdrop(index).Layers.FirstOrDefault(layer => layer.Name == name)?.Tile;
    }
}
