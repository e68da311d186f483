using Tarnwick.Game.UI;

namespace Tarnwick.Game.Battle;

/// <summary>
/// The hub of the main scene: what its parts share, and the rules that belong to no single one of them. There is none
/// outside that scene.
/// </summary>
public sealed partial class GameManager : Node
{
    readonly DB_PlayerGameData _player = DB_PlayerGameData.Ins;
    UserInput? _input;

    public static GameManager? instance => RunningGame.Current.Find<GameManager>();

    public RedDotManager redDotManager { get; } = new();

    /// <summary>Fishing, whose sounds nothing else may drown.</summary>
    public bool isFishing { get; set; }

    /// <summary>Bosses are challenged one after another.</summary>
    public bool autoBossBattleToggle { get; set; }

    /// <summary>Grows with every stage that opens, for those who show it.</summary>
    public int StagesOpened { get; internal set; }

    /// <summary>Grows when levels were gained, for those who show it.</summary>
    public int LevelEffects { get; private set; }

    public void StartBGM() => BGMPlayer.PlayMainBGM();

    protected override void OnWake()
    {
        RunningGame.Current.Put(this);
        _input = Scene.Input;
        _input.Used += NoteUse;
        ZtGameSetting.Ins.HotTimeSettled += SetHotTime;
        TakeNewDay();
        MendOldSaves();
        fishStatSet();
        GreetServer();
    }

    protected override void OnFrame()
    {
        CountTime(Scene.Clock.Delta);
        CountIdleTime(Scene.Clock.Delta);
    }

    protected override void OnDestroyed()
    {
        if (_input != null) _input.Used -= NoteUse;
        ZtGameSetting.Ins.HotTimeSettled -= SetHotTime;
        redDotManager.StopWatching();
        RunningGame.Current.Remove(this);
    }
}
