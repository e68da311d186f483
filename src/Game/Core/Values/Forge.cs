/*
 * Holds the saved state of the forge: anvil and hammer levels, materials, counters and the forged
 * items themselves. The items lie in three presets and one list of new ones, which ForgedItems in
 * Choices joins so that MendChoices can check rarity, part, set and sub-stats of them all.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt anvilLevel = new("anvilLev");
    public readonly DB_PrefInt hammerLevel = new("hammerLev");
    public readonly DB_PrefInt allCreateCount = new("allCreateCnt");
    public readonly DB_PrefInt nowCreateCount = new("nowCreateCnt");
    public readonly DB_PrefInt equipDust = new("equipDust");
    public readonly DB_PrefInt equipMaterial = new("equipMat");
    /// <summary>
    /// Counts from 0, so 0 goes with the preset saved as P1 and 2 with P3.
    /// </summary>
    public readonly DB_PrefInt nowForgePresetNum = new("fgPreCur");
    public readonly DB_PrefInt allEquipDustCount = new("allEDustCnt");
    public readonly DB_PrefInt allUseEquipDustCount = new("allUseEDustCnt");
    public readonly DB_PrefInt equipLegendHave = new("equipLgHave");
    public readonly DB_PrefInt equipAccelNum = new("equipAccel");
    public readonly DB_PrefInt equipMatRecCnt = new("equipMatRecCnt");
    public readonly DB_PrefInt setChangeTicket = new("setChangeTicket");
    public readonly DB_PrefInt dailyMaterialNum = new("dailyMaterialNum");
    public readonly DB_PrefInt forgeAccRwdCnt = new("fARwdCnt");
    public readonly DB_PrefInt forgeAutoCreateNum = new("fACreateNum");
    public readonly DB_PrefInt equipMaterialDropUp = new("eMatDropUp");
    public readonly DB_PrefLong equipMaterialTime = new("equipMatTime");
    public readonly DB_PrefFloat equipMaterialFloat = new("equipMatF");

    /// <summary>
    /// Ten records each. MendChoices takes the length of the first preset as the limit for an
    /// item's part.
    /// </summary>
    public readonly ForgeRecord[][] presetForgeList = [ForgeRecords("P1"), ForgeRecords("P2"), ForgeRecords("P3")];
    public readonly ForgeRecord[] createForgeList = ForgeRecords("New");
}
