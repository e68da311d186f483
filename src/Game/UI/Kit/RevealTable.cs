namespace Tarnwick.Game.UI;

/// <summary>
/// Lays cards in as many rows as make them largest; the last row stands in the middle. Their light shines over their
/// neighbours.
/// </summary>
class RevealTable(float aspect) : Node
{
    const float WideGap = 26, NarrowGap = 10, Widest = 320, FallsFrom = 1.5f;

    /// <summary>From so many cards on they lie closer.</summary>
    const int Many = 40;

    const float FlashSeconds = .2f;

    static readonly Surface White = new(Style.White, Style.White, 18);

    int _top;

    public RevealPlace[] Places { get; private set; } = [];

    /// <summary>Seconds in which a card comes.</summary>
    public virtual float Falls => .15f;

    public void Lay(IEnumerable<RevealPlace> places)
    {
        Places = [.. places];
        foreach (var place in Places) Add(place);
    }

    /// <summary>How a card comes to its place.</summary>
    /// <param name="t">From 0 to 1.</param>
    public virtual void Fall(RevealPlace place, float t)
    {
        place.Scale = FallsFrom + (1 - FallsFrom) * Ease.InQuart(t);
        place.Alpha = Math.Min(1, t * 3);
    }

    /// <summary>The card opens in a flash, with the light of its rank behind it.</summary>
    public void Flash(RevealPlace place)
    {
        _top += 2;
        float left = place.X + place.ShiftX, top = place.Y + place.ShiftY, x = left + place.Size.Width / 2, y = top + place.Size.Height / 2;
        Add(new FilmView(place.Card.Light.Film) { X = x, Y = y, Width = 0, Height = 0, Scale = place.FilmScale, Order = _top });
        place.Order = _top;
        var flash = Add(new Panel(White) { X = left, Y = top, Width = place.Size.Width, Height = place.Size.Height, Order = _top + 1 });
        flash.FadeTo(0, FlashSeconds, Ease.InQuad).Then(flash.Destroy);
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        int count = Places.Length;
        if (count == 0) return;
        float gap = count < Many ? WideGap : NarrowGap;
        int columns = Enumerable.Range(1, count).MaxBy(columns => WidthFor(columns));
        int rows = (count + columns - 1) / columns;
        float width = WidthFor(columns), height = width / aspect;
        float top = room.MidY - (rows * (height + gap) - gap) / 2;
        for (int i = 0; i < count; i++)
        {
            int row = i / columns, inRow = Math.Min(columns, count - row * columns);
            float left = room.MidX - (inRow * (width + gap) - gap) / 2;
            Places[i].Arrange(left + i % columns * (width + gap), top + row * (height + gap), width, height);
        }

        float WidthFor(int columns)
        {
            int rows = (count + columns - 1) / columns;
            float across = (room.Width + gap) / columns - gap, down = ((room.Height + gap) / rows - gap) * aspect;
            return MathF.Floor(Math.Min(Widest, Math.Min(across, down)));
        }
    }
}
