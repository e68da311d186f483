using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Raid;

/// <summary>How the player goes to fight the season's boss, with a party that she keeps for raids.</summary>
static class RaidEntry
{
    public static ModeParty Party => new(DB_PlayerGameData.Ins.worldRaidFormingArr, static _ => true);

    /// <summary>Why nobody can fight this boss now, in the player's words.</summary>
    public static string? ClosedBy(RaidBoss boss)
    {
        if (QuestGate.ClosedBy("Dungeons/Raid") is { } quest) return quest;
        if (!RaidSeason.IsOpen) return TD.Text("Raid/Prepared");
        return boss == RaidBoss.OfSeason ? null : TD.Text("Raid/NotNow");
    }

    /// <summary>A season may have ended since the button was drawn, so all is asked again.</summary>
    /// <returns>Whether the raid begins.</returns>
    public static bool Fight(RaidBoss boss)
    {
        if (ClosedBy(boss) is { } reason)
        {
            UI_Controller.Ins.ShowToast(reason);
            return false;
        }
        int[] party = Party.Members;
        if (party[ModeParty.LeaderPlace] == ModeParty.Nobody || !RunStart.IsFree()) return false;
        CurrentFight.Ins.currentRaidType = boss.Number;
        RunParty.Ins.Send(party[0], party.AsSpan(1));
        RunStart.Enter(DungeonType.WORLD_RAID, boss.Stage);
        return true;
    }
}
