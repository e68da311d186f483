namespace Tarnwick.Art.Effects;

/// <summary>One skill as its picture needs it: in which light, how often it strikes, whether it reaches the whole wave, and how mighty she is (0 to 3).</summary>
sealed record Blow(Tint Tint, int Strikes, bool Wide, int Seed, int Might)
{
    /// <summary>Where the n-th strike lands: all on the first enemy, or along the wave.</summary>
    public float Place(int strike, int of) =>
        Wide ? of == 1 ? 160 : strike * 320f / (of - 1) : (Strokes.Noise(Seed, strike) - .5f) * 50;

    /// <summary>How many blows are shown: a single one that reaches a wave still needs a few to be seen everywhere.</summary>
    public int Count(int least = 1) => Math.Clamp(Strikes, Wide ? Math.Max(3, least) : least, 6);

    /// <summary>The time of one blow when they follow each other.</summary>
    public float Turn(float t, int strike, int of)
    {
        float from = .5f * strike / of;
        return t.Part(from, from + .5f);
    }

    public float Size => 1.04f + Might * .09f;
}
