namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public sealed partial class AudioSourceSetting
{
    /// <summary>Counts the sounds of its clip.</summary>
    public int id { get; } = id;

    public float GetTime() => _voice?.Position ?? _time;
}
