/*
 * Sizes a node to what Layouts.Measure reports for its components; shown, resized or changed, it
 * only marks the node dirty, and the layout run then calls Arrange once per axis.
 */
namespace Tomoshibi.Engine;

public enum Fit
{
    /// <summary>The size stays as it is set.</summary>
    None,
    Min,
    Preferred,
}

/// <summary>Gives its own node the size that its content wants.</summary>
public sealed class ContentFitter : Component
{
    [Saved] Fit _width;
    [Saved] Fit _height;

    public Fit Width
    {
        get => _width;
        set => Set(ref _width, value);
    }

    public Fit Height
    {
        get => _height;
        set => Set(ref _height, value);
    }

    internal void Arrange(Axis axis)
    {
        var fit = axis == Axis.X ? Width : Height;
        if (fit == Fit.None) return;

        var wish = Layouts.Measure(UINode, axis);
        var length = fit == Fit.Min ? wish.Min : wish.Preferred;
        UINode.Size = axis == Axis.X ? UINode.Size with { X = length } : UINode.Size with { Y = length };
    }

    protected override void OnShown() => Layouts.MarkDirty(UINode);

    /// <summary>
    /// Layouts.MarkDirty skips the root that is being rebuilt, so a size set by Arrange during that
    /// run doesn't queue the same root again.
    /// </summary>
    protected override void OnRectChanged() => Layouts.MarkDirty(UINode);

    void Set(ref Fit field, Fit value)
    {
        if (Change(ref field, value) && IsShown) Layouts.MarkDirty(UINode);
    }
}
