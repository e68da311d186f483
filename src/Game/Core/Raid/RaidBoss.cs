using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>A boss of the world raid. Four of them take turns; two have no figure and never come.</summary>
/// <param name="Figure">Its picture.</param>
/// <param name="Favours">Whose leadership makes the damage greater.</param>
/// <param name="Bodies">How many a hit can find; the grades ask as many times as much.</param>
/// <param name="IsArmored">It guards itself by armor; else by evasion.</param>
/// <param name="Turn">When in the round of seasons it comes.</param>
public sealed record RaidBoss(int Number, string? Figure, CharacterClass Favours, int Bodies, bool IsArmored, int? Turn)
{
    const int NoRecord = -1, FirstBoard = 501, FirstStage = 102;

    public static readonly RaidBoss[] All = GameTable.Open("raid-bosses.csv").Read(static row => new RaidBoss(
        row.Int("number"), row.Has("picture") ? $"Sprites/Enemy/worldraid/{row.Text("picture")}" : null, row.Enum<CharacterClass>("favours"), row.Int("bodies"),
        row.Bool("isArmored"), row.Has("turn") ? row.Int("turn") : null));

    /// <summary>Those who take turns, in their order.</summary>
    public static readonly RaidBoss[] Round = [.. All.Where(static boss => boss.Turn != null).OrderBy(static boss => boss.Turn)];

    /// <summary>Whose season it is; nobody's before the server has told.</summary>
    public static RaidBoss? OfSeason => Of(Today.Ins.worldraidTwoWeek);

    /// <summary>The one of the present or last raid.</summary>
    public static RaidBoss? Fought => Of(CurrentFight.Ins.currentRaidType);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static RaidBoss? Of(int number) => number >= 1 && number <= All.Length ? All[number - 1] : null;

    public static RaidBoss OfStage(int stage) => All[stage - FirstStage];

    /// <summary>A term.</summary>
    public string Name => $"Raid/Boss/{Number}";

    /// <summary>Its leaderboard, its stage and its land.</summary>
    public int Board => FirstBoard + Number - 1;
    public int Stage => FirstStage + Number - 1;

    /// <summary>Whose season was the last one before its own.</summary>
    public RaidBoss? Before => Turn is { } turn ? Round[(turn + Round.Length - 1) % Round.Length] : null;

    /// <summary>The best damage, in units that the server sets.</summary>
    public DB_PrefLong Record => Player.worldRaidRecords[Number];

    public decimal Best => Saturating.Product(Record.Value, Unit);

    /// <summary>What the best run has reached; nothing without one.</summary>
    public RaidGrade? Grade => Record.Value is 0 or NoRecord ? null : GradeOf((double)Record.Value * Unit);

    /// <summary>The grade that the last daily reset saw, which is what pays.</summary>
    public DB_PrefInt GradeOfDay => Player.worldRaidBeforeRecords[Number - 1];

    static int Unit => ZtGameSetting.Ins.i_world_raid_min;

    /// <summary>1 to 10, or -1 without a record.</summary>
    public static int GetRewardRank(int number) => Of(number)?.Grade?.Number ?? NoRecord;

    public double GoalOf(RaidGrade grade) => grade.Damage * Bodies;

    public RaidGrade GradeOf(double damage) => RaidGrade.All.Last(grade => damage >= GoalOf(grade));

    /// <summary>The first of all records is the sum of the others.</summary>
    public static void SumUp() =>
        Player.worldRaidRecords[0].Value = All.Aggregate(0L, static (sum, boss) => (long)Math.Min((decimal)sum + boss.Record.Value, long.MaxValue));
}
