namespace Tarnwick.Game.UI;

/// <summary>What stands on the keys of a keyboard in the player's language.</summary>
static class KeyNames
{
    static readonly string[] Translated = ["Esc", "Enter", "Ctrl", "Space"];

    /// <param name="keys">By their English names: Alt + Enter.</param>
    public static string Of(string keys, TextTable terms) => Translated.Aggregate(keys, (text, name) => text.Replace(name, terms[$"Keys/{name}"]));
}
