using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>
/// Pixels that wait for the device. They lie outside of the collected memory and go back to the system as soon as they are
/// not needed: pictures are large, and most of them wait for a moment only.
/// </summary>
sealed unsafe class PixelMemory : IDisposable
{
    readonly int _size;
    void* _start;

    public PixelMemory(int size)
    {
        _size = size;
        _start = NativeMemory.AllocZeroed((nuint)size);
        GC.AddMemoryPressure(size);
    }

    ~PixelMemory() => Release();

    public nint Start => (nint)_start;

    public Span<byte> Span => new(_start, _start is null ? 0 : _size);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Release();
    }

    void Release()
    {
        if (_start is null) return;

        NativeMemory.Free(_start);
        _start = null;
        GC.RemoveMemoryPressure(_size);
    }
}
