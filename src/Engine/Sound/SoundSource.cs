namespace Tarnwick.Engine;

/// <summary>A sound that voices can play. Its clips are made on another thread, once somebody is to hear it.</summary>
public sealed class SoundSource(SoundRecipe recipe)
{
    readonly Habit _habit = new(recipe.Rest);
    volatile Clip[][]? _takes, _run;
    int _isAskedFor, _started, _ran;

    public float Seconds => recipe.Seconds;
    public bool IsMusic => recipe.IsMusic;

    /// <summary>What its clips take; 0 until they are made.</summary>
    public long Bytes => _takes?.SelectMany(static take => take).Distinct().Sum(static clip => clip.Bytes) ?? 0;

    public void Prepare()
    {
        if (IsFirstToAsk) ThreadPool.QueueUserWorkItem(static source => source.Make(), this, preferLocal: false);
    }

    /// <summary>Makes it on this thread, unless another one is at it.</summary>
    public void PrepareHere()
    {
        if (IsFirstToAsk) Make();
    }

    /// <summary>How a voice begins at this frame of the mixer. Called by the mixer only.</summary>
    internal Beginning Begin(long frame)
    {
        if (IsMusic) return Habit.OfMusic;
        return _habit.Next(frame, _takes is { Length: > 1 } || _run != null);
    }

    /// <summary>For a voice that begins; null until it is made. Called on the device's thread only.</summary>
    internal Clip[]? NextTake(bool isRun)
    {
        if (_takes is not { } takes) return null;
        if (isRun && _run is { } run) return run[_ran++ % run.Length];
        _ran = 0;
        return takes[_started++ % takes.Length];
    }

    bool IsFirstToAsk => Interlocked.Exchange(ref _isAskedFor, 1) == 0;

    void Make()
    {
        _run = recipe.MakeRun?.Invoke();
        _takes = recipe.Make();
    }
}
