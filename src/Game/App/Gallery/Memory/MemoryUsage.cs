namespace Tarnwick.Game.App;

/// <summary>What the process takes, in whole megabytes.</summary>
readonly record struct MemoryFigures(long Total, long Heap, long UsedHeap)
{
    const int Megabyte = 1024 * 1024;

    public static MemoryFigures Now
    {
        get
        {
            // the heap's size is that of the last collection; it may have grown since
            long used = GC.GetTotalMemory(false), heap = Math.Max(used, GC.GetGCMemoryInfo().TotalCommittedBytes);
            return new(Environment.WorkingSet / Megabyte, heap / Megabyte, used / Megabyte);
        }
    }
}

/// <summary>Writes the process's figures to the log, frame by frame as they change.</summary>
sealed class MemoryUsage : Node
{
    public MemoryFigures Latest { get; private set; }

    protected override void OnFrame()
    {
        var now = MemoryFigures.Now;
        if (now == Latest) return;
        Latest = now;
        GameLog.Current.Write($"Total Memory: {now.Total} MB");
        GameLog.Current.Write($"Heap Memory: {now.Heap} MB");
        GameLog.Current.Write($"Used Heap Memory: {now.UsedHeap} MB");
    }
}
