using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>How much a button matters. A tall one has room for a second line, the large one is the deed that a window is for.</summary>
public enum ButtonForm { Plain, Tall, Large }

/// <summary>
/// A button that says what it does and, where it matters, what that costs or brings, a second line, and at its corner how
/// much waits.
/// </summary>
public class DeedButton : HoldableButton
{
    const float IconShare = 1.35f;

    static readonly Surface Chip = new(Style.Night, Style.Night, 14);

    readonly ButtonForm _form;
    readonly Row _first = new() { Gap = Style.Tight };
    readonly Badge _corner = new() { Active = false, Pin = new(1, 0, 14, -12) };
    GoodsLabel? _goods;
    Panel? _chip;

    public DeedButton(string term, SKColor color, Action? clicked, ButtonForm form = ButtonForm.Plain, Icon? icon = null, TextStyle? style = null)
        : base(Surface.None)
    {
        if (clicked != null) Clicked += clicked;
        _form = form;
        style ??= form switch { ButtonForm.Plain => Style.BodyLight, ButtonForm.Tall => Style.HeadingLight, _ => Style.TitleLight };
        Deed = new Label(style with { LineHeight = 1.15f }, Align.Center) { Term = term, Active = term != "" };
        Height = form switch { ButtonForm.Plain => Buttons.Height, ButtonForm.Tall => 76, _ => 92 };
        Pad = new(10, 4);
        Color = color;
        if (icon is { } shown) _first.Add(new IconView(shown, style.Size * IconShare));
        _first.Add(Deed);
        Lines.Add(_first);
        Add(Lines);
        Add(_corner);
    }

    /// <summary>All that it says, but for its corner.</summary>
    protected Column Lines { get; } = new() { Pin = new(.5f, .5f), Items = Align.Center, Gap = 2 };

    /// <summary>What it does.</summary>
    public Label Deed { get; }

    /// <summary>The line below, for other things than goods.</summary>
    public Label Second => field ??= Lines.Add(new Label(Style.BodyLight with { LineHeight = 1.1f }, Align.Center) { Name = "second" });

    /// <summary>What it costs or brings: beside the words, or below them where there is room.</summary>
    public GoodsAmount? Goods
    {
        set
        {
            if (_goods is null) AddGoods();
            _goods!.Amount = value;
            _chip!.Active = value != null;
        }
    }

    /// <summary>How the number of its goods is written.</summary>
    public Func<GoodsAmount, string> Writes { get; init; } = GoodsLabel.Write;

    /// <summary>How much waits there: a number or a mark; nothing hides it.</summary>
    public string Corner
    {
        set
        {
            _corner.Active = value != "";
            _corner.Text = value;
        }
    }

    public SKColor Color
    {
        get;
        set
        {
            field = value;
            Surface = _form == ButtonForm.Large ? Style.GreatButton(value) : Style.Button(value);
            IdleSurface = Style.Button(Style.Idle);
            if (_chip != null) _chip.Surface = ChipFor(value);
        }
    }

    void AddGoods()
    {
        _goods = new GoodsLabel(null, 28, Style.BodyLight) { Writes = Writes };
        _chip = new Panel(ChipFor(Color)) { Height = 30, Pad = new(8, 0, 10, 0), Content = [_goods] };
        if (_form == ButtonForm.Plain) _first.Add(_chip);
        else Lines.Add(_chip);
    }

    /// <summary>Coins and stars would melt into honey.</summary>
    static Surface ChipFor(SKColor color) => color == Style.Honey ? Chip : Surface.None;
}
