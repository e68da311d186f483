namespace Tarnwick.Game.Core;

/// <summary>Plays one piece of music at a time and fades from one to the next.</summary>
public sealed class BGMManager
{
    const string Group = "BGM";
    const float FadeSeconds = .5f;

    TimedTask? _switch;
    bool _isInit;
    float _volume;

    public static BGMManager instance => RunningGame.Current.Get<BGMManager>();

    /// <summary>The clip that was last asked for, heard or not.</summary>
    public string prevClipPath { get; private set; } = "";

    /// <param name="time">Where in the clip it starts, in seconds.</param>
    /// <param name="volume">The game's volume of all music from then on.</param>
    public void PlayBGM(string clipPath, float time, float volume)
    {
        _volume = volume;
        if (clipPath != prevClipPath || !IsPlaying)
        {
            prevClipPath = clipPath;
            _switch?.Stop();
            _switch = RunningGame.Current.Get<Scene>().Tasks.Run(Switch(clipPath, time));
        }
        else if (!IsSwitching) SoundManager.instance.SetVolumeByGroup(Group, volume, FadeSeconds);
    }

    /// <summary>The latest music is to be heard again, if anything has silenced it.</summary>
    public void GoOn() => PlayBGM(prevClipPath, 0, _volume);

    bool IsSwitching => _switch is { Ended: false };

    /// <summary>Music that was asked for while the game had to be silent never began.</summary>
    bool IsPlaying => IsSwitching || SoundManager.instance.Live.Any(sound => sound.clipPath == prevClipPath);

    IEnumerator<Wait> Switch(string clipPath, float time)
    {
        var sounds = SoundManager.instance;
        sounds.Prepare(clipPath);
        sounds.SetVolumeByGroup(Group, 0, _isInit ? FadeSeconds : 0);
        if (_isInit)
        {
            yield return Wait.RealSeconds(FadeSeconds);
            sounds.StopByGroup(Group);
        }
        _isInit = true;
        sounds.Play(clipPath, isLoop: true, time: time, group: Group, isFishing: true);
        sounds.SetVolumeByGroup(Group, _volume, FadeSeconds);
    }
}
