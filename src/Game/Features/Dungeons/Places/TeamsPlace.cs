using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.TeamDungeon;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Dungeons;

/// <summary>The team dungeons on the hub: the home of the team whose day it is, the leader of its party, and its runs.</summary>
static class TeamsPlace
{
    const int LastHelped = 9;

    public static DungeonPlace Card => new("Unlock/TeamDungeon", "Dungeons/Teams", GameScenePopupIndex.DailyDungeon_Popup, Colors.Hex(0x2C6A52), null,
        Look, [.. DungeonOfTeam.All.SelectMany(static dungeon => dungeon.Changes)])
    {
        Badge = "Dungeons/Challenges/Teams",
    };

    static PlaceLook Look()
    {
        var dungeon = DungeonOfTeam.OfToday;
        int leader = dungeon.Party.Leader, left = DungeonOfTeam.All.Sum(static one => one.RunsLeft);
        bool isAlone = Today.Ins.whatDay != DungeonOfTeam.DayOfAll;
        var (who, size) = leader == ModeParty.Nobody ? ("Sprites/Enemy/field/3", .8f) : ($"{leader}_idle", .52f);
        return new(dungeon.Land, who, size, isAlone ? $"{(int)dungeon.Team}t" : IconPictures.Name(Icon.Calendar),
            isAlone ? PlaceLook.Write("Dungeons/NextFloor", Words.Whole(dungeon.Floor + 1)) : FightNames.Of(DungeonType.DAILY_DUNGEON), left)
        {
            IsHelped = isAlone && dungeon.Floor <= LastHelped,
        };
    }
}
