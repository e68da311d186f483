using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tarnwick.Desktop;

/// <summary>Lets the system's sound device pull from the mixer. Without a device all stays silent.</summary>
sealed unsafe class SoundDevice : IDisposable
{
    readonly Mixer _mixer;
    readonly GCHandle _self;
    readonly SDL_AudioStream* _stream;
    float[] _frames = new float[4096];
    int _ahead;

    public SoundDevice(Mixer mixer)
    {
        _mixer = mixer;
        _self = GCHandle.Alloc(this);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Clip.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Pull, GCHandle.ToIntPtr(_self));
        if (_stream != null) SDL_ResumeAudioStreamDevice(_stream);
    }

    /// <summary>Hands over a third of a second at once, so that nobody hears a pause of the whole program that follows.</summary>
    public void PlayAhead()
    {
        if (_stream == null) return;
        _ahead = Clip.Rate * 2 / 3;
        Thread.Sleep(60);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Pull(nint self, SDL_AudioStream* stream, int wanted, int total) =>
        ((SoundDevice)GCHandle.FromIntPtr(self).Target!).Give(stream, wanted);

    void Give(SDL_AudioStream* stream, int bytes)
    {
        int count = bytes / sizeof(float) + Interlocked.Exchange(ref _ahead, 0);
        if (count == 0) return;
        if (_frames.Length < count) _frames = new float[count];
        _mixer.Fill(_frames.AsSpan(0, count));
        fixed (float* frames = _frames) SDL_PutAudioStreamData(stream, (nint)frames, count * sizeof(float));
    }

    public void Dispose()
    {
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        _self.Free();
    }
}
