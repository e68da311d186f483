using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>Shakes the picture when something heavy happens. Of several at once the strongest is felt.</summary>
sealed class CameraShake(Random random)
{
    const float JumpSeconds = 1 / 30f;

    readonly ShowReader<ShownShake> _shown = new(BattleShow.Ins.Shakes);
    float _left, _strength, _untilJump;

    /// <summary>Where the picture stands now, in battle units.</summary>
    public SKPoint Aside { get; private set; }

    public void Add(float seconds, float strength)
    {
        if (_left > 0 && strength < _strength) return;
        (_left, _strength, _untilJump) = (seconds, strength, 0);
    }

    /// <summary>Whatever shook it is over.</summary>
    public void Stop() => (_left, Aside) = (0, default);

    public void Follow(float seconds, bool shows)
    {
        while (_shown.TryRead(out var shake))
            if (shows) Add(shake.Seconds, shake.Strength);
        if (_left <= 0) return;
        _left -= seconds;
        _untilJump -= seconds;
        if (_left <= 0) Aside = default;
        else if (_untilJump <= 0) Jump();
    }

    void Jump()
    {
        _untilJump = JumpSeconds;
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        float far = _strength * (.5f + random.NextSingle() / 2);
        Aside = new(cos * far, sin * far);
    }
}
