namespace Tarnwick.Engine;

public enum Align { Start, Center, End, Stretch }

static class Aligning
{
    /// <summary>How much of the free room lies before what stands there.</summary>
    public static float Share(this Align align) => align switch { Align.Center => .5f, Align.End => 1, _ => 0 };
}

/// <summary>Kids one after another. Those that grow share the room that is left.</summary>
public abstract class Line(bool across) : Node
{
    public float Gap { get; init; }

    /// <summary>How kids stand across the line; a row centres them, a column stretches them.</summary>
    public Align Items { get; init; } = across ? Align.Center : Align.Stretch;

    /// <summary>Where the kids stand when none grows.</summary>
    public Align Along { get; init; } = Align.Start;

    protected override SKSize MeasureContent(SKSize room)
    {
        var (left, shares, count) = Leave(room);
        float along = 0, thick = 0;
        foreach (var kid in Kids)
        {
            if (!kid.Active) continue;
            // what grows is as thick as its share of the length makes it: text that wraps
            var size = kid.Measure(kid.Grow > 0 ? Sized(Math.Max(0, left) * kid.Grow / shares, Thickness(room)) : room);
            along += Length(size);
            thick = Math.Max(thick, Thickness(size));
        }
        along += Gap * Math.Max(0, count - 1);
        return Sized(across && WordsIn(room) > 0 ? Math.Min(along, room.Width) : along, thick);
    }

    protected override void LayOut(SKRect room)
    {
        var (left, shares, _) = Leave(room.Size);
        float words = across && left < 0 ? WordsIn(room.Size) : 0, kept = 1;
        if (words > 0) (left, kept) = (Math.Min(0, left + words), Math.Max(0, 1 + left / words));
        float at = (across ? room.Left : room.Top) + (shares > 0 ? 0 : left * Along.Share());
        foreach (var kid in Kids)
        {
            if (!kid.Active) continue;
            float length = kid.Grow > 0 ? Math.Max(0, left) * kid.Grow / shares : Length(kid.Measure(room.Size)) * (kid is Label ? kept : 1);
            Place(kid, room, at, length);
            at += length + Gap;
        }
    }

    /// <summary>The length that is left for those that grow, and how many shares they want.</summary>
    (float Left, float Shares, int Count) Leave(SKSize room)
    {
        float shares = 0, taken = 0;
        int count = 0;
        foreach (var kid in Kids)
        {
            if (!kid.Active) continue;
            count++;
            shares += kid.Grow;
            if (kid.Grow == 0) taken += Length(kid.Measure(room));
        }
        return (Length(room) - taken - Gap * Math.Max(0, count - 1), shares, count);
    }

    /// <summary>The length of the words that can become smaller where a row is too narrow for all it holds.</summary>
    float WordsIn(SKSize room)
    {
        float words = 0;
        foreach (var kid in Kids)
            if (kid is Label { Active: true, Grow: 0 }) words += Length(kid.Measure(room));
        return words;
    }

    void Place(Node kid, SKRect room, float at, float length)
    {
        float thick = Thickness(room.Size);
        bool stretches = Items == Align.Stretch && float.IsNaN(across ? kid.Height : kid.Width);
        float size = stretches ? thick : Thickness(kid.Measure(Sized(length, thick)));
        float aside = (thick - size) * (Items == Align.Stretch ? Align.Center : Items).Share();
        if (across) kid.Arrange(at, room.Top + aside, length, size);
        else kid.Arrange(room.Left + aside, at, size, length);
    }

    SKSize Sized(float length, float thick) => across ? new(length, thick) : new(thick, length);
    float Length(SKSize size) => across ? size.Width : size.Height;
    float Thickness(SKSize size) => across ? size.Height : size.Width;
}

public class Row() : Line(across: true);

public class Column() : Line(across: false);
