using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Head and shoulders of a heroine, for tiles and cards.</summary>
public static class Portrait
{
    /// <summary>Fills the box; the caller clips it to the shape of its frame.</summary>
    public static void Draw(SKCanvas canvas, HeroineLook look, SKRect box)
    {
        var team = TeamPalette.For(look);
        var ink = new Ink(canvas) { Line = 4.5f, Relief = 7 };
        float scale = box.Width / 268;
        ink.At(box.MidX, box.Top + box.Height * .53f, 0, scale, () =>
        {
            Chibi.DrawBackOfHead(ink, look, team);
            ink.At(0, 228, 0, 1, () => Outfit.Draw(ink, look, team));
            Chibi.DrawFrontOfHead(ink, look, team);
        });
    }
}
