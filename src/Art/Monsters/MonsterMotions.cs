/*
 * Builds, for one figure model, the table of named motions, each a function of the time in seconds
 * and the span of part poses. A motion first puts the poses back to rest and then writes those of
 * that moment, so nothing carries over from one frame to the next. Lunge, Bob, Blink and Flare
 * turn time into values or eyes for full and light motions alike. The motions are worked out for a
 * figure that faces left, with negative X towards the player, and Mirrored turns them round for
 * one that faces right.
 */
namespace Tarnwick.Art.Monsters;

/// <summary>
/// How monsters move. Each movement has a light twin ("walk_light") that only shifts and swaps parts,
/// which costs far less without a GPU: for waves in which many stand at once.
/// </summary>
public static class MonsterMotions
{
    const float AttackSeconds = .5f, HitSeconds = .3f;

    /// <summary>
    /// An index below 0 stands for a part the model lacks. Behind and Before are tested for that
    /// before use, but Body is not, so the model must have a body.
    /// </summary>
    readonly record struct Places(int Behind, int Body, int Before);

    public static IReadOnlyDictionary<string, Motion> For(FigureModel model, bool floats, bool toRight)
    {
        var places = new Places(model.IndexOf("behind"), model.IndexOf("body"), model.IndexOf("before"));
        var motions = new Dictionary<string, Motion>
        {
            ["idle"] = (t, parts) => Idle(t, parts, places, floats),
            ["walk"] = (t, parts) => Walk(t, parts, places, floats),
            ["attack"] = (t, parts) => Attack(t, parts, places),
            ["hit"] = (t, parts) => Hit(t, parts, places),
            ["sleep"] = (t, parts) => Sleep(t, parts, places),
            ["idle_light"] = (t, parts) => { Rest(parts); parts[places.Body].Y = Bob(t, floats); Blink(t, parts, places); },
            ["walk_light"] = (t, parts) => { Rest(parts); parts[places.Body].Y = -MathF.Abs(MathF.Sin(t * 7)) * 12; },
            ["attack_light"] = (t, parts) => { Rest(parts); parts[places.Body].X = Lunge(t) * 46; },
            ["hit_light"] = (t, parts) => { Rest(parts); Flare(t, parts, places); },
        };
        // Wraps the light motions too, so a new entry in the table needs no mirrored twin of its
        // own.
        return toRight ? motions.ToDictionary(named => named.Key, named => Mirrored(named.Value)) : motions;
    }

    static Motion Mirrored(Motion motion) => (t, parts) =>
    {
        // Runs before the signs are turned, and counts on the motion starting from Rest: an X left
        // over from the last frame would change sides with every frame.
        motion(t, parts);
        foreach (ref var part in parts)
        {
            part.X = -part.X;
            part.Degrees = -part.Degrees;
        }
    };

    static void Rest(Span<PartPose> parts) => parts.Fill(PartPose.Rest);

    static void Idle(float t, Span<PartPose> parts, Places places, bool floats)
    {
        Rest(parts);
        float breath = MathF.Sin(t * 3.4f);
        ref var body = ref parts[places.Body];
        body.Y = floats ? Bob(t, true) : 0;
        // Height and width change against each other, 1.028 high with .982 wide, so the body seems
        // to keep its bulk.
        body.StretchY = 1 + breath * .028f;
        body.StretchX = 1 - breath * .018f;
        // Taking .8 off the angle lets the limbs trail the breath by about .24 seconds (.8 / 3.4).
        Swing(parts, places, MathF.Sin(t * 3.4f - .8f) * (floats ? 9 : 5));
        Blink(t, parts, places);
    }

    static void Sleep(float t, Span<PartPose> parts, Places places)
    {
        Rest(parts);
        float breath = MathF.Sin(t * 1.5f);
        ref var body = ref parts[places.Body];
        body.StretchY = .97f + breath * .03f;
        body.StretchX = 1.02f - breath * .015f;
        body.Variant = (int)Eyes.Closed;
    }

    static void Walk(float t, Span<PartPose> parts, Places places, bool floats)
    {
        Rest(parts);
        // One hop lasts pi / 7, about .45 seconds. At 0 the body lands, squashed to .95 high and
        // 1.04 wide; at 1 it is 16 up, as negative Y is up.
        float step = MathF.Abs(MathF.Sin(t * 7));
        ref var body = ref parts[places.Body];
        body.Y = floats ? Bob(t * 1.6f, true) : -step * 16;
        body.Degrees = floats ? -6 : MathF.Sin(t * 7) * 4 - 2;
        body.StretchY = .95f + step * .08f;
        body.StretchX = 1.04f - step * .06f;
        // Twice the pace of the sine above, because its absolute value repeats twice as often: the
        // limbs swing to and fro once per hop.
        Swing(parts, places, MathF.Sin(t * 14) * 11);
        Blink(t, parts, places);
    }

    /// <summary>Draws back, leaps at the player and returns.</summary>
    static void Attack(float t, Span<PartPose> parts, Places places)
    {
        Rest(parts);
        float lunge = Lunge(t);
        ref var body = ref parts[places.Body];
        body.X = lunge * 46;
        body.Y = -MathF.Abs(lunge) * 12;
        body.Degrees = lunge * 13;
        // Only the leap makes lunge negative, so the body lengthens then, to 1.1 at most, and not
        // while it draws back.
        body.StretchX = 1 + MathF.Max(0, -lunge) * .1f;
        Swing(parts, places, lunge * 30);
    }

    static void Hit(float t, Span<PartPose> parts, Places places)
    {
        Rest(parts);
        // Falls from 1 to 0 and stays there, so the shaking dies away: after .15 seconds it is .5,
        // and X keeps within 6 either way.
        float left = MathF.Max(0, 1 - t / HitSeconds);
        ref var body = ref parts[places.Body];
        body.X = left * 12 * MathF.Cos(t * 50);
        body.Degrees = left * 9;
        body.StretchY = 1 - left * .08f;
        body.StretchX = 1 + left * .06f;
        Flare(t, parts, places);
    }

    static void Flare(float t, Span<PartPose> parts, Places places)
    {
        if (t > HitSeconds) return;
        parts[places.Body].Variant = (int)Eyes.Hurt;
        if (places.Behind >= 0) parts[places.Behind].Variant = 1;
        if (places.Before >= 0) parts[places.Before].Variant = 1;
    }

    static void Swing(Span<PartPose> parts, Places places, float degrees)
    {
        if (places.Behind >= 0) parts[places.Behind].Degrees = degrees;
        if (places.Before >= 0) parts[places.Before].Degrees = -degrees * .8f;
    }

    static void Blink(float t, Span<PartPose> parts, Places places)
    {
        // Shut for the last .14 of every 3.1 seconds.
        if (t % 3.1f > 2.96f) parts[places.Body].Variant = (int)Eyes.Closed;
    }

    static float Bob(float t, bool floats) => MathF.Sin(t * 2.6f) * (floats ? 8 : 2);

    /// <summary>Above 0 while it draws back, below while it leaps.</summary>
    static float Lunge(float t)
    {
        float part = t / AttackSeconds;
        if (part >= 1) return 0;
        // Draws back for .15 seconds, at most .35, then leaps for .35 seconds and reaches -1 at
        // .325. Both sines are 0 where they meet, so nothing jumps; times 46, the body moves 16
        // back and 46 forward.
        return part < .3f ? .35f * MathF.Sin(part / .3f * MathF.PI) : -MathF.Sin((part - .3f) / .7f * MathF.PI);
    }
}
