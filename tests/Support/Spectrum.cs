using System.Numerics;

namespace Tarnwick.Tests;

/// <summary>How strong each pitch of a sound is, in steps of about 3 Hz.</summary>
public sealed class Spectrum
{
    const int Size = 16384;
    const double Step = (double)Clip.Rate / Size;

    readonly double[] _power = new double[Size / 2];

    public Spectrum(ReadOnlySpan<float> sound)
    {
        var window = new Complex[Size];
        for (int start = 0; start + Size <= sound.Length; start += Size / 2)
        {
            for (int i = 0; i < Size; i++) window[i] = sound[start + i] * (.5 - .5 * Math.Cos(2 * Math.PI * i / Size));
            Transform(window);
            for (int i = 0; i < _power.Length; i++) _power[i] += window[i].Magnitude * window[i].Magnitude;
        }
    }

    /// <summary>The part of all energy that lies between two pitches, in dB.</summary>
    public double Share(double from, double to) => 10 * Math.Log10(Sum(from, to) / Sum(20, 20000));

    double Sum(double from, double to)
    {
        double sum = 0;
        for (int i = (int)Math.Round(from / Step); i < Math.Round(to / Step); i++) sum += _power[i];
        return sum;
    }

    static void Transform(Complex[] values)
    {
        for (int i = 1, j = 0; i < Size; i++)
        {
            int bit = Size >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (values[i], values[j]) = (values[j], values[i]);
        }
        for (int length = 2; length <= Size; length <<= 1)
        {
            var turn = Complex.FromPolarCoordinates(1, -2 * Math.PI / length);
            for (int start = 0; start < Size; start += length)
            {
                var now = Complex.One;
                for (int i = start; i < start + length / 2; i++, now *= turn)
                {
                    var even = values[i];
                    var odd = values[i + length / 2] * now;
                    values[i] = even + odd;
                    values[i + length / 2] = even - odd;
                }
            }
        }
    }
}
