/*
 * Records a creature as separate pictures that can be moved and swapped, where Creature.Draw
 * paints a single one. Of builds the body once, adds its parts from back to front and hands the
 * model to MonsterMotions. Each picture goes through Drawn, which gives them the same mirroring
 * and lift.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>
/// A creature cut into at most three parts: what swings behind it, the trunk, an arm in front.
/// The trunk shows open, closed or hurt eyes; the limbs are calm or flare up.
/// </summary>
public static class MonsterFigure
{
    public static Figure Of(Creature creature, int tint, bool toRight = false, bool isFine = false)
    {
        var body = creature.In(tint);
        var parts = new List<FigurePart>();
        if (body.Behind is { } behind) parts.Add(LimbPart("behind", behind, body.Lift, toRight, isFine));
        // Variants follow the order of the enum: open 0, closed 1, hurt 2. Limbs have calm at 0
        // and flaring at 1.
        parts.Add(new("body", null, SKPoint.Empty, [.. Enum.GetValues<Eyes>().Select(Trunk)]));
        if (body.Before is { } before) parts.Add(LimbPart("before", before, body.Lift, toRight, isFine));

        var box = parts[0].Variants[0].Box;
        foreach (var part in parts) box.Union(part.Variants[0].Box);
        box.Inflate(110, 40);
        var model = new FigureModel(box, parts);
        return new Figure(model, MonsterMotions.For(model, body.Lift > 0, toRight));

        Picture Trunk(Eyes eyes) => Cutout.Of(SKPoint.Empty, canvas =>
            Drawn(canvas, body.Lift, toRight, eyes == Eyes.Hurt, isFine, ink => creature.DrawTrunk(ink, body, eyes)));
    }

    static FigurePart LimbPart(string name, Limb limb, float lift, bool toRight, bool isFine)
    {
        // Must match the mirroring and lift in Drawn: a limb at 40,-60 with a lift of 20 hangs at
        // 40,-80, or at -40,-80 when turned right.
        var joint = new SKPoint(toRight ? -limb.X : limb.X, limb.Y - lift);
        return new(name, "body", joint,
            Cutout.Of(joint, canvas => Drawn(canvas, lift, toRight, false, isFine, limb.Draw)),
            Cutout.Of(joint, canvas => Drawn(canvas, lift, toRight, true, isFine, limb.Draw)));
    }

    static void Drawn(SKCanvas canvas, float lift, bool toRight, bool flares, bool isFine, Action<Ink> draw)
    {
        if (toRight) canvas.Scale(-1, 1);
        canvas.Translate(0, -lift);
        if (flares) Creature.Flare(canvas);
        draw(Creature.Pen(canvas, isFine));
        // Closes the layer that Flare opened; the brightening is applied only then.
        if (flares) canvas.Restore();
    }
}
