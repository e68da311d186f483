using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>
/// Starts every fight. Whoever wants one sets the mode with <see cref="EnemySpawnManager.SetDungeonType"/> and then calls
/// <see cref="InitStage"/>; the newest call wins over whatever is under way.
/// </summary>
public sealed partial class StageInitializer
{
    const float StartX = -6.5f, OpeningX = -15, OpeningY = 2.2f;
    const int RaidRing = 26;

    float _speed = 1;
    int _stage, _background;

    /// <summary>1, or 5 to hurry through stages.</summary>
    public static float time { get => Ins._speed; set => Ins._speed = value; }

    /// <summary>The number of the backdrop that shows: a world, 0 to 90, or a place of another mode.</summary>
    public static int background => Ins._background;

    static StageInitializer Ins => RunningGame.Current.Get<StageInitializer>();
    static EnemySpawnManager Enemies => EnemySpawnManager.instance!;
    static Player Heroine => Player.instance!;

    /// <param name="initBackground">False keeps the backdrop of the last fight.</param>
    public static void InitStage(int stageIndex, bool initBackground) => Ins.Enter(stageIndex, initBackground);

    /// <summary>The first fight of a new player: she leaps onto the field.</summary>
    public static void FirstInitStage() => Ins.EnterFirst();

    void Enter(int stageIndex, bool initBackground)
    {
        var mode = Enemies.Mode;
        Begin(stageIndex);
        if (mode.Type != DungeonType.NORMAL) BeginAfresh();
        if (initBackground) _background = mode.BackgroundOf(stageIndex);
        ResetStrength();
        (Heroine.x, Heroine.isMoving) = (StartX, false);
        GameManager.instance.UpdateUI();
        mode.Begin(Enemies, stageIndex);
        if (mode.IsTimed) BossTimeManager.instance?.InitTimer();
        Heroine.SetTargetX(mode.WalkTarget);
        mode.HelpBeginner(Heroine);
    }

    void EnterFirst()
    {
        Begin(0);
        _background = 0;
        ResetStrength();
        (Heroine.x, Heroine.y) = (OpeningX, OpeningY);
        GameManager.instance.UpdateUI();
        Enemies.FirstInitStage(StageManager.instance.GetWorldData(0));
        Heroine.FirstInit();
    }

    void Begin(int stageIndex)
    {
        _stage = stageIndex;
        GameEndManager.instance?.StartGame();
        BossTimeManager.instance?.StopTimer();
        var hub = GameManager.instance;
        hub.isStageChange = true;
        hub.doneResetWorldRaid = false;
        RaidFight.Ins.Restart();
        GControl.Ins.EndSlowdown();
        RunEarnings.Begin();
        GlobalEventModule.EmitEvent(InGameStatus.OnGameInit);
        Heroine.isMoving = false;
        Heroine.EndOpening();
        Heroine.StopSubAttack();
        Heroine.RemoveAllEquipSkill();
    }

    /// <summary>Only normal stages that follow each other keep gauges and cooldowns.</summary>
    static void BeginAfresh()
    {
        Heroine.ResetGauges();
        if (Enemies.GetIsBoss()) Heroine.FillSupportForBoss();
        DB_PlayerGameData.Ins.stageAvgStartCutCount.Value = 0;
        DB_PlayerGameData.Ins.stageAvgCount.Value = 0;
    }

    /// <summary>She begins with what she is and wears, without any buff.</summary>
    internal static void ResetStrength()
    {
        BattleShow.Ins.ClearHeroine();
        PlayerStatManager.instance.InitStat();
        PlayerStatBuffManager.instance.ClearBuff();
        PlayerStatBuffManager.instance.ClearBuff_Plus();
        SubSkillManager.instance?.RemoveAllBuff();
        SkillManager.instance?.DisposeSkillAll();
        SkillManager.instance?.InitSkillAll(true);
        if (CurrentFight.Ins.IsRaid && DB_PlayerGameData.Ins.equippedRing.Value == RaidRing)
            PlayerStatBuffManager.instance.AddBuff(BuffTypes.Damage, ExGear.RaidDamage);
    }
}
