namespace Tarnwick.Game.Core;

/// <summary>Runs named rows of steps, each of which says itself when it is done, and then the row's end.</summary>
public static class ActionQueueManager
{
    static ActionQueues Queues => RunningGame.Current.Get<ActionQueues>();

    public static void AddActionQueue(string key, Action action)
    {
        if (!Queues.Steps.TryGetValue(key, out var steps)) Queues.Steps[key] = steps = [];
        steps.Enqueue(action);
    }

    /// <summary>Replaces the end set before.</summary>
    public static void AddOnActionEndCallback(string key, Action action) => Queues.Ends[key] = action;

    public static void DoAction(string key)
    {
        if (Queues.Steps.TryGetValue(key, out var steps) && steps.TryDequeue(out var step)) step();
    }

    public static void OnActionEnd(string key)
    {
        if (!Queues.Steps.TryGetValue(key, out var steps)) return;
        if (steps.TryDequeue(out var step)) step();
        else if (Queues.Ends.Remove(key, out var end)) end();
    }

    sealed class ActionQueues
    {
        public readonly Dictionary<string, Queue<Action>> Steps = [];
        public readonly Dictionary<string, Action> Ends = [];
    }
}
