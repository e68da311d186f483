namespace Tarnwick.Game.Battle;

// Where it is, in battle units, y upwards. It follows from when it last set out, so that standing still costs nothing.
public sealed partial class Enemy
{
    const float Ground = -1.6f, FallenBelow = -12, StepSeconds = .5f;

    /// <summary>Corpses fall twice as fast as things fall.</summary>
    const float Gravity = 9.81f * 2;

    float _fromX, _toX, _throwX, _throwY, _spin;
    double _since;

    public float X => isDead ? _toX + _throwX * Age : _fromX + (_toX - _fromX) * Ease.OutQuart(Math.Min(Age / StepSeconds, 1));
    public float Y => isDead ? Ground + (_throwY - Gravity / 2 * Age) * Age : Ground;

    /// <summary>Degrees that a corpse has turned.</summary>
    public float Turn => isDead ? _spin * Age : 0;

    /// <summary>In game seconds; of no meaning while it lives.</summary>
    public double DiedAt => _since;

    public bool HasFallen => isDead && Y < FallenBelow;

    /// <summary>Game seconds since it set out or died.</summary>
    float Age => (float)(spawner.Time - _since);

    internal void PutAt(float x) => (_fromX, _toX, _since) = (x, x, spawner.Time);

    internal void StepTo(float x) => (_fromX, _toX, _since) = (X, x, spawner.Time);

    void Throw()
    {
        (_toX, _since) = (X, spawner.Time);
        isDead = true;
        var random = BattleRandom.Ins;
        _throwX = random.Between(5, 10);
        _throwY = random.Between(10, 15);
        _spin = random.Between(-200, -100);
    }
}
