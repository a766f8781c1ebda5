namespace Tomoshibi.Engine;

/// <summary>The components of a node, in order.</summary>
public sealed class ComponentList(Node owner) : IEnumerable<Component>
{
    readonly List<Component> _components = [];

    public int Count => _components.Count;

    public Component this[int index] => _components[index];

    /// <summary>The component comes up inside this call when the node is active, else when it first becomes so.</summary>
    public void Add(Component component)
    {
        component.Attach(owner);
        if (owner.IsDestroyed)
        {
            component.Destroy();
            return;
        }

        _components.Add(component);
        if (owner.ActiveInHierarchy) component.RefreshActivity();
    }

    public List<Component>.Enumerator GetEnumerator() => _components.GetEnumerator();

    IEnumerator<Component> IEnumerable<Component>.GetEnumerator() => GetEnumerator();

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Remove(Component component) => _components.Remove(component);
}
