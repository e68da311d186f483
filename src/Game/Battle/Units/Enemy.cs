namespace Tarnwick.Game.Battle;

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

    /// <summary>1 to 5: the colour of the bar of a target that refills, and how much the next refill adds.</summary>
    public int hpColorStep = 1;

    public StageDataScriptableObject? stageData;

    // at hand, since the fight reads them thousands of times a frame
    readonly DB_PlayerGameData _player = DB_PlayerGameData.Ins;
    readonly BattleRandom _random = BattleRandom.Ins;
    readonly BattleShow _show = BattleShow.Ins;

    /// <summary>The part of its hit points that is left, 0 to 1.</summary>
    public float HpShare => maxHp > 0 ? Math.Clamp((float)(hp / maxHp), 0, 1) : 0;

    /// <summary>Game time of the last hit, for whoever shows it flinch.</summary>
    public double HitAt { get; private set; } = double.NegativeInfinity;
}
