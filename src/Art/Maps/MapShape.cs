namespace Tarnwick.Art.Maps;

/// <summary>
/// The island of one map, seen from above the hills: its coast, its ten lands and the road through them. All maps are bent out
/// of one drawing, so that no two are alike and every land lies where its road comes by.
/// </summary>
public sealed class MapShape
{
    public const float Width = 1840, Height = 840;

    const float Middle = 440, Flatter = .95f;

    static readonly SKPoint[] DrawnPlaces =
    [
        new(172, 640), new(338, 402), new(566, 668), new(700, 352), new(912, 566),
        new(1168, 700), new(1384, 520), new(1226, 300), new(1530, 268), new(1672, 540),
    ];

    static readonly SKPoint[] DrawnCoast =
    [
        new(52, 600), new(62, 470), new(150, 330), new(262, 214), new(430, 150), new(600, 122), new(780, 92), new(960, 112), new(1120, 104), new(1300, 84),
        new(1500, 96), new(1680, 150), new(1788, 290), new(1800, 470), new(1752, 620), new(1630, 704), new(1490, 690), new(1390, 616), new(1280, 574), new(1130, 566),
        new(1040, 622), new(1010, 712), new(900, 768), new(720, 752), new(560, 792), new(380, 776), new(200, 772), new(92, 706),
    ];

    static readonly SKPoint[] DrawnWay =
    [
        DrawnPlaces[0], new(300, 560), new(208, 470), DrawnPlaces[1], new(470, 430), new(430, 570), DrawnPlaces[2], new(720, 640), new(620, 480), DrawnPlaces[3],
        new(850, 400), new(800, 500), DrawnPlaces[4], new(1030, 560), new(1060, 680), DrawnPlaces[5], new(1226, 616), new(1304, 570), DrawnPlaces[6],
        new(1480, 420), new(1330, 390), DrawnPlaces[7], new(1330, 200), new(1440, 320), DrawnPlaces[8], new(1650, 310), new(1560, 440), DrawnPlaces[9],
    ];

    /// <summary>Whether the way leads from right to left, how far the land swings up and down, over which length, and from where.</summary>
    static readonly (bool Mirrored, float Swing, float Length, float From)[] Bends =
        [(false, 30, 250, 2.4f), (true, 0, 1, 0), (false, 0, 1, 0), (true, 34, 300, .6f), (false, 36, 190, 5.2f)];

    readonly (bool Mirrored, float Swing, float Length, float From) _bend;

    MapShape(int map)
    {
        Map = map;
        _bend = Bends[map];
        Places = [.. DrawnPlaces.Select(Bend)];
        Shore = Smooth([.. DrawnCoast.Select(Bend)], closed: true);
        Way = Smooth([.. DrawnWay.Select(Bend)], closed: false);
    }

    public static MapShape[] All { get; } = [.. Enumerable.Range(0, Bends.Length).Select(static map => new MapShape(map))];

    public int Map { get; }

    /// <summary>It is explored from right to left.</summary>
    public bool LeadsLeft => _bend.Mirrored;

    /// <summary>Where the ten places lie on the road.</summary>
    public IReadOnlyList<SKPoint> Places { get; }

    internal SKPath Shore { get; }

    /// <summary>The whole road.</summary>
    public SKPath Way { get; }

    /// <summary>Leads from the drawing to this map.</summary>
    internal SKPoint Bend(SKPoint drawn)
    {
        float y = _bend.Swing == 0 ? drawn.Y : Middle + (drawn.Y - Middle) * Flatter + _bend.Swing * MathF.Sin(drawn.X / _bend.Length + _bend.From);
        return new(_bend.Mirrored ? Width - drawn.X : drawn.X, y);
    }

    /// <summary>The road between two places.</summary>
    public SKPath Route(int from, int to)
    {
        using var measure = new SKPathMeasure(Way);
        var part = new SKPathBuilder();
        measure.GetSegment(LengthTo(measure, from), LengthTo(measure, to), part, true);
        return part.Detach();
    }

    float LengthTo(SKPathMeasure measure, int place)
    {
        const int Step = 4;
        return Enumerable.Range(0, (int)(measure.Length / Step) + 1).Select(static i => (float)i * Step)
            .MinBy(length => SKPoint.DistanceSquared(measure.GetPosition(length), Places[place]));
    }

    /// <summary>A line that runs through all points without a corner.</summary>
    internal static SKPath Smooth(IReadOnlyList<SKPoint> points, bool closed)
    {
        int count = points.Count;
        var path = new SKPathBuilder();
        path.MoveTo(points[0]);
        for (int i = 0; i < (closed ? count : count - 1); i++)
        {
            SKPoint before = At(i - 1), from = At(i), to = At(i + 1), after = At(i + 2);
            SKPoint leaving = new(from.X + (to.X - before.X) / 6, from.Y + (to.Y - before.Y) / 6);
            SKPoint coming = new(to.X - (after.X - from.X) / 6, to.Y - (after.Y - from.Y) / 6);
            path.CubicTo(leaving, coming, to);
        }
        if (closed) path.Close();
        return path.Detach();

        SKPoint At(int i) => points[closed ? (i + count) % count : Math.Clamp(i, 0, count - 1)];
    }
}
