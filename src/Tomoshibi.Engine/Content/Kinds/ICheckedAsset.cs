using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>An asset whose parts must fit together. Files may come from anywhere, so each one is checked after reading.</summary>
interface ICheckedAsset
{
    /// <exception cref="InvalidDataException">The asset is damaged, and counts as missing.</exception>
    void Check();

    static void Demand(bool isTrue, string fault)
    {
        if (!isTrue) throw new InvalidDataException(fault);
    }

    /// <summary>For data made of nothing but floating-point numbers.</summary>
    static void DemandFinite<T>(ReadOnlySpan<T> data) where T : unmanaged
    {
        foreach (var number in MemoryMarshal.Cast<T, float>(data)) Demand(float.IsFinite(number), "A number that is none.");
    }
}
