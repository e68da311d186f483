/*
 * Turns a class or team into its term's key.
 */
namespace Tarnwick.Game.Core;

/// <summary>The terms of classes and teams.</summary>
static class CharacterWords
{
    public static string Term(this CharacterClass kind) => kind switch
    {
        CharacterClass.Warrior => "New/Fighter",
        CharacterClass.Commander => "New/Commander",
        _ => "New/Wizard",
    };

    /// <summary>
    /// Uses the enum's number: Forest gives Team/0, so reordering CharacterTeam changes the keys.
    /// </summary>
    public static string Term(this CharacterTeam team) => $"Team/{(int)team}";
}
