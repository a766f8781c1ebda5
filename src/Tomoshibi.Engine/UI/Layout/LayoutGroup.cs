namespace Tomoshibi.Engine;

/// <summary>Places the children of its node one after the other, inside a padding.</summary>
public abstract class LayoutGroup : Component, ILayoutElement
{
    readonly List<UINode> _children = [];
    [Saved] Edges _padding;
    [Saved] Alignment _childAlignment;

    public Edges Padding
    {
        get => _padding;
        set => Set(ref _padding, value);
    }

    /// <summary>Where the children lie when there is more room than they take.</summary>
    public Alignment ChildAlignment
    {
        get => _childAlignment;
        set => Set(ref _childAlignment, value);
    }

    public abstract LayoutSize Measure(Axis axis);

    public abstract void Arrange(Axis axis);

    protected override void OnShown() => Layouts.MarkDirty(UINode);

    protected override void OnHidden() => Layouts.MarkDirty(UINode);

    protected override void OnRectChanged() => Layouts.MarkDirty(UINode);

    protected override void OnChildrenChanged() => Layouts.MarkDirty(UINode);

    protected void Set<T>(ref T field, T value)
    {
        if (Change(ref field, value) && IsShown) Layouts.MarkDirty(UINode);
    }

    /// <summary>The children that take part. The list holds until the next call.</summary>
    protected List<UINode> CollectChildren()
    {
        _children.Clear();
        foreach (var child in Node.Children)
            if (child is UINode { Active: true } node && node.Get<LayoutElement>() is not { Enabled: true, IgnoreLayout: true })
                _children.Add(node);
        return _children;
    }

    /// <summary>Puts a child at a distance from the left or top edge.</summary>
    protected static void Place(UINode child, Axis axis, float start, float size)
    {
        var scaled = size * (axis == Axis.X ? child.LocalScale.X : child.LocalScale.Y);
        if (axis == Axis.X)
        {
            child.AnchorMin = child.AnchorMin with { X = 0 };
            child.AnchorMax = child.AnchorMax with { X = 0 };
            child.SizeDelta = child.SizeDelta with { X = size };
            child.AnchoredPosition = child.AnchoredPosition with { X = start + scaled * child.Pivot.X };
        }
        else
        {
            child.AnchorMin = child.AnchorMin with { Y = 1 };
            child.AnchorMax = child.AnchorMax with { Y = 1 };
            child.SizeDelta = child.SizeDelta with { Y = size };
            child.AnchoredPosition = child.AnchoredPosition with { Y = -start - scaled * (1 - child.Pivot.Y) };
        }
    }
}
