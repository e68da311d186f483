/*
 * Plays a recipe through a real Mixer, without a device, and writes what comes out as a 16-bit
 * stereo wave file. Save prepares one source and records it once for each take, Record appends to
 * a shared list of samples, and Write puts the header before them.
 */
using System.Runtime.InteropServices;

namespace Tarnwick.Bench;

/// <summary>A sound as the mixer plays it, all its takes one after another.</summary>
static class WaveFile
{
    const int Channels = 2, Pull = Clip.Rate / 100;

    public static void Save(string file, SoundRecipe recipe, float mostSeconds)
    {
        var samples = new List<short>();
        // Music is recorded once, other sounds as often as Make returns takes.
        int takes = recipe.IsMusic ? 1 : recipe.Make().Length;
        var source = new SoundSource(recipe);
        source.PrepareHere();
        for (int i = 0; i < takes; i++) Record(source, samples, mostSeconds);
        Write(file, CollectionsMarshal.AsSpan(samples));
    }

    static void Record(SoundSource source, List<short> samples, float mostSeconds)
    {
        var mixer = new Mixer();
        var voice = mixer.Play(source);
        float[] frames = new float[Channels * Pull];
        // The limit is checked before each pull of a hundredth of a second, so a take may run over
        // by up to that much.
        while (!voice.Ended && voice.Position < mostSeconds)
        {
            mixer.Fill(frames);
            // A sample of .5 becomes 16383; the cast drops the fraction.
            foreach (float sample in frames) samples.Add((short)(sample * short.MaxValue));
        }
    }

    static void Write(string file, ReadOnlySpan<short> samples)
    {
        using var writer = new BinaryWriter(File.Create(file));
        int bytes = samples.Length * sizeof(short), frame = Channels * sizeof(short);
        writer.Write("RIFF"u8);
        // The size leaves out the first 8 bytes of the file: 4 for WAVE, 24 for the format chunk
        // and 8 for the data chunk's head make 36.
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)Channels);
        writer.Write(Clip.Rate);
        writer.Write(Clip.Rate * frame);
        writer.Write((short)frame);
        writer.Write((short)(8 * sizeof(short)));
        writer.Write("data"u8);
        writer.Write(bytes);
        writer.Write(MemoryMarshal.AsBytes(samples));
    }
}
