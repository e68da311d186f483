namespace Tarnwick.Game.Features.Settings;

/// <summary>Whether the player hears one group of sounds, and how loud. What is off stays silent at any volume.</summary>
public sealed class SoundChoice(string group, DB_PrefBool_Client plays, DB_PrefFloat volume)
{
    public static SoundChoice Effects => new("SFX", DB_PlayerGameData.Ins.playSFX, DB_PlayerGameData.Ins.playSFXNum);
    public static SoundChoice Music => new("BGM", DB_PlayerGameData.Ins.playBGM, DB_PlayerGameData.Ins.playBGMNum);

    public bool IsOn
    {
        get => plays.Value;
        set
        {
            plays.Value = value;
            Apply();
        }
    }

    /// <summary>The device remembers it too, for the title screen.</summary>
    public float Volume
    {
        get => volume.Value;
        set
        {
            volume.Value = value;
            DB_Pref.Store.Set($"GAME_{group}_VOLUME", value);
            Apply();
        }
    }

    public void Apply() => SoundManager.instance.SetUserVolumeByGroup(group, IsOn ? Volume : 0);
}
