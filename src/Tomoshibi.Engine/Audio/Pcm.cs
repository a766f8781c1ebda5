namespace Tomoshibi.Engine;

/// <summary>Decoded sound: 16-bit samples, channel by channel in turn, of which the first frames are filled in.</summary>
sealed class Pcm(short[] samples, int frameCount)
{
    public static readonly Pcm Empty = new([], 0);

    public short[] Samples { get; } = samples;

    public int FrameCount { get; } = frameCount;

    public static short[] Pack(ReadOnlySpan<float> samples)
    {
        var packed = new short[samples.Length];
        Pack(samples, packed);
        return packed;
    }

    public static void Pack(ReadOnlySpan<float> samples, Span<short> packed)
    {
        for (var i = 0; i < samples.Length; i++) packed[i] = (short)MathF.Round(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
    }
}
