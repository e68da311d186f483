namespace Tarnwick.Game.Core;

/// <summary>
/// Everything that is saved for the signed-in player. Values load on their first read, so none is read before
/// sign-in has settled whose they are; <see cref="InitData"/> makes the first reads.
/// </summary>
public sealed partial class DB_PlayerGameData
{
    public const int characterAllCount = 116;
    public const int collectionCount = 85;

    public DB_PlayerGameData() => subCharacterEquipArr =
        [equippedSubCharacterOne, equippedSubCharacterTwo, equippedSubCharacterThree, equippedSubCharacterFour];

    public static DB_PlayerGameData Ins => RunningGame.Current.Get<DB_PlayerGameData>();
}
