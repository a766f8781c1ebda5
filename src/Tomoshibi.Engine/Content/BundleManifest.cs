namespace Tomoshibi.Engine;

/// <summary>What a content server has: each bundle's name, the hash of its content, and which others it builds on.</summary>
public sealed class BundleManifest : EngineObject
{
    // In ordinal order, with the other lists beside them.
    [Saved] string[] _names = [];
    [Saved] UInt128[] _hashes = [];
    [Saved] string[][] _dependencies = [];

    /// <param name="bundles">Each with all that it builds on, what those build on included.</param>
    public BundleManifest(IEnumerable<(string Name, UInt128 Hash, string[] Dependencies)> bundles)
    {
        var sorted = bundles.OrderBy(bundle => bundle.Name, StringComparer.Ordinal).ToArray();
        _names = [.. sorted.Select(bundle => bundle.Name)];
        _hashes = [.. sorted.Select(bundle => bundle.Hash)];
        _dependencies = [.. sorted.Select(bundle => bundle.Dependencies)];
    }

    BundleManifest()
    {
    }

    public IReadOnlyList<string> BundleNames => _names;

    /// <summary>Null for an unknown bundle.</summary>
    public UInt128? HashOf(string bundle) => Find(bundle) is >= 0 and var index && index < _hashes.Length ? _hashes[index] : null;

    /// <summary>All bundles that have to be open when this one is read, in that order.</summary>
    public IReadOnlyList<string> DependenciesOf(string bundle) =>
        Find(bundle) is >= 0 and var index && index < _dependencies.Length ? _dependencies[index] : [];

    int Find(string bundle) => Array.BinarySearch(_names, bundle, StringComparer.Ordinal);
}
