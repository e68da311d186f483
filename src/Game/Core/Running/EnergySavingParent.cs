using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>Whether the game saves power: the fight then goes on unseen and unheard.</summary>
public sealed class EnergySavingParent
{
    bool _saves;

    public static bool energySaveMode
    {
        get => RunningGame.Current.Get<EnergySavingParent>()._saves;
        set
        {
            RunningGame.Current.Get<EnergySavingParent>()._saves = value;
            GlobalEventModule.EmitEvent(InGameEvent.OnEnergySavingModeChanged);
        }
    }
}
