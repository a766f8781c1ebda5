/*
 * Returns a damaged copy of a byte array and leaves the one passed in as it was. The kind of
 * damage and its place come from the caller's Random, so a fixed seed gives the same series again.
 */
namespace Tomoshibi.Tests;

/// <summary>Damage as disks, crashes and ill will do it.</summary>
static class Mutations
{
    static readonly byte[][] s_numbers = [[0, 0, 0, 0], [255, 255, 255, 127], [255, 255, 255, 255], [0, 0, 0, 128]];

    public static byte[] Of(byte[] good, Random random)
    {
        var bytes = (byte[])good.Clone();
        switch (random.Next(4))
        {
            case 0:
                return bytes[..random.Next(bytes.Length)];
            case 1:
                bytes[random.Next(bytes.Length)] ^= (byte)(1 << random.Next(8));
                return bytes;
            case 2:
                // Four bytes are written, so the last start is Length - 4. The array must hold at
                // least four bytes, or this throws.
                s_numbers[random.Next(s_numbers.Length)].CopyTo(bytes, random.Next(bytes.Length - 3));
                return bytes;
            default:
                random.NextBytes(bytes.AsSpan(random.Next(bytes.Length)));
                return bytes;
        }
    }
}
