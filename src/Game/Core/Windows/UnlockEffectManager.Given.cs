namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public sealed partial class UnlockEffectManager
{
    /// <summary>The last banner that was asked for.</summary>
    public unlockType unlockEffectType { get; private set; } = unlockType.Null;
}
