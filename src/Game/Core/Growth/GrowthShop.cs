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

    /// <summary>Takes all of the price, or nothing if there is too little.</summary>
    /// <param name="saveReason">Nothing for what asks for no cloud save, or does so itself.</param>
    public bool Buy(GoodsType goods, decimal price, Action gain, int? saveReason = null)
    {
        var kind = GoodsKind.Of(goods);
        return kind.Amount >= price && Buy(() => kind.Take(price), gain, saveReason);
    }

    /// <summary>For what is paid with no goods, such as copies of the thing itself.</summary>
    public bool Buy(ISavedAmount purse, decimal price, Action gain, int? saveReason = null) =>
        purse.Amount >= price && Buy(() => purse.Amount -= price, gain, saveReason);

    /// <summary>Growth that takes nothing away.</summary>
    public void Grow(Action deed, int? saveReason = null)
    {
        DB_Pref.SaveTogether(deed);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        if (saveReason is not { } reason) return;
        _waiting?.Stop();
        _waiting = RunningGame.Current.Get<Scene>().Tasks.Run(AskForSave(reason));
    }

    bool Buy(Action pay, Action gain, int? saveReason)
    {
        Grow(pay + gain, saveReason);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return true;
    }

    IEnumerator<Wait> AskForSave(int reason)
    {
        yield return Wait.Seconds(SecondsToSave);
        CloudSaveDue?.Invoke(reason);
    }
}
