namespace Tarnwick.Engine;

/// <summary>Who keeps a game from its saves.</summary>
public enum SavesTaker
{
    /// <summary>Another one runs on them.</summary>
    Game,

    /// <summary>A program that lets nobody else read them.</summary>
    Program,

    /// <summary>They belong to another user of the machine.</summary>
    User,
}
