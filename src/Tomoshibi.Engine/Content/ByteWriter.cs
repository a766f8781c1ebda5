using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Tomoshibi.Engine;

/// <summary>Puts numbers, texts and blocks one after the other: what <see cref="ByteReader"/> takes apart.</summary>
sealed class ByteWriter
{
    readonly MemoryStream _bytes = new();

    /// <summary>A count or index: small numbers take one byte.</summary>
    public void Count(int value)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(value);
        var rest = (uint)value;
        for (; rest > 0x7f; rest >>= 7) _bytes.WriteByte((byte)(rest | 0x80));
        _bytes.WriteByte((byte)rest);
    }

    public void Text(string value)
    {
        var bytes = Encoding.UTF8.GetBytes(value);
        Count(bytes.Length);
        _bytes.Write(bytes);
    }

    /// <summary>Values as they lie in memory, without their number.</summary>
    public void Raw<T>(ReadOnlySpan<T> values) where T : unmanaged => _bytes.Write(MemoryMarshal.AsBytes(values));

    /// <summary>A length and what <paramref name="write"/> puts there.</summary>
    public void Block(Action write)
    {
        var start = _bytes.Position;
        Raw<int>([0]);
        write();
        var end = _bytes.Position;
        Span<byte> length = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(length, (int)(end - start) - sizeof(int));
        _bytes.Position = start;
        _bytes.Write(length);
        _bytes.Position = end;
    }

    public byte[] ToArray() => _bytes.ToArray();
}
