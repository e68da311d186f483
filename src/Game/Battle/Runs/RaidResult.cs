using Tarnwick.Game.Net;

namespace Tarnwick.Game.Battle;

/// <summary>The end of a world raid: its damage becomes the player's record if it is her best.</summary>
public sealed class RaidResult
{
    /// <summary>The run that ended last.</summary>
    public RaidRun? Last { get; internal set; }

    public static RaidResult Ins => RunningGame.Current.Get<RaidResult>();

    public static bool LeaderIsFavoured => CharacterInfoManager.instance.Leader.characterClass == RaidBoss.Fought?.Favours;

    internal void Take()
    {
        if (RaidBoss.Fought is not { } boss) return;
        var player = DB_PlayerGameData.Ins;
        decimal damage = LeaderIsFavoured ? Saturating.Product(RaidFight.Ins.Damage, RaidRun.Bonus) : RaidFight.Ins.Damage, before = boss.Best;
        int[] party = [player.equippedCharacter.Value, .. player.subCharacterEquipArr.Select(static place => place.Value)];
        Last = new(boss, damage, before, Keep(boss, damage), LeaderIsFavoured, party);
        RankingBoards.Ins.SaveRaid(CloudSaveReason.RaidFought);
        PetGrade.TellMissions();
        PopupManager.instance.Popup(GameScenePopupIndex.WorldRaidTabView);
        PopupManager.instance.Popup(GameScenePopupIndex.WorldRaidResultPopup);
    }

    /// <summary>Records are kept in whole units that the server sets.</summary>
    static bool Keep(RaidBoss boss, decimal damage)
    {
        int unit = ZtGameSetting.Ins.i_world_raid_min;
        if (unit <= 0) return false;
        long units = (long)Math.Min(damage / unit, long.MaxValue);
        if (units <= boss.Record.Value) return false;
        DB_Pref.SaveTogether(() =>
        {
            boss.Record.Value = units;
            RaidBoss.SumUp();
        });
        return true;
    }
}
