#if DEBUG
using Tarnwick.Game.Features.Gear;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.GameMaster;

// A player who has everything.
public static partial class GameMasterTool
{
    public static void TestAllCharacter()
    {
        Add(500, Player.playerLevel, Player.questGuideNumber);
        Player.stageClearIndex.Value += 1500;
        TrainHeroines(copies: 3000);
    }

    public static void Test()
    {
        Add(1000, Player.playerLevel, Player.questGuideNumber);
        Player.stageClearIndex.Value += 7500;
        Player.adFree.Value = 2;
        GiveGoods();
        TrainHeroines(copies: 100);
        Player.characterAwakeningArr[24].Value = 10;
        foreach (var levels in new[] { Player.weaponLevel, Player.ringLevel, Player.skillLevel }) Add(1, levels);
        foreach (var copies in new[] { Player.weaponCount, Player.ringCount, Player.skillCount }) Add(50, copies);
    }

    /// <summary>Enough of each weapon, ring, book and pendant to reach the last ones by merging.</summary>
    public static void GiveGear()
    {
        const int copies = 20;
        foreach (var gear in new[] { HandGear.Weapons, HandGear.Rings })
            for (int item = 0; item <= HandGear.LastCommon; item++) gear.Give(item, copies);
        foreach (var gear in new[] { ClassGear.Books, ClassGear.Pendants }) Add(copies, gear.Copies[..ClassGear.Best]);
        Player.enchantStone.Value += 100_000_000_000;
        Player.classEquipReinforce.Value += 10_000_000;
        GlobalEventModule.EmitEvent(DataChanged.OnClassEquipChanged);
    }

    static void TrainHeroines(int copies)
    {
        foreach (var unlocked in Player.characterUnlockArr) unlocked.Value = 1;
        Add(1, Player.characterLevelArr);
        Add(copies, Player.characterCount);
    }

    static void GiveGoods()
    {
        Player.money.Value += 100_000_000_000;
        Player.enchantStone.Value += 100_000_000_000;
        Player.heroCoin.Value += 10_000_000_000;
        Add(100_000_000, Player.diamond, Player.warriorStone, Player.commanderStone, Player.wizardStone, Player.forestCoin,
            Player.eastCoin, Player.southCoin, Player.mercenaryCoin, Player.empireCoin, Player.otherWorldCoin);
        Add(10_000_000, Player.abilityDice);
        Add(8_000_000, Player.equipDust);
        Add(3_000_000, Player.characterSummonTicket, Player.characterPickUpTicket, Player.weaponSummonTicket, Player.accessorySummonTicket,
            Player.skillSummonTicket, Player.equipMaterial);
        Add(1_500_000, Player.treeStone, Player.purificationSoul, Player.fightMoney, Player.slateStone, Player.orbSoul);
        Add(1_000_000, Player.vip, Player.vipAcc, Player.worldraidGoods, Player.orbStone, Player.orbDust);
        Add(300_000, Player.rotationEventGoods);
        Add(100_000, Player.heroSoul);
        Add(30_000, Player.sumCharacterDiamondSummonCount, Player.sumCharacterTicketSummonCount, Player.sumPickUpDiamondSummonCount, Player.sumPickUpTicketSummonCount);
        Add(10_000, Player.fishDay);
        Add(3000, Player.setChangeTicket);
        Add(1000, Player.DungeonKeys);
        Add(1000, Player.luckyBox, Player.fishFood1, Player.fishFood2, Player.fishFood3);
        Add(10, Player.weaponSummonLevel, Player.ringSummonLevel);
    }
}
#endif
