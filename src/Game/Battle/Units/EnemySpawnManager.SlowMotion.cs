namespace Tarnwick.Game.Battle;

// Time holds its breath when an elite falls. It is a factor of its own, so that no pause or chosen speed is lost.
public sealed partial class EnemySpawnManager
{
    const float SlowSpeed = .5f, SlowSeconds = .5f;

    float _slowLeft;

    internal void SlowDown()
    {
        BattleShow.Ins.Shakes.Add(new(.3f, .3f));
        if (!IsInScene || StageInitializer.time != 1) return;
        Scene.Clock.SlowMotion = SlowSpeed;
        _slowLeft = SlowSeconds;
    }

    void RunSlowMotion()
    {
        if (_slowLeft <= 0) return;
        _slowLeft -= Scene.Clock.RealDelta;
        if (_slowLeft <= 0) EndSlowMotion();
    }

    void EndSlowMotion()
    {
        _slowLeft = 0;
        if (IsInScene) Scene.Clock.SlowMotion = 1;
    }
}
