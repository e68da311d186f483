/*
 * Holds which characters and gear are equipped, the levels of classes and teams, and one array
 * entry per character or collection. Single fields carry their own key, while arrays are built by
 * IntArray or PartyPreset from one key text. Field initializers can't use instance members, so the
 * counts that size the arrays have to be constant or static.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Characters and parties
    public readonly DB_PrefInt equippedCharacterGrade = new("eHeroGr");
    public readonly DB_PrefInt equippedCharacter = new("eHeroIdx");
    public readonly DB_PrefInt equippedCharacterProfile = new("eHeroPro", -1);
    public readonly DB_PrefInt currentCharacterPreset = new("cChaPre", -1);
    /// <summary>
    /// The names count from One to Four but the keys from 0 to 3, so equippedSubCharacterThree is
    /// "eSubCIdx2". Index and grade of a slot are separate values, and a change of slot has to
    /// write both.
    /// </summary>
    public readonly DB_PrefInt equippedSubCharacterOne = new("eSubCIdx0", -1);
    public readonly DB_PrefInt equippedSubCharacterTwo = new("eSubCIdx1", -1);
    public readonly DB_PrefInt equippedSubCharacterThree = new("eSubCIdx2", -1);
    public readonly DB_PrefInt equippedSubCharacterFour = new("eSubCIdx3", -1);
    public readonly DB_PrefInt equippedSubCharacterOneGrade = new("eSubCGrd0", -1);
    public readonly DB_PrefInt equippedSubCharacterTwoGrade = new("eSubCGrd1", -1);
    public readonly DB_PrefInt equippedSubCharacterThreeGrade = new("eSubCGrd2", -1);
    public readonly DB_PrefInt equippedSubCharacterFourGrade = new("eSubCGrd3", -1);
    public readonly DB_PrefInt equippedWeapon = new("eWeapon", -1);
    public readonly DB_PrefInt equippedRing = new("eRing", -1);
    /// <summary>
    /// Has a key of its own; nothing here derives it from the three class levels below.
    /// </summary>
    public readonly DB_PrefInt classTotalLevel = new("totalClaLv");
    public readonly DB_PrefInt warriorClassLev = new("warClaLv");
    public readonly DB_PrefInt commanderClassLev = new("comClaLv");
    public readonly DB_PrefInt wizardClassLev = new("wizClaLv");
    public readonly DB_PrefInt warriorSealLev = new("warSealLv");
    public readonly DB_PrefInt commanderSealLev = new("comSealLv");
    public readonly DB_PrefInt wizardSealLev = new("wizSealLv");
    public readonly DB_PrefInt forestTeamLevel = new("foreTeamLv");
    public readonly DB_PrefInt eastTeamLevel = new("eastTeamLv");
    public readonly DB_PrefInt southTeamLevel = new("souTeamLv");
    public readonly DB_PrefInt mercenaryTeamLevel = new("merTeamLv");
    public readonly DB_PrefInt empireTeamLevel = new("empTeamLv");
    public readonly DB_PrefInt otherWorldTeamLevel = new("otherTeamLv");
    /// <summary>
    /// The same six names as in the team levels above, with keys that differ only by "Team":
    /// "foreTeamLv" there, "foreLv" here.
    /// </summary>
    public readonly DB_PrefInt forestLevel = new("foreLv");
    public readonly DB_PrefInt eastLevel = new("eastLv");
    public readonly DB_PrefInt southLevel = new("souLv");
    public readonly DB_PrefInt mercenaryLevel = new("merLv");
    public readonly DB_PrefInt empireLevel = new("empLv");
    public readonly DB_PrefInt otherWorldLevel = new("otherLv");

    /// <summary>
    /// This array and the next four share one length, so an index that fits one fits them all.
    /// </summary>
    public readonly DB_PrefInt[] characterUnlockArr = IntArray("chaHave", characterAllCount);
    public readonly DB_PrefInt[] characterCount = IntArray("chaNum", characterAllCount);
    public readonly DB_PrefInt[] characterLevelArr = IntArray("chaLev", characterAllCount);
    public readonly DB_PrefInt[] characterAwakeningArr = IntArray("chaAwk", characterAllCount);
    public readonly DB_PrefInt[] characterFirstRwdArr = IntArray("chaRwd", characterAllCount);
    public readonly DB_PrefInt[] characterPresetOne = PartyPreset("chaPreOne");
    public readonly DB_PrefInt[] characterPresetTwo = PartyPreset("chaPreTwo");
    public readonly DB_PrefInt[] characterPresetThree = PartyPreset("chaPreThr");
    /// <summary>
    /// Null until a constructor sets it, the only place where a readonly field without an
    /// initializer can be assigned. The initializers of the other fields have run by then.
    /// </summary>
    public readonly DB_PrefInt[] subCharacterEquipArr;

    // Collections
    public readonly DB_PrefInt[] characterCollectionList = IntArray("cCollectLev", collectionCount);
    /// <summary>
    /// The length is written out here and in the next line, so a change of collectionCount leaves
    /// both at 6.
    /// </summary>
    public readonly DB_PrefInt[] skillCollectionList = IntArray("sCollectLev", 6);
    public readonly DB_PrefInt[] equipmentCollectionList = IntArray("eCollectLev", 6);
}
