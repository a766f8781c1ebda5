namespace Tomoshibi.Engine;

/// <summary>
/// Makes a content bundle: named assets, or one scene, as data only. What they refer to comes along by itself, unless a
/// bundle that this one builds on has it.
/// </summary>
/// <exception cref="ContentException">Raised when something can't be stored or a required reference is missing.</exception>
public sealed class BundleWriter
{
    internal const int Magic = 0x31424d54;

    readonly List<string> _names = [];
    readonly Dictionary<string, int> _numbersOfNames = [];
    readonly List<(BundleEntry Entry, object Asset)> _assets = [];
    readonly Dictionary<object, int> _numbersOfAssets = new(ReferenceEqualityComparer.Instance);
    readonly List<BundleWriter> _dependencies = [];
    int _scene = -1;

    /// <summary>Adds an asset or a template (a node with all below it). Names are free; two types may share one.</summary>
    public void Add(string name, object asset) => AddAsset(name, asset is Node root ? NodeTree.Of([root]) : asset);

    /// <summary>Makes this the bundle of a scene.</summary>
    public void AddScene(string name, Func<IEnumerable<Node>> build) =>
        _scene = AddAsset(name, NodeTree.Of(Templates.Build(build)));

    /// <summary>Named assets of that bundle are referred to instead of stored again; it has to be open when this one is read.</summary>
    public void BuildOn(BundleWriter other) => _dependencies.Add(other);

    public byte[] ToArray()
    {
        var data = new List<byte[]>();
        // The list grows on the way: Write adds the assets that an asset refers to.
        for (var i = 0; i < _assets.Count; i++) data.Add(Write(_assets[i].Entry, _assets[i].Asset));

        var file = new ByteWriter();
        file.Raw([Magic]);
        file.Count(_names.Count);
        foreach (var name in _names) file.Text(name);
        file.Count(_scene + 1);
        file.Count(_assets.Count);
        foreach (var (entry, _) in _assets) entry.Write(file);
        foreach (var asset in data) file.Block(() => file.Raw<byte>(asset));
        return file.ToArray();
    }

    internal int NumberOf(string name)
    {
        if (_numbersOfNames.TryGetValue(name, out var number)) return number;

        _names.Add(name);
        return _numbersOfNames[name] = _names.Count - 1;
    }

    /// <summary>The number of the asset that is or holds the target, and its tree if it is one.</summary>
    internal (int Number, NodeTree? Tree) Find(EngineObject target)
    {
        var key = KeyOf(target);
        if (!_numbersOfAssets.TryGetValue(key, out var number)) number = AddForOthers(key);
        return (number, _assets[number].Asset as NodeTree);
    }

    static object KeyOf(EngineObject target) => target switch
    {
        Node node => node.Root,
        Component component => component.Node.Root,
        _ => target,
    };

    static Type TypeOf(object asset) => asset is NodeTree tree ? tree.Roots[0].GetType() : asset.GetType();

    int AddForOthers(object key)
    {
        foreach (var other in _dependencies)
        {
            if (!other._numbersOfAssets.TryGetValue(key, out var number)) continue;

            var (entry, asset) = other._assets[number];
            if (entry.Name.Length > 0) return AddAsset(entry.Name, asset, isElsewhere: true);
        }

        return AddAsset("", key is Node root ? NodeTree.Of([root]) : key);
    }

    int AddAsset(string name, object asset, bool isElsewhere = false)
    {
        var type = TypeOf(asset);
        if (!ContentTypes.IsRegistered(type)) throw new ContentException($"{name}: {type} is no registered content type.");
        if (name.Length > 0 && _assets.Any(other => other.Entry.Name == name && TypeOf(other.Asset) == type))
            throw new ContentException($"There are two of {name} ({type.Name}).");

        _assets.Add((new() { Name = name, TypeName = ContentTypes.NameOf(type), IsElsewhere = isElsewhere }, asset));
        var number = _assets.Count - 1;
        if (asset is NodeTree tree)
            foreach (var root in tree.Roots) _numbersOfAssets.Add(root, number);
        else
            _numbersOfAssets.Add(asset, number);
        return number;
    }

    byte[] Write(BundleEntry entry, object asset)
    {
        if (entry.IsElsewhere) return [];

        var output = new AssetWriter(this);
        ContentException.At(entry.Name, () => AssetKind.For(TypeOf(asset)).Write(asset, output));
        entry.References = [.. output.References];
        return output.Bytes.ToArray();
    }
}
