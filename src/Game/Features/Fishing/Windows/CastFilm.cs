namespace Tarnwick.Game.Features.Fishing;

/// <summary>
/// She throws, the float lands and bobs, a shadow in the shape of what bites swims up, the line tightens. It only shows what
/// has been decided.
/// </summary>
sealed class CastFilm : Node
{
    readonly FishingTrip _trip;
    bool _hasSplashed;

    /// <param name="isShowing">Whether the last catch is still looked at.</param>
    public CastFilm(FishingTrip trip, Func<bool> isShowing)
    {
        _trip = trip;
        Fills = true;
        var she = new AnglerView(trip, isShowing) { Fills = true };
        Content = [new FishShadow(trip) { Fills = true }, she, new LineAndFloat(trip, she) { Fills = true }];
    }

    protected override void OnFrame()
    {
        Repaint();
        bool splashes = CastMoment.Of(_trip) is { HasLanded: true };
        if (splashes && !_hasSplashed) SoundManager.instance.PlayAside("Sounds/SFX/Fishing_try");
        _hasSplashed = splashes;
    }
}
