namespace Tarnwick.Game.Core;

/// <summary>One live sound of the <see cref="SoundManager"/>. Without a clip it is silent and over at once.</summary>
public sealed partial class AudioSourceSetting(Mixer mixer, SoundSource? source, int id, string clipPath, bool isLoop, string group, float volume)
{
    Voice? _voice;
    TimedTask? _fade;
    float _time, _volume = volume;

    public string clipPath { get; } = clipPath;
    public string group { get; } = group;
    public bool isStop { get; private set; }

    /// <summary>The volume that it has, or that it fades to.</summary>
    public float destVolume { get; private set; } = volume;

    internal TimedTask? PendingRelease { get; set; }

    public float Volume
    {
        get => _volume;
        private set
        {
            _volume = value;
            if (_voice != null) _voice.Volume = value;
        }
    }

    public void SetTime(float time)
    {
        _time = time;
        isStop = false;
    }

    public float GetClipDuration() => source?.Seconds ?? 0;

    public void Play()
    {
        var voice = source is null ? null : mixer.Play(source, _volume, isLoop, _time);
        if (voice != _voice) _voice?.Stop();
        _voice = voice;
    }

    /// <summary>During a fade it only changes where that ends.</summary>
    public void SetVolume(float volume)
    {
        destVolume = volume;
        if (_fade is null or { Ended: true }) Volume = volume;
    }

    public void SetVolumeLerp(float volume, float duration, TimedTasks tasks)
    {
        _fade?.Stop();
        destVolume = volume;
        _fade = tasks.Run(Fade((int)(duration / GameClock.StepSeconds)));
    }

    internal void Release()
    {
        isStop = true;
        PendingRelease?.Stop();
        _fade?.Stop();
        _voice?.Stop();
    }

    IEnumerator<Wait> Fade(int steps)
    {
        float start = _volume;
        for (int i = 0; i < steps; i++)
        {
            Volume = start + (destVolume - start) / steps * i;
            yield return Wait.Frame;
        }
        Volume = destVolume;
    }
}
