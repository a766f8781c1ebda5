/*
 * Tests the engine's sound through the samples it puts out. Runtime starts with a SilentOutput
 * whose Heard collects each part into _heard, left and right in turn, so _heard[^1] is the latest
 * right sample and _heard[^2] the left one. Runtime.Step mixes as much sound as its seconds ask
 * for. Steady makes clips of constant 0.25, which turns levels into plain sums. The limiter is
 * tested by itself, block by block.
 */
using System.Runtime.CompilerServices;

namespace Tomoshibi.Engine.Tests;

public sealed class AudioTests : IDisposable
{
    readonly List<float> _heard = [];
    readonly AudioSource _source;

    public AudioTests()
    {
        Runtime.Start(new() { Sound = new SilentOutput { Heard = part => _heard.AddRange(part) } });
        _source = new Node().Add<AudioSource>();
    }

    public void Dispose() => Runtime.Stop();

    [Theory]
    [InlineData(0.02, 50)]
    [InlineData(1 / 60.0, 60)]
    [InlineData(0.25, 4)]
    public void ASoundOfOneSecondEndsAfterFramesOfOneSecondWhateverTheTimeScale(double frame, int frames)
    {
        Time.Scale = 0;
        _source.PlayOneShot(Steady(1));
        // The scale is 0, yet the sound must go on. It still plays one frame before the full
        // second and has ended right at it.
        for (var i = 1; i < frames; i++)
        {
            Runtime.Step(frame);
            Assert.True(_source.IsPlaying);
        }

        Runtime.Step(frame);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void OneShotsOverlapTheClipFollowTheVolumeAndEndWithStop()
    {
        _source.Clip = Steady(0.1f);
        _source.Loop = true;
        _source.Play();
        _source.PlayOneShot(Steady(10));
        _source.PlayOneShot(Steady(0.1f), volume: 0.4f);
        // 0.25 from the clip, 0.25 from the long shot and 0.25 × 0.4 from the short one make 0.6.
        // By 0.15 seconds the short one is over, which leaves 0.5.
        Runtime.Step(0.05);
        Assert.Equal(0.6f, _heard[^1], 0.001f);
        Runtime.Step(0.1);
        Assert.Equal(0.5f, _heard[^1], 0.001f);

        _source.Volume = 0.5f;
        Runtime.Step(0.02);
        Assert.Equal(0.25f, _heard[^1], 0.001f);

        _source.Stop();
        Assert.False(_source.IsPlaying);
        Runtime.Step(0.02);
        Assert.Equal(0, _heard[^1]);
    }

    [Fact]
    public void NoChangeClicks()
    {
        _source.Clip = Steady(100);
        _source.Play();
        Runtime.Step(0.01);
        _source.Volume = 0;
        Runtime.Step(0.01);
        _source.Volume = 1;
        Runtime.Step(0.01);
        Runtime.SetPaused(true);
        Runtime.Step(0.01);
        Runtime.SetPaused(false);
        Runtime.Step(0.01);
        _source.Node.Active = false;
        Runtime.Step(0.01);

        Assert.Equal(0, _heard[^1]);
        // Neighbours in one channel lie two apart. A hard switch would jump by 0.25, so each
        // change has to glide.
        for (var i = 2; i < _heard.Count; i++) Assert.True(Math.Abs(_heard[i] - _heard[i - 2]) < 0.01f);
    }

    [Theory]
    [InlineData(48000)]
    [InlineData(32000)]
    public void ALoopHasNoJoint(int sampleRate)
    {
        // Whole periods: only a joint could bend the wave, at its end or where the decoded pieces meet.
        const int frequency = 200;
        // At 32000 the clip also has to be converted to the mixer's rate.
        var wave = new float[sampleRate];
        for (var i = 0; i < wave.Length; i++) wave[i] = 0.5f * MathF.Sin(i * frequency * MathF.Tau / sampleRate);
        _source.Clip = AudioClip.FromSamples("wave", wave, 1, sampleRate);
        _source.Loop = true;
        _source.Play();
        Runtime.Step(1.5);

        Assert.Equal(72000, _heard.Count / 2);
        // The 1.5 seconds pass the joint at second 1. Below, i / 2 is an integer division that
        // gives both channels of a frame the same place in the wave.
        for (var i = 0; i < _heard.Count; i++)
            Assert.Equal(0.5f * MathF.Sin(i / 2 * frequency * MathF.Tau / Mixer.SampleRate), _heard[i], 0.0005f);
    }

    [Fact]
    public void APositionalSoundFallsEvenlyBetweenItsDistancesAndHasASide()
    {
        var listener = new Node("Ear").Add<AudioListener>();
        (_source.IsPositional, _source.MinDistance, _source.MaxDistance) = (true, 10, 100);
        _source.PlayOneShot(Steady(100));
        float[] distances = [5, 10, 55, 100, 500];
        // Full up to 10 and silent from 100; at 55, halfway between, half of 0.25 is left.
        float[] expected = [0.25f, 0.25f, 0.125f, 0, 0];
        for (var i = 0; i < distances.Length; i++)
        {
            _source.Node.Position = new Vector3(0, 0, distances[i]);
            Runtime.Step(0.02);
            // The second step gives the new level time to settle before the last sample is read.
            Runtime.Step(0.02);
            Assert.Equal(expected[i], _heard[^1], 0.001f);
        }

        _source.Node.Position = new Vector3(20, 0, 0);
        Runtime.Step(0.02);
        Runtime.Step(0.02);
        Assert.True(_heard[^1] > 2 * _heard[^2]);
        // Turned round, the listener has the sound on the left.
        listener.Node.EulerAngles = new Vector3(0, 180, 0);
        Runtime.Step(0.02);
        Runtime.Step(0.02);
        Assert.True(_heard[^2] > 2 * _heard[^1]);
    }

    [Fact]
    public void WhoHasListenedLeavesTheMemory()
    {
        var listener = Listen();
        Runtime.Step(0.02);
        GC.Collect();
        Assert.False(listener.IsAlive);

        // Without NoInlining the listener could live on in a local of the caller, and the
        // collection would spare it.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Listen()
        {
            var listener = new Node().Add<AudioListener>();
            Runtime.Step(0.02);
            listener.Node.Destroy();
            return new(listener);
        }
    }

    [Fact]
    public void MissingAndUnloadedClipsPlayNothing()
    {
        var clip = Steady(1);
        _source.PlayOneShot(null);
        _source.Play();
        Assert.False(_source.IsPlaying);

        _source.PlayOneShot(clip);
        // Unloading ends a sound that is already running by the next frame, and a later
        // PlayOneShot starts none.
        clip.Unload();
        Runtime.Step(0.02);
        Assert.False(_source.IsPlaying);
        _source.PlayOneShot(clip);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void TheLimiterKeepsLoudSoundWholeAndQuietSoundAsItIs()
    {
        var limiter = new Limiter();
        var heard = new List<float>();
        for (var block = 0; block < 400; block++)
        {
            var loudness = block is >= 50 and < 100 ? 3f : 0.5f;
            var samples = new float[Mixer.BlockFrames * 2];
            for (var i = 0; i < samples.Length; i++)
                samples[i] = loudness * MathF.Sin((block * Mixer.BlockFrames + i / 2) * 0.05f);
            limiter.Process(samples);
            heard.AddRange(samples);
        }

        Assert.All(heard, sample => Assert.InRange(sample, -1, 1));
        // The limiter gives its output one block late: the last sample heard is the last of the
        // 399th block, not of the 400th.
        var last = (400 - 1) * Mixer.BlockFrames - 1;
        Assert.Equal(0.5f * MathF.Sin(last * 0.05f), heard[^1], 0.0001f);
    }

    static AudioClip Steady(float seconds)
    {
        var samples = new float[(int)(seconds * Mixer.SampleRate)];
        Array.Fill(samples, 0.25f);
        return AudioClip.FromSamples("steady", samples, 1, Mixer.SampleRate);
    }
}
