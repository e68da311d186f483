/*
 * Adds up each heroine's saved awakenings times the weight of her rank, afresh at every read.
 */
namespace Tarnwick.Game.Core;

/// <summary>All awakenings of all heroines together; a rarer heroine's count more.</summary>
public static class AwakeningPoints
{
    public static int Total
    {
        get
        {
            var awakenings = DB_PlayerGameData.Ins.characterAwakeningArr;
            int sum = 0;
            foreach (var character in CharacterInfoManager.instance.characters)
                sum += awakenings[character.index].Value * Weight(character.characterRank);
            return sum;
        }
    }

    /// <summary>
    /// UR takes the last arm: 2 awakenings of an R and 3 of a UR make 2 * 2 + 3 * 5 = 19.
    /// </summary>
    static int Weight(CharacterRank rank) => rank switch
    {
        CharacterRank.C => 1,
        CharacterRank.R => 2,
        CharacterRank.SR => 3,
        _ => 5,
    };
}
