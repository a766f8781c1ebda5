namespace Tomoshibi.Engine;

/// <summary>The children of a node, in order.</summary>
public sealed class ChildList(Node owner) : IEnumerable<Node>
{
    readonly List<Node> _nodes = [];

    public int Count => _nodes.Count;

    public Node this[int index] => _nodes[index];

    /// <summary>Same as setting the child's parent; lets object initialisers write trees.</summary>
    public void Add(Node child) => child.SetParent(owner);

    /// <summary>Adds the node that the component is on.</summary>
    public void Add(Component part) => Add(part.Node);

    public int IndexOf(Node child) => _nodes.IndexOf(child);

    public List<Node>.Enumerator GetEnumerator() => _nodes.GetEnumerator();

    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => GetEnumerator();

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Insert(Node child) => _nodes.Add(child);

    internal void Remove(Node child) => _nodes.Remove(child);

    internal void Move(Node child, int index)
    {
        _nodes.Remove(child);
        _nodes.Insert(Math.Clamp(index, 0, _nodes.Count), child);
    }
}
