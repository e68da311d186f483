namespace Tarnwick.Game.Features.Characters;

/// <summary>The titles that a player can earn and wear: one to begin with, then one for each chapter of monster essence.</summary>
public sealed class PlayerTitles
{
    public const int Count = 16;

    const int ChapterDone = 9;

    // kept on this device only
    readonly DB_PrefInt[] _earned = [.. Enumerable.Range(0, Count).Select(static title => new DB_PrefInt($"titleHave{title}"))];
    readonly DB_PrefInt _worn = new("titleWorn");

    public static PlayerTitles Ins => RunningGame.Current.Get<PlayerTitles>();

    public int Worn => _worn.Value;

    public bool IsEarned(int title) => _earned[title].Value == 1;

    /// <summary>Its condition holds.</summary>
    public bool ProfileSideSelectON(int title) =>
        title == 0 || DB_PlayerGameData.Ins.essenceLevel[title].Value >= ChapterDone;

    public void Earn(int title)
    {
        if (ProfileSideSelectON(title)) _earned[title].Value = 1;
    }

    public void Wear(int title)
    {
        if (IsEarned(title)) _worn.Value = title;
    }

    public static string Name(int title) => Text(title, "Title/Beginner", "Title/Chapter");

    public static string Description(int title) => Text(title, "Title/BeginnerInfo", "Title/ChapterInfo");

    static string Text(int title, string first, string chapter) =>
        RunningGame.Current.Get<Scene>().Terms.Format(title == 0 ? first : chapter, title);
}
