namespace Tomoshibi.Engine;

/// <summary>The trees of a template or scene, with a number for each node and component to refer to it by.</summary>
sealed class NodeTree
{
    readonly List<(Node Node, Component?[] Components)> _places = [];
    readonly Dictionary<Node, int> _numbers = [];

    public List<Node> Roots { get; } = [];

    public int Count => _places.Count;

    public static NodeTree Of(IEnumerable<Node> roots)
    {
        var tree = new NodeTree();
        foreach (var root in roots)
        {
            tree.Roots.Add(root);
            tree.AddAll(root);
        }

        return tree;
    }

    public void Add(Node node, Component?[] components)
    {
        _numbers[node] = _places.Count;
        _places.Add((node, components));
    }

    public Node NodeAt(int place) => _places[place].Node;

    public Component?[] ComponentsAt(int place) => _places[place].Components;

    public int PlaceOf(Node node) => _numbers[node];

    /// <summary>A component by its number from 1 on, or the node itself for 0; null when there is none.</summary>
    public EngineObject? At(int place, int component)
    {
        if (place >= _places.Count || component > _places[place].Components.Length) return null;

        return component == 0 ? _places[place].Node : _places[place].Components[component - 1];
    }

    void AddAll(Node node)
    {
        Add(node, [.. node.Components]);
        foreach (var child in node.Children) AddAll(child);
    }
}
