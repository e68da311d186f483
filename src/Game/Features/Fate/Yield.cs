namespace Tarnwick.Game.Features.Fate;

/// <summary>What so many copies of a rank become: mostly the usual, with luck something better, and sometimes a red thread on top.</summary>
public sealed class Yield
{
    /// <summary>A draw is made of hundredths of a percent; the bound itself counts as the usual.</summary>
    const int Parts = 100, Whole = 100 * Parts, Bound = Whole + 1;

    internal Yield(CsvRow row)
    {
        Copies = row.Int("copies");
        Usual = GoodsAmount.Read(row.Text("brings"));
        if (row.Has("luckBrings")) Lucky = GoodsAmount.Read(row.Text("luckBrings"));
        LuckPercent = row.Float("luckPercent");
        ThreadPercent = row.Float("threadPercent");
    }

    public int Copies { get; }
    public GoodsAmount Usual { get; }
    public GoodsAmount? Lucky { get; }
    public float LuckPercent { get; }
    public float ThreadPercent { get; }

    internal IEnumerable<ExpectedGoods> Expect(long times)
    {
        if (Lucky is not { } better) return [new(Usual.Kind, Usual.Count * times, IsCertain: true)];
        double lucky = times * LuckPercent / 100;
        return
        [
            new(Usual.Kind, Usual.Count * (times - lucky), IsCertain: false),
            new(better.Kind, better.Count * lucky, IsCertain: false),
            new(GoodsType.FateLight, times * ThreadPercent / 100, IsCertain: false),
        ];
    }

    internal IEnumerable<GoodsAmount> Draw(int times)
    {
        if (Lucky is not { } better) return [Usual with { Count = Usual.Count * times }];
        float luckFrom = Whole - LuckPercent * Parts, threadBelow = ThreadPercent * Parts;
        int lucky = Count(times, drawn => drawn >= luckFrom && drawn < Whole), threads = Count(times, drawn => drawn < threadBelow);
        return
        [
            Usual with { Count = Usual.Count * (times - lucky) },
            better with { Count = better.Count * lucky },
            new(GoodsType.FateLight, threads),
        ];
    }

    static int Count(int times, Predicate<float> counts)
    {
        var player = DB_PlayerGameData.Ins;
        return RandomSeed.CountDraws(player.fateSeedValue, player.fateSeedCount, times, Bound, counts);
    }
}

/// <summary>So much of a kind on average, or for certain.</summary>
public readonly record struct ExpectedGoods(GoodsType Kind, double Count, bool IsCertain);
