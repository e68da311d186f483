namespace Tarnwick.Game.Core;

/// <summary>Every kind of goods. Their numbers are stored and sent, so new ones go to the end.</summary>
public enum GoodsType
{
    Gold, Diamond, HeroCoin, Dice, EnchantStone, ForestCoin, EastCoin, SouthCoin, MercenaryCoin, EmpireCoin, OtherworldCoin, WarriorStone,
    CommanderStone, WizardStone, SoulKey, GoldKey, CharacterTicket, PickupTicket, SkillTicket, WeaponTicket, AccessoryTicket, WarriorSoul,
    CommanderSoul, WizardSoul, HeroSoul, LuckyBox, ClassStone, SRCharacter, URCharacter, RotationGoods, MineKey, LandOfTrialsKey, BonusStat,
    RandomCoin, Adfree, InfinityBuff, UC2Weapon, UC2Ring, EquipmentTicket, ForestTicket, EastTicket, SouthTicket, MercenaryTicket,
    EmpireTicket, OtherWorldTicket, DiceDungeonKey, SRselectTicket, UROldTicket, Character22, WorkPoint, Food1, Food2, Food3, Food4,
    ExploreKey, PuriSoul, Mileage, TokenOfCourage, FightMoney, Dungeonflag, EquipMaterial, TreeStone, SlateStone, EquipDust,
    SetChangeTicket, OrbSoul, OrbStone, OrbDust, MiniEventCoin, Mini2Coin, Skein1, Skein2, Skein3, FateLight, Mini3Coin, Mini4Coin,
    PickEvtPoint, ClassEquipTicket, ClassEquipReinforce, Experience,
}
