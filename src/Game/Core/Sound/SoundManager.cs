using Tarnwick.Art.Sounds;

namespace Tarnwick.Game.Core;

/// <summary>The one place where the game plays sounds: effects in the group "SFX", music in "BGM".</summary>
public sealed partial class SoundManager
{
    static readonly GameScenePopupIndex[] OwnSounds =
    [
        GameScenePopupIndex.FishingPopup, GameScenePopupIndex.MiniEventPlayPopup,
        GameScenePopupIndex.Mini2Play, GameScenePopupIndex.Mini3Play, GameScenePopupIndex.Mini4Play,
    ];

    readonly Scene _scene = RunningGame.Current.Get<Scene>();
    readonly Mixer _mixer = RunningGame.Current.Get<Mixer>();
    readonly Dictionary<string, int> _started = new(StringComparer.Ordinal);
    readonly List<AudioSourceSetting> _live = [];

    public SoundManager()
    {
        TakeUserVolumes();
        _scene.Tasks.Run(PrepareEffects());
    }

    internal SoundShelf Shelf { get; } = new(new GameSounds());

    public static SoundManager instance => RunningGame.Current.Get<SoundManager>();

    /// <summary>Sounds that haven't been released, the oldest first. One that rewinds stays, for its next call.</summary>
    public IReadOnlyList<AudioSourceSetting> Live => _live;

    /// <param name="useRewind">Starts the sound anew where it is already there, instead of a second one.</param>
    /// <param name="time">Where in the clip it starts, in seconds.</param>
    /// <param name="isFishing">It is heard even while the player fishes or plays a mini game.</param>
    /// <returns>Nothing where the game has to be silent.</returns>
    public AudioSourceSetting? Play(string clipPath, bool isLoop = false, bool useRewind = false, float time = 0, string group = "SFX", bool isFishing = false)
    {
        if (IsSilent(group, isFishing)) return null;
        var sound = (useRewind ? _live.Find(live => live.clipPath == clipPath) : null) ?? Add(clipPath, isLoop, group);
        sound.SetTime(time);
        sound.Play();
        if (!isLoop && !useRewind) ReleaseAfterItsLength(sound);
        return sound;
    }

    /// <summary>A sound of fishing or of a mini game, while the fight behind them is silent. It begins anew where it is still heard.</summary>
    public void PlayAside(string clipPath) => Play(clipPath, useRewind: true, isFishing: true);

    public void StopByGroup(string group) => ReleaseAll(sound => sound.group == group);

    public void StopAll() => ReleaseAll(static _ => true);

    /// <summary>Has a sound made that is to be heard soon.</summary>
    public void Prepare(string clipPath)
    {
        if (_mixer.IsHeard) Shelf.Find(clipPath)?.Prepare();
    }

    /// <summary>Fishing and mini games aren't disturbed by what the fight behind them plays.</summary>
    public static bool IsPlayingAside => Array.Exists(OwnSounds, static game => PopupManager.instance.IsOpen(game));

    static bool IsSilent(string group, bool isFishing) =>
        EnergySavingParent.energySaveMode
        || group == "SFX" && !DB_PlayerGameData.Ins.playSFX.Value
        || !isFishing && IsPlayingAside;

    IEnumerator<Wait> PrepareEffects()
    {
        yield return Wait.Until(() => _mixer.IsHeard);
        Shelf.PrepareEffects();
    }

    AudioSourceSetting Add(string clipPath, bool isLoop, string group)
    {
        var source = Shelf.Find(clipPath);
        int id = _started.GetValueOrDefault(clipPath);
        if (source is null && id == 0) RunningGame.Current.Find<GameLog>()?.Error($"There is no sound {clipPath}.");
        _started[clipPath] = id + 1;
        var sound = new AudioSourceSetting(_mixer, source, id, clipPath, isLoop, group, GetFinalVolumeByGroup(group));
        _live.Add(sound);
        return sound;
    }

    void ReleaseAfterItsLength(AudioSourceSetting sound)
    {
        sound.PendingRelease?.Stop();
        sound.PendingRelease = _scene.Tasks.Run(Later());

        IEnumerator<Wait> Later()
        {
            yield return Wait.RealSeconds(sound.GetClipDuration());
            Release(sound);
        }
    }

    void Release(AudioSourceSetting sound)
    {
        sound.Release();
        _live.Remove(sound);
    }

    void ReleaseAll(Predicate<AudioSourceSetting> belongs)
    {
        foreach (var sound in _live.FindAll(belongs)) Release(sound);
    }
}
