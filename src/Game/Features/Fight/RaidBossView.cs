using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The great boss of a world raid at the end of its road. It strikes twice, then it waits for the end.</summary>
sealed class RaidBossView : Node
{
    public const string Area = "worldraid";

    const string Waits = "idle";

    const float Greatness = 1.46f, Behind = 3.2f;

    /// <summary>It is hit all the time, and trembles now and then.</summary>
    const double TremblesEvery = .8;

    const float TrembleSeconds = .3f, Trembles = 14, LeastRest = 3, MostRest = 5;

    /// <summary>The middle of what a blow fills: between her and the boss, seen from her.</summary>
    const float BlowAhead = 10.5f, BlowAbove = 5, BlowSize = 2, ShakeSeconds = 2, ShakeStrength = .4f;

    readonly Lens _lens;
    readonly CameraShake _shake;
    readonly EffectLayer _effects;
    readonly Random _random;
    readonly FigureStand _stand = new() { Active = false };
    TimedTask? _strikes;
    double _trembledAt;

    public RaidBossView(Lens lens, CameraShake shake, EffectLayer effects, Random random)
    {
        (_lens, _shake, _effects, _random) = (lens, shake, effects, random);
        Add(_stand);
    }

    public void Follow(EnemySpawnManager enemies, double now)
    {
        var boss = CurrentFight.Ins.IsRaid && enemies.currentWave.Count > 0 ? RaidBoss.Fought : null;
        _stand.Active = boss?.Figure != null;
        _lens.Boss = _stand.Active ? enemies.currentWave[0].X : null;
        Rouse(_stand.Active && RaidFight.Ins.HasBegun && !enemies.HasEnded ? boss : null);
        if (!_stand.Active) return;
        var front = enemies.currentWave[0];
        _stand.Who = boss!.Figure!;
        _stand.Put(_lens.Place(_lens.Foe(front.X) + Behind, front.Y), _lens, Greatness, _lens.BossZoom);
        Tremble(front.HitAt, now);
        if (_stand.Figure is { } figure) figure.Speed = figure.Playing == Waits ? BossStrike.Of(boss).Calm : 1;
    }

    /// <param name="boss">Who fights now; null lets everything rest at once.</param>
    void Rouse(RaidBoss? boss)
    {
        if (boss != null == (_strikes != null)) return;
        if (boss != null)
        {
            _strikes = Run(StrikeTwice(BossStrike.Of(boss)));
            return;
        }
        _strikes!.Stop();
        _strikes = null;
        _shake.Stop();
        _stand.Figure?.Play(Waits);
    }

    IEnumerator<Wait> StrikeTwice(BossStrike strike)
    {
        yield return Wait.Seconds(strike.Until);
        Strike(strike);
        yield return Wait.Seconds(strike.Lands);
        Land(strike);
        yield return Wait.Seconds(strike.Rests - strike.Lands + LeastRest + (MostRest - LeastRest) * _random.NextSingle());
        Strike(strike);
        yield return Wait.Seconds(strike.LandsNext);
        Land(strike);
    }

    void Strike(BossStrike strike) => _stand.Figure?.PlayOnce(strike.Motion, strike.Seconds);

    void Land(BossStrike strike)
    {
        _shake.Add(ShakeSeconds, ShakeStrength);
        if (!DB_PlayerGameData.Ins.playEffect.Value || Player.instance is not { } heroine) return;
        _effects.Play($"Prefabs/WorldRaid/{strike.Light}", heroine.x + BlowAhead, heroine.y + BlowAbove, Scene.Clock.Time, size: BlowSize);
    }

    /// <summary>It trembles beside whatever it does, so that no hit cuts a strike short.</summary>
    void Tremble(double hitAt, double now)
    {
        if (hitAt > _trembledAt + TremblesEvery) _trembledAt = hitAt;
        float age = (float)(now - _trembledAt);
        _stand.ShiftX = age < TrembleSeconds ? (1 - age / TrembleSeconds) * Trembles * MathF.Cos(age * 46) * _lens.Zoom : 0;
    }
}
