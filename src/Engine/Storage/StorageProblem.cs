namespace Tarnwick.Engine;

/// <summary>What the player should hear about her saved game. The game goes on in each case.</summary>
public enum StorageProblem
{
    /// <summary>The disk is full or read-only: nothing is kept until a later save succeeds.</summary>
    NotSaved,

    /// <summary>The file couldn't be read. It was kept under another name, and a new one begun.</summary>
    Damaged,

    /// <summary>Another running game holds the file. This one plays on what it read and keeps nothing.</summary>
    OpenElsewhere,
}
