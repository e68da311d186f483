using Tarnwick.Game.Data;

namespace Tarnwick.Game.Battle;

/// <summary>What belongs to one mode wherever it is played.</summary>
public sealed class BattleMode(CsvRow row)
{
    static readonly BattleMode[] All = GameTable.Open("battle-modes.csv").Read(static row => new BattleMode(row));

    readonly float[] _seconds = [.. row.List("seconds").Select(static text => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture))];

    /// <summary>Waves of its fight.</summary>
    public int Waves { get; } = row.Int("waves");

    /// <summary>Where its first wave is laid out from.</summary>
    public float FirstWaveAt { get; } = row.Float("firstWaveAt");

    /// <summary>Where the button stands that leaves it, as an offset from its parent on the screen, y upwards.</summary>
    public float ExitX { get; } = row.Float("exitX");
    public float ExitY { get; } = row.Float("exitY");

    /// <summary>Its backdrop; null where the stage, the point or the boss has one of its own.</summary>
    public int? Background { get; } = row.Has("background") ? row.Int("background") : null;

    /// <summary>Where the heroine walks first.</summary>
    public float WalkTarget { get; } = row.Float("walkTarget");

    /// <summary>Where the time left shows, in the same way.</summary>
    public float TimerX { get; } = row.Float("timerX");
    public float TimerY { get; } = row.Float("timerY");

    /// <summary>Who comes; null where the stage tells.</summary>
    public StageDataScriptableObject? StageData { get; } =
        row.Has("enemyType") ? new(row.Text("enemyType"), row.Int("minEnemies"), row.Int("maxEnemies")) : null;

    public bool HasCountdown => _seconds.Length > 0;

    /// <summary>Collecting runs last longer with a rarer leader.</summary>
    public float Seconds => _seconds.Length > 1 ? _seconds[(int)CharacterInfoManager.instance.Leader.characterRank] : _seconds[0];

    public static BattleMode Of(DungeonType mode) => All[(int)mode];
}
