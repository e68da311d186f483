namespace Tarnwick.Game.Core;

/// <summary>One place on the way to what a quest asks for: the name of a control.</summary>
/// <param name="Window">Where it stands; null for the main screen.</param>
public readonly record struct WayStep(GameScenePopupIndex? Window, string Place)
{
    /// <param name="text">"place", or "window:place:place".</param>
    internal static IEnumerable<WayStep> Read(string text) => text.Split(':') switch
    {
        [var place] => [new(null, place)],
        [var window, .. var places] => places.Select(place => new WayStep(Enum.Parse<GameScenePopupIndex>(window), place)),
        _ => [],
    };
}
