using System.Collections.Frozen;
using Tarnwick.Art.Hand;
using Piece = (string Name, int Rank, System.Action<Tarnwick.Art.Hand.Ink> Draw);

namespace Tarnwick.Art.Icons;

/// <summary>
/// Weapons and rings as they stand alone on a stage: the shapes of their icons, drawn with a fine pen and engraved, each
/// rank in its own way.
/// </summary>
public sealed class Showpieces : IPictureBook
{
    const string Mark = "Show.";
    const float Side = 84, Step = 7;

    static readonly FrozenDictionary<string, Picture> Pictures = Weapons.Bare.Concat(Rings.Bare)
        .Select(static piece => KeyValuePair.Create(Name(piece.Name), Picture.Around(Side, Side, canvas => Paint(canvas, piece))))
        .ToFrozenDictionary();

    /// <summary>Grain, hatching, leaves, waves, stars, scales, flames.</summary>
    static readonly string[] Engravings =
    [
        "M-4,-1 C-2,-3 2,1 4.5,-1 M-3,2.4 C-1,1.4 1,3.4 3,2.4",
        "M-3,3 L3,-3 M1,4 L4,1",
        "M-3.4,3 C-4,-2 0,-3.6 3.4,-3 C3.6,1 1,3.6 -3.4,3 L2,-1.6",
        "M-4.5,1 C-3,-3 0,-3 0,0 C0,3 3,3 4.5,-1",
        "M0,-3.4 L.8,-.8 L3.4,0 L.8,.8 L0,3.4 L-.8,.8 L-3.4,0 L-.8,-.8Z",
        "M-4.5,-2 C-4.5,3.4 4.5,3.4 4.5,-2 M0,2 L0,4.4",
        "M-3.6,3 C-5,-1 -1,-4.6 2,-2.4 C4.2,-.6 1.6,2.6 -.2,1 C-1,.2 0,-.8 .9,-.4",
    ];

    public IEnumerable<string> Names => Pictures.Keys;

    public Picture? Find(string name) => Pictures.GetValueOrDefault(name);

    /// <summary>The name of the large picture of a thing with this icon.</summary>
    public static string Name(string icon) => Mark + icon;

    static void Paint(SKCanvas canvas, Piece piece)
    {
        var pen = new Ink(canvas) { Line = 1.1f, Relief = 2.2f };
        if (Masterpieces.All.TryGetValue(piece.Name, out var draw) || RingMasterpieces.All.TryGetValue(piece.Name, out draw))
        {
            Fitting.Fill(pen, Side - 4, draw);
            return;
        }
        canvas.SaveLayer();
        piece.Draw(pen);
        Engrave(canvas, piece.Rank);
        canvas.Restore();
    }

    /// <summary>Covers what is painted, and only that: a dark line with a light one below it, as a graver leaves them.</summary>
    static void Engrave(SKCanvas canvas, int rank)
    {
        using var groove = Pen(Colors.Hex(0xC8A8C8), SKBlendMode.Modulate);
        using var edge = Pen(SKColors.White.WithAlpha(30), SKBlendMode.SrcATop);
        using var cut = SKPath.ParseSvgPathData(Engravings[rank]);
        int reach = (int)(Side / 2 / Step) + 3;
        for (int row = -reach; row <= reach; row++)
            for (int column = -reach; column <= reach; column++)
            {
                canvas.Save();
                canvas.RotateDegrees(45);
                canvas.Translate((column + row % 2 * .5f) * Step, row * Step * .8f);
                canvas.Scale(Step / 9);
                canvas.DrawPath(cut, groove);
                canvas.Translate(.5f, .6f);
                canvas.DrawPath(cut, edge);
                canvas.Restore();
            }
    }

    static SKPaint Pen(SKColor color, SKBlendMode mode) => new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = .55f, StrokeCap = SKStrokeCap.Round, Color = color, BlendMode = mode,
    };
}
