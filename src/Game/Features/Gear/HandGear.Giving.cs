using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

// Copies that come as a reward.
public abstract partial class HandGear
{
    /// <summary>Gives copies and tells everybody.</summary>
    public void Give(int item, int copies = 1)
    {
        bool isFirst = false;
        DB_Pref.SaveTogether(() => isFirst = Record(item, copies));
        if (isFirst)
        {
            GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
            GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        }
        TellNews();
    }

    /// <summary>Only writes them, for who gives more than this and tells of it afterwards. True for the first copy ever.</summary>
    public bool Record(int item, long copies)
    {
        bool isFirst = !IsOwned(item);
        Own(item);
        Copies[item].Amount += copies;
        return isFirst;
    }
}
