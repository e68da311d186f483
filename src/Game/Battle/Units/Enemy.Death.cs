/*
 * Dead runs once a hit has brought the hit points to zero: it settles rewards and counts, turns
 * the enemy into a corpse, and hands over to the spawner last.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// The end of a life: pay, counts, corpse, and the next enemies.
public sealed partial class Enemy
{
    const int HasteRing = 27;

    void Dead()
    {
        bool isCampaign = spawner.dungeonType.IsCampaign();
        if (isCampaign) spawner.Rewards.Pay(this);
        spawner.Kills.Count();
        if (isCampaign) spawner.Rewards.DropRare(this);
        else spawner.Mode.Drop(this);
        spawner.Kills.CountForStage(this);

        // This sets isDead, so a further strike set off by the steps below ends at the start of
        // Hit and can't pay twice.
        Throw();
        if (isElite)
        {
            spawner.SlowDown();
            _show.Sounds.Add(new("Sounds/SFX/guard", Rewinds: true));
        }
        if (spawner.GetIsBoss()) BossTimeManager.instance?.StopTimer();
        if (_player.equippedRing.Value == HasteRing) Player.instance?.Start_Ring27_Effect();
        GlobalEventModule.EmitEvent(InGameEvent.OnEnemyKilled);
        PetGrade.TellMissions();
        spawner.OnEnemyKilled(this);
    }
}
