using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>
/// The heroine on the battlefield: she walks to each wave, fires, reloads and fills the gauges of her skills. Whoever
/// shows her reads her state.
/// </summary>
public sealed partial class Player : Node
{
    /// <summary>The fight's own step, so that no speed of the game changes how many shots fall.</summary>
    const float StepSeconds = (float)GameClock.StepSeconds;

    const float Tolerance = 1e-5f;

    // at hand, since every step reads them
    readonly DB_PlayerGameData _data = DB_PlayerGameData.Ins;
    readonly BattleShow _show = BattleShow.Ins;
    readonly BattleRandom _random = BattleRandom.Ins;

    float _owed;

    /// <summary>There is none outside the main scene.</summary>
    public static Player? instance => RunningGame.Current.Find<Player>();

    /// <summary>Where she stands, in battle units, y upwards.</summary>
    public float x = -6.5f, y = Ground;

    static PlayerStatData Stats => PlayerStatManager.statData;
    static EnemySpawnManager Enemies => EnemySpawnManager.instance!;

    /// <summary>Another heroine leads.</summary>
    /// <param name="characterIndex">Already saved as the leader: everything reads her from there.</param>
    public void SetCharacter(int characterIndex)
    {
        _show.ClearHeroine();
        if (EnemySpawnManager.instance is { dungeonType: not DungeonType.NORMAL }) EmptyGauges();
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        if (Stats.GetStamina() > Stats.GetStaminaMax()) Stats.SetStamina(Stats.GetStaminaMax());
        if (isRecovery) StartReloading();
    }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);

    protected override void OnFrame()
    {
        _owed += Scene.Clock.Delta;
        while (_owed >= StepSeconds - Tolerance)
        {
            _owed -= StepSeconds;
            Step();
        }
    }

    protected override void OnFixedStep()
    {
        if (isMoving && Arrives()) return;
        if (isMoving) Walk();
        if (isFirst) Leap();
    }

    void Step()
    {
        CoolDown();
        SetOff();
        if (canAttack && !isMoving) Fire();
        if (isRecovery) Reload();
        StepEquipment();
        StepSupporters();
        StepPet();
    }
}
