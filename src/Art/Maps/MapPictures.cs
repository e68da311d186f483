namespace Tarnwick.Art.Maps;

/// <summary>
/// The five maps of the exploration in layers: "map_2_ground", "map_2_things", and "map_2_clouds_5" over all that lies beyond the
/// sixth place.
/// </summary>
public sealed class MapPictures : IPictureBook
{
    /// <summary>How all their names begin.</summary>
    public const string Beginning = "map_";

    /// <summary>How large each layer is: there is sea beyond the map.</summary>
    public static readonly SKRect Box = SKRect.Inflate(new(0, 0, MapShape.Width, MapShape.Height), MapGround.Beyond, MapGround.Beyond);

    public IEnumerable<string> Names =>
        Enumerable.Range(0, MapShape.All.Length).SelectMany(static map => new[] { Ground(map), Things(map), Clouds(map, 0), Clouds(map, 5) });

    public static string Ground(int map) => $"{Beginning}{map}_ground";
    public static string Things(int map) => $"{Beginning}{map}_things";

    /// <param name="here">The last place that can be seen.</param>
    public static string Clouds(int map, int here) => $"{Beginning}{map}_clouds_{here}";

    /// <summary>What a map's layers have in common: it can show before them.</summary>
    public static SKColor Sea(int map) => Colors.Hex(MapLight.All[map].Sea);

    public Picture? Find(string name)
    {
        if (!name.StartsWith(Beginning, StringComparison.Ordinal) || name.Split('_') is not [_, var map, var layer, ..] parts) return null;
        var shape = MapShape.All[int.Parse(map, System.Globalization.CultureInfo.InvariantCulture)];
        return new(Box, new(Box.MidX, Box.MidY), layer switch
        {
            "ground" => new MapGround(shape).Paint,
            "things" => canvas => MapThings.Paint(shape, canvas),
            _ => canvas => MapClouds.Paint(shape, int.Parse(parts[3], System.Globalization.CultureInfo.InvariantCulture), canvas),
        });
    }
}
