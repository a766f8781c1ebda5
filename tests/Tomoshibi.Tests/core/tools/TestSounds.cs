/*
 * Makes a 440 Hz sine tone of a chosen length, packs it as mono Ogg Vorbis in memory and adds the
 * clip to the test content.
 */
using OggVorbisEncoder;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Puts tones of any length into content bundles, as the game ships its sounds.</summary>
static class TestSounds
{
    const int SampleRate = 8000;

    public static void Ship(string name, float seconds) => TestContent.Add(name, AudioClip.FromOgg(name, Encode(Tone(seconds))));

    static float[] Tone(float seconds)
    {
        // Whole samples only: half a second gives 4000, and a part of a sample is dropped.
        var samples = new float[(int)(seconds * SampleRate)];
        for (var i = 0; i < samples.Length; i++) samples[i] = MathF.Sin(i * 440 * MathF.Tau / SampleRate);
        return samples;
    }

    static byte[] Encode(float[] samples)
    {
        var info = VorbisInfo.InitVariableBitRate(1, SampleRate, 0.1f);
        var stream = new OggStream(1);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        using var file = new MemoryStream();
        // The three header packets come first and are forced out here, so that the sound starts on
        // a page of its own, as Vorbis in Ogg demands.
        Flush(true);

        var state = ProcessingState.Create(info);
        state.WriteData([samples], samples.Length);
        state.WriteEndOfStream();
        while (state.PacketOut(out var packet))
        {
            stream.PacketIn(packet);
            Flush(false);
        }
        Flush(true);
        return file.ToArray();

        // With all set, a page that is only partly filled is written too; otherwise its packets
        // wait for more.
        void Flush(bool all)
        {
            while (stream.PageOut(out var page, all))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }
}
