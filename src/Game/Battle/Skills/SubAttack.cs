namespace Tarnwick.Game.Battle.Skills;

/// <summary>One supporter's dash onto the field: there, her strike, and back. Whoever shows her reads where she is.</summary>
public sealed class SubAttack
{
    /// <summary>She is on the field.</summary>
    public bool IsOut { get; private set; }

    /// <summary>Who she is.</summary>
    public int characterIndex { get; private set; }

    /// <summary>She flies back.</summary>
    public bool isExit { get; private set; }

    /// <summary>Game seconds since she set out.</summary>
    public float elapsedTime { get; private set; }

    /// <summary>Where she is, in battle units, y upwards.</summary>
    public float X { get; private set; }
    public float Y { get; private set; }
}
