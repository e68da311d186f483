using Tarnwick.Art.Sounds;

namespace Tarnwick.Tests;

/// <summary>Hears a game as a sound device would, from its first step on, and keeps what it heard.</summary>
public sealed class Listener
{
    readonly Mixer _mixer;
    readonly float[] _frames = new float[2 * Clip.Rate / 60];
    readonly List<float> _left = [], _right = [];

    public Listener(HeadlessGame game)
    {
        _mixer = game.Game.Mixer;
        foreach (string path in new GameSounds().Effects) SoundManager.instance.Shelf.Find(path)!.PrepareHere();
        game.Stepped = Hear;
    }

    public float[] Left => [.. _left];

    public float Loudness => Tarnwick.Engine.Synth.Loudness.Mean(Left, [.. _right]);

    /// <summary>How much of what grows louder and softer does so in one even beat, as a drum roll does: 0 to 1.</summary>
    public double Evenness()
    {
        float[] energies = [.. _left.Chunk(Clip.Rate / 100).Select(static part => part.Sum(static sample => sample * sample))];
        float mean = energies.Average();
        return new Spectrum(energies.Select(energy => energy - mean).ToArray(), size: 4096).Strongest();
    }

    public void Forget()
    {
        _left.Clear();
        _right.Clear();
    }

    void Hear()
    {
        _mixer.Fill(_frames);
        for (int i = 0; i < _frames.Length; i += 2)
        {
            _left.Add(_frames[i]);
            _right.Add(_frames[i + 1]);
        }
    }
}
