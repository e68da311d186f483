namespace Tarnwick.Game.UI;

/// <summary>Rolled values in sentences, in the colour of their grade.</summary>
public static class RolledWords
{
    /// <summary>Deep enough to be read on paper.</summary>
    public static string Tell(RolledGrade grade, string value) =>
        Words.Coloured($"{grade} {value}", Colors.Mix(Style.Of(grade), Style.PlumDeep, .4f));
}
