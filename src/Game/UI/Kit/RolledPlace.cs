using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>What a roll can give, the best last. Not every table has a UC.</summary>
public enum RolledGrade { N, C, UC, R, SR, UR }

/// <summary>What a closed place waits for.</summary>
/// <param name="IsNext">It is the first of the closed ones.</param>
/// <param name="Picture">What is counted towards it; only wide places have room for that.</param>
public readonly record struct Opening(string Words, bool IsNext = false, string Picture = "", int Now = 0, int Goal = 0);

/// <summary>
/// A place whose value was rolled: the value in the colour of its grade, a lock to keep it, a flash when it is new, or what
/// opens it. Square with the value alone, or as wide as its list with the name of what is rolled.
/// </summary>
public sealed class RolledPlace : Button
{
    static readonly Surface Rest = Style.Well with { Radius = 18, Border = Style.PaperLine, BorderWidth = 2 };

    readonly bool _isWide;
    readonly Panel _chip;
    readonly Label _grade = new(Style.NoteLight with { Color = Style.White, OutlineWidth = 2.5f }, Align.Center)
    {
        Name = "grade",
        Plain = true,
        Pin = new(.5f, .5f),
    };
    readonly Label _value, _name = new(Style.HeadingText) { Name = "name", Grow = 1 };
    readonly IconView _picture, _lock;
    readonly Panel? _lockBox;
    readonly Node _rolled;
    readonly ClosedPlace _closed;
    readonly RollLight _light = new() { Fills = true };

    /// <param name="toggle">Keeps its value, or lets it go again.</param>
    public RolledPlace(Action toggle, bool isWide = false) : base(Rest, toggle)
    {
        _isWide = isWide;
        _chip = new Panel(Surface.None) { Content = [_grade] };
        _value = isWide
            ? new Label(Style.TitleLight, Align.End) { Name = "value", Plain = true }
            : new Label(Style.HeadingLight with { OutlineWidth = 3.5f }, Align.Center) { Name = "value", Plain = true };
        _picture = new IconView("", 46).Pinned(.5f, .5f);
        _lock = new IconView(Icon.Unlocked, isWide ? 42 : 30);
        if (isWide) _lockBox = new Panel(Surface.None) { Width = 58, Height = 58, Content = [_lock.Pinned(.5f, .5f)] };
        _rolled = Add(isWide ? WideFace() : SquareFace());
        _closed = Add(new ClosedPlace(isWide) { Fills = true });
        Add(_light);
        ShowClosed(default);
    }

    /// <summary>Nothing while it is closed or empty.</summary>
    public RolledGrade? Grade { get; private set => Show(ref field, value); }

    public bool IsLocked { get; private set; }

    /// <summary>Whether its value can be kept at all.</summary>
    public bool HasLock { set => _lock.Active = value; }

    /// <summary>What is rolled here, where that differs from place to place.</summary>
    public void Tell(string picture, string term) => (_picture.Picture, _name.Term) = (picture, term);

    public void Show(RolledGrade grade, string value, bool isLocked)
    {
        (Grade, IsLocked) = (grade, isLocked);
        _grade.Text = $"{grade}";
        _value.Text = value;
        _lock.Picture = IconPictures.Name(isLocked ? Icon.Lock : Icon.Unlocked);
        (_lock.Color, _lock.Alpha) = isLocked ? (default, 1) : (Style.Unseen, .42f);
        var look = RolledLook.Of(grade, _isWide);
        (Surface, _chip.Surface) = (look.Ground, look.Chip);
        if (_lockBox != null) _lockBox.Surface = isLocked ? RolledLook.Kept : RolledLook.Free;
        ChooseFace(_rolled);
    }

    public void ShowClosed(in Opening opening)
    {
        _closed.Show(opening);
        ShowRest();
    }

    /// <summary>It is open, but nothing has been rolled yet.</summary>
    public void ShowEmpty(string words)
    {
        _closed.ShowEmpty(words);
        ShowRest();
    }

    /// <summary>Its value was rolled just now.</summary>
    public void Flash() => _light.Play(Grade >= RolledGrade.R);

    protected override void Paint(SKCanvas canvas)
    {
        base.Paint(canvas);
        if (Grade is { } grade) RolledLook.PaintShine(canvas, Size, grade, _isWide);
    }

    void ShowRest()
    {
        (Grade, IsLocked, Surface) = (null, false, Rest);
        ChooseFace(_closed);
    }

    void ChooseFace(Node shown) => (_rolled.Active, _closed.Active) = (shown == _rolled, shown == _closed);

    Node SquareFace()
    {
        _chip.Pad = new(8, 0);
        _chip.Height = 26;
        return new Node { Fills = true, Content = [_chip.Placed(8, 8), _lock.Pinned(1, 0, -6, 6), _value.Pinned(.5f, 1, 0, -8)] };
    }

    Node WideFace() => new Row
    {
        Fills = true,
        Pad = new(14, 0, 12, 0),
        Gap = 16,
        Content = [_chip.Sized(60, 44), new Panel(RolledLook.Disc) { Width = 60, Height = 60, Content = [_picture] }, _name, _value, _lockBox],
    };
}
