/*
 * Adds calls that set every known group's volume, or release sounds one at a time or by clip path,
 * on top of the class's group volumes and release helpers.
 */
namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public sealed partial class SoundManager
{
    public void SetVolumeAll(float percent, float lerpDuration)
    {
        defaultVolume = percent;
        // Goes over a copy of the keys, because SetVolumeByGroup writes to this same dictionary.
        foreach (string group in _groupVolume.Keys.ToArray()) SetVolumeByGroup(group, percent, lerpDuration);
    }

    public float GetVolumeByGroup(string group) => _groupVolume.GetValueOrDefault(group, 1);

    public void StopByAudioSourceSetting(AudioSourceSetting setting)
    {
        if (!setting.isStop) Release(setting);
    }

    public void StopAllByClipPath(string clipPath) => ReleaseAll(sound => sound.clipPath == clipPath);
}
