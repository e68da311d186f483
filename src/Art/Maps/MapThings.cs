/*
 * Places and paints what stands on a map. The constructor first puts the fixed things into _all
 * and then scatters each land's growth; this order matters, as IsFree tests a spot against what
 * _all holds so far. Paint draws the things sorted by y, so that nearer ones cover farther ones,
 * in a layer graded like the ground, and adds any rain outside it. Scattering and rain share one
 * random sequence seeded by the map.
 */
using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Backdrops.Scenery;
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Maps;

/// <summary>All that stands on a map, each with the outline of things that can be touched.</summary>
sealed class MapThings
{
    const int Tries = 900, Drops = 340;
    const float Reach = 172, RoadWidth = 44;

    readonly MapShape _shape;
    readonly Random _dice;
    readonly SKPath _road;
    readonly List<MapThing> _all = [];

    MapThings(MapShape shape)
    {
        (_shape, _dice) = (shape, new(shape.Map * 7 + 3));
        // The stroke becomes an area so that Contains can test it. At 44 it is wider than the 25
        // that PaintRoad draws inland, which leaves 9.5 free on either side.
        _road = Pens.Stroke(SKColors.Black, RoadWidth).GetFillPath(shape.Way);
        foreach (var thing in MapLand.All.SelectMany(static land => land.Things.Prepend(land.Landmark)).Concat(MapLand.Between)) _all.Add(Placed(shape, thing));
        for (int land = 0; land < MapLand.All.Length; land++)
            foreach (var growth in MapLand.All[land].Growths) Scatter(land, growth);
    }

    public static void Paint(MapShape shape, SKCanvas canvas)
    {
        using var grade = MapLight.Grade(shape.Map);
        using var light = new SKPaint { ColorFilter = grade };
        var things = new MapThings(shape);
        canvas.SaveLayer(light);
        var ink = new Ink(canvas) { Line = 0, Relief = 3 };
        foreach (var thing in things._all.OrderBy(static thing => thing.Y)) Stand(ink, thing);
        canvas.Restore();
        if (Hour.All[shape.Map].Rain) PaintRain(canvas, things._dice);
        things._road.Dispose();
    }

    public static MapThing Placed(MapShape shape, MapThing drawn)
    {
        var place = shape.Bend(new(drawn.X, drawn.Y));
        return drawn with { X = place.X, Y = place.Y };
    }

    /// <summary>Wherever nothing hides the road, a place's name or each other.</summary>
    void Scatter(int land, MapGrowth growth)
    {
        var (middle, size) = (MapGround.MiddleOf(_shape, land), MapLand.All[land].Size);
        // Tries ends the search on a crowded land, which then gets fewer than Count.
        for (int found = 0, tries = 0; found < growth.Count && tries < Tries; tries++)
        {
            // The root spreads the points evenly over the area: a draw of .25 gives half the
            // reach, and that inner part holds a quarter of the ground.
            float angle = _dice.NextSingle() * MathF.Tau, reach = MathF.Sqrt(_dice.NextSingle()) * Reach * size;
            float x = middle.X + reach * MathF.Cos(angle), y = middle.Y + reach * .7f * MathF.Sin(angle);
            if (!IsFree(x, y, growth.Scale)) continue;
            // Props take turns by found, so one listed twice among three grows twice as often as
            // the other.
            _all.Add(new(x, y, growth.Scale * (.86f + _dice.NextSingle() * .3f), growth.Props[found++ % growth.Props.Length], growth.Color));
        }
    }

    /// <summary>
    /// The point tested is the foot. At scale .3 wide is 34.5, the road is probed from the foot to
    /// 69 above it, and two things of that scale must lie about 32.6 apart sideways or 24 in depth.
    /// </summary>
    bool IsFree(float x, float y, float scale)
    {
        float wide = 115 * scale;
        return _shape.Shore.Contains(x - wide * .5f, y + 10) && _shape.Shore.Contains(x + wide * .5f, y + 14)
            && !_road.Contains(x - wide * .4f, y) && !_road.Contains(x + wide * .4f, y)
            && !Enumerable.Range(0, 6).Any(step => _road.Contains(x, y - step * 46 * scale))
            && !_shape.Places.Any(place => MathF.Abs(place.X - x) < 62 && y > place.Y - 30 && y < place.Y + 92)
            && !_all.Exists(other => MathF.Abs(other.X - x) < (wide + 60 * other.Scale) * .62f && MathF.Abs(other.Y - y) < 24);
    }

    static void PaintRain(SKCanvas canvas, Random dice)
    {
        for (int i = 0; i < Drops; i++)
        {
            float x = dice.NextSingle() * MapShape.Width, y = dice.NextSingle() * MapShape.Height, length = 16 + dice.Next(20);
            canvas.DrawLine(x, y, x - length * .3f, y + length, Pens.Stroke(SKColors.White.WithAlpha((byte)(60 + dice.Next(60))), 2.4f));
        }
    }

    static void Stand(Ink ink, MapThing thing)
    {
        var canvas = ink.Canvas;
        var (x, y, scale, prop, color) = (thing.X, thing.Y, thing.Scale, thing.Prop, Colors.Hex(thing.Color));
        ink.Dot(x + 6 * scale, y + 4, 110 * scale, 20 * scale, Colors.Ink.WithAlpha(46));
        var line = Ink.Outline(color.Shaded(.2f));
        // light around a thing is no part of its outline
        using var body = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, -2.8f]);
        // Alpha becomes 4a - 2.8: up to .7 it vanishes and from .95 it is full, so faint glows are
        // gone before the blur.
        using var solid = SKImageFilter.CreateColorFilter(body);
        using var soft = SKImageFilter.CreateBlur(1.9f, 1.9f, solid);
        var (red, green, blue) = (line.Red / 255f, line.Green / 255f, line.Blue / 255f);
        // Alpha becomes 6a - .5, full from .25, which turns the blurred rim into a firm line of
        // one colour.
        using var dark = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, red, 0, 0, 0, 0, green, 0, 0, 0, 0, blue, 0, 0, 0, 6, -.5f]);
        using var around = SKImageFilter.CreateColorFilter(dark, soft);
        using var paint = new SKPaint { ImageFilter = around };
        canvas.SaveLayer(new SKRect(x - 340 * scale, y - 440 * scale, x + 340 * scale, y + 60 * scale), paint);
        // The first drawing leaves only the dark silhouette; the second puts the thing itself on
        // top, with the rim still in sight.
        Draw();
        canvas.Restore();
        Draw();

        void Draw()
        {
            canvas.Save();
            if (WidthOfFoot(prop) is > 0 and var wide) ClipFoot(canvas, x, y, wide * scale);
            ink.At(x, y, 0, scale, () => prop(ink, color));
            canvas.Restore();
        }
    }

    static float WidthOfFoot(Prop prop) => prop == Rocks.Volcano ? 300 : prop == Rocks.Alp ? 276 : 0;

    /// <summary>A hill's foot is round where one looks down on it.</summary>
    static void ClipFoot(SKCanvas canvas, float x, float y, float wide)
    {
        // With wide = 150 the clip ends 13.5 above y at the sides and curves to about 3.4 below it
        // in the middle.
        float edge = y - wide * .09f, low = y + wide * .06f;
        using var round = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M{x - wide},{y - 3 * wide} L{x + wide},{y - 3 * wide} L{x + wide},{edge} C{x + wide * .6f},{low} {x - wide * .6f},{low} {x - wide},{edge}Z"));
        canvas.ClipPath(round, antialias: true);
    }
}
