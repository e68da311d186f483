namespace Tarnwick.Game.UI;

/// <summary>How much the player has of each kind of goods.</summary>
public static class GoodsValueMgr
{
    /// <summary>Null for kinds that are no goods of their own: characters, boxes, buffs.</summary>
    public static decimal? AmountOf(GoodsType kind)
    {
        var player = DB_PlayerGameData.Ins;
        return kind switch
        {
            GoodsType.Gold => player.money.Value,
            GoodsType.HeroCoin => player.heroCoin.Value,
            GoodsType.EnchantStone => player.enchantStone.Value,
            _ => Counted(player, kind)?.Value,
        };
    }

    static DB_PrefInt? Counted(DB_PlayerGameData player, GoodsType kind) => kind switch
    {
        GoodsType.Diamond => player.diamond,
        GoodsType.Dice => player.abilityDice,
        GoodsType.ForestCoin => player.forestCoin,
        GoodsType.EastCoin => player.eastCoin,
        GoodsType.SouthCoin => player.southCoin,
        GoodsType.MercenaryCoin => player.mercenaryCoin,
        GoodsType.EmpireCoin => player.empireCoin,
        GoodsType.OtherworldCoin => player.otherWorldCoin,
        GoodsType.WarriorStone => player.warriorStone,
        GoodsType.CommanderStone => player.commanderStone,
        GoodsType.WizardStone => player.wizardStone,
        GoodsType.SoulKey => player.soulTowerKey,
        GoodsType.GoldKey => player.treasureIslandKey,
        GoodsType.MineKey => player.mineKey,
        GoodsType.LandOfTrialsKey => player.landOfTrialsKey,
        GoodsType.DiceDungeonKey => player.diceDungeonKey,
        GoodsType.ExploreKey => player.exploreKey,
        GoodsType.CharacterTicket => player.characterSummonTicket,
        GoodsType.PickupTicket => player.characterPickUpTicket,
        GoodsType.SkillTicket => player.skillSummonTicket,
        GoodsType.WeaponTicket => player.weaponSummonTicket,
        GoodsType.AccessoryTicket => player.accessorySummonTicket,
        GoodsType.ClassEquipTicket => player.classEquipTicket,
        GoodsType.SetChangeTicket => player.setChangeTicket,
        GoodsType.WarriorSoul => player.warriorSoul,
        GoodsType.CommanderSoul => player.commanderSoul,
        GoodsType.WizardSoul => player.wizardSoul,
        GoodsType.HeroSoul => player.heroSoul,
        GoodsType.RotationGoods => player.rotationEventGoods,
        GoodsType.Mileage => player.vip,
        GoodsType.TokenOfCourage => player.worldraidGoods,
        GoodsType.PuriSoul => player.purificationSoul,
        GoodsType.FightMoney => player.fightMoney,
        GoodsType.TreeStone => player.treeStone,
        GoodsType.SlateStone => player.slateStone,
        GoodsType.OrbSoul => player.orbSoul,
        GoodsType.OrbStone => player.orbStone,
        GoodsType.OrbDust => player.orbDust,
        GoodsType.EquipMaterial => player.equipMaterial,
        GoodsType.EquipDust => player.equipDust,
        GoodsType.ClassEquipReinforce => player.classEquipReinforce,
        GoodsType.Skein1 => player.fateMaterial0,
        GoodsType.Skein2 => player.fateMaterial1,
        GoodsType.Skein3 => player.fateMaterial2,
        GoodsType.FateLight => player.fateMaterial3,
        GoodsType.MiniEventCoin => player.halfGameMoney,
        GoodsType.Mini2Coin => player.miniGame2Money,
        GoodsType.Mini3Coin => player.miniGame3Money,
        GoodsType.Mini4Coin => player.miniGame4Money,
        GoodsType.PickEvtPoint => player.PickEvtPoint(),
        _ => null,
    };
}
