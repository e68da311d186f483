using Tarnwick.Art.Sounds.Effects;
using Tarnwick.Art.Sounds.Music;

namespace Tarnwick.Art.Sounds;

/// <summary>All sounds of the game by path. Two paths that differ only by case or a blank are two sounds.</summary>
public sealed class GameSounds : ISoundBook
{
    public IEnumerable<string> Effects => EffectBook.All.Keys;

    public IEnumerable<string> Tracks => TrackBook.All.Select(static track => track.Path);

    public SoundRecipe? Find(string path)
    {
        if (EffectBook.All.TryGetValue(path, out var describe)) return describe().Recipe;
        return Array.Find(TrackBook.All, track => track.Path == path) is { } found ? new(found.Seconds, IsMusic: true, () => [found.Make()]) : null;
    }
}
