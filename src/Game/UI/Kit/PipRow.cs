using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>So many of so many, a mark for each: keys, copies, tries, tasks done. What goes beyond is counted behind them.</summary>
public sealed class PipRow : Row
{
    static readonly Surface Missing = Dot(Style.Groove.Top), Some = Dot(Style.Honey), All = Dot(Style.Mint);

    readonly string? _mark;
    readonly float _size;
    readonly Label _beyond = new(Style.BodyLight) { Name = "beyond", Plain = true, Active = false, Order = 1 };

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
        while (Kids.Count <= of) Add(MakePip());
        for (int i = 0; i < Kids.Count - 1; i++)
        {
            Kids[i].Active = i < of;
            if (Kids[i] is Panel dot) dot.Surface = i >= lit ? Missing : lit >= of ? All : Some;
            else Darken((IconView)Kids[i], i >= lit);
        }
        _beyond.Active = lit > of;
        _beyond.Text = $"+{lit - of}";
        return this;
    }

    static Surface Dot(SKColor color) => new(color, color, 20);

    static void Darken(IconView picture, bool isMissing)
    {
        picture.Color = isMissing ? Style.Unseen : default;
        picture.Alpha = isMissing ? .5f : 1;
    }

    Node MakePip() => _mark is null ? new Panel(Missing).Sized(_size, _size) : new IconView(_mark, _size);
}
