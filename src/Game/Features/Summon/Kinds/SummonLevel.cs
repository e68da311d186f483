using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Summon;

/// <summary>How far the summons of heroines have come.</summary>
public static partial class SummonLevel
{
    static readonly (int From, int Span)[] SummonLevels =
        GameTable.Open("character-summon-levels.csv").Read(static row => (row.Int("fromCount"), row.Int("span", 0)));

    static readonly SummonRoll[] Ranks =
        GameTable.Open("character-summon-levels.csv").Read(static row => new SummonRoll(row, "boundC", "boundR", "boundSR"));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int SummonsOfHeroines => Player.sumCharacterDiamondSummonCount.Value + Player.sumCharacterTicketSummonCount.Value;

    /// <summary>Percents for each rank, from the first level on.</summary>
    public static IReadOnlyList<decimal[]> Odds { get; } =
        [.. Ranks.Select(static roll => roll.Percents.Concat([0, 0]).Take(Enum.GetValues<CharacterRank>().Length).ToArray())];

    /// <summary>1 to 7, by all summons of heroines.</summary>
    public static int GetSummonLevel() => LevelAfter(SummonsOfHeroines);

    public static SummonProgress Progress
    {
        get
        {
            int level = GetSummonLevel();
            var (from, span) = SummonLevels[level - 1];
            return new(level, SummonsOfHeroines - from, span);
        }
    }

    /// <summary>How a draw that follows so many others settles the rank.</summary>
    internal static SummonRoll RollAfter(int summons) => Ranks[LevelAfter(summons) - 1];

    static int LevelAfter(int summons)
    {
        int level = 1;
        while (level < SummonLevels.Length && summons >= SummonLevels[level].From) level++;
        return level;
    }
}
