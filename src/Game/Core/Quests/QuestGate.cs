namespace Tarnwick.Game.Core;

/// <summary>Asks whether something is open yet, by its name in menu-unlocks.csv.</summary>
public static class QuestGate
{
    static Openings Openings => RunningGame.Current.Get<Openings>();

    public static bool IsOpen(string name) => Openings.IsOpen(name);

    /// <summary>For what may have no row there: that is always open.</summary>
    public static bool IsClosed(string name) => Openings.IsClosed(name);

    /// <summary>Why it is closed, in the player's words; nothing once it is open.</summary>
    public static string? ClosedBy(string name) => Openings.ClosedBy(name);
}
