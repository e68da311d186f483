using Tarnwick.Art.Hand;
using Tarnwick.Game.Features.Worlds;
using Tarnwick.Game.UI;
using static Tarnwick.Engine.Colors;

namespace Tarnwick.Game.Features.Essence;

/// <summary>The thirteen essences of one hour on two shelves.</summary>
sealed class Cabinet : Panel
{
    const int Columns = 7;
    const float Edge = 10, Gap = 8;

    static readonly Surface Wood = new(Hex(0x8A5A3C), Hex(0x6E4230), 18, Hex(0xB5713F), 5);

    readonly BottlePlace[] _places;
    readonly Label _full = new(Style.BodyLight, Align.Center) { Name = "full", Plain = true };

    public Cabinet(Action<int> look) : base(Wood)
    {
        _places = [.. Enumerable.Range(0, WorldMap.WorldsInRegion).Select(land => new BottlePlace(land, look))];
        var words = new Column { Pin = new(.5f, .5f), Items = Align.Center, Content = [_full, Words.Term("Essence/Full", Style.NoteLight, Align.Center)] };
        var count = new Panel(Style.Hud with { Radius = 14 }) { Width = 80, Height = 76, Pin = new(.5f, .42f), Content = [words] };
        Add(new Painting(PaintShelves) { Fills = true });
        Add(new Grid { Fills = true, Columns = Columns, Pad = new(Edge), CellHeight = 123, Gap = Gap, Content = [.. _places, new Node { Content = [count] }] });
    }

    public BottlePlace PlaceOf(int land) => _places[land];

    public void Show(int hour, int chosen)
    {
        int full = 0;
        for (int land = 0; land < _places.Length; land++)
        {
            var essence = WorldEssence.All[hour * _places.Length + land];
            _places[land].Show(essence, essence.World == chosen);
            if (essence.IsFull) full++;
        }
        _full.Text = $"{full} / {_places.Length}";
    }

    static void PaintShelves(Ink ink, SKSize size)
    {
        (ink.Line, ink.Relief) = (2, 3);
        float high = (size.Height - 2 * Edge - Gap) / 2;
        for (int shelf = 0; shelf < 2; shelf++)
        {
            float top = Edge + shelf * (high + Gap), board = top + high - 27;
            ink.Canvas.DrawRoundRect(SKRect.Create(Edge, top, size.Width - 2 * Edge, high), 10, 10, Pens.Ramp(Hex(0x4A2A2A), Hex(0x6A4034), top, top + high));
            ink.Shape(FormattableString.Invariant($"M8,{board} L{size.Width - 8},{board} L{size.Width - 8},{board + 26} L8,{board + 26}Z"), Hex(0xC98A54));
        }
    }
}
