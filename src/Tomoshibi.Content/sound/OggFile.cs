using OggVorbisEncoder;

namespace Tomoshibi.Content.Sounds;

/// <summary>Writes Ogg Vorbis files that play back at exactly the length they had, loops without a joint.</summary>
static class OggFile
{
    // The encoder swallows this many frames at the start.
    const int LeadIn = 1024;
    const int LeadOut = 8192;
    const int Piece = 4096;

    // The same for all: the encoder keeps tables between files, and another quality spoils them.
    const float Quality = 0.5f;

    public static byte[] Encode(Sound sound)
    {
        // One channel is enough for what is the same on both sides.
        float[][] sides = sound.Left.AsSpan().SequenceEqual(sound.Right) ? [sound.Left] : [sound.Left, sound.Right];
        var info = VorbisInfo.InitVariableBitRate(sides.Length, Sound.Rate, Quality);
        var stream = new OggStream(1);
        using var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        WritePages(stream, file, flush: true);

        var samples = Array.ConvertAll(sides, side => Surrounded(side, sound.IsLoop));
        var encoder = ProcessingState.Create(info);
        for (var at = 0; at < samples[0].Length; at += Piece)
        {
            encoder.WriteData(samples, Math.Min(Piece, samples[0].Length - at), at);
            while (encoder.PacketOut(out var packet))
            {
                // The packet that reaches the end closes the file; what lies beyond only helped to shape it.
                var isLast = packet.GranulePosition >= sound.Length;
                stream.PacketIn(isLast ? new OggPacket(packet.PacketData, true, sound.Length, packet.PacketNumber) : packet);
                WritePages(stream, file, isLast);
                if (isLast) return file.ToArray();
            }
        }

        throw new InvalidOperationException("The encoder held back the end of a sound.");
    }

    // Around a loop lie its other end and its beginning, around other sounds silence.
    static float[] Surrounded(float[] samples, bool isLoop)
    {
        var surrounded = new float[LeadIn + samples.Length + LeadOut];
        samples.CopyTo(surrounded, LeadIn);
        if (!isLoop) return surrounded;

        for (var i = 0; i < LeadIn; i++) surrounded[LeadIn - 1 - i] = samples[samples.Length - 1 - i % samples.Length];
        for (var i = 0; i < LeadOut; i++) surrounded[LeadIn + samples.Length + i] = samples[i % samples.Length];
        return surrounded;
    }

    static void WritePages(OggStream stream, Stream file, bool flush)
    {
        while (stream.PageOut(out var page, flush))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
