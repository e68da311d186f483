namespace Tarnwick.Game.Battle;

// Numbers that many screens share.
public sealed partial class GameManager
{
    public int GetCharacterDamage(int index) => AttackWith(index, 0, 0);
    public int GetCharacterNextLevelDamage(int index) => AttackWith(index, 1, 0);
    public int GetCharacterNextAwakeningDamage(int index) => AttackWith(index, 0, 1);

    /// <summary>All levels of all heroines.</summary>
    public int CheckCharacterLevel() => Saved.characterLevelArr.Sum(static level => level.Value);

    /// <summary>How many places of the present gear hold an item of at least this grade.</summary>
    public int CheckEquipNumber(int goalNum) => Saved.presetForgeList[Saved.nowForgePresetNum.Value].Count(item => item.Rare.Value >= goalNum);

    /// <summary>How many chapters of the monster essence have reached level 10.</summary>
    public int CheckVardolinNumber() => Saved.essenceLevel.Take(65).Count(static level => level.Value >= 10);

    /// <summary>The damage since the last boss was challenged.</summary>
    public void ResetNum() => normalDamageNum = skillDamageNum = 0;

    int AttackWith(int index, int levels, int awakenings) => CharacterInfoManager.instance.characters[index]
        .AttackAt(Saved.characterLevelArr[index].Value + levels, Saved.characterAwakeningArr[index].Value + awakenings);
}
