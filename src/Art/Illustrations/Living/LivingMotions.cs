namespace Tarnwick.Art.Illustrations;

/// <summary>Breath, wind and blinking, and a face that may speak.</summary>
sealed class LivingMotions
{
    /// <summary>What the mouth does while she speaks, eleven times a second.</summary>
    static readonly Lips[] Speech = [Lips.Half, Lips.Open, Lips.Half, Lips.Natural, Lips.Open, Lips.Half, Lips.Half, Lips.Open, Lips.Natural, Lips.Half, Lips.Natural, Lips.Natural];

    readonly int _wings, _tail, _hair, _skirt, _body, _head, _eyes, _mouth, _fringe, _free, _arm;
    readonly int[] _afloat;
    readonly float _freeSway, _armSway, _start;

    LivingMotions(FigureModel model, Sitter she)
    {
        (_wings, _tail, _hair, _skirt, _body) = (model.IndexOf("wings"), model.IndexOf("tail"), model.IndexOf("hair"), model.IndexOf("skirt"), model.IndexOf("body"));
        (_head, _eyes, _mouth, _fringe) = (model.IndexOf("head"), model.IndexOf("eyes"), model.IndexOf("mouth"), model.IndexOf("fringe"));
        (_free, _arm) = (model.IndexOf("free"), model.IndexOf("arm"));
        _freeSway = she.Stance.Free.Form switch { HandForm.Hidden or HandForm.Grip => 0, HandForm.Open when she.Stance.Free.Y < -660 => 5, HandForm.Fist when she.Look.Weapon == Heroines.Weapon.Bow => 0, HandForm.Relaxed when she.Stance.Free.BehindBody => 1.4f, _ => .8f };
        _armSway = she.Stance.Carry == Carry.OnBody || she.Stance.Rests(she.Look.Weapon) || she.Look.Weapon is Heroines.Weapon.Bow or Heroines.Weapon.Flute ? 0 : 1.1f;
        _start = she.Index * .37f;
        _afloat = she.Stance.Rise > 0 ? [.. Enumerable.Range(0, model.Parts.Count).Where(i => model.Parts[i] is { Parent: null, Name: not "shadow" })] : [];
    }

    public static IReadOnlyDictionary<string, Motion> For(FigureModel model, Sitter she)
    {
        var life = new LivingMotions(model, she);
        return new Dictionary<string, Motion>
        {
            ["idle"] = (seconds, parts) => { life.Breathe(seconds, parts); life.Smile(seconds, parts); },
            ["talk"] = life.Speaking(Moment.Natural),
            ["happy"] = life.Speaking(Moment.Happy),
            ["surprised"] = life.Speaking(Moment.Surprised),
            ["sad"] = life.Speaking(Moment.Sad),
            ["stern"] = life.Speaking(Moment.Stern),
        };
    }

    void Breathe(float seconds, Span<PartPose> parts)
    {
        float time = seconds + _start, breath = Wave(time, 3.6f, 0);
        parts[_body].StretchY = 1 + .011f * breath;
        parts[_head].Degrees = 1.1f * Wave(time, 6.1f, .3f);
        parts[_head].Y = -.6f * breath;
        parts[_hair].Degrees = 1.1f * Wave(time, 4.3f, .9f);
        parts[_hair].StretchX = 1 + .012f * Wave(time, 3.1f, .2f);
        parts[_fringe].Degrees = .25f * Wave(time, 4.3f, .6f);
        parts[_skirt].StretchX = 1 + .014f * Wave(time, 3.9f, .5f);
        parts[_skirt].Degrees = .5f * Wave(time, 5.2f, .2f);
        parts[_tail].StretchX = 1 + .022f * Wave(time, 4.4f, .8f);
        parts[_tail].Degrees = .9f * Wave(time, 5.2f, .6f);
        parts[_wings].StretchX = 1 + .03f * Wave(time, 3.6f, .5f);
        parts[_free].Degrees = _freeSway * Wave(time, _freeSway > 2 ? 1.3f : 3.6f, .4f);
        parts[_arm].Degrees = _armSway * Wave(time, 3.6f, .7f);
        foreach (int part in _afloat) parts[part].Y += 7 * Wave(time, 3.4f, 0);
        parts[_eyes].Variant = (int)(Blinks(time) ? Moment.Blink : Moment.Natural);
    }

    /// <summary>Now and then she tilts her head and smiles at whoever looks.</summary>
    void Smile(float seconds, Span<PartPose> parts)
    {
        float since = (seconds + _start) % 11 - 8.6f;
        if (since is < 0 or > 1.7f) return;
        float way = MathF.Sin(since / 1.7f * MathF.PI);
        parts[_head].Degrees += 4 * way;
        if (way < .45f) return;
        parts[_eyes].Variant = (int)Moment.Happy;
        parts[_mouth].Variant = (int)Lips.Happy;
    }

    Motion Speaking(Moment face) => (seconds, parts) =>
    {
        Breathe(seconds, parts);
        parts[_head].Degrees += 1.2f * Wave(seconds, 1.7f, 0);
        if (face == Moment.Happy || face != Moment.Natural && parts[_eyes].Variant != (int)Moment.Blink) parts[_eyes].Variant = (int)face;
        var lips = Speech[(int)(seconds * 11) % Speech.Length];
        parts[_mouth].Variant = (int)(lips == Lips.Natural ? AtRest(face) : lips);
    };

    static Lips AtRest(Moment face) => face switch
    {
        Moment.Happy => Lips.Happy,
        Moment.Surprised => Lips.Surprised,
        Moment.Sad => Lips.Sad,
        Moment.Stern => Lips.Stern,
        _ => Lips.Natural,
    };

    /// <summary>Every four seconds, and every third time twice.</summary>
    static bool Blinks(float time) => time % 4.1f < .13f || time % 12.3f is > .3f and < .42f;

    static float Wave(float time, float length, float late) => MathF.Sin((time / length - late * .25f) * MathF.Tau);
}
