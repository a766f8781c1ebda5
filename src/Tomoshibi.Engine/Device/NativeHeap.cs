using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>The memory of the C library, in which pictures are decoded and, without a graphics card, drawn.</summary>
public static partial class NativeHeap
{
    const int TrimThreshold = -1;
    const int TopPad = -2;
    const int MapThreshold = -3;

    static bool s_returns;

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
            // What a frame without a graphics card needs stays: to get it anew for each one would take more time than the rest of a battle.
            mallopt(TopPad, 8 << 20);
            s_returns = true;
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library.
        }
    }

    /// <summary>Gives back what lies free between things in use, too. Takes a moment, in which nobody gets memory.</summary>
    public static void Trim()
    {
        if (s_returns) malloc_trim(0);
    }

    [LibraryImport("libc.so.6")]
    private static partial int mallopt(int parameter, int value);

    [LibraryImport("libc.so.6")]
    private static partial int malloc_trim(nuint pad);
}
