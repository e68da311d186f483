namespace Tarnwick.Game.Core;

/// <summary>The windows of the game scene. Their numbers stand in the server's settings.</summary>
public enum GameScenePopupIndex
{
    MapSelectPopup, BasicUpgradePopup, EquipmentPopup, ShopPopup, GachaPopup, EquipmentDetailPopup, SkillPopup,
    SkillDetailPopup, SummonPercentInfoPopup, SummonSkillPercentInfoPopup, SummonLevelRewardPopup,
    CharacterSummonRewardPopup, PickupSummonRewardPopup, ItemEarnPopup, MailPopup, DailyRewardPopup, SettingPopup,
    AlertPopup, OfflineRewardPopup, ExplorePopup, ExploreDetailPopup, EventPopup, TwoWay_Popup, Dungeon_Popup,
    Ranking_Popup, SoulTower_Popup, SoulTower_AutoBattle_Popup, DailyDungeon_Popup, BuffPopup, MissionPopup,
    CharacterDetailPopup, CharacterPercentPopup, PassPopup, HotDealPopup, TreasureIsland_Popup, MinePopup,
    LandOfTrialsPopup, DiceDungeonPopup, EssencePopup, AwakenStarPopup, TreasureIslandAutoBattlePopup,
    MineAutoBattlePopup, LandOfTrialsAutoBattlePopup, CubeOfInfinityAutoBattlePopup, EventMultiplyBuyPopup,
    RoulettePopup, SrSelectPopup, SrSelectCheckPopup, FishingPopup, DailyAttendancePopup,
    PickupNormalSummonRewardPopup, Daily_AutoBattle_Popup, SrSelectPopup_Two, ExploreEnterPopup, CouponPoup,
    NoticePopup, TermsOptionPopup, AlramOptionPopup, PurificationPopup, WorldRaidPopup, WorldRaidFormingPopup,
    WorldRaidTabView, WorldRaidShop, ExitPopup, WorldRaidRanking, AllMergeTwoWayPopup, SummonPopup, SummonSkillPopup,
    EnergySavingPanel, FishingShopPopup, FishingBookPopup, SevenBuyEventInfo, Synergy_info, ItemInfoPopup,
    CharacterStatPopup, NickNameSetPopup, NickNameTwoWayPopup, SoulBoxInfoPopup, WorldRaidRewardPopup, FightPopup,
    FightInfoPopup, WorldRaidMultiBuyPopup, CharacterDetailIllust, WorldRaidResultPopup, RandomEquipPopup,
    RandomEquipSettingPopup, RandomEquipTimesPopup, RanodmEquipSlotPopup, CharacterListPopup, ProfilePopup,
    ProfileSidePopup, ProfileSelectPopup, CharacterSummonPopup, RandomEquipMaterialPopup, GrowthPopup, TreePopup,
    AchievementPopup, AchievementSelectPopup, SlatePopup, OrbPopup, OrbRerollPopup, ForgeAccPopup, ForgingShopPopup,
    ForgingPassPopup, NoticeFrontPopup, OrbShopPopup, ColeectionPopup, MiniEventShopPopup, MiniEventMissionPopup,
    MiniEventBuyPopup, MiniEventPlayPopup, SelectLanguagePopup, FatePopup, FateShopPopup, MiniRotatePopup, Mini2Play,
    Mini2Mission, Mini3Play, Mini3Mission, Mini4Play, Mini4Mission, SpecialEvent, SelectCharacterPickup,
    ClassEquipPopup,

    // Later than all that the server knows
    MenuPopup, ExFeastPopup, ExploreReward, ChatPopup, ChatLargePopup, ChatLinePopup, ChatBlockedPopup,
}
