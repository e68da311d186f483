namespace Tarnwick.Art.Tower;

/// <summary>
/// The soul tower's fog: its face in the land ("Fog/Great/Grins") and on the gauge ("Fog/Small/Grins"), its rows ("Fog/0/First",
/// "Fog/0/Next"), and the mist that it sends ahead over the road.
/// </summary>
public sealed class FogPictures : IPictureBook
{
    const string Root = "Fog/";

    /// <summary>Its faces, by mood.</summary>
    public static readonly string[] Great = Name("Great/"), Small = Name("Small/");

    /// <summary>How each row begins, and what repeats behind that.</summary>
    public static readonly (string First, string Next)[] Rows = [.. FogRow.All.Select(static (_, row) => Name(row))];

    public static readonly (string First, string Next) Mist = ($"{Root}Mist/First", $"{Root}Mist/Next");

    /// <summary>The dark that comes with it, from its edge on. It has the same colour from top to bottom.</summary>
    public const string Dusk = Root + "Dusk";

    public const float DuskBefore = 260, DuskBehind = 140, DuskHeight = 360;

    const float MistTop = 820, MistFoot = 920, Puff = FogRow.Period / 3;

    public static readonly SKColor Darkest = Colors.Hex(0x2A1B58, 190);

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
        foreach (var (names, row) in Rows.Zip(FogRow.All))
            (all[names.First], all[names.Next]) = Cut(row.Top, row.Bottom, row.Paint);
        (all[Mist.First], all[Mist.Next]) = Cut(MistTop, MistFoot, PaintMist);
        all[Dusk] = new(new(-DuskBefore, 0, DuskBehind, DuskHeight), SKPoint.Empty, PaintDusk);
        return all;
    }

    /// <summary>The second one begins at its own left end.</summary>
    static (Picture First, Picture Next) Cut(float top, float bottom, Action<SKCanvas> paint) => (
        new(new(-FogRow.Before, top, FogRow.Behind, bottom), SKPoint.Empty, paint),
        new(new(FogRow.Behind, top, FogRow.Behind + FogRow.Period, bottom), new(FogRow.Behind, 0), paint));

    static void PaintDusk(SKCanvas canvas)
    {
        using var shade = SKShader.CreateLinearGradient(new(-DuskBefore, 0), new(DuskBehind, 0), [Darkest.WithAlpha(0), Darkest], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade, IsDither = true };
        canvas.DrawPaint(paint);
    }

    static void PaintMist(SKCanvas canvas)
    {
        for (int i = 1; i < 9; i++) canvas.DrawOval(i * Puff, 862 + i % 3 * 12, 150, 26, Pens.Blur(Colors.Hex(0xB9A4FF, 80), 14));
    }
}
