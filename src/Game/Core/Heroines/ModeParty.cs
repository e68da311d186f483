namespace Tarnwick.Game.Core;

/// <summary>
/// A party that a mode keeps beside the player's own: the leader, then those who support her. Nobody is put there twice, or
/// above a leader of lower rank.
/// </summary>
/// <param name="Places">Who stands where.</param>
/// <param name="Joins">Whom the mode takes along.</param>
public sealed record ModeParty(DB_PrefInt[] Places, Func<CharacterInfo, bool> Joins)
{
    public const int Nobody = -1, LeaderPlace = 0;

    static CharacterInfo[] Book => CharacterInfoManager.instance.characters;

    /// <summary>The mode can choose them for the player.</summary>
    public bool FormsItself { get; init; }

    public int Leader => Places[LeaderPlace].Value;

    public int[] Members => [.. Places.Select(static place => place.Value)];

    /// <summary>Who could join: first who does, then those whom the player has, by rank.</summary>
    public IReadOnlyList<int> Heroines
    {
        get
        {
            int[] party = Members;
            return
            [
                .. party.Where(static who => who != Nobody),
                .. Book.Where(she => she.IsReleased && Joins(she) && !party.Contains(she.index))
                    .OrderByDescending(static she => CharacterInfo.IsOwned(she.index)).ThenByDescending(static she => she.characterRank)
                    .Select(static she => she.index),
            ];
        }
    }

    /// <summary>Whether anybody can stand there: supporters need somebody to support.</summary>
    public bool IsOpen(int place) => place == LeaderPlace || Leader != Nobody;

    /// <returns>Why she can't stand there, as a term; nothing if she does now.</returns>
    public string? Put(int heroine, int place)
    {
        if (WhyNot(heroine, place) is { } reason) return reason;
        DB_Pref.SaveTogether(() =>
        {
            foreach (var other in Places)
                if (other.Value == heroine) other.Value = Nobody;
            Places[place].Value = heroine;
        });
        return null;
    }

    public void TakeOut(int place) => Places[place].Value = Nobody;

    /// <summary>The newest five come, the newest one leads, whatever their ranks.</summary>
    public void Form()
    {
        int[] come = [.. Book.Where(she => Joins(she) && CharacterInfo.IsOwned(she.index)).Select(static she => she.index).OrderDescending()];
        DB_Pref.SaveTogether(() =>
        {
            for (int place = 0; place < Places.Length; place++) Places[place].Value = place < come.Length ? come[place] : Nobody;
        });
    }

    string? WhyNot(int heroine, int place)
    {
        if (place == LeaderPlace) return Places.Skip(1).Any(Outranks) ? "New/Party_Popup_Grade" : null;
        if (heroine == Leader) return "New/Party_Popup_Grade3";
        return IsAbove(heroine, Leader) ? "New/Party_Popup_Grade2" : null;

        bool Outranks(DB_PrefInt friend) => friend.Value != Nobody && friend.Value != heroine && IsAbove(friend.Value, heroine);
    }

    static bool IsAbove(int heroine, int other) => Book[heroine].characterRank > Book[other].characterRank;
}
