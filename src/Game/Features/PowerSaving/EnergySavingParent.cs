namespace Tarnwick.Game.Features.PowerSaving;

/// <summary>The power-saving screen. So far it never shows.</summary>
public sealed partial class EnergySavingParent
{
    bool _shows;

    /// <summary>While it shows, the fight goes on unseen and unheard.</summary>
    public static bool energySaveMode
    {
        get => RunningGame.Current.Get<EnergySavingParent>()._shows;
        set => RunningGame.Current.Get<EnergySavingParent>()._shows = value;
    }
}
