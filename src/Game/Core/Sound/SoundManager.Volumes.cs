namespace Tarnwick.Game.Core;

/// <summary>Each group has two volumes: the game's own, for fades and silence, and the player's, from the settings.</summary>
public sealed partial class SoundManager
{
    readonly Dictionary<string, float> _groupVolume = [], _userGroupVolume = [];

    /// <summary>The game's volume of a group that nobody has set yet.</summary>
    public float defaultVolume { get; private set; } = 1;

    /// <param name="lerpDuration">Seconds until the group has the volume.</param>
    public void SetVolumeByGroup(string group, float percent, float lerpDuration)
    {
        _groupVolume[group] = percent;
        float volume = GetFinalVolumeByGroup(group);
        foreach (var sound in _live)
        {
            if (sound.group != group) continue;
            if (lerpDuration == 0) sound.SetVolume(volume);
            else sound.SetVolumeLerp(volume, lerpDuration, _scene.Tasks);
        }
    }

    public void SetUserVolumeByGroup(string group, float percent)
    {
        _userGroupVolume[group] = percent;
        float volume = GetFinalVolumeByGroup(group);
        foreach (var sound in _live)
            if (sound.group == group) sound.SetVolume(volume);
    }

    public float GetUserVolumeByGroup(string group) => _userGroupVolume.GetValueOrDefault(group, 1);

    public float GetFinalVolumeByGroup(string group)
    {
        _groupVolume.TryAdd(group, defaultVolume);
        return _groupVolume[group] * GetUserVolumeByGroup(group);
    }

    /// <summary>As the player left them on this device; a group that she switched off is silent.</summary>
    void TakeUserVolumes()
    {
        var player = DB_PlayerGameData.Ins;
        _userGroupVolume["SFX"] = player.playSFX.Value ? DB_Pref.Store.Get("GAME_SFX_VOLUME", 1f) : 0;
        _userGroupVolume["BGM"] = player.playBGM.Value ? DB_Pref.Store.Get("GAME_BGM_VOLUME", 1f) : 0;
    }
}
