using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Hud;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The team dungeons on the hub: the home of the team whose day it is, and its runs.</summary>
static class TeamsPlace
{
    const int Teams = 6, RunsOfDay = 3;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static DungeonPlace Card => new("Unlock/TeamDungeon", "Dungeons/Teams", GameScenePopupIndex.DailyDungeon_Popup, Colors.Hex(0x2C6A52), null,
        Look, [.. Player.dailyDungeonClearCount.Select(static count => (Watched)count)])
    {
        Badge = "Dungeons/Challenges/Teams",
    };

    /// <summary>On the last day of the week all of them are open.</summary>
    static PlaceLook Look()
    {
        int today = Today.Ins.whatDay, team = today % Teams;
        int left = Enumerable.Range(0, Teams).Where(one => today >= Teams || one == team).Sum(static one => Math.Max(0, RunsOfDay - Player.dailyDungeonClearCount[one].Value));
        return new(BattleMode.Of(DungeonType.DAILY_DUNGEON).Background!.Value + team, "Sprites/Enemy/field/3", .8f, IconPictures.Name(Icon.Calendar),
            FightNames.Of(DungeonType.DAILY_DUNGEON), left);
    }
}
