namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// A mark runs to and fro under a piece of iron, and the hammer must fall while it is in the middle. After each strike the next
/// piece comes, and the mark begins somewhere else, faster the more has succeeded.
/// </summary>
public sealed class HammerRound(Random dice) : MiniGameRound
{
    public const int MissesAllowed = 5, Pieces = 5;

    /// <summary>Half of each zone, from the middle of the bar, which is 1 long.</summary>
    public const float PerfectHalf = .06f, GoodHalf = .17f;

    const float Length = 40, Rest = .6f, Middle = .5f, FirstSpeed = 1;
    const int ForPerfect = 100, ForGood = 10;

    /// <summary>What a place on the edge of a zone may be off by.</summary>
    const float Rounding = .00001f;

    /// <summary>Bar lengths a second, from so many points for perfect strikes on.</summary>
    static readonly (int Points, float Speed)[] Speeds = [(0, .8f), (500, 1), (1000, 1.3f)];

    float _seconds = Length, _speed = FirstSpeed, _rest;
    bool _toLeft;

    /// <summary>Where the mark is, from 0 to 1.</summary>
    public float Mark { get; private set; }

    /// <summary>What lies on the anvil.</summary>
    public int Piece { get; private set; } = dice.Next(Pieces);

    /// <summary>A strike has just been made, and the next piece isn't there yet.</summary>
    public bool Rests => _rest > 0;

    public int Misses { get; private set; }
    public int ForPerfects { get; private set; }
    public int ForGoods { get; private set; }

    /// <summary>From 0 to 2: how fast it has become.</summary>
    public int Heat => Array.FindLastIndex(Speeds, speed => ForPerfects >= speed.Points);

    public override int Score => ForPerfects + ForGoods;
    public override float SecondsLeft => Math.Max(0, _seconds);
    public override float TimeShare => SecondsLeft / Length;

    public static HammerStrike Judge(float mark) => MathF.Abs(mark - Middle) switch
    {
        <= PerfectHalf + Rounding => HammerStrike.Perfect,
        <= GoodHalf + Rounding => HammerStrike.Good,
        _ => HammerStrike.Miss,
    };

    /// <returns>Null while no strike can be made.</returns>
    public HammerStrike? Strike()
    {
        if (IsOver || Waits || Rests) return null;
        var strike = Judge(Mark);
        _rest = Rest + Step;
        if (strike == HammerStrike.Perfect)
        {
            ForPerfects += ForPerfect;
            Mark = Middle;
        }
        else if (strike == HammerStrike.Good) ForGoods += ForGood;
        else if (++Misses == MissesAllowed) _seconds = 0;
        return strike;
    }

    protected override void Play()
    {
        if (_seconds <= 0)
        {
            End();
            return;
        }
        _seconds -= Step;
        if (Rests) Recover();
        else Move();
    }

    void Recover()
    {
        _rest -= Step;
        // what is left of adding up steps is no step
        if (_rest > Step / 2) return;
        _rest = 0;
        _speed = Speeds[Heat].Speed;
        Mark = dice.NextSingle();
        Piece = dice.Next(Pieces);
    }

    void Move()
    {
        Mark = Math.Clamp(Mark + (_toLeft ? -_speed : _speed) * Step, 0, 1);
        if (Mark is 0 or 1) _toLeft = Mark == 1;
    }
}
