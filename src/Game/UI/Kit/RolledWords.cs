namespace Tarnwick.Game.UI;

/// <summary>Rolled values in sentences, in the colour of their grade.</summary>
public static class RolledWords
{
    /// <summary>Deep enough to be read on paper.</summary>
    public static string Tell(RolledGrade grade, string value) =>
        $"<color={Colors.Mix(Style.Of(grade), Style.PlumDeep, .4f).ToString().Remove(1, 2)}>{grade} {value}</color>";
}
