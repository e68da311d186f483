using Tarnwick.Art.Tower;

namespace Tarnwick.Game.Features.SoulTower;

/// <summary>How far the fog is held back, as one sees it: it creeps nearer and is thrown back.</summary>
sealed class FogEdge
{
    const float SecondsOfThrow = .12f, SecondsOfSquint = .35f, Near = .25f;

    float _meant, _from;
    double _thrownAt = double.NegativeInfinity;

    /// <summary>1 where it began, 0 where it reaches her.</summary>
    public float Share { get; private set; }

    public FogMood Mood { get; private set; }

    public bool IsNear => Share < Near;

    /// <param name="share">What is left of the time.</param>
    public void Follow(float share, double now)
    {
        if (share > _meant) (_from, _thrownAt) = (Share, now);
        _meant = share;
        float passed = (float)(now - _thrownAt);
        Share = passed < SecondsOfThrow ? _from + (share - _from) * Ease.OutBack(passed / SecondsOfThrow) : share;
        Mood = passed < SecondsOfSquint ? FogMood.Squints : IsNear ? FogMood.Gapes : FogMood.Grins;
    }
}
