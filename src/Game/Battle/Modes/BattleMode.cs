using System.Globalization;

namespace Tarnwick.Game.Battle;

/// <summary>
/// How one mode is fought. Its numbers stand in battle-modes.csv, what is special about it in a class of its own. What that
/// doesn't say is as in most fights: some waves of the stage's monsters, then a boss, and a defeat when the time is up.
/// </summary>
public abstract partial class BattleMode(CsvRow row)
{
    readonly float[] _seconds = [.. row.List("seconds").Select(static text => float.Parse(text, CultureInfo.InvariantCulture))];

    public DungeonType Type { get; } = row.Enum<DungeonType>("mode");

    /// <summary>The term of its name; empty where the stage, the point or the day names the fight.</summary>
    public string Term { get; } = row.Text("name");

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

    /// <summary>The seconds that are left are written on the screen.</summary>
    public bool HasCountdown => _seconds.Length > 0;

    /// <summary>It lasts longer with a rarer leader.</summary>
    public bool LastsByRank => _seconds.Length > 1;

    public virtual float Seconds => LastsByRank ? _seconds[(int)CharacterInfoManager.instance.Leader.characterRank] : _seconds[0];

    protected static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;

    public static BattleMode Of(DungeonType mode) => ModeBook.Of(mode);
}
