namespace Tarnwick.Game.UI;

/// <summary>The badges that show where something waits. So far it only knows whether they may light up.</summary>
public sealed partial class RedDotManager
{
    public bool IsInitialised { get; private set; }

    /// <summary>Called when the first period counters have come; before that, conditions would judge yesterday's values.</summary>
    public void Init() => IsInitialised = true;
}
