using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>A hit far above what the player is used to shakes the picture a little. What comes all the time doesn't.</summary>
sealed class GreatHits(CameraShake shake, Func<double> now)
{
    const float Learns = .03f, Above = 1.5f, Seconds = .18f, Strength = .09f;
    const double SecondsBetween = 1.2;

    float _usual;
    double _next;

    public void Note(NumberKind kind)
    {
        if (kind < NumberKind.Plain || kind == NumberKind.Skill) return;
        float tier = kind < NumberKind.Critical ? 0 : kind - NumberKind.Critical + 1;
        bool isGreat = tier > _usual + Above;
        _usual += (tier - _usual) * Learns;
        if (!isGreat || now() < _next) return;
        _next = now() + SecondsBetween;
        shake.Add(Seconds, Strength);
    }
}
