namespace Tomoshibi.Engine;

/// <summary>
/// Decoded sound, of which the first frames are there. It lies in pieces, so that it grows without being copied: a piece of music
/// is as large as all the pictures of a menu.
/// </summary>
sealed class Pcm
{
    const int PieceFrames = 32 * 1024;

    readonly short[][] _pieces;
    readonly int _channels;
    readonly int _length;

    /// <summary>An empty one.</summary>
    /// <param name="length">The frames that may come at most.</param>
    public Pcm(int channels, int length) : this(new short[(length + PieceFrames - 1) / PieceFrames][], channels, length, 0)
    {
    }

    Pcm(short[][] pieces, int channels, int length, int frameCount) =>
        (_pieces, _channels, _length, FrameCount) = (pieces, channels, length, frameCount);

    public int FrameCount { get; }

    /// <summary>A 16-bit sample.</summary>
    public short this[int frame, int channel] => _pieces[frame / PieceFrames][frame % PieceFrames * _channels + channel];

    /// <summary>The same sound with more at its end. Whoever reads what was there before is not disturbed.</summary>
    /// <param name="samples">From -1 to 1, channel by channel in turn; what is too much is left out.</param>
    public Pcm Append(ReadOnlySpan<float> samples)
    {
        var end = Math.Min(FrameCount + samples.Length / _channels, _length);
        for (var frame = FrameCount; frame < end;)
        {
            var (piece, start) = Math.DivRem(frame, PieceFrames);
            // Room is made as sound arrives, not as a file's header claims.
            var room = _pieces[piece] ??= new short[Math.Min(PieceFrames, _length - piece * PieceFrames) * _channels];
            var count = Math.Min(PieceFrames - start, end - frame);
            Pack(samples.Slice((frame - FrameCount) * _channels, count * _channels), room.AsSpan(start * _channels));
            frame += count;
        }

        return new Pcm(_pieces, _channels, _length, end);
    }

    static void Pack(ReadOnlySpan<float> samples, Span<short> packed)
    {
        for (var i = 0; i < samples.Length; i++) packed[i] = (short)MathF.Round(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
    }
}
