namespace Tarnwick.Game.Core;

/// <summary>Draws a heroine of rank SR.</summary>
public static class SRDraw
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static ZtGameSetting Settings => ZtGameSetting.Ins;

    /// <summary>The number of the heroine who comes.</summary>
    public static int Next()
    {
        using var draws = new DrawRow(Player.attendancePassSeedValue, Player.attendancePassSeedCount);
        return HeroineDraw.Next(draws, Settings.i_character_opennum, Settings.i_max_ur_no, static heroine =>
            heroine.characterRank == CharacterRank.SR && !HeroineDraw.NeverDrawn.Contains(heroine.index));
    }
}
