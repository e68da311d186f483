namespace Tarnwick.Game.Features.Summon;

/// <summary>Why a heroine stands out among those who can come.</summary>
public enum PoolMark { None, New, PickUp }

/// <summary>Who can come with a summon, as it is today.</summary>
public static class SummonPool
{
    const int FirstNew = 39, NewOnes = 2;

    /// <summary>They may come before their turn.</summary>
    static readonly int[] Early = [87, 88];

    static int Open => Math.Min(ZtGameSetting.Ins.i_max_ur_no, DB_PlayerGameData.characterAllCount);

    /// <summary>Everybody whom draws can bring.</summary>
    public static IEnumerable<int> Released => Enumerable.Range(0, Open).Except(HeroineDraw.NeverDrawn).Concat(Open < URDraw.AllInTurn ? Early : []);

    public static IReadOnlyList<(int Heroine, PoolMark Mark)> Of(HeroineSummon kind)
    {
        var pickUp = kind as PickUp;
        if (pickUp == SummonKind.EventPickUp)
            return [.. Released.Select(heroine => (heroine, heroine == pickUp.Heroine ? PoolMark.PickUp : PoolMark.None))];
        // she comes both among all others and by herself
        var all = Released.Select(heroine => (heroine, IsNew(heroine) ? PoolMark.New : PoolMark.None));
        return [.. all, .. pickUp is { Heroine: not PickUp.Nobody } ? [(pickUp.Heroine, PoolMark.PickUp)] : Array.Empty<(int, PoolMark)>()];
    }

    static bool IsNew(int heroine) => Open >= FirstNew && heroine < Open && heroine >= Open - NewOnes;
}
