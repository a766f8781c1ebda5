using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Tomoshibi.Engine;

/// <summary>
/// Reads bytes that may come from anywhere: no length is believed that the bytes left can't fill. Whatever doesn't fit
/// ends as <see cref="InvalidDataException"/>.
/// </summary>
sealed class ByteReader(ReadOnlyMemory<byte> bytes)
{
    int _position;

    public int Left => bytes.Length - _position;

    public ReadOnlyMemory<byte> Rest => bytes[_position..];

    /// <summary>A count of things that take at least the given number of bytes each.</summary>
    public int Count(int leastSize = 1)
    {
        var value = Number();
        return value <= Left / leastSize ? value : throw new InvalidDataException($"A count of {value} with {Left} bytes left.");
    }

    /// <summary>An index into a list of the given length.</summary>
    public int Index(int length)
    {
        var value = Number();
        return value < length ? value : throw new InvalidDataException($"Number {value} of {length}.");
    }

    public string Text() => Encoding.UTF8.GetString(Take(Count()).Span);

    public T Raw<T>() where T : unmanaged => MemoryMarshal.Cast<byte, T>(Take(Unsafe.SizeOf<T>()).Span)[0];

    public T[] RawArray<T>() where T : unmanaged =>
        MemoryMarshal.Cast<byte, T>(Take(Count(Unsafe.SizeOf<T>()) * Unsafe.SizeOf<T>()).Span).ToArray();

    /// <summary>A length and a reader for what lies there.</summary>
    public ByteReader Block()
    {
        var length = Raw<int>();
        return length >= 0 ? new(Take(length)) : throw new InvalidDataException("A length below zero.");
    }

    public ReadOnlyMemory<byte> Take(int length)
    {
        if (length > Left) throw new InvalidDataException($"{length} bytes wanted, {Left} left.");

        var taken = bytes.Slice(_position, length);
        _position += length;
        return taken;
    }

    int Number()
    {
        long value = 0;
        for (var shift = 0; shift < 35; shift += 7)
        {
            var part = Take(1).Span[0];
            value |= (long)(part & 0x7f) << shift;
            if (part < 0x80) return value <= int.MaxValue ? (int)value : throw new InvalidDataException("A number out of range.");
        }

        throw new InvalidDataException("A number without end.");
    }
}
