namespace Tomoshibi.Engine;

/// <summary>Switches trees on and off, and tells components what happens to their nodes.</summary>
public partial class Node
{
    // A thread's own: the content program builds many trees at once.
    [ThreadStatic]
    static List<Component>? s_told;

    bool _active = true;

    static List<Component> Told => s_told ??= [];

    /// <summary>Grows whenever a child comes, leaves, changes its place or is switched on or off, in any tree.</summary>
    internal static int TreeVersion { get; private set; }

    /// <summary>The node's own switch; it acts only when all parents are active too.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (!Change(ref _active, value)) return;

            RefreshActivity();
            Parent?.TellChildrenChanged();
        }
    }

    /// <summary>Whether the node takes part in frames: live, and active together with all its parents.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>Calls the handler of that name on every component of this node, with one argument or none.</summary>
    /// <param name="required">Log an error when no component has such a handler.</param>
    /// <returns>Whether there was one.</returns>
    public bool Call(string method, object? argument = null, bool required = false)
    {
        var found = false;
        Tell(this, static node => node.GatherComponents(), component => found |= Handlers.TryInvoke(component, method, argument));
        if (!found && required) Log.Error($"{this} has no handler \"{method}\".");
        return found;
    }

    /// <summary>Brings the tree in line with its switches: new components come up, then they are shown or hidden.</summary>
    internal void RefreshActivity() =>
        Tell(this, static node => node.SwitchTree(), static component => component.RefreshActivity());

    /// <summary>Puts sleeping trees at the top of a scene and wakes them together: each finds all others there.</summary>
    internal static void Wake(Node[] roots, Scene scene)
    {
        foreach (var root in roots) root.Link(null, scene);
        Tell(roots, static roots => Array.ForEach(roots, static root => root.SwitchTree()),
            static component => component.RefreshActivity());
    }

    internal void TellChildrenChanged()
    {
        TreeVersion++;
        Tell(this, static node => node.GatherComponents(), static component => component.TellChildrenChanged());
    }

    /// <summary>
    /// Tells components something. All are gathered before the first is told, as what they do may change the trees.
    /// </summary>
    private protected static void Tell<T>(T source, Action<T> gather, Action<Component> call)
    {
        // A call inside such a call adds its own at the end, and takes them away again.
        var told = Told;
        var first = told.Count;
        gather(source);
        var end = told.Count;
        for (var i = first; i < end; i++) call(told[i]);
        told.RemoveRange(first, end - first);
    }

    internal void GatherComponents()
    {
        foreach (var component in Components) Told.Add(component);
    }

    void GatherTree()
    {
        GatherComponents();
        foreach (var child in Children) child.GatherTree();
    }

    void SwitchTree()
    {
        var active = _active && !IsDestroyed && (Parent?.ActiveInHierarchy ?? _scene is not null);
        if (active == ActiveInHierarchy) return;

        ActiveInHierarchy = active;
        GatherComponents();
        foreach (var child in Children) child.SwitchTree();
    }
}
