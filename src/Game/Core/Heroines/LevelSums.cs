/*
 * Works out level sums from characterLevelArr and writes them to the player's saved fields, one
 * method by class and one by team. Each call replaces its sums in full, so it has to come after
 * the level changes that it should count.
 */
namespace Tarnwick.Game.Core;

/// <summary>Sums of the heroines' levels, which the leaderboards rank.</summary>
public static class LevelSums
{
    public static void ClassTotalLevelSet()
    {
        var player = DB_PlayerGameData.Ins;
        // Sums the whole array, while the class sums below take only heroines in the book.
        player.classTotalLevel.Value = player.characterLevelArr.Sum(static level => level.Value);
        player.warriorClassLev.Value = LevelsOf(static heroine => heroine.characterClass == CharacterClass.Warrior);
        player.commanderClassLev.Value = LevelsOf(static heroine => heroine.characterClass == CharacterClass.Commander);
        player.wizardClassLev.Value = LevelsOf(static heroine => heroine.characterClass == CharacterClass.Wizard);
    }

    public static void TeamTotalLevelSet()
    {
        var player = DB_PlayerGameData.Ins;
        player.forestLevel.Value = LevelsOf(static heroine => heroine.characterTeam == CharacterTeam.Forest);
        player.eastLevel.Value = LevelsOf(static heroine => heroine.characterTeam == CharacterTeam.East);
        player.southLevel.Value = LevelsOf(static heroine => heroine.characterTeam == CharacterTeam.South);
        player.mercenaryLevel.Value = LevelsOf(static heroine => heroine.characterTeam == CharacterTeam.Mercenary);
        player.empireLevel.Value = LevelsOf(static heroine => heroine.characterTeam == CharacterTeam.Empire);
        player.otherWorldLevel.Value = LevelsOf(static heroine => heroine.characterTeam == CharacterTeam.OtherWorld);
    }

    /// <summary>
    /// Filters the book, then reads levels by heroine.index. Ownership isn't asked: saved levels 10
    /// and 5 give 15, and a group with nobody gives 0.
    /// </summary>
    static int LevelsOf(Func<CharacterInfo, bool> belongs) => CharacterInfoManager.instance.characters.Where(belongs)
        .Sum(static heroine => DB_PlayerGameData.Ins.characterLevelArr[heroine.index].Value);
}
