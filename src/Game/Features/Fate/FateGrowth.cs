using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The thread of fate: skeins lengthen it, and its length ties knots, nine between two stars.</summary>
public static class FateGrowth
{
    public const int FullLevel = 120;

    /// <summary>All that the thread ever takes.</summary>
    public static readonly int FullLength = Enumerable.Range(0, FullLevel).Sum(LengthOf);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int Level => Player.fateLevel.Value;

    /// <summary>Thread spun for the next level.</summary>
    public static int Length => Player.fateNowExp.Value;

    public static int Need => LengthOf(Level);

    public static bool IsComplete => Level >= FullLevel || Player.fateAllExp.Value >= FullLength;

    public static bool HasSkeins => Skein.All.Any(static skein => skein.Owned > 0);

    /// <summary>All skeins together bring the next level.</summary>
    public static bool CanFill()
    {
        long skeins = Skein.All.Sum(static skein => skein.Owned * skein.Worth);
        return Level < FullLevel && skeins > 0 && Length < Need && Length + skeins >= Need;
    }

    /// <summary>Spins a single piece. The last one may be longer than what is missing.</summary>
    public static bool Spin(Skein skein)
    {
        if (IsComplete || !GrowthShop.Ins.Buy(skein.Kind, 1, () => Lengthen(skein.Worth, skein.Worth))) return false;
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        return true;
    }

    /// <summary>Spins all that the thread can still take, the shortest pieces first.</summary>
    public static bool SpinAll()
    {
        if (IsComplete || !HasSkeins) return false;
        GrowthShop.Ins.Grow(static () =>
        {
            foreach (var skein in Skein.All) SpinAll(skein);
            Rise();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        return true;
    }

    /// <summary>Ties the knots that the thread already reaches.</summary>
    public static void CatchUp()
    {
        if (!CanRise) return;
        GrowthShop.Ins.Grow(Rise);
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
    }

    static bool CanRise => Level < FullLevel && !FateStars.IsNext && Length >= Need;

    static void SpinAll(Skein skein)
    {
        long missing = FullLength - Player.fateAllExp.Value;
        if (missing <= 0) return;
        long pieces = Math.Min(skein.Owned, (missing + skein.Worth - 1) / skein.Worth), length = pieces * skein.Worth;
        GoodsKind.Of(skein.Kind).Take(pieces);
        // only of the golden ones does the rest of the last piece still count
        Add((int)(skein.Kind == GoodsType.Skein3 ? length : Math.Min(length, missing)), (int)Math.Min(length, missing));
    }

    static void Lengthen(int now, int everything)
    {
        Add(now, everything);
        Rise();
    }

    static void Add(int now, int everything)
    {
        Player.fateNowExp.Value += now;
        Player.fateAllExp.Value += everything;
    }

    static void Rise()
    {
        while (CanRise)
        {
            Player.fateNowExp.Value -= Need;
            Player.fateLevel.Value++;
        }
    }

    /// <summary>Reckoned in short numbers on purpose: what players have spun rests on their rounding.</summary>
    static int LengthOf(int level)
    {
        float tenth = (level + 1) / 10f, square = tenth * tenth, grown = square * (50 * level + 550);
        return (int)(grown + 10) + 1;
    }
}
