using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// What the fight's damage adds up to.
public sealed partial class EnemySpawnManager
{
    internal void Meter(decimal amount, bool isSkill)
    {
        var hub = GameManager.instance;
        if (isSkill) hub.skillDamageNum = Saturating.Sum(hub.skillDamageNum, amount);
        else hub.normalDamageNum = Saturating.Sum(hub.normalDamageNum, amount);
    }

    /// <summary>Raid bosses lose no hit points: their fight is about the sum.</summary>
    internal void CountRaidDamage(decimal amount, bool isSkill)
    {
        if (GameManager.instance.doneResetWorldRaid)
        {
            RaidFight.Ins.Damage = Saturating.Sum(RaidFight.Ins.Damage, amount);
            Meter(amount, isSkill);
        }
        GlobalEventModule.EmitEvent(InGameEvent.OnRaidChanged);
    }
}
