using Tarnwick.Game.Net;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>
/// The hub of the game: what the parts of its main scene share, and the rules that belong to no single one of them. It
/// counts and greets only while that scene plays.
/// </summary>
public sealed partial class GameManager
{
    UserInput? _input;

    public static GameManager instance => RunningGame.Current.Get<GameManager>();

    static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;

    public RedDotManager redDotManager { get; } = new();

    /// <summary>Bosses are challenged one after another.</summary>
    public bool autoBossBattleToggle { get; set; }

    /// <summary>Grows with every stage that opens, for those who show it.</summary>
    public int StagesOpened { get; internal set; }

    /// <summary>Grows when levels were gained, for those who show it.</summary>
    public int LevelEffects { get; private set; }

    public void StartBGM() => BGMPlayer.PlayMainBGM();

    internal void Wake(UserInput input)
    {
        _input = input;
        _input.Used += NoteUse;
        ZtGameSetting.Ins.HotTimeSettled += SetHotTime;
        ZtServerAction.Ins.DaySettled += redDotManager.Init;
        Attendance.TakeNewDay();
        MendOldSaves();
        FishBookStats.Ins.fishStatSet();
        GreetServer();
    }

    internal void Count(float passed)
    {
        CountTime(passed);
        CountIdleTime(passed);
    }

    /// <summary>The next scene begins with a hub of its own; nothing of this one listens any longer.</summary>
    internal void End()
    {
        if (_input != null) _input.Used -= NoteUse;
        ZtGameSetting.Ins.HotTimeSettled -= SetHotTime;
        ZtServerAction.Ins.DaySettled -= redDotManager.Init;
        GlobalEventModule.RemoveEvent(DataChanged.OnExpChanged, _levels);
        redDotManager.StopWatching();
        RunningGame.Current.Remove(this);
    }
}
