namespace Tarnwick.Game.Battle;

// Her way to the next wave.
public sealed partial class Player
{
    /// <summary>Her height on the road, and how far she bobs above it.</summary>
    const float Ground = -1.65f, BobHeight = .2f, BobStep = .01f;

    const float PauseBeforeWalk = .2f, BeyondTarget = 2;

    float _targetX = -6.5f, _bob = BobStep, _setsOffIn;

    public bool isMoving;

    /// <summary>She stops firing and walks until she is a little beyond this point; to infinity she walks on forever.</summary>
    public void SetTargetX(float targetX)
    {
        y = Ground;
        StopAttack();
        isMoving = false;
        _setsOffIn = PauseBeforeWalk;
        _targetX = targetX;
    }

    void SetOff()
    {
        if (_setsOffIn <= 0) return;
        _setsOffIn -= StepSeconds;
        if (_setsOffIn > Tolerance) return;
        _setsOffIn = 0;
        isMoving = true;
    }

    bool Arrives()
    {
        if (_targetX + BeyondTarget > x + Stats.GetMoveSpeed() * (float)GameClock.FixedStepSeconds) return false;
        isMoving = false;
        isFirstAttack = true;
        // the end of a reload starts the firing
        if (!isRecovery) StartAttack();
        HintAtRange();
        return true;
    }

    void Walk()
    {
        x += Enemies.Mode.WalkSpeed * (float)GameClock.FixedStepSeconds;
        y += _bob;
        if (_bob > 0 ? y > Ground + BobHeight : y < Ground) _bob = -_bob;
    }

    /// <summary>Some places need a class that reaches far.</summary>
    static void HintAtRange()
    {
        if (Enemies.Mode.Reach is not { } needed || Stats.GetAttackRange() >= needed.Range) return;
        var hub = GameManager.instance;
        hub.needRandgeTextGo.PutAt(needed.HintX, -70);
        hub.needRandgeTextGo.Shown = true;
        for (int advised = 0; advised < hub.recommandClassGos.Length; advised++) hub.recommandClassGos[advised].Shown = advised == needed.Advised;
    }
}
