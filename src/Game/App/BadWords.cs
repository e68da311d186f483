namespace Tarnwick.Game.App;

/// <summary>Finds words that nobody wants to read in names and chat. Until its lists are written it only knows the mark that it masks with.</summary>
public sealed partial class BadWords
{
    public static BadWords Ins => RunningGame.Current.Get<BadWords>();

    public bool Contains(string text) => text.Contains('*');
}
