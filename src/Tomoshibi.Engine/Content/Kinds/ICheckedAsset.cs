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
}
