/*
 * Keeps a scene's unfinished tasks and moves each on at the moment its wait names: Step serves
 * frames, seconds and conditions, while FixedStepDone and FrameDrawn resume those that wait for
 * these moments. Ended tasks leave the list only at the end of Step, so a task stopped midway
 * doesn't shift the indexes of a running loop.
 */
namespace Tarnwick.Engine;

/// <summary>All timed tasks of one running game.</summary>
public sealed class TimedTasks(Scene scene)
{
    readonly List<TimedTask> _running = [];

    /// <summary>The first part runs at once. The task ends when its owner is hidden.</summary>
    public TimedTask Run(IEnumerator<Wait> steps, Node? owner = null)
    {
        var task = new TimedTask(steps, owner);
        task.Continue(scene.Clock);
        if (!task.Ended) _running.Add(task);
        return task;
    }

    public void StopThoseOf(Node owner)
    {
        foreach (var task in _running)
            if (task.Owner == owner) task.Stop();
    }

    internal void Step()
    {
        // Tasks that a step starts land behind this count and wait for the next round; a foreach
        // would throw once the list grew.
        int count = _running.Count;
        for (int i = 0; i < count; i++) Guard(_running[i], static (task, clock) => task.Step(clock));
        _running.RemoveAll(static task => task.Ended);
    }

    internal void FixedStepDone() => Resume(WaitKind.FixedStep);

    internal void FrameDrawn() => Resume(WaitKind.FrameDrawn);

    void Resume(WaitKind kind)
    {
        int count = _running.Count;
        for (int i = 0; i < count; i++)
            if (_running[i].WaitsFor == kind) Guard(_running[i], static (task, clock) => task.Continue(clock));
    }

    void Guard(TimedTask task, Action<TimedTask, GameClock> go)
    {
        try
        {
            go(task, scene.Clock);
        }
        catch (Exception e) when (scene.Bears(e))
        {
            task.Stop();
        }
    }
}
