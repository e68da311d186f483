namespace Tarnwick.Game.Stats;

/// <summary>A player of her own for each test, who starts with nothing and character 0 as leader.</summary>
public abstract class StatTest : IDisposable
{
    protected const int Commander = 0, Warrior = 1, Wizard = 2;

    readonly RunningGame _game = new();

    protected StatTest() => _game.Bind();

    protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The sheet as these systems alone fill it.</summary>
    protected static PlayerStatData Sheet(params PStatCalculator[] systems)
    {
        var stats = new PlayerStatData();
        new PlayerStatBasicDefiner().DefineStat(stats);
        foreach (var system in systems) system.SumStat(stats);
        foreach (var system in systems) system.MultiplierStat(stats);
        return stats;
    }

    /// <summary>These bonuses and no others.</summary>
    protected static void Gives(PlayerStatData stats, params (Stat Stat, double Amount)[] bonuses)
    {
        var expected = bonuses.OrderBy(static bonus => bonus.Stat);
        var given = Enum.GetValues<Stat>()
            .Where(stat => stat >= Stat.originalPlusDamage && stats[stat] != 0)
            .Select(stat => (stat, stats[stat]));
        Assert.Equal(Lines(expected), Lines(given));

        static string Lines(IEnumerable<(Stat, double)> bonuses) =>
            string.Join("\n", bonuses.Select(static bonus => $"{bonus.Item1} {bonus.Item2:G6}"));
    }

    protected static void Set(DB_PrefInt[] values, params int[] to)
    {
        for (int i = 0; i < to.Length; i++) values[i].Value = to[i];
    }

    public void Dispose() => _game.Dispose();
}
