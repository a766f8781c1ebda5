using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>The memory of the C library, in which pictures are decoded and, without a graphics card, drawn.</summary>
public static partial class NativeHeap
{
    const int TrimThreshold = -1;
    const int TopPad = -2;
    const int MapThreshold = -3;

    /// <summary>
    /// Has freed memory go back to the system. By itself the library of Linux keeps hundreds of megabytes for later; others don't.
    /// </summary>
    public static void ReturnFreedMemory()
    {
        if (!OperatingSystem.IsLinux()) return;

        try
        {
            mallopt(MapThreshold, 256 << 10);
            mallopt(TrimThreshold, 1 << 20);
            // What a frame without a graphics card needs stays: to get it anew for each one took more time than the rest of a battle.
            mallopt(TopPad, 8 << 20);
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library.
        }
    }

    [LibraryImport("libc.so.6")]
    private static partial int mallopt(int parameter, int value);
}
