namespace Tarnwick.Art.Tower;

/// <summary>
/// The soul tower's fog: its face in the land ("Fog/Great/Grins") and on the gauge ("Fog/Small/Grins"), its rows ("Fog/0/First",
/// "Fog/0/Next"), and the mist that it sends ahead over the road.
/// </summary>
public sealed class FogPictures : IPictureBook
{
    public const string Root = "Fog/";

    /// <summary>By mood.</summary>
    public static readonly string[] Great = Name("Great/"), Small = Name("Small/");

    /// <summary>How each row begins, and what repeats behind that.</summary>
    public static readonly (string First, string Next)[] Rows = [.. FogRow.All.Select(static (_, row) => Name(row))];

    public static readonly (string First, string Next) Mist = ($"{Root}Mist/First", $"{Root}Mist/Next");

    const float MistTop = 820, MistFoot = 920, Puff = FogRow.Period / 3;

    static readonly Dictionary<string, Picture> Pictures = MakeAll();

    public IEnumerable<string> Names => Pictures.Keys;

    public Picture? Find(string name) => Pictures.GetValueOrDefault(name);

    static string[] Name(string kind) => [.. Enum.GetNames<FogMood>().Select(mood => Root + kind + mood)];

    static (string First, string Next) Name(int row) => ($"{Root}{row}/First", $"{Root}{row}/Next");

    static Dictionary<string, Picture> MakeAll()
    {
        var all = new Dictionary<string, Picture>();
        foreach (var mood in Enum.GetValues<FogMood>())
        {
            all[Great[(int)mood]] = Picture.Around(400, 380, canvas => FogFaces.PaintGreat(canvas, mood));
            all[Small[(int)mood]] = Picture.Around(56, 54, canvas => FogFaces.PaintSmall(canvas, mood));
        }
        for (int row = 0; row < Rows.Length; row++) (all[Rows[row].First], all[Rows[row].Next]) = Cut(FogRow.All[row].Top, FogRow.All[row].Bottom, FogRow.All[row].Paint);
        (all[Mist.First], all[Mist.Next]) = Cut(MistTop, MistFoot, PaintMist);
        return all;
    }

    /// <summary>The second one begins at its own left end.</summary>
    static (Picture First, Picture Next) Cut(float top, float bottom, Action<SKCanvas> paint) => (
        new(new(-FogRow.Before, top, FogRow.Behind, bottom), SKPoint.Empty, paint),
        new(new(FogRow.Behind, top, FogRow.Behind + FogRow.Period, bottom), new(FogRow.Behind, 0), paint));

    static void PaintMist(SKCanvas canvas)
    {
        for (int i = 1; i < 9; i++) canvas.DrawOval(i * Puff, 862 + i % 3 * 12, 150, 26, Pens.Blur(Colors.Hex(0xB9A4FF, 80), 14));
    }
}
