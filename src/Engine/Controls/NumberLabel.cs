namespace Tarnwick.Engine;

/// <summary>
/// A number or a time that changes all the time: it is set from characters, without making a text of them, and
/// without shaping. Only what the main typeface has can be written.
/// </summary>
public sealed class NumberLabel(TextStyle style, Align align = Align.Start, int most = 24) : Control, IColoured
{
    readonly char[] _characters = new char[most];
    readonly ushort[] _glyphs = new ushort[most];
    readonly float[] _places = new float[most];
    readonly SKTextBlobBuilder _builder = new();
    SKTextBlob? _blob;
    int _count;
    float _width;

    public SKColor Color { get; set => Show(ref field, value); } = style.Color;

    public ReadOnlySpan<char> Shown => _characters.AsSpan(0, _count);

    /// <summary>Cuts what is longer than it has room for.</summary>
    public void Write(ReadOnlySpan<char> text)
    {
        text = text[..Math.Min(text.Length, most)];
        if (text.SequenceEqual(Shown)) return;
        text.CopyTo(_characters);
        _count = text.Length;
        _blob?.Dispose();
        _blob = null;
        if (IsInScene) Set();
        Refresh();
    }

    protected override bool FadesItself => true;

    protected override void OnShown()
    {
        base.OnShown();
        if (_blob is null) Set();
    }

    protected override void OnDestroyed()
    {
        _blob?.Dispose();
        _blob = null;
    }

    protected override SKSize MeasureContent(SKSize room) => new(MathF.Ceiling(_width), style.Size * style.LineHeight);

    protected override SKRect Painted
    {
        get
        {
            float overhang = style.OutlineWidth * 2 + 1;
            return SKRect.Inflate(SKRect.Create(Left, 0, _width, Size.Height), overhang, overhang);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_blob != null) base.Draw(canvas);
    }

    protected override void Paint(SKCanvas canvas) =>
        style.Draw(canvas, _blob!, Left, Size.Height / 2 + style.Size * LineSetter.HalfCapital, Color);

    float Left => (Size.Width - _width) * align.Share();

    void Set()
    {
        var font = Faces.MainOf(Scene.Text.Language, style.Bold).At(style.Size);
        var glyphs = _glyphs.AsSpan(0, _count);
        var places = _places.AsSpan(0, _count);
        font.GetGlyphs(Shown, glyphs);
        font.GetGlyphWidths(glyphs, places, []);
        float x = 0;
        foreach (ref float place in places) (place, x) = (x, x + place);
        if (_count > 0)
        {
            _builder.AddHorizontalRun(glyphs, font, places, 0);
            _blob = _builder.Build();
        }
        if (MathF.Ceiling(x) != MathF.Ceiling(_width)) Relayout();
        _width = x;
    }
}
