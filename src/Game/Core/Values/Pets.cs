namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt petEquip = new("petEquip", -1);
    public readonly DB_PrefInt petGrade = new("petGrade", -2);
    public readonly DB_PrefInt petWeaponLev = new("petWeaponLev");
    public readonly DB_PrefInt petRingLev = new("petRingLev");
    public readonly DB_PrefInt petOwn1Open = new("petOwn1Open");
    public readonly DB_PrefInt petOwn2Open = new("petOwn2Open");
    public readonly DB_PrefInt petOwn3Open = new("petOwn3Open");
    public readonly DB_PrefInt petGoldDmg3Open = new("petGoldDmg3Open");
    public readonly DB_PrefInt petStatMaxOpen = new("petStatMaxOpen");
    public readonly DB_PrefInt petTeamMaxOpen = new("petTeamMaxOpen");

    public readonly DB_PrefInt[] petMissionList = IntArray("petMission", 5);
    public readonly DB_PrefInt[] petObtainList = IntArray("petObtain", 11);
    public readonly DB_PrefInt[] petOwnStatList = IntArray("petOwnStat", 3);
}
