namespace Tarnwick.Game.Battle;

/// <summary>
/// Ends a fight, won or lost, and starts the next stage a moment later. The moments are counted here, in real time;
/// whoever shows them only reads. There is none outside the main scene.
/// </summary>
public sealed class GameEndManager : Node
{
    const float SecondsOfResult = 1, SecondsToFall = .8f, SecondsToRise = .5f;

    /// <summary>The land blinks when a stage follows another; longer darkness would only be in the way.</summary>
    const float SecondsOfBlink = .25f;

    Curtain _curtain;
    float _left;

    enum Curtain { Up, Waits, Falls, Rises }

    public static GameEndManager? instance => RunningGame.Current.Find<GameEndManager>();

    /// <summary>Tells how the fight went; <see cref="isVictory"/> says which it was.</summary>
    public HudItem resultPanel { get; } = new();
    public bool isVictory { get; private set; }

    /// <summary>The player has asked for the boss while the stage changed: it comes next.</summary>
    public bool CallsBoss { get; set; }

    /// <summary>How dimmed the battlefield is, 0 to 1.</summary>
    public float Dimmed => _curtain switch
    {
        Curtain.Falls => 1 - Math.Clamp(_left / SecondsOfBlink, 0, 1),
        Curtain.Rises => Math.Clamp(1 - (SecondsToRise - _left) / SecondsOfBlink, 0, 1),
        _ => 0,
    };

    /// <summary>Every entry calls this first: a restart that was to come won't.</summary>
    public void StartGame()
    {
        resultPanel.Shown = CallsBoss = false;
        (_curtain, _left) = (Curtain.Rises, SecondsToRise);
    }

    public void ClearGame()
    {
        if (EnemySpawnManager.instance!.dungeonType != DungeonType.NORMAL) ShowResult(true);
        ReInitStage();
    }

    public void FailGame()
    {
        ShowResult(false);
        GameManager.instance.autoBossBattleToggle = false;
        ReInitStage();
    }

    /// <summary>Enters the current stage after a moment, in the mode that is set by then.</summary>
    public void ReInitStage() => (_curtain, _left) = (Curtain.Waits, SecondsOfResult / StageInitializer.time);

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);

    protected override void OnFrame()
    {
        if (_curtain == Curtain.Up) return;
        _left -= Scene.Clock.RealDelta;
        if (_left <= 0) GoOn();
    }

    void GoOn()
    {
        switch (_curtain)
        {
            case Curtain.Waits:
                (_curtain, _left) = (Curtain.Falls, SecondsToFall);
                break;
            case Curtain.Falls:
                if (CallsBoss) BossButton.EnterCalled();
                else StageInitializer.InitStage(DB_PlayerGameData.Ins.currentStageIndex.Value, true);
                break;
            case Curtain.Rises:
                _curtain = Curtain.Up;
                GameManager.instance.isStageChange = false;
                if (CallsBoss) BossButton.EnterCalled();
                break;
        }
    }

    void ShowResult(bool won) => (resultPanel.Shown, isVictory) = (true, won);
}
