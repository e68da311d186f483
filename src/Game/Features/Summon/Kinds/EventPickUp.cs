namespace Tarnwick.Game.Features.Summon;

/// <summary>The pick-up of an event: when she doesn't come, neither do those of the other pick-ups.</summary>
sealed class EventPickUp() : PickUp(2)
{
    const int DrawsToEndEvent = 12_000;

    protected override int Other(DrawRow own, DrawRow common) => URDraw.Of("any").Next(own, Settings.i_pickup_idx[1], Settings.i_pickup_idx[2], Settings.i_pickup_idx[3]);

    /// <summary>Small runs count on.</summary>
    protected override int MostDraws(int count) => count < ManyDraws ? int.MaxValue : DrawsToEndEvent;
}
