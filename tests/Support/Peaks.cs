/*
 * Estimates the true peak of a sound by looking at each sample and, after loud ones, at three
 * points before the next, each a weighted sum of the 24 samples around it.
 */
namespace Tarnwick.Tests;

/// <summary>How far a loudspeaker moves: a wave may rise higher between two samples than at either.</summary>
public static class Peaks
{
    const int Reach = 12, Between = 4;

    /// <summary>Only near loud samples it is worth looking.</summary>
    const float Loud = .5f;

    static readonly double[][] Weights = [.. Enumerable.Range(0, Between).Select(static place => WeightsAt((double)place / Between))];

    public static double Highest(ReadOnlySpan<float> sound)
    {
        double highest = 0;
        // The sum reads from i - 11 to i + 12, so the ends are left out, and 24 samples or fewer
        // give 0.
        for (int i = Reach; i < sound.Length - Reach; i++)
        {
            highest = Math.Max(highest, Math.Abs(sound[i]));
            if (Math.Abs(sound[i]) < Loud) continue;
            foreach (double[] weights in Weights)
            {
                double value = 0;
                for (int j = 0; j < weights.Length; j++) value += sound[i + j - Reach + 1] * weights[j];
                highest = Math.Max(highest, Math.Abs(value));
            }
        }
        return highest;
    }

    static double[] WeightsAt(double place) => [.. Enumerable.Range(1 - Reach, 2 * Reach).Select(i => Weight(i - place))];

    /// <summary>
    /// A sinc, faded to nothing at a distance of 12. Distance 0 is set apart because it would
    /// divide by zero.
    /// </summary>
    static double Weight(double distance) =>
        distance == 0 ? 1 : Math.Sin(Math.PI * distance) / (Math.PI * distance) * (.5 + .5 * Math.Cos(Math.PI * distance / Reach));
}
