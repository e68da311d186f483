using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// The end of a life: pay, counts, corpse, and the next enemies.
public sealed partial class Enemy
{
    const int HasteRing = 27;
    const float DiceSeconds = 10;

    void Dead()
    {
        bool isCampaign = spawner.dungeonType.IsCampaign();
        if (isCampaign) spawner.Rewards.Pay(this);
        spawner.Kills.Count();
        if (isCampaign) spawner.Rewards.DropRare(this);
        else DropOfMode();
        spawner.Kills.CountForStage(this);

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

    void DropOfMode()
    {
        switch (spawner.dungeonType)
        {
            case DungeonType.EXPLORE:
                Pop(GoodsType.Diamond, 1);
                break;
            case DungeonType.SOUL_TOWER:
                _show.Effects.Add(new("Prefabs/UI/Soul_dead", X, Y));
                Pop(GoodsType.ClassStone, 1);
                break;
            case DungeonType.DAILY_DUNGEON when _random.Whole(0, 2) > 0:
                Pop(((CharacterTeam)spawner.currentDailyIndex).Coin(), 1);
                break;
            case DungeonType.DICE_DUNGEON:
                EarnDice();
                break;
        }
    }

    /// <summary>Each kill pays more, gives ten seconds for the next one and makes that one tougher.</summary>
    void EarnDice()
    {
        int kills = DiceDungeonUI.killCount;
        long dice = (long)(ZtGameSetting.Ins.f_dice_reward_hurdle * (kills * kills / 4) + 10);
        DiceDungeonUI.earnDice += dice;
        Pop(GoodsType.Dice, 10, dice);
        if (BossTimeManager.instance is { } countdown) countdown.time = DiceSeconds;
        DiceDungeonUI.killCount = kills + 1;
    }
}
