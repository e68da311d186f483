namespace Tarnwick.Game.Features.Badges;

/// <summary>Every badge of the game, by the window that answers it.</summary>
static class BadgeBook
{
    /// <summary>Places that lead to the same thing.</summary>
    public static readonly (string Name, string Copy)[] Copies = [("Pass/Forge", "Forge/Extras/Pass"), ("Events/SevenDays", "SevenDays/Missions")];

    public static void Fill(RedDotManager badges)
    {
        foreach (var family in Families) badges.Add(family.Badges, family.IsBuilt);
        foreach (var (name, copy) in Copies) badges.Copy(name, copy);
    }

    static IEnumerable<BadgeFamily> Families =>
    [
        new(GameScenePopupIndex.BasicUpgradePopup, GrowthBadges.All),
        new(GameScenePopupIndex.EquipmentPopup, HeroineBadges.All),
        new(GameScenePopupIndex.EquipmentPopup, PetBadges.All),
        new(GameScenePopupIndex.RanodmEquipSlotPopup, ForgeBadges.All),
        new(GameScenePopupIndex.RandomEquipMaterialPopup, ForgeBadges.Material),
        new(GameScenePopupIndex.ForgeAccPopup, ForgeBadges.Rewards),
        new(GameScenePopupIndex.ForgingShopPopup, ForgeBadges.Shop),
        new(GameScenePopupIndex.GachaPopup, SummonBadges.All),
        new(GameScenePopupIndex.TreasureIsland_Popup, DungeonBadges.Goods),
        new(GameScenePopupIndex.ExplorePopup, DungeonBadges.Exploration),
        new(GameScenePopupIndex.SoulTower_Popup, DungeonBadges.Tower),
        new(GameScenePopupIndex.DailyDungeon_Popup, DungeonBadges.Teams),
        new(GameScenePopupIndex.WorldRaidTabView, DungeonBadges.Raid),
        new(GameScenePopupIndex.MissionPopup, MissionBadges.All),
        new(GameScenePopupIndex.EventPopup, EventBadges.All),
        new(GameScenePopupIndex.EventPopup, SevenDayBadges.All),
        new(GameScenePopupIndex.MiniEventPlayPopup, EventBadges.MiniGames),
        new(GameScenePopupIndex.PassPopup, PassBadges.All),
        new(GameScenePopupIndex.ShopPopup, ShopBadges.All),
        new(GameScenePopupIndex.GrowthPopup, BoardBadges.All),
        new(GameScenePopupIndex.OrbPopup, BoardBadges.Orbs),
        new(GameScenePopupIndex.EssencePopup, EssenceBadges.All),
        new(GameScenePopupIndex.AchievementPopup, AchievementBadge.All),
        new(GameScenePopupIndex.ColeectionPopup, HeroineBadges.Collection),
        new(GameScenePopupIndex.FatePopup, FateBadges.All),
        new(GameScenePopupIndex.FishingPopup, MainBadges.Fishing),
        new(GameScenePopupIndex.Ranking_Popup, MainBadges.Ranking),
        new(GameScenePopupIndex.BuffPopup, MainBadges.Boosts),
        new(GameScenePopupIndex.MailPopup, MainBadges.Mail),
        new(GameScenePopupIndex.DailyAttendancePopup, MainBadges.Attendance),
        new(GameScenePopupIndex.RoulettePopup, MainBadges.Roulette),
        new(GameScenePopupIndex.SoulBoxInfoPopup, MainBadges.SoulBox),
        new(GameScenePopupIndex.SrSelectPopup_Two, MainBadges.Friend),
    ];
}
