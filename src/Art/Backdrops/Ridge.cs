namespace Tarnwick.Art.Backdrops;

/// <summary>The upper edge of a stretch of land: a height from 0 to 1 for each place from 0 to 1, equal at both ends.</summary>
public delegate float Ridge(float place);

public static class Ridges
{
    public static float Flat(float x) => .5f + .2f * Wave(x, 2, 0) + .1f * Wave(x, 5, 1);

    public static float Rolling(float x) => .5f + .3f * Wave(x, 3, .4f) + .2f * Wave(x, 7, 2);

    /// <summary>Slow rise to the windward, a steep fall behind the crest.</summary>
    public static float Dunes(float x) => .64f * Dune(x * 4 + .2f) + .36f * Dune(x * 7 + .6f);

    public static float Jagged(float x) => .56f * Tooth(x * 5 + .1f) + .28f * Tooth(x * 11 + .4f) + .16f * Tooth(x * 23);

    public static float Steps(float x) => MathF.Floor(Rolling(x) * 4.5f) / 4 + .03f * Wave(x, 31, 0);

    /// <summary>Round heads side by side: clouds, treetops, dollops of cream.</summary>
    public static float Billows(float x) => .55f * MathF.Abs(Wave(x, 5, .3f)) + .3f * MathF.Abs(Wave(x, 9, 1)) + .15f * MathF.Abs(Wave(x, 17, 2));

    /// <summary>The top of a wall.</summary>
    public static float Battlements(float x) => MathF.Floor(x * 48) % 2 == 0 ? 1 : .92f;

    public static float Spikes(float x) => MathF.Pow(Tooth(x * 13 + .3f), 3) * (.55f + .45f * Wave(x, 3, 1)) + .2f * Tooth(x * 29);

    static float Wave(float x, int waves, float phase) => MathF.Sin((x * waves * 2 + phase) * MathF.PI);

    static float Tooth(float x) => 1 - MathF.Abs(2 * (x - MathF.Floor(x)) - 1);

    static float Dune(float x)
    {
        float part = x - MathF.Floor(x);
        return part < .72f ? .5f - .5f * MathF.Cos(part / .72f * MathF.PI) : MathF.Pow(.5f + .5f * MathF.Cos((part - .72f) / .28f * MathF.PI), .8f);
    }
}
