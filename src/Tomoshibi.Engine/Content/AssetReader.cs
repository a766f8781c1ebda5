namespace Tomoshibi.Engine;

/// <summary>Reads one asset of a bundle.</summary>
sealed class AssetReader(Bundle bundle, BundleEntry entry, ByteReader bytes)
{
    /// <summary>For the log.</summary>
    public string Name => $"{bundle.Name}/{entry.Name}";

    /// <summary>What the asset itself is called.</summary>
    public string AssetName => entry.Name;

    public ByteReader Bytes { get; } = bytes;

    public AssetReader Inside(ByteReader block) => new(bundle, entry, block);

    /// <summary>Makes the unfinished asset known, for others that refer back to it.</summary>
    public void Begin(object asset) => entry.Asset = asset;

    public string ReadName() => bundle.Names[Bytes.Index(bundle.Names.Length)];

    public EngineObject? Reference()
    {
        var number = Bytes.Index(bundle.Entries.Length + 1) - 1;
        if (number < 0) return null;

        var target = bundle.Read(number);
        if (!bundle.Entries[number].IsTree) return target as EngineObject;

        var (node, component) = (Bytes.Index(int.MaxValue), Bytes.Index(int.MaxValue));
        return (target as NodeTree)?.At(node, component);
    }
}
