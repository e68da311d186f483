namespace Tarnwick.Engine;

/// <summary>How a text field looks, without and with the cursor in it.</summary>
public sealed record InputLook(Surface Resting, Surface Focused, TextStyle Text, TextStyle Hint, SKColor Caret, SKColor Selection);

/// <summary>
/// One line to write in. What an input method has not finished shows underlined where it will stand.
/// </summary>
public sealed class InputField : Control
{
    const float Side = 14, CaretWidth = 2.5f, DoubleClickReach = 6;
    const double BlinkSeconds = .53, DoubleClickSeconds = .35;

    readonly InputLook _look;
    readonly TextEditing _editing;
    string _composing = "", _hint = "";
    float _shift, _pressedX;
    double _caretSince, _pressedAt = double.MinValue;
    bool _caretShows;

    /// <param name="most">Characters that it takes.</param>
    public InputField(InputLook look, int most = 20)
    {
        _look = look;
        _editing = new(most);
        Solid = true;
        Height = 48;
    }

    /// <summary>Raised at each change by the player.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised by the Enter key.</summary>
    public event Action<string>? Entered;

    public string Text
    {
        get => _editing.Text;
        set
        {
            _editing.Set(value);
            _shift = 0;
            if (IsFocused) KeepCaretInView();
            Refresh();
        }
    }

    /// <summary>Stands there while it is empty.</summary>
    public string Hint { get => _hint; set => Show(ref _hint, value); }

    /// <summary>Cleans what is typed or pasted before it is taken.</summary>
    public Func<string, string> Filter { get; init; } = static text => text;

    public bool IsFocused => IsLive && Scene.Input.Focus == this;

    protected internal override bool TakesFocus => true;

    protected internal override void OnFocused(bool on)
    {
        if (!on && _composing != "") Write(_composing);
        if (!on) _editing.MoveTo(_editing.Caret);
        ShowCaret();
    }

    protected internal override void OnText(string text) => Write(text);

    protected internal override void OnComposing(string unfinished)
    {
        if (unfinished != "" && _editing.HasSelection) _editing.RemoveSelection();
        _composing = unfinished;
        ShowCaret();
    }

    protected internal override void OnPressed(SKPoint at)
    {
        double now = Scene.Clock.RealTime;
        _editing.MoveTo(IndexAt(at.X));
        if (now - _pressedAt < DoubleClickSeconds && Math.Abs(at.X - _pressedX) < DoubleClickReach) _editing.SelectWord();
        (_pressedAt, _pressedX) = (now, at.X);
        ShowCaret();
    }

    protected internal override bool Drags(SKPoint way) => true;

    protected internal override void OnDragged(SKPoint at, SKPoint way)
    {
        _editing.MoveTo(IndexAt(at.X), select: true);
        ShowCaret();
    }

    /// <summary>Takes all keys that write or move, so that they don't reach the game.</summary>
    protected internal override bool OnKey(KeyPress key)
    {
        if (key.Key is Key.Tab or Key.F1 or Key.F11 or Key.PageUp or Key.PageDown) return false;
        if (_composing != "") return true;
        if (key.Key == Key.Enter) Entered?.Invoke(Text);
        else if (key.Key == Key.Escape) Scene.Input.SetFocus(null);
        else if (key.Command && TakeCommand(key.Key)) { }
        else
        {
            string before = Text;
            _editing.Take(key);
            TellIfChanged(before);
        }
        if (IsLive) ShowCaret();
        return true;
    }

    protected override void OnResized()
    {
        base.OnResized();
        KeepCaretInView();
    }

    protected internal override void OnFrame()
    {
        bool shows = IsFocused && (Scene.Clock.RealTime - _caretSince) % (2 * BlinkSeconds) < BlinkSeconds;
        Show(ref _caretShows, shows);
    }

    bool TakeCommand(Key key)
    {
        switch (key)
        {
            case Key.A: _editing.SelectAll(); return true;
            case Key.C: Copy(); return true;
            case Key.X: Cut(); return true;
            case Key.V: Write(Scene.Input.ReadClipboard()); return true;
            default: return false;
        }
    }

    void Copy()
    {
        if (_editing.HasSelection) Scene.Input.WriteClipboard(_editing.Selected);
    }

    void Cut()
    {
        string before = Text;
        Copy();
        _editing.RemoveSelection();
        TellIfChanged(before);
    }

    void Write(string text)
    {
        string before = Text;
        _composing = "";
        _editing.Insert(Filter(text));
        TellIfChanged(before);
        ShowCaret();
    }

    void TellIfChanged(string before)
    {
        if (Text != before) Changed?.Invoke(Text);
    }

    void ShowCaret()
    {
        if (!IsInScene) return;
        _caretSince = Scene.Clock.RealTime;
        KeepCaretInView();
        Refresh();
    }

    void KeepCaretInView()
    {
        float room = Math.Max(0, Size.Width - 2 * Side), caret = XOf(_editing.Caret) + WidthOf(_composing);
        _shift = Math.Clamp(_shift, caret - room, caret);
        _shift = Math.Clamp(_shift, 0, Math.Max(0, WidthOf(Shown) - room));
    }

    string Shown => Text.Insert(_editing.Caret, _composing);

    float WidthOf(string text) => text == "" ? 0 : Scene.Text.WidthOf(text, _look.Text);

    /// <summary>How far it is from the start of the text; a trailing space counts.</summary>
    float XOf(int index) => WidthOf(Text[..index]);

    /// <summary>The gap between characters that is nearest.</summary>
    int IndexAt(float x)
    {
        x += _shift - Side;
        int here = 0;
        foreach (int next in _editing.Steps())
        {
            if (x < (XOf(here) + XOf(next)) / 2) return here;
            here = next;
        }
        return Text.Length;
    }

    protected override void Paint(SKCanvas canvas)
    {
        (IsFocused ? _look.Focused : _look.Resting).Paint(canvas, Bounds);
        canvas.Save();
        canvas.ClipRect(SKRect.Inflate(Bounds, -Side + CaretWidth, 0));
        canvas.Translate(Side - _shift, 0);
        if (Shown == "") PaintLine(canvas, Hint, _look.Hint);
        else PaintText(canvas);
        if (_caretShows) PaintBlock(canvas, XOf(_editing.Caret) + WidthOf(_composing), CaretWidth, _look.Caret);
        canvas.Restore();
    }

    void PaintText(SKCanvas canvas)
    {
        float start = XOf(_editing.SelectionStart);
        if (_editing.HasSelection) PaintBlock(canvas, start, XOf(_editing.SelectionEnd) - start, _look.Selection);
        PaintLine(canvas, Shown, _look.Text);
        if (_composing == "") return;
        float below = (Size.Height + _look.Text.Size * 1.25f) / 2;
        canvas.DrawRect(SKRect.Create(start, below - 2, WidthOf(_composing), 2), Pens.Fill(_look.Caret));
    }

    void PaintBlock(SKCanvas canvas, float x, float width, SKColor color)
    {
        float height = _look.Text.Size * 1.3f;
        canvas.DrawRect(SKRect.Create(x, (Size.Height - height) / 2, width, height), Pens.Fill(color));
    }

    void PaintLine(SKCanvas canvas, string text, TextStyle style)
    {
        var layout = Scene.Text.LayOut(new(text, style.Size, style.Bold, Plain: true));
        layout.Draw(canvas, 0, (Size.Height - layout.Height) / 2, layout.Width, Align.Start, style, style.Color);
    }
}
