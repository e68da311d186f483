using System.Numerics;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>The one way to buy growth. Price and gain are saved together, and the stats follow at once.</summary>
public sealed class GrowthShop
{
    /// <summary>A held button buys much at once; the server hears of it when the run is over.</summary>
    const float SecondsToSave = 1;

    TimedTask? _waiting;

    public static GrowthShop Ins => RunningGame.Current.Get<GrowthShop>();

    /// <summary>What was bought should reach the server now. It is told the reason of the last purchase.</summary>
    public event Action<int>? CloudSaveDue;

    /// <summary>Takes the price out of a saved number, all of it or nothing.</summary>
    /// <param name="saveReason">Nothing for what asks for no cloud save, or does so itself.</param>
    public bool Buy<T>(DB_Pref<T> purse, T price, Action gain, int? saveReason = null) where T : INumber<T>
    {
        if (price > purse.Value) return false;
        Grow(() =>
        {
            purse.Value -= price;
            gain();
        }, saveReason);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return true;
    }

    /// <summary>For growth whose price isn't simply taken away.</summary>
    public void Grow(Action deed, int? saveReason = null)
    {
        DB_Pref.SaveTogether(deed);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        if (saveReason is not { } reason) return;
        _waiting?.Stop();
        _waiting = RunningGame.Current.Get<Scene>().Tasks.Run(AskForSave(reason));
    }

    IEnumerator<Wait> AskForSave(int reason)
    {
        yield return Wait.Seconds(SecondsToSave);
        CloudSaveDue?.Invoke(reason);
    }
}
