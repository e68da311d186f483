using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Upgrades;

namespace Tarnwick.Bench;

/// <summary>A player late in the game, who wins stage 4000 with every place for skills and supporters taken.</summary>
static class Veteran
{
    public const int Stage = 4000;

    const int Leader = 28, BestGear = 24, Level = 4000, Points = 10_000, Boards = 1_000_000, Quests = 2000, PetWithMissions = 8, HalfOfBoard = 500, OpenPlace = 2;

    static readonly int[] Supporters = [58, 83, 102, 115], Skills = [0, 3, 4, 12, 15, 16, 17, 21];

    public static void Grow(DB_PlayerGameData player)
    {
        (player.playerLevel.Value, player.questGuideNumber.Value, player.npcDialogueCnt.Value) = (Level, Quests, TalkBook.Count);
        player.equippedCharacter.Value = player.fSelCha.Value = Leader;
        player.equippedWeapon.Value = player.equippedRing.Value = BestGear;
        (player.petGrade.Value, player.petEquip.Value) = (6, 0);
        player.statAccuracyLevel.Value = player.statArmorBreakLevel.Value = Points;
        player.slateGrowthLev.Value = Boards;
        foreach (var upgrade in GoldUpgrade.All) upgrade.Level.Value = upgrade.MaxLevel;
        foreach (var level in player.characterLevelArr) level.Value = 1000;
        foreach (var level in player.skillLevel) level.Value = 20;
        for (int i = 0; i < Supporters.Length; i++) player.subCharacterEquipArr[i].Value = Supporters[i];
        for (int i = 0; i < Skills.Length; i++) player.skillInventory[0][i].Value = Skills[i];
    }

    /// <summary>Each kill counts for the pet, and there is always something left to grow.</summary>
    public static void GrowPetAndBoards(DB_PlayerGameData player)
    {
        Grow(player);
        player.petGrade.Value = PetWithMissions;
        foreach (var level in (DB_PrefInt[])[player.treeGrowthLev, player.puriGrowthLev, player.fightLevel, player.orbGrowthLev]) level.Value = HalfOfBoard;
        foreach (var places in (DB_PrefInt[][])[player.treeSlotLocks, player.puriSlotLocks, player.fightSlotLocks, player.slateSlotLocks])
            foreach (var place in places) place.Value = OpenPlace;
    }
}
