namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public sealed partial class GControl
{
    public static TIME_SCALE_TYPE getTimeScaleStatus => Ins.Status;

    public static float deltaTime_UI => Clock.RealDelta;

    /// <summary>A pause keeps its hold: a speed that is set meanwhile shows when it ends.</summary>
    public static float timeScale
    {
        get => Clock.TimeScale;
        set => Ins.SetSpeed(value);
    }

    public static void TimeScale_Play() => Ins.Enter(TIME_SCALE_TYPE.PLAY, 1);
    public static void TutorialTimeScalePause() => Ins.Enter(TIME_SCALE_TYPE.TUTORIAL_PAUSE);
    public static void TimeScale_LevelUpPause() => Ins.Enter(TIME_SCALE_TYPE.LEVEL_UP_PAUSE);
    public static void TimeScale_StageFail() => Ins.Enter(TIME_SCALE_TYPE.STAGE_FAIL, .02f);
    public static void TimeScale_StageClear() => Ins.Enter(TIME_SCALE_TYPE.STAGE_CLEAR, .01f);

    public void SetGameSpeed(float speed)
    {
        baseTimeScale = speed;
        SetSpeed(speed);
    }

    /// <summary>For so many real seconds; a later change takes its place.</summary>
    public void SetGameSpeedDuration(float speed, float duration)
    {
        _changeLeft = duration;
        SetSpeed(baseTimeScale * speed);
    }

    public void SetSpecPowerSaving() => SetSpecFrameRate(Low);
}
