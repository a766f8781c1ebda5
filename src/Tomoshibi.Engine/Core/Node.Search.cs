using System.Diagnostics.CodeAnalysis;

namespace Tomoshibi.Engine;

public partial class Node
{
    /// <summary>The first active node of that name in any scene.</summary>
    public static Node? Find(string name)
    {
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Roots)
                if (root.FindBelow(name, activeOnly: true) is { } found) return found;
        return null;
    }

    /// <summary>The first component of that type in any scene.</summary>
    public static T? FindComponent<T>(bool includeInactive = false) where T : class =>
        FindComponents<T>(includeInactive).FirstOrDefault();

    /// <summary>All components of that type in all scenes, in hierarchy order.</summary>
    public static List<T> FindComponents<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Roots) root.Collect(found, includeInactive);
        return found;
    }

    /// <summary>The node of that name in this tree, this node included, active or not.</summary>
    public Node? FindBelow(string name, bool activeOnly = false)
    {
        if (activeOnly && !ActiveInHierarchy) return null;
        if (Name == name) return this;

        foreach (var child in Children)
            if (child.FindBelow(name, activeOnly) is { } found) return found;
        return null;
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in Components)
            if (component is T match) return match;
        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => (component = Get<T>()) is not null;

    /// <summary>The nearest component of that type on this node or its parents.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first component of that type on this node or below it, in hierarchy order.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return null;
        if (Get<T>() is { } own) return own;

        foreach (var child in Children)
            if (child.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !ActiveInHierarchy) return;

        foreach (var component in Components)
            if (component is T match) found.Add(match);
        foreach (var child in Children) child.Collect(found, includeInactive);
    }
}
