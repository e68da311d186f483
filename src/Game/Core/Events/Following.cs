namespace Tarnwick.Game.Core;

/// <summary>How a node keeps up with the game.</summary>
public static class Following
{
    /// <summary>
    /// Writes the node anew when it appears and at the end of each step in which one of the events came or one of the
    /// values changed: once, however many came, and only while it shows.
    /// </summary>
    /// <returns>Lets the node ask for it too, when something of its own has changed.</returns>
    public static Refresher Follows(this Node node, ReadOnlySpan<Watched> changes, Action write)
    {
        var refresher = node.RefreshedBy(write);
        foreach (var watched in changes) watched.Listen(_ => refresher.Ask(), node);
        return refresher;
    }
}
