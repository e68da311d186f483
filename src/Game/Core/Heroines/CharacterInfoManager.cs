using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>The book of all heroines, by character index.</summary>
public sealed class CharacterInfoManager
{
    CharacterInfoManager()
    {
    }

    public static CharacterInfoManager instance { get; } = new();

    public CharacterInfo[] characters { get; } = GameTable.Open("characters.csv").Read(static row => new CharacterInfo(row));

    /// <summary>She who leads the player's party.</summary>
    public CharacterInfo Leader => characters[DB_PlayerGameData.Ins.equippedCharacter.Value];
}
