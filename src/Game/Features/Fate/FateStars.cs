using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fate;

/// <summary>The twelve stars of fate. Each takes red threads and the thread spun for its level.</summary>
public sealed class FateStars
{
    public const int Levels = 10;

    /// <summary>Knots that the thread already reaches are tied when the star has stopped sparkling.</summary>
    const float SecondsOfSparks = .6f;

    static readonly int[] Prices = GameTable.Open("fate-stars.csv").Read(static row => row.Int("fateMaterial3"));

    TimedTask? _lighting;

    public static FateStars Ins => RunningGame.Current.Get<FateStars>();

    public static int Count => Prices.Length;

    public static int Lit => FateGrowth.Level / Levels;

    /// <summary>No other knot fits before the next star.</summary>
    public static bool IsNext => FateGrowth.Level % Levels == Levels - 1;

    /// <summary>Red threads for the next star; 0 when all are lit.</summary>
    public static int Price => Lit < Count ? Prices[Lit] : 0;

    /// <summary>The thread is long enough for the next star.</summary>
    public static bool IsReached => IsNext && FateGrowth.Length >= FateGrowth.Need;

    public static bool CanLight => IsReached && GoodsKind.Of(GoodsType.FateLight).Amount >= Price;

    /// <summary>One at a time.</summary>
    public bool Light()
    {
        if (!CanLight || _lighting is { Ended: false }) return false;
        GrowthShop.Ins.Buy(GoodsType.FateLight, Price, static () =>
        {
            var player = DB_PlayerGameData.Ins;
            player.fateNowExp.Value -= FateGrowth.Need;
            player.fateLevel.Value++;
        });
        _lighting = RunningGame.Current.Get<Scene>().Tasks.Run(TieKnots());
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        return true;
    }

    static IEnumerator<Wait> TieKnots()
    {
        yield return Wait.Seconds(SecondsOfSparks);
        FateGrowth.CatchUp();
    }
}
