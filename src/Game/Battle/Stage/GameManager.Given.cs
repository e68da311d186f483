using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// Kept without a caller: older notes know these names.
public sealed partial class GameManager
{
    /// <summary>Combat power, and what it was before its last change.</summary>
    public double savePowerNum => PlayerStatManager.instance.Power;
    public double savePrePowerNum => PlayerStatManager.instance.PowerBefore;

    /// <summary>The talk that the player is having, if any.</summary>
    public UI_NpcPopUp? npcPopup => UI_NpcPopUp.Current;

    /// <summary>Gold and experience of one kill at a stage.</summary>
    public decimal SetGoldReward(double stage) => KillPay.Gold(stage);
    public decimal SetExpReward(double stage) => KillPay.Exp(stage);

    public int GetCharacterDamage(int index) => AttackWith(index, 0, 0);
    public int GetCharacterNextLevelDamage(int index) => AttackWith(index, 1, 0);
    public int GetCharacterNextAwakeningDamage(int index) => AttackWith(index, 0, 1);

    /// <summary>All levels of all heroines.</summary>
    public int CheckCharacterLevel() => Saved.characterLevelArr.Sum(static level => level.Value);

    /// <summary>How many places of the present gear hold an item of at least this grade.</summary>
    public int CheckEquipNumber(int goalNum) => Saved.presetForgeList[Saved.nowForgePresetNum.Value].Count(item => item.Rare.Value >= goalNum);

    /// <summary>How many chapters of the monster essence have reached level 10.</summary>
    public int CheckVardolinNumber() => Saved.essenceLevel.Take(65).Count(static level => level.Value >= 10);

    public void Stopmessage_one() => soulmessage.FallSilent();

    int AttackWith(int index, int levels, int awakenings) => CharacterInfoManager.instance.characters[index]
        .AttackAt(Saved.characterLevelArr[index].Value + levels, Saved.characterAwakeningArr[index].Value + awakenings);
}
