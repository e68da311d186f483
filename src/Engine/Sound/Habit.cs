using Tarnwick.Engine.Synth;

namespace Tarnwick.Engine;

/// <summary>How a sound begins this time.</summary>
/// <param name="Share">Of its volume.</param>
/// <param name="Pause">Frames until it may begin again.</param>
/// <param name="IsRun">It comes faster than it can be heard out.</param>
readonly record struct Beginning(float Share, int Pause, bool IsRun);

/// <summary>How often a sound has begun of late. What returns again and again steps back, since an ear has had enough of it.</summary>
sealed class Habit(float rest)
{
    /// <summary>An ear takes beginnings that are closer than this for a buzz, not for blows.</summary>
    const float LeastPause = .09f;

    const float Memory = 3, HeardOut = .45f;

    Noise _chance = new(1);
    float _starts;
    long _last = long.MinValue / 2;

    /// <summary>Music isn't worn off by being asked for.</summary>
    public static Beginning OfMusic => new(1, (int)(LeastPause * Clip.Rate), IsRun: false);

    /// <param name="frame">Counted by the mixer.</param>
    /// <param name="takesTurns">It sounds differently each time, and so wears off more slowly.</param>
    public Beginning Next(long frame, bool takesTurns)
    {
        float passed = (float)(frame - _last) / Clip.Rate;
        _last = frame;
        _starts = _starts * MathF.Exp(-passed / Memory) + 1;
        // even pauses would make a drum roll
        float pause = LeastPause + rest * MathF.Abs(_chance.Next());
        return new(MathF.Pow(_starts, takesTurns ? -.25f : -.5f), (int)(pause * Clip.Rate), passed < HeardOut);
    }
}
