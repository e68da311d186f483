namespace Tarnwick.Game.Battle;

/// <summary>How the player comes to her party when play starts: the features know it, and the game hands it in.</summary>
public sealed class PartyAtStart
{
    /// <summary>A newcomer chooses her first heroine; the first fight begins with the choice.</summary>
    public Action Choose { get; set; } = static () => { };

    /// <summary>Brings back the party of the last game.</summary>
    public Action BringBack { get; set; } = static () => { };
}
