using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// The start of each life.
public sealed partial class Enemy
{
    const decimal RaidBossHp = 999999999999999999999999m;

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
        (maxHp, armor, evasion) = Strength();
        if (isElite)
        {
            maxHp = Saturating.Product(maxHp, 2.2m);
            armor *= 1.2f;
            evasion *= 1.1f;
        }
        (hp, originalArmor, originalEvasion) = (maxHp, armor, evasion);
        Look = EnemyLook.Draw(spawner, stageData.enemyType, isElite, isOpaque);
    }

    (decimal Hp, float Armor, float Evasion) Strength()
    {
        double stage = _player.currentStageIndex.Value;
        return spawner.dungeonType switch
        {
            DungeonType.NORMAL => (Weakened(SetEnemyHp(stage)), SetArmor(stage), SetEvasion(stage)),
            DungeonType.NORMAL_BOSS => (Weakened(Saturating.Product(SetEnemyHp(stage), 3.3m)), SetArmor(stage), SetEvasion(stage)),
            DungeonType.EXPLORE => (Weakened(SetExploreMaxHp()), 0, 0),
            DungeonType.SOUL_TOWER => (Weakened(HpAtFloor(_player.soulTowerFloor.Value + 1)), 30, 0),
            DungeonType.DAILY_DUNGEON => (Weakened(HpAtFloor(TeamDungeonFloor() + 1)), 30, 0),
            DungeonType.DICE_DUNGEON => (Weakened(DiceHp()), DiceArmor(), 0),
            DungeonType.WORLD_RAID => (RaidBossHp, 0, 0),
            _ => (5, 0, 0),
        };
    }

    static decimal Weakened(decimal hp) =>
        Saturating.Product(hp, Saturating.Of(1 - PlayerStatManager.statData.GetDecMonsterHpEffect()));

    static decimal HpAtFloor(int floor) =>
        Saturating.Of(MathF.Pow((float)(floor * (2.0 * floor + 1)), (float)(floor / 10.0 + 1)));

    static decimal DiceHp() =>
        Saturating.Of(MathF.Pow(1.9f, DiceDungeonUI.killCount) * 2_000_000 * ZtGameSetting.Ins.f_dice_hp_hurdle);

    static float DiceArmor() =>
        Math.Clamp(MathF.Pow(DiceDungeonUI.killCount, 2.4f) * 1.2f * ZtGameSetting.Ins.f_dice_armor_hurdle, 0, 3000);

    int TeamDungeonFloor() => (spawner.currentDailyIndex switch
    {
        0 => _player.forestFloor,
        1 => _player.eastFloor,
        2 => _player.southFloor,
        3 => _player.mercenaryFloor,
        4 => _player.empireFloor,
        _ => _player.otherWorldFloor,
    }).Value;
}
