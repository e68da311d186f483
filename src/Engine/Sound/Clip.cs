namespace Tarnwick.Engine;

/// <summary>A finished sound at 48 000 frames a second, samples from -1 to 1. One channel plays in the middle.</summary>
public sealed class Clip(float[] left, float[]? right = null)
{
    public const int Rate = 48000;

    public float[] Left => left;
    public float[] Right => right ?? left;
    public int Channels => right is null ? 1 : 2;
    public int Frames => left.Length;
    public float Seconds => (float)Frames / Rate;
}
