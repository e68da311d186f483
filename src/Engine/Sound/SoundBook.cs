namespace Tarnwick.Engine;

/// <summary>A sound that can be made at any time, and how long it will be.</summary>
/// <param name="Make">Its takes, of which each start plays the next one. A take is one clip, or several that follow each other.</param>
public sealed record SoundRecipe(float Seconds, bool IsMusic, Func<Clip[][]> Make);

/// <summary>Recipes by path.</summary>
public interface ISoundBook
{
    IEnumerable<string> Effects { get; }

    SoundRecipe? Find(string path);
}
