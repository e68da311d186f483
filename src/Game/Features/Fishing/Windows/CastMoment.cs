namespace Tarnwick.Game.Features.Fishing;

/// <summary>How far a cast has come, for all who show a part of it. Its times shorten with its pace.</summary>
/// <param name="Thrown">Seconds since she let go.</param>
/// <param name="Landed">Seconds since the float fell into the water; less than 0 while it flies.</param>
/// <param name="Bitten">Seconds since the bite, likewise.</param>
readonly record struct CastMoment(float Thrown, float Landed, float Bitten)
{
    const float LetGo = .3f, Splash = 1.3f, BiteBeforeEnd = .6f;

    public static readonly SKPoint Float = new(905, 500);

    public bool HasLanded => Landed >= 0;
    public bool Bites => Bitten >= 0;

    /// <summary>How far the bait has flown from her hand to the water.</summary>
    public float Flight => Math.Clamp(Thrown / (Splash - LetGo), 0, 1);

    /// <summary>How far it is from the splash to the bite; more than 1 after it.</summary>
    public float Approach => Landed / (Landed - Bitten);

    /// <summary>Nothing while no line is out.</summary>
    public static CastMoment? Of(FishingTrip trip)
    {
        if (trip is not { Step: CastStep.Out, Cast: { } cast }) return null;
        float time = trip.Time / cast.Pace, end = cast.Seconds / cast.Pace;
        return new(time - LetGo, time - Splash, time - end + BiteBeforeEnd);
    }
}
