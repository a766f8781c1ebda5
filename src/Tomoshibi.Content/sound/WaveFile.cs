/*
 * Writes a stereo sound as an uncompressed RIFF file: a header of 44 bytes, then left and right
 * samples in turn.
 */
using System.Text;

namespace Tomoshibi.Content.Sounds;

/// <summary>Sounds for other programs: plain 16-bit samples.</summary>
static class WaveFile
{
    /// <summary>
    /// Samples must lie between -1 and 1, which become -32767 and 32767.
    /// </summary>
    public static void Save(string path, Sound sound)
    {
        using var writer = new BinaryWriter(File.Create(path), Encoding.ASCII);
        // Two channels of two bytes make four bytes a frame.
        var size = sound.Length * 4;
        writer.Write("RIFF"u8);
        // Counts all that follows this field: 36 bytes of header and the samples.
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);
        for (var i = 0; i < sound.Length; i++)
        {
            writer.Write((short)(sound.Left[i] * short.MaxValue));
            writer.Write((short)(sound.Right[i] * short.MaxValue));
        }
    }
}
