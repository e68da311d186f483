namespace Tarnwick.Game.Features.Fishing;

/// <summary>Sounds that are heard at the water, where the fight's are not.</summary>
static class FishingSound
{
    public static void Play(string clip) => SoundManager.instance.Play(clip, useRewind: true, isFishing: true);
}
