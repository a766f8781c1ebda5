/*
 * Plays a silent clip of 0.2 seconds through SDL's dummy driver without any Runtime.Step, so the
 * output has to use it up by itself.
 */
using System.Diagnostics;

namespace Tomoshibi.Engine.Tests;

public class SdlAudioOutputTests
{
    [Fact]
    public void ASoundCardPlaysInItsOwnTimeWhileFramesStandStill()
    {
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        Runtime.Start(new() { Sound = SdlAudioOutput.Open() });
        var source = new Node().Add<AudioSource>();
        var clock = Stopwatch.StartNew();
        source.PlayOneShot(AudioClip.FromSamples("short", new float[Mixer.SampleRate / 5], 1, Mixer.SampleRate));
        while (source.IsPlaying && clock.Elapsed.TotalSeconds < 10) Thread.Sleep(5);
        var seconds = clock.Elapsed.TotalSeconds;
        Runtime.Stop();
        // Below 9 means that the clip ended, not the waiting limit of 10 seconds.
        Assert.InRange(seconds, 0.1, 9);
    }
}
