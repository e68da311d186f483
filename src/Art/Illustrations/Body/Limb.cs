using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Three joints of an arm or a leg, and points between them.</summary>
public readonly record struct Limb(SKPoint Root, SKPoint Middle, SKPoint End)
{
    /// <summary>
    /// The limb whose two bones reach from its root to the end; it never stretches beyond them.
    /// The elbow falls down and to the outside.
    /// </summary>
    public static Limb Reach(SKPoint root, SKPoint end, float upper, float lower)
    {
        float dx = end.X - root.X, dy = end.Y - root.Y;
        float distance = Math.Clamp(MathF.Sqrt(dx * dx + dy * dy), 30, upper + lower - .5f);
        float along = MathF.Atan2(dy, dx);
        float inner = MathF.Acos(Math.Clamp((upper * upper + distance * distance - lower * lower) / (2 * upper * distance), -1, 1));
        SKPoint reached = new(root.X + MathF.Cos(along) * distance, root.Y + MathF.Sin(along) * distance);
        SKPoint one = Off(root, along + inner, upper), other = Off(root, along - inner, upper);
        float outward = MathF.Sign(root.X);
        return new(root, one.Y + one.X * outward > other.Y + other.X * outward ? one : other, reached);
    }

    static SKPoint Off(SKPoint from, float angle, float length) =>
        new(from.X + MathF.Cos(angle) * length, from.Y + MathF.Sin(angle) * length);

    /// <summary>The direction of the lower bone in degrees; 0 points down.</summary>
    public float Degrees => MathF.Atan2(Middle.X - End.X, End.Y - Middle.Y) * 180 / MathF.PI;

    /// <summary>A point of the spine: 0 at the root, 1 at the middle joint, 2 at the end.</summary>
    public Knot At(float way, float radius)
    {
        var (from, to, part) = way <= 1 ? (Root, Middle, way) : (Middle, End, way - 1);
        return new(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part, radius);
    }

    /// <summary>Draws only what lies beyond a point of the limb: the straight rim of a boot or a glove.</summary>
    public void Beyond(Ink ink, float way, Action draw)
    {
        ink.Canvas.Save();
        var frame = ink.Canvas.TotalMatrix;
        Enter(ink, way);
        ink.Canvas.ClipRect(new(-80, 0, 80, 500), antialias: true);
        ink.Canvas.SetMatrix(frame);
        draw();
        ink.Canvas.Restore();
    }

    /// <summary>Draws something across the limb, as a cuff or a knee guard; +y follows the bone.</summary>
    public void Across(Ink ink, float way, Action draw)
    {
        ink.Canvas.Save();
        Enter(ink, way);
        draw();
        ink.Canvas.Restore();
    }

    void Enter(Ink ink, float way)
    {
        var place = At(way, 0);
        var (from, to) = way <= 1 ? (Root, Middle) : (Middle, End);
        ink.Canvas.Translate(place.X, place.Y);
        ink.Canvas.RotateDegrees(MathF.Atan2(from.X - to.X, to.Y - from.Y) * 180 / MathF.PI);
    }
}
