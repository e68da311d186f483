using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Rhythm;

/// <summary>One of the pair on the stage, in a few still pictures. She stands around her feet and looks to the middle.</summary>
public sealed class RhythmSinger
{
    /// <summary>Pictures of how she sways while she waits.</summary>
    public const int SwayFrames = 4;

    /// <summary>She is larger than she was drawn.</summary>
    public const float Size = 1.22f;

    const float BreathSeconds = 2.4f;

    static readonly Stance[] Singing = [new(-58, -10, 70, -3, 0, -10, 14), new(-20, 14, 30, 4, 0, -4, -12)];

    public static readonly RhythmSinger Lark = new(101, looksLeft: false), Melodia = new(85, looksLeft: true);

    readonly bool _looksLeft;
    readonly HeroineRig _rig;

    RhythmSinger(int number, bool looksLeft)
    {
        _looksLeft = looksLeft;
        _rig = HeroineRig.Of(number);
        Sways = [.. Enumerable.Range(0, SwayFrames).Select(frame =>
            Posed(new Stance(-6, _rig.Rest.Blade, 4, Lean(frame)), frame * BreathSeconds / SwayFrames, Lids.Open))];
        Sings = [.. Singing.Select((stance, i) => Posed(stance, i, Lids.Happy))];
        Winces = Posed(new(-20, 30, 60, 7), 0, Lids.Hurt);
        Cheers = Posed(new(-46, -40, 120, 0, 0, -14, 10), .5f, Lids.Happy);
    }

    public IReadOnlyList<Picture> Sways { get; }
    public IReadOnlyList<Picture> Sings { get; }
    public Picture Winces { get; }
    public Picture Cheers { get; }

    static float Lean(int frame) => 2.4f * MathF.Sin(MathF.Tau * frame / SwayFrames);

    Picture Posed(Stance stance, float seconds, Lids lids)
    {
        var still = _rig.Still(stance, seconds, lids);
        return !_looksLeft ? still : still with
        {
            Paint = canvas =>
            {
                canvas.Scale(-1, 1);
                still.Paint(canvas);
            },
        };
    }
}
