namespace Tarnwick.Engine;

/// <summary>What the player should hear about her saved game. The game goes on in each case.</summary>
public enum StorageProblem
{
    /// <summary>The disk is full or read-only: nothing is kept until a later save succeeds.</summary>
    NotSaved,

    /// <summary>Some values couldn't be read. The file was kept under another name, and a new one holds the rest.</summary>
    Damaged,

    /// <summary>The file broke while the game ran. A new one holds everything.</summary>
    Mended,

    /// <summary>Another program holds the file. The game plays on what it read and keeps nothing.</summary>
    OpenElsewhere,
}
