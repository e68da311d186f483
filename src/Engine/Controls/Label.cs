namespace Tarnwick.Engine;

/// <summary>
/// Text of one look, with markup inside. It shrinks rather than leave its box, and is cut with dots only when it
/// would become too small to read.
/// </summary>
public sealed class Label : Control, IColoured
{
    static readonly Dictionary<string, string> NoParameters = [];

    readonly Action<SKCanvas, string, SKRect> _drawSprite;
    Dictionary<string, string> _parameters = NoParameters;
    TextLayout? _layout;
    string _text = "";
    string? _term;
    SKColor? _color;

    public Label(TextStyle style, Align align = Align.Start)
    {
        _drawSprite = DrawSprite;
        Style = style;
        Align = align;
    }

    public Label(string text, TextStyle style, Align align = Align.Start) : this(style, align) => Text = text;

    public TextStyle Style { get; set => Change(ref field, value); }
    public Align Align { get; }

    /// <summary>Breaks lines at the width there is.</summary>
    public bool Wraps { get; set => Change(ref field, value); }

    /// <summary>Shows markup as it is written: for names and words of players.</summary>
    public bool Plain { get; init; }

    public string Text
    {
        get => _text;
        set
        {
            _term = null;
            Change(ref _text, value);
        }
    }

    /// <summary>Shows the text of a term, in whatever language the game has.</summary>
    public string? Term { get => _term; set => ChangeTerm(ref _term, value); }

    /// <summary>What stands in the numbered places of the term's text.</summary>
    public object?[] Values { get; set => ChangeTerm(ref field, value); } = [];

    /// <summary>Sets what stands in a place with a name, such as "{level}".</summary>
    public void SetParameter(string name, string value)
    {
        _parameters = new(_parameters) { [name] = value };
        Retell();
    }

    /// <summary>That of its style until another one is set.</summary>
    public SKColor Color { get => _color ?? Style.Color; set => Show(ref _color, value); }

    /// <summary>Not all of the text is seen.</summary>
    public bool IsCut => Fitted.IsCut;

    /// <summary>What shows, as large as its box lets it be.</summary>
    internal TextLayout Fitted => _layout ??= Scene.Text.Fit(Shape, Size, Wraps);

    /// <summary>Where the text itself stands.</summary>
    public SKRect TextBox
    {
        get
        {
            var box = Fitted.BoxIn(Size.Width, Align);
            box.Offset(0, Top);
            return box;
        }
    }

    /// <summary>The language has changed.</summary>
    internal void Retell()
    {
        if (Term != null && IsInScene) _text = Scene.Terms.Format(Term, _parameters, Values);
        _layout = null;
        Relayout();
        Refresh();
    }

    protected override bool FadesItself => true;

    protected override void OnShown()
    {
        _layout = null;
        if (Term != null) Retell();
        base.OnShown();
    }

    protected override void OnResized()
    {
        _layout = null;
        base.OnResized();
    }

    protected override SKSize MeasureContent(SKSize room)
    {
        var layout = Scene.Text.LayOut(Shape with { Width = Wraps ? MathF.Ceiling(room.Width) : float.PositiveInfinity });
        // a broken word needs all the width, so as to shrink until it is whole
        return new(layout.IsBroken ? room.Width : Math.Min(MathF.Ceiling(layout.Width), room.Width), MathF.Ceiling(layout.Height));
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Text.Length == 0) return;
        if (Style.OutlineWidth == 0 || Fitted.HasSprites) Paint(canvas, Color.Faded(Alpha));
        else base.Draw(canvas);
    }

    TextShape Shape => new(Text, Style.Size, Style.Bold, Style.LineHeight, Even: Wraps && Align == Align.Center, Plain: Plain);

    float Top => (Size.Height - Fitted.Height) / 2;

    protected override SKRect Painted => SKRect.Inflate(TextBox, Style.OutlineWidth * 2 + 1, Style.OutlineWidth * 2 + 1);

    protected override void Paint(SKCanvas canvas) => Paint(canvas, Color);

    void Paint(SKCanvas canvas, SKColor color) => Fitted.Draw(canvas, 0, Top, Size.Width, Align, Style, color, _drawSprite);

    void DrawSprite(SKCanvas canvas, string name, SKRect box)
    {
        if (Scene.Pictures.Find(name) is not { } picture) return;
        float fit = box.Height / picture.Box.Height, density = Density * fit;
        if (Scene.Pictures.Get(name, density) is not { } image) return;
        canvas.Save();
        canvas.Translate(box.Left + (picture.Pivot.X - picture.Box.Left) * fit, box.Top + (picture.Pivot.Y - picture.Box.Top) * fit);
        canvas.Scale(fit);
        Blit.Draw(canvas, image, density, Alpha);
        canvas.Restore();
    }

    void ChangeTerm<T>(ref T place, T value)
    {
        place = value;
        Retell();
    }

    void Change<T>(ref T place, T value)
    {
        if (EqualityComparer<T>.Default.Equals(place, value)) return;
        place = value;
        _layout = null;
        Relayout();
        Refresh();
    }
}
