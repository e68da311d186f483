namespace Tarnwick.Engine;

/// <summary>A sound that can be made at any time, and how long it will be.</summary>
/// <param name="Make">Its takes, of which each start plays the next one. A take is one clip, or several that follow each other.</param>
public sealed record SoundRecipe(float Seconds, bool IsMusic, Func<Clip[][]> Make)
{
    /// <summary>Takes that are heard instead while it comes again before one has heard it, as under a held button.</summary>
    public Func<Clip[][]>? MakeRun { get; init; }

    /// <summary>Up to so many seconds more than the shortest pause pass before it begins again, each time others.</summary>
    public float Rest { get; init; }
}

/// <summary>Recipes by path.</summary>
public interface ISoundBook
{
    IEnumerable<string> Effects { get; }

    SoundRecipe? Find(string path);
}
