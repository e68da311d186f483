using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>A fight with skills alone, against enemies who can't dodge and hardly die.</summary>
public abstract class SkillTest : FightTest
{
    protected const decimal Sturdy = 1_000_000_000_000;

    protected SkillTest()
    {
        Skills = Scene.Root.Add(new SkillManager());
        Timed = Scene.Root.Add(new SubSkillManager());
        Data.playerLevel.Value = 2000;
        Stats[Stat.attackRange] = 0;
        MeetEnemies(8);
    }

    protected SkillManager Skills { get; }
    protected SubSkillManager Timed { get; }

    protected static PlayerStatBuffManager Buffs => PlayerStatBuffManager.instance;

    protected void MeetEnemies(int count, decimal hp = Sturdy)
    {
        Fight(DungeonType.NORMAL, count);
        foreach (var enemy in Enemies.currentWave) (enemy.hp, enemy.maxHp, enemy.armor, enemy.evasion) = (hp, hp, 100, 100);
    }

    /// <summary>The moment before a volley, in which ready skills are cast.</summary>
    protected static void Volley() => GlobalEventModule.EmitEvent(InGameEvent.OnPlayerAttackBefore);

    /// <summary>One volley of hers, after which full gauges fire.</summary>
    protected void Fire()
    {
        Face();
        int before = Heroine.volleys;
        RunUntil(() => Heroine.volleys != before);
        Heroine.StopAttack();
    }

    protected int Struck() => Enemies.currentWave.Count(static enemy => enemy.hp < Sturdy);
}
