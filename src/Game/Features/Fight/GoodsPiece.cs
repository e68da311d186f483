namespace Tarnwick.Game.Features.Fight;

/// <summary>One icon of goods: it pops out of an enemy, falls, and flies to its counter.</summary>
struct GoodsPiece
{
    public const float ArmSeconds = .4f;

    /// <summary>Things fall twice as fast here, in canvas units a second, squared.</summary>
    const float Gravity = 9.81f * 2 * Lens.Unit;

    public required Light Light;
    public required GoodsLook Look;
    public GoodsType Kind;
    public decimal Amount;
    public bool IsGained;

    /// <summary>On the canvas.</summary>
    public float X, Y, SpeedX, SpeedY;

    /// <summary>How far its film has run when it appears, so that not all turn alike.</summary>
    public float Phase;

    /// <summary>Below this height it sets out for its counter.</summary>
    public float Line;

    public double BornAt, FliesSince;
    public float FromX, FromY, FlightSeconds;

    public readonly bool IsFlying => FliesSince > 0;

    public void Fall(float seconds, float zoom)
    {
        SpeedY += Gravity * zoom * seconds;
        X += SpeedX * seconds;
        Y += SpeedY * seconds;
    }

    public readonly bool SetsOut(double now) => Y > Line && now >= BornAt + ArmSeconds;

    public void SetOut(double now) => (FliesSince, FromX, FromY) = (now, X, Y);

    /// <summary>It starts slowly and speeds up.</summary>
    /// <returns>Whether it has arrived.</returns>
    public bool Fly(double now, SKPoint goal)
    {
        float part = Math.Min((float)(now - FliesSince) / FlightSeconds, 1), way = Ease.InQuart(part);
        (X, Y) = (FromX + (goal.X - FromX) * way, FromY + (goal.Y - FromY) * way);
        return part >= 1;
    }
}
