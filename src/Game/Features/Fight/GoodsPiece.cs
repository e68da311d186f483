namespace Tarnwick.Game.Features.Fight;

/// <summary>One icon of goods: it pops out of an enemy, drops to the ground, and flies to its counter.</summary>
struct GoodsPiece
{
    /// <summary>Things fall twice as fast here, in canvas units a second, squared.</summary>
    const float Gravity = 9.81f * 2 * Lens.Unit;

    /// <summary>What the ground leaves of its speed.</summary>
    const float Bounce = .35f;

    public required Light Light;
    public required GoodsLook Look;
    public GoodsType Kind;
    public decimal Amount;
    public bool IsGained;

    /// <summary>Its place and speed on the canvas.</summary>
    public float X, Y, SpeedX, SpeedY;

    /// <summary>How far its film has run when it appears, so that not all turn alike.</summary>
    public float Phase;

    /// <summary>The height of the ground where it lands.</summary>
    public float Ground;

    public double BornAt, SetsOutAt, FliesSince;
    public float FromX, FromY, FlightSeconds;

    public readonly bool IsFlying => FliesSince > 0;

    public void Fall(float seconds, float zoom)
    {
        SpeedY += Gravity * zoom * seconds;
        X += SpeedX * seconds;
        Y += SpeedY * seconds;
        if (Y <= Ground) return;
        (Y, SpeedX, SpeedY) = (Ground, SpeedX * Bounce, -SpeedY * Bounce);
    }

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
