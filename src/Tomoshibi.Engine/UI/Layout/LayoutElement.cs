namespace Tomoshibi.Engine;

/// <summary>Names the sizes that layouts should give its node, in place of what the node's content wants.</summary>
public sealed class LayoutElement : Component, ILayoutElement
{
    [Saved] float? _minWidth;
    [Saved] float? _minHeight;
    [Saved] float? _preferredWidth;
    [Saved] float? _preferredHeight;
    [Saved] float? _flexibleWidth;
    [Saved] float? _flexibleHeight;
    [Saved] bool _ignoreLayout;

    public float? MinWidth
    {
        get => _minWidth;
        set => Set(ref _minWidth, value);
    }

    public float? MinHeight
    {
        get => _minHeight;
        set => Set(ref _minHeight, value);
    }

    public float? PreferredWidth
    {
        get => _preferredWidth;
        set => Set(ref _preferredWidth, value);
    }

    public float? PreferredHeight
    {
        get => _preferredHeight;
        set => Set(ref _preferredHeight, value);
    }

    /// <summary>The node's share of the room that is left over.</summary>
    public float? FlexibleWidth
    {
        get => _flexibleWidth;
        set => Set(ref _flexibleWidth, value);
    }

    public float? FlexibleHeight
    {
        get => _flexibleHeight;
        set => Set(ref _flexibleHeight, value);
    }

    /// <summary>Layouts above leave the node where it is.</summary>
    public bool IgnoreLayout
    {
        get => _ignoreLayout;
        set => Set(ref _ignoreLayout, value);
    }

    public LayoutSize Measure(Axis axis) => axis == Axis.X
        ? new(MinWidth, PreferredWidth, FlexibleWidth)
        : new(MinHeight, PreferredHeight, FlexibleHeight);

    protected override void OnShown() => Layouts.MarkDirty(UINode);

    protected override void OnHidden() => Layouts.MarkDirty(UINode);

    void Set<T>(ref T field, T value)
    {
        if (Change(ref field, value) && IsShown) Layouts.MarkDirty(UINode);
    }
}
