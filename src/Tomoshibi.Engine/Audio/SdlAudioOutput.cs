using SDL;
using static SDL.SDL3;

namespace Tomoshibi.Engine;

/// <summary>The sound card. A thread of its own keeps a little sound waiting there, whatever the game is doing.</summary>
public sealed unsafe class SdlAudioOutput : IAudioOutput
{
    // 65 ms: three times the 1024 frames that sound cards take at once. On a busy machine the thread can come that much too late
    // before the sound breaks off; with more, one would notice that sounds come later than what they belong to.
    const int WaitingFrames = 13 * Mixer.BlockFrames;

    readonly SDL_AudioStream* _stream;
    readonly Thread _thread;
    Mixer? _mixer;
    volatile bool _isEnding;

    SdlAudioOutput(SDL_AudioStream* stream)
    {
        _stream = stream;
        _thread = new Thread(Run) { Name = "Sound", IsBackground = true, Priority = ThreadPriority.Highest };
    }

    /// <summary>The player's default sound card, or silence when there is none.</summary>
    public static IAudioOutput Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.SampleRate };
        var stream = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0)
            : null;
        if (stream is not null) return new SdlAudioOutput(stream);

        Log.Warning($"No sound: {SDL_GetError()}");
        return new SilentOutput();
    }

    public void Start(Mixer mixer)
    {
        _mixer = mixer;
        _thread.Start();
        SDL_ResumeAudioStreamDevice(_stream);
    }

    public void Advance(double seconds)
    {
    }

    public void Dispose()
    {
        if (_isEnding) return;

        _isEnding = true;
        if (_thread.IsAlive) _thread.Join();
        SDL_DestroyAudioStream(_stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    void Run()
    {
        var limiter = new Limiter();
        var block = new float[Mixer.BlockFrames * 2];
        while (!_isEnding)
        {
            while (SDL_GetAudioStreamQueued(_stream) < WaitingFrames * 2 * sizeof(float))
            {
                _mixer!.Mix(block);
                limiter.Process(block);
                fixed (float* samples = block)
                    if (!SDL_PutAudioStreamData(_stream, (nint)samples, block.Length * sizeof(float))) break;
            }

            Thread.Sleep(4);
        }
    }
}
