/*
 * Holds what the player owns and wears of weapons, rings, skills and class equipment. Counts,
 * levels and awakenings lie in arrays of equal length for each kind, while worn items and skill
 * presets hold numbers that start at -1 for nothing chosen.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Weapons, rings and skills
    public readonly DB_PrefInt skillPresetIndex = new("sPreCur");

    /// <summary>
    /// Three presets of eight places. The outer length also limits skillPresetIndex in Choices, so
    /// a further preset here widens that range by itself.
    /// </summary>
    public readonly DB_PrefInt[][] skillInventory = [IntArray("sPreOne", 8, -1), IntArray("sPreTwo", 8, -1), IntArray("sPreThr", 8, -1)];
    public readonly DB_PrefInt[] weaponCount = IntArray("weaNum", 28);
    public readonly DB_PrefInt[] weaponLevel = IntArray("weaLev", 28);
    public readonly DB_PrefInt[] weaponAwakening = IntArray("weaAwk", 28);
    public readonly DB_PrefInt[] ringCount = IntArray("rinNum", 28);
    public readonly DB_PrefInt[] ringLevel = IntArray("rinLev", 28);
    public readonly DB_PrefInt[] ringAwakening = IntArray("rinAwk", 28);
    public readonly DB_PrefInt[] skillLevel = IntArray("skilLev", 24);
    public readonly DB_PrefInt[] skillCount = IntArray("skilNum", 24);
    public readonly DB_PrefInt[] weaponBreakthrough = IntArray("weaBreak", 4);
    public readonly DB_PrefInt[] ringBreakthrough = IntArray("rinBreak", 4);

    // Class equipment
    public readonly DB_PrefInt classEquipTicket = new("clsTk");
    public readonly DB_PrefInt classEquipReinforce = new("clsRM");

    public readonly DB_PrefInt[] classWeaponList = IntArray("clsWp", 24);
    public readonly DB_PrefInt[] classAccessoryList = IntArray("clsAs", 24);
    /// <summary>
    /// MendChoices keeps these between -1 and the last row of class-equipment.csv.
    /// </summary>
    public readonly DB_PrefInt[] equipClassWeapon = IntArray("eClsWp", 3, -1);
    public readonly DB_PrefInt[] equipClassAccessory = IntArray("eClsAs", 3, -1);
    public readonly DB_PrefInt[] classEquipSlotLevel = IntArray("eClsSL", 3);
}
