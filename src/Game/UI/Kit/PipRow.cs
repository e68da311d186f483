using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>So many of so many, a mark for each: keys, copies, tries, tasks done. What goes beyond is counted behind them.</summary>
public sealed class PipRow : Row
{
    static readonly Dots OnPaper = new(Dot(Style.Groove.Top), Dot(Style.Honey), Dot(Style.Mint));
    static readonly Dots Rimmed = new(Rim(Style.Plum), Rim(Style.StarLit), Rim(Style.Mint.Lit(.2f)));

    readonly string? _mark;
    readonly float _size;
    readonly Label _beyond = new(Style.BodyLight) { Name = "beyond", Plain = true, Active = false, Order = 1 };

    readonly record struct Dots(Surface Missing, Surface Some, Surface All);

    /// <summary>Dots with dark rims, which can be told on any colour.</summary>
    public bool IsOnColour { get; init; }

    /// <param name="mark">The picture of one. Without it they are dots, which turn green when all are lit.</param>
    public PipRow(string? mark = null, float size = float.NaN)
    {
        _mark = mark;
        _size = !float.IsNaN(size) ? size : mark is null ? 9 : 40;
        Gap = mark is null ? 5 : 0;
        Add(_beyond);
    }

    public PipRow(Icon mark, float size = float.NaN) : this(IconPictures.Name(mark), size) { }

    public PipRow Show(int lit, int of)
    {
        var dots = IsOnColour ? Rimmed : OnPaper;
        while (Kids.Count <= of) Add(MakePip());
        for (int i = 0; i < Kids.Count - 1; i++)
        {
            Kids[i].Active = i < of;
            if (Kids[i] is Panel dot) dot.Surface = i >= lit ? dots.Missing : lit >= of ? dots.All : dots.Some;
            else Darken((IconView)Kids[i], i >= lit);
        }
        _beyond.Active = lit > of;
        _beyond.Text = $"+{lit - of}";
        return this;
    }

    Node MakePip() => _mark is null ? new Panel(Surface.None).Sized(_size, _size) : new IconView(_mark, _size);

    static Surface Dot(SKColor color) => new(color, color, 20);

    static Surface Rim(SKColor color) => new(color, color, 20, Style.PlumDeep, 2);

    static void Darken(IconView picture, bool isMissing)
    {
        picture.Color = isMissing ? Style.Unseen : default;
        picture.Alpha = isMissing ? .5f : 1;
    }
}
