using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.Battle.Units;

/// <summary>
/// One enemy body. It lives through many waves: <see cref="InitEnemy"/> begins each life, and every attack of the game
/// lowers its hit points through <see cref="Hit"/>.
/// </summary>
public sealed partial class Enemy(EnemySpawnManager spawner)
{
    public decimal maxHp, hp;
    public float armor, evasion;

    /// <summary>As set up; cuts are measured against them.</summary>
    public float originalArmor, originalEvasion;

    public bool isElite, isDead;

    /// <summary>How often weapon 25 has cut this enemy's armor and evasion.</summary>
    public int weaponSkill25Stack;

    /// <summary>1 to 5: which colour the bar of a target has that refills, and how much the next refill adds.</summary>
    public int hpColorStep = 1;

    public StageDataScriptableObject? stageData;

    /// <summary>What is already lost stays lost.</summary>
    public decimal MaxHp
    {
        get => maxHp;
        set => (hp, maxHp) = (hp + (value - maxHp), value);
    }

    public decimal Hp { get => hp; set => hp = value; }
    public float Armor { get => armor; set => armor = value; }
    public float Evasion { get => evasion; set => evasion = value; }

    public void InitEnemy(StageDataScriptableObject stageData, bool isElite, bool isOpaque) { }

    /// <summary>
    /// Applies one attack and tells whether the enemy died of it. It has then left the wave, so whoever walks the wave
    /// counts the dead.
    /// </summary>
    public bool Hit(double damage, int shotAmmo, bool isSkill, bool isTrueDamage, bool isPet) => false;
}
