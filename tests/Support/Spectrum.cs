namespace Tarnwick.Tests;

/// <summary>How strong each pitch of a sound is.</summary>
public sealed class Spectrum
{
    /// <summary>For <see cref="Lines"/>: steps of less than 1 Hz.</summary>
    public const int Fine = 65536;

    readonly int _size;
    readonly double[] _power, _real, _imaginary, _cos, _sin;

    /// <param name="size">Frames that are looked at together, a power of 2. More tell pitches apart better.</param>
    public Spectrum(ReadOnlySpan<float> sound, int size = 8192)
    {
        _size = size;
        _power = new double[size / 2];
        (_real, _imaginary) = (new double[size], new double[size]);
        _cos = [.. Enumerable.Range(0, size).Select(i => Math.Cos(2 * Math.PI * i / size))];
        _sin = [.. Enumerable.Range(0, size).Select(i => -Math.Sin(2 * Math.PI * i / size))];
        for (int start = 0; start + size <= sound.Length; start += size) Add(sound.Slice(start, size));
    }

    /// <summary>The part of all energy that lies between two pitches, in dB.</summary>
    public double Share(double from, double to) => 10 * Math.Log10(Sum(from, to) / Sum(20, 20000));

    /// <summary>
    /// How far lines that are evenly spaced stand out, in dB. Beginnings too quick to be counted draw them, and an ear
    /// hears a buzz.
    /// </summary>
    public double Lines(double spacing)
    {
        double sum = 0;
        int count = 0;
        for (double pitch = Math.Ceiling(300 / spacing) * spacing; pitch < 4000; pitch += spacing, count++)
            sum += Math.Log10(Sum(pitch - 2, pitch + 2) / Sum(pitch + spacing / 2 - 2, pitch + spacing / 2 + 2));
        return 10 * sum / count;
    }

    /// <summary>The part of all energy that the strongest single line holds.</summary>
    public double Strongest() => Enumerable.Range(2, _power.Length - 3).Max(i => _power[i - 1] + _power[i] + _power[i + 1]) / _power.Sum();

    double Sum(double from, double to)
    {
        double sum = 0, step = (double)Clip.Rate / _size;
        for (int i = (int)Math.Round(from / step); i < Math.Round(to / step); i++) sum += _power[i];
        return sum;
    }

    void Add(ReadOnlySpan<float> window)
    {
        for (int i = 0, turned = 0; i < _size; i++)
        {
            (_real[turned], _imaginary[turned]) = (window[i] * (1 - _cos[i]), 0);
            int bit = _size >> 1;
            for (; (turned & bit) != 0; bit >>= 1) turned ^= bit;
            turned |= bit;
        }
        for (int half = 1; half < _size; half *= 2)
            for (int start = 0; start < _size; start += 2 * half) Join(start, half);
        for (int i = 0; i < _power.Length; i++) _power[i] += _real[i] * _real[i] + _imaginary[i] * _imaginary[i];
    }

    /// <summary>Two neighbouring transforms become one of twice their length.</summary>
    void Join(int start, int half)
    {
        double[] real = _real, imaginary = _imaginary, cos = _cos, sin = _sin;
        int turn = _size / (2 * half);
        for (int i = start, j = start + half, at = 0; i < start + half; i++, j++, at += turn)
        {
            double x = real[j] * cos[at] - imaginary[j] * sin[at], y = real[j] * sin[at] + imaginary[j] * cos[at];
            (real[j], imaginary[j]) = (real[i] - x, imaginary[i] - y);
            (real[i], imaginary[i]) = (real[i] + x, imaginary[i] + y);
        }
    }
}
