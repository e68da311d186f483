using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>
/// The light from behind her, in the colour of her place, and the shade in which her feet stand: one pass over the
/// finished pixels of a layer, so that arms stand out from the body and she from whatever is behind her.
/// </summary>
sealed class SecondLight(HeroineLook look) : IDisposable
{
    /// <summary>How wide the light is, and how far inside the edge: the dark outline stays.</summary>
    const float Width = 7.5f, Inside = 2.9f;

    const float Knees = -500, DeepestShade = .34f;

    readonly Sheet _sheet = new();
    readonly SKColor _colour = Colour(look.Team);
    readonly int _strength = look.Rank switch { Rank.C => 90, Rank.R => 130, Rank.SR => 165, _ => 200 };

    static SKColor Colour(Team team) => team switch
    {
        Team.Empire => Colors.Hex(0xFFD98A),
        Team.East => Colors.Hex(0xFFC2DA),
        Team.Forest => Colors.Hex(0xE6FFA0),
        Team.South => Colors.Hex(0x9CFFF0),
        Team.Mercenary => Colors.Hex(0xFFB86A),
        _ => Colors.Hex(0xB8A4FF),
    };

    public void Around(SKCanvas canvas, SKRect box, Action<Ink> draw)
    {
        _sheet.Take(canvas, box, draw);
        if (_sheet.Filled.IsEmpty) return;
        float scale = MathF.Abs(canvas.TotalMatrix.ScaleX);
        Shade(_sheet.Down(canvas, Knees), _sheet.Down(canvas, 0));
        Shine(Inside * scale, (Inside + Width) * scale);
        _sheet.Give(canvas);
    }

    public void Dispose() => _sheet.Dispose();

    /// <summary>The lower, the deeper: towards violet, as every shadow in the game.</summary>
    unsafe void Shade(float from, float to)
    {
        var filled = _sheet.Filled;
        for (int y = Math.Max(filled.Top, (int)from); y < filled.Bottom; y++)
        {
            float amount = Math.Min(1, (y - from) / (to - from)) * DeepestShade;
            int red = (int)(256 - 256 * .40f * amount), green = (int)(256 - 256 * .70f * amount), blue = (int)(256 - 256 * .44f * amount);
            byte* here = (byte*)_sheet.At(filled.Left, y);
            for (int x = filled.Left; x < filled.Right; x++, here += 4)
            {
                here[0] = (byte)(here[0] * blue >> 8);
                here[1] = (byte)(here[1] * green >> 8);
                here[2] = (byte)(here[2] * red >> 8);
            }
        }
    }

    /// <summary>What has nothing at its upper right, but still her own outline, catches the light.</summary>
    unsafe void Shine(float outline, float reach)
    {
        const float Slope = .55f;
        var filled = _sheet.Filled;
        int nearX = Math.Max(1, (int)MathF.Round(outline)), nearY = (int)MathF.Round(outline * Slope);
        int farX = Math.Max(nearX + 1, (int)MathF.Round(reach)), farY = (int)MathF.Round(reach * Slope);
        int toNear = nearX * 4 - nearY * _sheet.RowBytes, toFar = farX * 4 - farY * _sheet.RowBytes;
        int right = Math.Min(filled.Right, _sheet.Width - farX);
        for (int y = filled.Bottom - 1; y >= Math.Max(filled.Top, farY); y--)
        {
            byte* here = (byte*)_sheet.At(filled.Left, y);
            for (int x = filled.Left; x < right; x++, here += 4)
            {
                int edge = here[toNear + 3] - here[toFar + 3];
                if (edge > 0) Brighten(here, edge * _strength / 255);
            }
        }
    }

    unsafe void Brighten(byte* pixel, int amount)
    {
        int alpha = pixel[3];
        pixel[0] += (byte)((alpha - pixel[0]) * _colour.Blue / 255 * amount / 255);
        pixel[1] += (byte)((alpha - pixel[1]) * _colour.Green / 255 * amount / 255);
        pixel[2] += (byte)((alpha - pixel[2]) * _colour.Red / 255 * amount / 255);
    }
}
