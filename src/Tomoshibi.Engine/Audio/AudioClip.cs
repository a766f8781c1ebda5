namespace Tomoshibi.Engine;

/// <summary>A loaded sound. It plays any number of times at once; unloading it ends them all.</summary>
public sealed class AudioClip : EngineObject
{
    volatile Pcm _pcm;
    VorbisDecoder? _decoder;
    Task _decoding = Task.CompletedTask;

    AudioClip(string name, int channels, int sampleRate, int frameCount, Pcm pcm)
    {
        Name = name;
        Channels = channels;
        SampleRate = sampleRate;
        FrameCount = frameCount;
        _pcm = pcm;
    }

    /// <summary>1 or 2.</summary>
    public int Channels { get; }

    public int SampleRate { get; }

    public int FrameCount { get; }

    /// <summary>Seconds.</summary>
    public float Length => (float)FrameCount / SampleRate;

    /// <summary>The Ogg Vorbis file that the clip came from; content bundles store it.</summary>
    internal byte[]? Source { get; private set; }

    /// <summary>What has been decoded so far. The mixer's thread reads it while decoding goes on.</summary>
    internal Pcm Decoded => _pcm;

    /// <summary>A clip of samples from -1 to 1, channel by channel in turn.</summary>
    public static AudioClip FromSamples(string name, ReadOnlySpan<float> samples, int channels, int sampleRate)
    {
        if (channels is < 1 or > 2) throw new ArgumentOutOfRangeException(nameof(channels));

        var frameCount = samples.Length / channels;
        return new(name, channels, sampleRate, frameCount, new Pcm(channels, frameCount).Append(samples));
    }

    /// <summary>
    /// A clip from an Ogg Vorbis file. Its beginning is ready to play when this returns; the rest is decoded once it is
    /// played, aside and many times faster.
    /// </summary>
    /// <exception cref="InvalidDataException">The file is damaged or of another kind.</exception>
    public static AudioClip FromOgg(string name, byte[] file)
    {
        var decoder = new VorbisDecoder(file);
        var pcm = decoder.DecodeMore(new Pcm(decoder.Channels, decoder.FrameCount));
        return new(name, decoder.Channels, decoder.SampleRate, decoder.FrameCount, pcm)
        {
            Source = file,
            _decoder = decoder.IsAtEnd ? null : decoder,
        };
    }

    /// <summary>Decodes what is still missing; the task ends with the clip whole.</summary>
    public Task Decode()
    {
        if (_decoder is { } decoder) _decoding = Task.Run(() => DecodeRest(decoder));
        _decoder = null;
        return _decoding;
    }

    /// <summary>Ends the clip for all who have it. Whoever still plays it falls silent.</summary>
    public void Unload() => this.Destroy();

    protected internal override void Free()
    {
        Source = null;
        _decoder = null;
        _pcm = new Pcm(Channels, 0);
    }

    void DecodeRest(VorbisDecoder decoder)
    {
        try
        {
            while (!decoder.IsAtEnd && !IsDestroyed)
            {
                var before = _pcm;
                // Free may have emptied the clip in the meantime: then it stays empty.
                if (Interlocked.CompareExchange(ref _pcm, decoder.DecodeMore(before), before) != before) return;
            }
        }
        catch (InvalidDataException exception)
        {
            Log.Error($"{Name}: {exception.Message}");
        }
    }
}
