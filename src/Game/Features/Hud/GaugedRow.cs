using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>A row of round or square things with a gauge above it; with one or two things the gauge stands beside them.</summary>
public sealed class GaugedRow : Panel
{
    const int Few = 2;
    const float Low = 84, High = 110;

    readonly Icon _icon;
    readonly float _fewWidth, _manyWidth;
    readonly Gauge _gauge;
    readonly Label _text = new(Style.NoteLight, Align.End) { Plain = true };
    IReadOnlyList<Node> _things = [];

    public GaugedRow(Icon icon, SKColor color, float fewWidth, float manyWidth) : base(Style.Hud with { Radius = 24 })
    {
        _icon = icon;
        (_fewWidth, _manyWidth) = (fewWidth, manyWidth);
        _gauge = Looks.Gauge(color);
        Solid = true;
    }

    public float Fill { set => _gauge.Fill = value; }
    public string Text { set => _text.Text = value; }

    public void Hold(IReadOnlyList<Node> things)
    {
        if (things.SequenceEqual(_things)) return;
        // what leaves the row may come back to it
        foreach (var part in _things.Concat(things).Append(_gauge).Append(_text)) part.Detach();
        _things = things;
        DestroyKids();
        bool few = things.Count <= Few;
        (Width, Height) = few ? (_fewWidth, Low) : (_manyWidth, High);
        Add<Node>(few ? Beside() : Above());
    }

    Column Above() => new()
    {
        Fills = true,
        Pad = new(12, 8),
        Gap = 8,
        Content =
        [
            new Row { Height = 20, Gap = 8, Content = [new IconView(_icon, 22), _gauge.Growing(), _text] },
            new Row { Grow = 1, Gap = 7, Along = Align.Center, Content = _things },
        ],
    };

    Row Beside() => new()
    {
        Fills = true,
        Pad = new(12, 8, 16, 8),
        Gap = Style.Gap,
        Content =
        [
            .. _things,
            new Column
            {
                Grow = 1,
                Gap = Style.Tight,
                Along = Align.Center,
                Content = [new Row { Height = 24, Content = [new IconView(_icon, 22), _text.Growing()] }, _gauge.Growing(0)],
            },
        ],
    };
}
