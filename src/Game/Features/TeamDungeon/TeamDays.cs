namespace Tarnwick.Game.Features.TeamDungeon;

/// <summary>What the days are called on which the dungeons open.</summary>
static class TeamDays
{
    const int OfWeek = 7;

    /// <summary>When a dungeon opens next or is open: today, tomorrow, or its day's name.</summary>
    public static string Next(DungeonOfTeam dungeon)
    {
        if (dungeon.IsOpen) return TD.Text("TeamDungeon/Today");
        int day = NextAfterToday(dungeon);
        return day == (Today.Ins.whatDay + 1) % OfWeek ? TD.Text("TeamDungeon/Tomorrow") : Name(day);
    }

    /// <summary>The day on which it opens again.</summary>
    public static string Again(DungeonOfTeam dungeon) => Name(NextAfterToday(dungeon));

    public static string Own(DungeonOfTeam dungeon) => Name((int)dungeon.Team);

    static int NextAfterToday(DungeonOfTeam dungeon)
    {
        int own = (int)dungeon.Team, today = Today.Ins.whatDay;
        return today < own || today == DungeonOfTeam.DayOfAll ? own : DungeonOfTeam.DayOfAll;
    }

    static string Name(int day) => TD.Text($"TeamDungeon/{day}");
}
