namespace Tarnwick.Game.Battle;

/// <summary>A raid is about damage only. Each grade that it reaches gives new time, and the boss guards itself better; three skills help once each.</summary>
public sealed class RaidFight
{
    /// <summary>What the clock goes back to with each new grade.</summary>
    public const float SecondsOfGrade = 15;

    const float SecondsUntilCount = 1;

    float _untilCount;

    public static RaidFight Ins => RunningGame.Current.Get<RaidFight>();

    /// <summary>The damage dealt so far.</summary>
    public decimal Damage { get; set; }

    /// <summary>The grade that it has reached.</summary>
    public RaidGrade Grade { get; private set; } = RaidGrade.All[0];

    /// <summary>The damage at which the next one begins; nothing follows the last.</summary>
    public double? Goal => Grade.Next is { } next ? RaidBoss.Fought?.GoalOf(next) : null;

    /// <summary>Hits count, the skills are open, and the boss strikes.</summary>
    public bool HasBegun => GameManager.instance.doneResetWorldRaid;

    public RaidSkill[] Skills { get; } = RaidSkill.MakeAll();

    public bool ShotsAreFree => Skills[RaidSkill.Quiver].SecondsLeft > 0;

    /// <returns>False where it rests: before the count, and once it was used.</returns>
    public bool Cast(int skill) => HasBegun && EnemySpawnManager.instance is { HasEnded: false } && Skills[skill].Cast();

    /// <summary>A fight begins, of whatever mode.</summary>
    internal void Restart()
    {
        foreach (var skill in Skills) skill.Renew();
        _untilCount = SecondsUntilCount;
        Zero();
    }

    internal void Advance(float seconds)
    {
        if (_untilCount > 0)
        {
            _untilCount -= seconds;
            if (_untilCount <= 0) Begin();
        }
        foreach (var skill in Skills) skill.Advance(seconds);
        if ((double)Damage >= Goal) Rise();
    }

    /// <summary>Whatever strengthened her on the way doesn't count.</summary>
    void Begin()
    {
        StageInitializer.ResetStrength();
        Zero();
        GameManager.instance.doneResetWorldRaid = true;
        GameManager.instance.isStageChange = false;
    }

    void Zero() => (Damage, Grade) = (0, RaidGrade.All[0]);

    void Rise()
    {
        Grade = Grade.Next!;
        if (BossTimeManager.instance is { } countdown) countdown.time = SecondsOfGrade;
        foreach (var enemy in EnemySpawnManager.instance!.currentWave)
            if (RaidBoss.Fought!.IsArmored) enemy.armor = Grade.Armor;
            else enemy.evasion = Grade.Evasion;
    }
}
