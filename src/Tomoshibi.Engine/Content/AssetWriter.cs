namespace Tomoshibi.Engine;

/// <summary>Writes one asset of a bundle, and notes which others it refers to.</summary>
sealed class AssetWriter(BundleWriter bundle)
{
    readonly SortedSet<int> _references = [];

    public ByteWriter Bytes { get; } = new();

    public IReadOnlyCollection<int> References => _references;

    /// <summary>A name that comes up often.</summary>
    public void Name(string name) => Bytes.Count(bundle.NumberOf(name));

    /// <summary>The type to make when reading; an empty name for none.</summary>
    public void TypeName(Type? type) => Name(type is null ? "" : ContentTypes.NameOf(type));

    public void Reference(EngineObject? target)
    {
        if (!target.Alive())
        {
            Bytes.Count(0);
            return;
        }

        var (number, tree) = bundle.Find(target);
        _references.Add(number);
        Bytes.Count(number + 1);
        if (tree is null) return;

        var component = target as Component;
        var place = tree.PlaceOf(component?.Node ?? (Node)target);
        Bytes.Count(place);
        Bytes.Count(component is null ? 0 : Array.IndexOf(tree.ComponentsAt(place), component) + 1);
    }
}
