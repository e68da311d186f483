namespace Tarnwick.Game.Features.Gear;

/// <summary>One of the four kinds of gear. Its things run through the ranks, four to each, and five of one make the next.</summary>
/// <param name="name">The term of the kind's name.</param>
public abstract class GearKind(string name)
{
    public const int ToMerge = 5, ItemsPerRank = 4;

    public string Name => name;

    /// <summary>How many things there are of it.</summary>
    public int Count => Copies.Length;

    public abstract DB_PrefInt[] Copies { get; }

    protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int RankOf(int item) => item / ItemsPerRank;

    public abstract string PictureOf(int item);

    /// <summary>The term of its name, whatever has become of it.</summary>
    public abstract string PlainNameOf(int item);

    public bool CanMerge(int item) => Copies[item].Value >= ToMerge;

    /// <summary>Turns copies into as many of the next thing as they make, and tells how many that were.</summary>
    protected int Raise(int item, int most = int.MaxValue)
    {
        int made = Math.Min(Copies[item].Value / ToMerge, most);
        if (made <= 0) return 0;
        Copies[item].Value -= made * ToMerge;
        Copies[item + 1].Value += made;
        return made;
    }
}
