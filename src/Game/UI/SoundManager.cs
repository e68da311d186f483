namespace Tarnwick.Game.UI;

/// <summary>Plays the game's sounds by name. Until there are any it stays silent.</summary>
public sealed partial class SoundManager
{
    public static SoundManager instance => RunningGame.Current.Get<SoundManager>();

    public void Play(string clipPath, bool isLoop = false, bool useRewind = false, float time = 0, string group = "SFX", bool isFishing = false) { }
}
