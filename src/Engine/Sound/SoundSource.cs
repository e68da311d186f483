namespace Tarnwick.Engine;

/// <summary>A sound that voices can play. Its clip is made on another thread, once somebody is to hear it.</summary>
public sealed class SoundSource(SoundRecipe recipe)
{
    volatile Clip? _clip;
    int _isAskedFor;

    public float Seconds => recipe.Seconds;
    public bool IsMusic => recipe.IsMusic;

    /// <summary>Null until it is made.</summary>
    public Clip? Clip => _clip;

    public void Prepare()
    {
        if (IsFirstToAsk) ThreadPool.QueueUserWorkItem(static source => source._clip = source.Made(), this, preferLocal: false);
    }

    /// <summary>Makes it on this thread, unless another one is at it.</summary>
    public void PrepareHere()
    {
        if (IsFirstToAsk) _clip = Made();
    }

    bool IsFirstToAsk => Interlocked.Exchange(ref _isAskedFor, 1) == 0;

    Clip Made() => recipe.Make();
}
