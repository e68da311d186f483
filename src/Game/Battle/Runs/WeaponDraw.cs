namespace Tarnwick.Game.Battle;

/// <summary>How luck settles a weapon from a box: first its rank, by the odds of a summon level, then its place in it.</summary>
static class WeaponDraw
{
    const int HighestRank = 4;
    const float Whole = 100.01f;

    public static int Rank(DrawRow luck, int summonLevel)
    {
        float drawn = luck.Next(Whole), sum = 0;
        float[] rates = ShopManager.instance.gachaRate[summonLevel];
        for (int rank = 0; rank <= HighestRank; rank++)
            if (drawn < (sum += rates[rank])) return rank;
        return 0;
    }

    public static int Grade(DrawRow luck) => luck.Next(Whole) switch
    {
        < 40 => 0,
        < 70 => 1,
        < 90 => 2,
        _ => 3,
    };
}
