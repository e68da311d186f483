namespace Tarnwick.Game.Features.Characters;

/// <summary>One of the heroines a newcomer can begin with, in the words of the choice.</summary>
/// <param name="Switch">Her place in the server's list of those who are offered.</param>
public sealed record Starter(int Character, int Switch, string Class, string ClassIcon, string Speed, string Range)
{
    /// <summary>From left to right.</summary>
    public static readonly Starter[] All =
    [
        new(3, 2, "New/Firstselect_Commander", "1c", "New/Normal", "New/Normal"),
        new(1, 0, "New/Firstselect_Fighter", "0c", "New/Fast", "New/Attack_Solo"),
        new(2, 1, "New/Firstselect_Wizard", "2c", "New/Slow", "New/Attack_Multiy"),
    ];
}
