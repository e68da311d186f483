using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>The end of a world raid: its damage becomes the player's record if it is her best.</summary>
static class RaidResult
{
    const decimal BonusOfFavoured = 1.2m;
    const int CloudSaveCode = 45;

    /// <summary>The class that is favoured against the present boss; null outside the raids.</summary>
    public static CharacterClass? Favoured => RaidBoss.Fought?.Favours;

    public static bool LeaderIsFavoured => CharacterInfoManager.instance.Leader.characterClass == Favoured;

    public static void Take()
    {
        var player = DB_PlayerGameData.Ins;
        if (LeaderIsFavoured) WorldRaidUI.earnDamage = Saturating.Product(WorldRaidUI.earnDamage, BonusOfFavoured);
        Keep(player.worldRaidRecords);
        RankingBoards.Ins.AskRaidAgain();
        PetGrade.TellMissions();
        PopupManager.instance.PopupByItself(GameScenePopupIndex.WorldRaidTabView);
        PopupManager.instance.PopupByItself(GameScenePopupIndex.WorldRaidResultPopup);
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveCode, false);
    }

    /// <summary>Records are kept in units that the server sets; the first is the sum of all.</summary>
    static void Keep(DB_PrefLong[] records)
    {
        decimal unit = ZtGameSetting.Ins.i_world_raid_min;
        var record = records[CurrentFight.Ins.currentRaidType];
        DB_Pref.SaveTogether(() =>
        {
            if (WorldRaidUI.earnDamage > record.Value * unit) record.Value = (long)Math.Min(WorldRaidUI.earnDamage / unit, long.MaxValue);
            RaidBoss.SumUp();
        });
    }
}
