using Tarnwick.Game.Core;

namespace Tarnwick.Game.App;

/// <summary>Game time and memory.</summary>
public static class GControl
{
    public static float deltaTime => Clock.Delta;

    public static float GC_Cooltime => ZtGameSetting.Ins.f_gc_cooltime;

    static GameClock Clock => RunningGame.Current.Get<Scene>().Clock;

    public static void TimeScale_Pause() => Clock.TimeScale = GameClock.Paused;

    /// <summary>The runtime cleans up by itself; it is only told that now is a good moment.</summary>
    public static void GC_Doing() => GC.Collect(1, GCCollectionMode.Optimized, blocking: false);
}
