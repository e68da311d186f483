/*
 * Moves a rocket from its launch until some time after its impact. It rests until Shoot gives it a
 * velocity; from then on OnFrame adds gravity, moves it, turns it along its path and leaves smoke,
 * until IsBound says yes to its nose. Burst then ends the flight and removes the node later.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Flies where it is shot, falls in a bow, and bursts where it meets a bound.</summary>
sealed class Rocket : Node
{
    const float Gravity = 900, SecondsToVanish = 3, Nose = RocketKind.Height / 2;

    readonly RocketKind _kind;
    readonly Painting _head;
    SKPoint _velocity;
    bool _shooting, _hasBurst;

    public Rocket(RocketKind kind, SKPoint at, float angle)
    {
        (_kind, X, Y, Rotation) = (kind, at.X, at.Y, angle);
        // With no size of its own, X and Y are the rocket's middle; the head is shifted by half
        // its size to fit.
        Width = Height = 0;
        _head = Add(kind.Picture());
        (_head.X, _head.Y) = (-RocketKind.Width / 2, -Nose);
    }

    /// <summary>It meets something there.</summary>
    public required Func<SKPoint, bool> IsBound { get; init; }

    public required Smoke Smoke { get; init; }

    public void Shoot(float length)
    {
        if (_shooting) return;
        _shooting = true;
        _velocity = new(Way.X * length * _kind.Force, Way.Y * length * _kind.Force);
    }

    protected override void OnFrame()
    {
        if (!_shooting || _hasBurst) return;
        float passed = Scene.Clock.Delta;
        _velocity.Y += Gravity * passed;
        var step = new SKPoint(_velocity.X * passed, _velocity.Y * passed);
        X += step.X;
        Y += step.Y;
        // Y grows downwards, hence the minus: straight up gives 0°, to the right 90°. It's set
        // before Along, which reads Rotation through Way.
        Rotation = MathF.Atan2(_velocity.X, -_velocity.Y) * 180 / MathF.PI;
        var (nose, tail) = (Along(Nose), Along(-Nose));
        Smoke.Puff(tail, _kind.Color);
        // A second puff half a step back closes the gap between two frames.
        Smoke.Puff(new(tail.X - step.X / 2, tail.Y - step.Y / 2), _kind.Color);
        if (IsBound(nose)) Run(Burst());
    }

    /// <summary>A point on its axis, so far before its middle.</summary>
    SKPoint Along(float ahead) => new(X + Way.X * ahead, Y + Way.Y * ahead);

    /// <summary>Where its nose points.</summary>
    SKPoint Way
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Rotation * MathF.PI / 180);
            return new(sin, -cos);
        }
    }

    IEnumerator<Wait> Burst()
    {
        // Stops OnFrame, so the burst stays in place and isn't started again. Only the head is
        // hidden, as the node must live on to carry the film.
        _hasBurst = true;
        _head.Active = false;
        Add(new FilmView(new FilmReel(_kind.ImpactFx)));
        yield return Wait.Seconds(SecondsToVanish);
        Destroy();
    }
}
