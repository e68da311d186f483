using System.Collections.Concurrent;
using SkiaSharp.HarfBuzz;
using HB = HarfBuzzSharp;

namespace Tarnwick.Engine;

/// <summary>A typeface of this machine with what shapes its text. It never changes, so that all games share it.</summary>
sealed class Face
{
    /// <summary>Shaping is done once for all sizes, in fine steps of an em.</summary>
    const int StepsPerEm = 1 << 14;

    const float MeasuringSize = 32;

    readonly SKTypeface _typeface;
    readonly bool _thickens;
    readonly ConcurrentDictionary<(float Size, bool Italic), SKFont> _fonts = [];
    readonly Lazy<HB.Font> _shaper;

    public Face(SKTypeface typeface, bool thickens)
    {
        _typeface = typeface;
        _thickens = thickens;
        _shaper = new(MakeShaper);
    }

    public bool Has(int rune) => At(MeasuringSize).ContainsGlyph(rune);

    public SKFont At(float size, bool italic = false) => _fonts.GetOrAdd((size, italic), MakeFont);

    /// <summary>Shapes what the buffer holds; multiply its positions by what this returns for one em.</summary>
    public float Shape(HB.Buffer buffer)
    {
        _shaper.Value.Shape(buffer);
        return 1f / StepsPerEm;
    }

    SKFont MakeFont((float Size, bool Italic) kind) => new(_typeface, kind.Size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
        Embolden = _thickens,
        SkewX = kind.Italic ? -.2f : 0,
    };

    HB.Font MakeShaper()
    {
        // where the machine has none, Skia hands out one without letters
        var letters = _typeface.OpenStream(out int index) ?? throw new NoTypefaceException();
        using var blob = letters.ToHarfBuzzBlob();
        using var face = new HB.Face(blob, index);
        face.MakeImmutable();
        var font = new HB.Font(face);
        font.SetScale(StepsPerEm, StepsPerEm);
        font.SetFunctionsOpenType();
        return font;
    }
}

/// <summary>The machine has no typeface at all.</summary>
public sealed class NoTypefaceException() : Exception("The machine has no typeface.");
