namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Shoots as most people do: she looks for the next bat, moves there, and is a little beside it.</summary>
sealed class AverageShooter(Random dice)
{
    const float Reaction = .34f, ADistance = .00035f, Tremble = 34;

    SKPoint _hand = new(1100, 420);
    GalleryTarget? _next;
    float _wait;

    /// <summary>To be asked in each step.</summary>
    /// <returns>Where she presses the button, if she does.</returns>
    public SKPoint? Shot(GalleryRound round)
    {
        if (round.Waits || _next is { CanBeHit: false }) _next = null;
        if (round.Waits) return null;
        if (_next is null) Choose(round);
        if (_next is null || (_wait -= MiniGameRound.Step) > 0) return null;
        _hand = new(_next.At.X + Aside(), _next.At.Y + Aside());
        _next = null;
        return _hand;
    }

    void Choose(GalleryRound round)
    {
        _next = round.All.Where(static target => target is { CanBeHit: true, IsFriend: false }).MinBy(target => SKPoint.Distance(target.At, _hand));
        if (_next != null) _wait = Reaction + SKPoint.Distance(_next.At, _hand) * ADistance;
    }

    /// <summary>Twelve equal draws make a bell.</summary>
    float Aside() => (Enumerable.Range(0, 12).Sum(_ => dice.NextSingle()) - 6) * Tremble;
}
