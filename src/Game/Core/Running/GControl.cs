namespace Tarnwick.Game.Core;

/// <summary>The speed of game time, how often the screen is drawn, and memory. It lives beside the scenes.</summary>
public sealed partial class GControl : Node
{
    /// <summary>The game advances sixty times a second, so more frames would show nothing new.</summary>
    const double FullRate = 60, HalfRate = 30, LowRate = 20;

    const int High = 1, Normal = 2, Low = 3;
    const string SpecKey = "BeforePowerSpec";

    float _speed = 1, _changeLeft;

    public enum TIME_SCALE_TYPE { PLAY, TUTORIAL_PAUSE, PLAY_PAUSE, LEVEL_UP_PAUSE, STAGE_FAIL, STAGE_CLEAR }

    public static GControl Ins => RunningGame.Current.Find<GControl>()!;

    public static float deltaTime => Clock.Delta;

    public static float GC_Cooltime => ZtGameSetting.Ins.f_gc_cooltime;

    /// <summary>The normal speed, to which a change for a while returns.</summary>
    public float baseTimeScale { get; private set; } = 1;

    TIME_SCALE_TYPE Status { get; set; }

    static GameClock Clock => RunningGame.Current.Get<Scene>().Clock;

    public static void TimeScale_Pause() => Ins.Enter(TIME_SCALE_TYPE.PLAY_PAUSE);

    /// <summary>The runtime cleans up by itself; only the copies of pictures that drawing has kept are freed.</summary>
    public static void GC_Doing() => SKGraphics.PurgeResourceCache();

    /// <summary>The frame rate that the player has chosen: 1 full, 2 half, 3 low.</summary>
    public int iBeforeSpec { get; private set; } = High;

    /// <summary>Anything but 1 and 2 saves power.</summary>
    public void SetSpecFrameRate(int type) =>
        RunningGame.Current.Get<Scene>().View.FramesPerSecond = type switch { High => FullRate, Normal => HalfRate, _ => LowRate };

    public void SetSpecHigh() => Choose(High);
    public void SetSpecNormal() => Choose(Normal);
    public void SetSpecLow() => Choose(Low);

    /// <summary>Back to what was chosen last.</summary>
    public void SetBaseSpec() => SetSpecFrameRate(iBeforeSpec);

    /// <summary>A new fight runs at the usual speed, unless the game is paused.</summary>
    internal void EndSlowdown()
    {
        _changeLeft = 0;
        if (Status is TIME_SCALE_TYPE.STAGE_FAIL or TIME_SCALE_TYPE.STAGE_CLEAR) Status = TIME_SCALE_TYPE.PLAY;
        SetSpeed(baseTimeScale);
    }

    protected override void OnWake()
    {
        iBeforeSpec = DB_Pref.Store.Get(SpecKey, High);
        SetBaseSpec();
    }

    protected override void OnFrame()
    {
        if (_changeLeft <= 0) return;
        _changeLeft -= Scene.Clock.RealDelta;
        if (_changeLeft <= 0) SetSpeed(baseTimeScale);
    }

    void Enter(TIME_SCALE_TYPE status, float speed = 1)
    {
        Status = status;
        SetSpeed(speed);
    }

    void SetSpeed(float speed)
    {
        _speed = speed;
        bool isPaused = Status is TIME_SCALE_TYPE.TUTORIAL_PAUSE or TIME_SCALE_TYPE.PLAY_PAUSE or TIME_SCALE_TYPE.LEVEL_UP_PAUSE;
        Clock.TimeScale = isPaused ? GameClock.Paused : _speed;
    }

    void Choose(int spec)
    {
        iBeforeSpec = spec;
        DB_Pref.Store.Set(SpecKey, spec);
        DB_Pref.Store.Save();
        SetSpecFrameRate(spec);
    }
}
