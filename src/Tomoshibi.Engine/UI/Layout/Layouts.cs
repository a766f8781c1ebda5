namespace Tomoshibi.Engine;

public enum Axis
{
    X,
    Y,
}

/// <summary>The sizes that something wants along one axis. What it doesn't name, others on the same node decide.</summary>
/// <param name="Min">The least it can do with.</param>
/// <param name="Preferred">What it takes when there is room.</param>
/// <param name="Flexible">Its share of the room that is left over.</param>
public readonly record struct LayoutSize(float? Min = null, float? Preferred = null, float? Flexible = null);

/// <summary>A component that wants a size: texts, images, layouts, <see cref="LayoutElement"/>.</summary>
public interface ILayoutElement
{
    LayoutSize Measure(Axis axis);
}

/// <summary>Runs layouts once a frame where something changed: widths from the top down, then heights.</summary>
public static class Layouts
{
    // Layouts that keep changing each other would hang the frame.
    const int MaxPasses = 8;

    static readonly HashSet<UINode> s_dirty = [];
    static readonly List<UINode> s_pass = [];
    static UINode? s_current;

    /// <summary>Has the layouts around a node run again, at the latest before the next picture.</summary>
    public static void MarkDirty(UINode node)
    {
        var root = SetsSizes(node) ? node : null;
        for (var parent = node.Parent as UINode; parent is not null && SetsSizes(parent); parent = parent.Parent as UINode)
            root = parent;
        if (root is not null && root != s_current) s_dirty.Add(root);
    }

    /// <summary>Runs the layouts of a tree now, for code that needs the sizes at once.</summary>
    public static void RebuildNow(UINode node)
    {
        var outer = s_current;
        s_current = node;
        s_dirty.Remove(node);
        try
        {
            Arrange(node, Axis.X);
            Arrange(node, Axis.Y);
        }
        finally
        {
            s_current = outer;
        }
    }

    /// <summary>What the components of a node want together: a <see cref="LayoutElement"/> has the last word.</summary>
    public static (float Min, float Preferred, float Flexible) Measure(UINode node, Axis axis)
    {
        var (size, last) = (new LayoutSize(), new LayoutSize());
        foreach (var component in node.Components)
        {
            if (component is not ILayoutElement element || !component.Enabled) continue;

            var wish = Ask(element, axis);
            if (component is LayoutElement) last = wish;
            else size = new(Most(size.Min, wish.Min), Most(size.Preferred, wish.Preferred), Most(size.Flexible, wish.Flexible));
        }

        var min = last.Min ?? size.Min ?? 0;
        return (min, MathF.Max(min, last.Preferred ?? size.Preferred ?? 0), last.Flexible ?? size.Flexible ?? 0);
    }

    internal static void Rebuild()
    {
        for (var pass = 0; pass < MaxPasses && s_dirty.Count > 0; pass++)
        {
            s_pass.AddRange(s_dirty);
            s_dirty.Clear();
            foreach (var node in s_pass)
                if (node.ActiveInHierarchy) RebuildNow(node);
            // Nodes that stayed here would keep their whole scene in memory until the next layout.
            s_pass.Clear();
        }

        s_dirty.Clear();
    }

    internal static void Reset()
    {
        s_dirty.Clear();
        s_current = null;
    }

    static void Arrange(UINode node, Axis axis)
    {
        FitContent(node, axis);
        PlaceChildren(node, axis);
    }

    // From the leaves up, as layouts place children by their sizes.
    static void FitContent(UINode node, Axis axis)
    {
        if (node.Get<LayoutGroup>() is { IsShown: true })
            for (var i = 0; i < node.Children.Count; i++)
                if (node.Children[i] is UINode { ActiveInHierarchy: true } child) FitContent(child, axis);
        if (node.Get<ContentFitter>() is { IsShown: true } fitter)
            fitter.Guard(axis, static (self, axis) => ((ContentFitter)self).Arrange(axis));
    }

    // From the top down, as children share the room that their layout has.
    static void PlaceChildren(UINode node, Axis axis)
    {
        if (node.Get<LayoutGroup>() is not { IsShown: true } group) return;

        group.Guard(axis, static (self, axis) => ((LayoutGroup)self).Arrange(axis));
        for (var i = 0; i < node.Children.Count; i++)
            if (node.Children[i] is UINode { ActiveInHierarchy: true } child) PlaceChildren(child, axis);
    }

    static bool SetsSizes(UINode node) =>
        node.Get<LayoutGroup>() is { IsShown: true } || node.Get<ContentFitter>() is { IsShown: true };

    static LayoutSize Ask(ILayoutElement element, Axis axis)
    {
        try
        {
            return element.Measure(axis);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return default;
        }
    }

    static float? Most(float? left, float? right) => left is null || right > left ? right : left;
}
