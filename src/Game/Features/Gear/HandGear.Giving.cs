using Tarnwick.Game.Battle;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

// Copies that come as a reward.
public abstract partial class HandGear
{
    /// <summary>Gives copies and tells everybody if the player had none.</summary>
    public void Give(int item, int copies = 1)
    {
        bool isNew = !IsOwned(item);
        DB_Pref.SaveTogether(() =>
        {
            Own(item);
            Copies[item].Amount += copies;
        });
        if (isNew)
        {
            GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
            GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
            GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
        }
        GlobalEventModule.EmitEvent(Changed);
        GameManager.instance.ClassEquipSet();
    }
}
