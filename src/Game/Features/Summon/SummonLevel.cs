using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Summon;

/// <summary>How far the summons of heroines have come.</summary>
public static class SummonLevel
{
    static readonly (int From, int Span)[] SummonLevels =
        GameTable.Open("character-summon-levels.csv").Read(static row => (row.Int("fromCount"), row.Int("span", 0)));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    static int SummonsOfHeroines => Player.sumCharacterDiamondSummonCount.Value + Player.sumCharacterTicketSummonCount.Value;

    /// <summary>1 to 7, by all summons of heroines.</summary>
    public static int GetSummonLevel() => SummonLevels.Count(level => SummonsOfHeroines >= level.From);

    /// <summary>How far the present summon level has come, 0 to 1.</summary>
    public static float GetSummonGage()
    {
        var (from, span) = SummonLevels[GetSummonLevel() - 1];
        return span == 0 ? 1 : (float)(SummonsOfHeroines - from) / span;
    }

    public static string GetSummonCount()
    {
        var (from, span) = SummonLevels[GetSummonLevel() - 1];
        return span == 0 ? "MAX" : $"{SummonsOfHeroines - from} / {span}";
    }
}
