/*
 * Keeps the root nodes of one scene in order, for Scenes to walk and clear.
 */
namespace Tomoshibi.Engine;

/// <summary>A loaded scene: the nodes at the top of its trees.</summary>
public sealed class Scene(string name)
{
    readonly List<Node> _roots = [];

    public string Name { get; } = name;

    public IReadOnlyList<Node> Roots => _roots;

    internal void Insert(Node root) => _roots.Add(root);

    internal void Remove(Node root) => _roots.Remove(root);

    internal int IndexOf(Node root) => _roots.IndexOf(root);

    internal void Move(Node root, int index)
    {
        _roots.Remove(root);
        // The index counts after the removal: of three roots, moving the first to 5 clamps to 2,
        // the end.
        _roots.Insert(Math.Clamp(index, 0, _roots.Count), root);
    }

    /// <summary>
    /// Ends only because destroying a root takes it off the list.
    /// </summary>
    internal void Clear()
    {
        while (_roots.Count > 0) _roots[^1].Destroy();
    }
}
