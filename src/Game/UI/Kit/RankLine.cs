namespace Tarnwick.Game.UI;

/// <summary>A place on a board as it reads.</summary>
/// <param name="Name">Nothing where nobody has come yet.</param>
/// <param name="Shown">The name with all that stands beside it.</param>
/// <param name="Share">Of what the first one has reached.</param>
/// <param name="Heroine">Who leads for this player.</param>
public readonly record struct RankLine(int Place, string Name, string Shown, string Score, float Share, int Heroine)
{
    public string Who => Name == "" ? Leaderboard.Nobody : Shown;

    public void Copy()
    {
        if (Name != "") Pasteboard.Copy(Name);
    }
}
