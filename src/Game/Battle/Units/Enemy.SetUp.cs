namespace Tarnwick.Game.Battle;

// The start of each life.
public sealed partial class Enemy
{
    /// <summary>Which monster it is.</summary>
    public EnemyLook Look { get; private set; }

    /// <summary>Which of its lives this body lives.</summary>
    public int Life { get; private set; }

    /// <summary>Takes its strength from the mode and the stage that are played.</summary>
    public void InitEnemy(StageDataScriptableObject stageData, bool isElite, bool isOpaque)
    {
        (this.stageData, this.isElite, isDead) = (stageData, isElite, false);
        (hpColorStep, weaponSkill25Stack, _tenthsReached, HitAt) = (1, 0, 0, double.NegativeInfinity);
        _debuffs.Clear();
        Life++;
        (maxHp, armor, evasion) = spawner.Mode.Strength;
        if (isElite)
        {
            maxHp = Saturating.Product(maxHp, 2.2m);
            armor *= 1.2f;
            evasion *= 1.1f;
        }
        (hp, originalArmor, originalEvasion) = (maxHp, armor, evasion);
        Look = spawner.Mode.Dress(EnemyLook.Draw(stageData.enemyType, isElite), isOpaque);
    }
}
