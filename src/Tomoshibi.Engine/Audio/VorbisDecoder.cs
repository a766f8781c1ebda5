using NVorbis;

namespace Tomoshibi.Engine;

/// <summary>Decodes an Ogg Vorbis file piece by piece. A damaged file ends as <see cref="InvalidDataException"/>.</summary>
sealed class VorbisDecoder
{
    const int PieceFrames = 16 * 1024;

    // Some bytes can stand for very much silence; no sound of a game is longer.
    const int MaxSeconds = 20 * 60;

    readonly VorbisReader _reader;
    readonly float[] _piece;

    public VorbisDecoder(byte[] file)
    {
        _reader = Guard(() => new VorbisReader(new MemoryStream(file)));
        if (_reader.Channels is < 1 or > 2) throw new InvalidDataException($"A sound with {_reader.Channels} channels.");
        if (_reader.SampleRate is < 8000 or > 192000)
            throw new InvalidDataException($"A sound with {_reader.SampleRate} samples a second.");

        var frameCount = Guard(() => _reader.TotalSamples);
        if (frameCount < 0 || frameCount > (long)MaxSeconds * _reader.SampleRate)
            throw new InvalidDataException("A sound of impossible length.");

        FrameCount = (int)frameCount;
        _piece = new float[PieceFrames * Channels];
    }

    public int Channels => _reader.Channels;

    public int SampleRate => _reader.SampleRate;

    public int FrameCount { get; }

    public bool IsAtEnd { get; private set; }

    /// <summary>The sound so far with another piece at its end.</summary>
    public Pcm DecodeMore(Pcm pcm)
    {
        var count = Guard(() => _reader.ReadSamples(_piece));
        var more = pcm.Append(_piece.AsSpan(0, count));
        IsAtEnd = more.FrameCount == pcm.FrameCount || more.FrameCount == FrameCount;
        return more;
    }

    // The library meets bad data with whatever exception comes up.
    static T Guard<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception exception) when (exception is not OutOfMemoryException)
        {
            throw new InvalidDataException($"No readable Ogg Vorbis sound: {exception.Message}", exception);
        }
    }
}
