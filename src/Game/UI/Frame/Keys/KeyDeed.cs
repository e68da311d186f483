namespace Tarnwick.Game.UI;

/// <summary>What some keys do.</summary>
/// <param name="Keys">As the list of keys shows them in English.</param>
/// <param name="Term">Tells the player what they do.</param>
/// <param name="InDialogs">They work while a dialog waits for an answer.</param>
public sealed record KeyDeed(string Keys, string Term, Func<KeyPress, bool> Fits, Action<KeyPress> Do, bool InDialogs = false);
