namespace Tarnwick.Game.Features.MiniGames;

/// <summary>While a game is played the rest is silent, but for these.</summary>
static class MiniGameSound
{
    /// <summary>It begins anew where it is still heard.</summary>
    public static void Play(string clip) => SoundManager.instance.Play(clip, useRewind: true, isFishing: true);
}
