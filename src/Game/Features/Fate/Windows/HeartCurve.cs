namespace Tarnwick.Game.Features.Fate;

/// <summary>The heart that the thread draws, from its tip around and back. Thirteen equal parts hold the twelve stars between them.</summary>
static class HeartCurve
{
    /// <summary>The sheet that all of the thread is drawn on.</summary>
    public const float Width = 1222, Height = 840;

    public const float MiddleX = 611, MiddleY = 318;

    const int Parts = 13, Points = 1300, Fine = 8;
    const float Wide = 21.5f, High = 16.6f;

    static readonly SKPoint[] Line = Evenly();

    public static SKPoint Tip => Line[0];

    /// <summary>Where a level of fate lies on it.</summary>
    public static SKPoint At(int level) => Line[PointOf(level)];

    public static SKPoint StarAt(int star) => Line[star * Points / Parts];

    /// <summary>The thread from the tip as far as a level.</summary>
    public static SKPath To(int level) => PathOf(PointOf(level));

    public static SKPath Whole() => PathOf(Points);

    /// <summary>After the last star the thread closes the heart.</summary>
    static int PointOf(int level) => level >= FateGrowth.FullLevel ? Points : level * Points / (Parts * FateStars.Levels);

    static SKPath PathOf(int points)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(Line[0]);
        for (int i = 1; i <= points; i++) path.LineTo(Line[i]);
        return path.Detach();
    }

    /// <summary>Points at equal distances.</summary>
    static SKPoint[] Evenly()
    {
        var fine = Enumerable.Range(0, Points * Fine + 1).Select(static i => On(MathF.PI + MathF.Tau * i / (Points * Fine))).ToArray();
        float length = fine.Zip(fine.Skip(1), SKPoint.Distance).Sum(), passed = 0;
        var even = new SKPoint[Points + 1];
        int next = 0;
        for (int i = 0; i < fine.Length; i++)
        {
            if (i > 0) passed += SKPoint.Distance(fine[i - 1], fine[i]);
            for (; next < Points && passed >= length * next / Points; next++) even[next] = fine[i];
        }
        even[Points] = fine[^1];
        return even;
    }

    static SKPoint On(float t)
    {
        float side = MathF.Sin(t);
        return new(
            MiddleX + Wide * 16 * side * side * side,
            MiddleY - High * (13 * MathF.Cos(t) - 5 * MathF.Cos(2 * t) - 2 * MathF.Cos(3 * t) - MathF.Cos(4 * t)));
    }
}
