/*
 * Lays out children in a row or column, with the subclass naming the main axis. Measure and
 * Arrange both rest on WishOf and Sum, so the size asked for and the slots handed out follow from
 * the same wishes. Along the main axis the wishes add up and the slots follow each other; across
 * it the largest wish counts and each child is fitted into the room on its own.
 */
namespace Tomoshibi.Engine;

/// <summary>Children side by side.</summary>
public sealed class HorizontalLayout : LineLayout
{
    protected override Axis Main => Axis.X;
}

/// <summary>Children below each other, the first on top.</summary>
public sealed class VerticalLayout : LineLayout
{
    protected override Axis Main => Axis.Y;
}

/// <summary>A row or column of children.</summary>
public abstract class LineLayout : LayoutGroup
{
    [Saved] float _spacing;
    [Saved] bool _controlsWidth;
    [Saved] bool _controlsHeight;
    [Saved] bool _expandsWidth;
    [Saved] bool _expandsHeight;

    public float Spacing
    {
        get => _spacing;
        set => Set(ref _spacing, value);
    }

    /// <summary>Gives the children the width that they want; off, they keep their own.</summary>
    public bool ControlsWidth
    {
        get => _controlsWidth;
        set => Set(ref _controlsWidth, value);
    }

    public bool ControlsHeight
    {
        get => _controlsHeight;
        set => Set(ref _controlsHeight, value);
    }

    /// <summary>Shares spare width among all children.</summary>
    public bool ExpandsWidth
    {
        get => _expandsWidth;
        set => Set(ref _expandsWidth, value);
    }

    public bool ExpandsHeight
    {
        get => _expandsHeight;
        set => Set(ref _expandsHeight, value);
    }

    protected abstract Axis Main { get; }

    public override LayoutSize Measure(Axis axis)
    {
        var (min, preferred, flexible) = Sum(CollectChildren(), axis);
        var padding = Padding.Size[(int)axis];
        return new(min + padding, preferred + padding, flexible);
    }

    public override void Arrange(Axis axis)
    {
        var children = CollectChildren();
        var start = axis == Axis.X ? Padding.Left : Padding.Top;
        var room = UINode.Size[(int)axis] - Padding.Size[(int)axis];
        if (axis == Main) ArrangeAlong(children, axis, start, room);
        else ArrangeAcross(children, axis, start, room);
    }

    void ArrangeAlong(List<UINode> children, Axis axis, float start, float room)
    {
        var (min, preferred, flexible) = Sum(children, axis);
        // Sums of 100 and 200 in a room of 150 give 0.5, so a child that wants 40 to 80 gets 60.
        // Below the minimum it stays 0 and the children run past the room. Equal sums skip the
        // division by zero.
        var squeeze = preferred > min ? Math.Clamp((room - min) / (preferred - min), 0, 1) : 1;
        var spare = MathF.Max(0, room - preferred);
        // Flexible children use up the spare room themselves, so alignment moves the line only
        // when none is flexible.
        if (flexible == 0) start += spare * ChildAlignment.Share(axis);

        foreach (var child in children)
        {
            var wish = WishOf(child, axis);
            var slot = Maths.Lerp(wish.Min, wish.Preferred, squeeze);
            if (flexible > 0) slot += spare * wish.Flexible / flexible;
            PlaceInSlot(child, axis, start, slot);
            start += slot + Spacing;
        }
    }

    void ArrangeAcross(List<UINode> children, Axis axis, float start, float room)
    {
        foreach (var child in children)
        {
            var wish = WishOf(child, axis);
            // In a room of 100, a wish of 20 to 60 gets 60, or 100 if flexible. The maximum keeps
            // the upper bound from dropping under the lower one, where Math.Clamp would throw.
            var slot = Math.Clamp(room, wish.Min, MathF.Max(wish.Min, wish.Flexible > 0 ? room : wish.Preferred));
            PlaceInSlot(child, axis, start + (room - slot) * ChildAlignment.Share(axis), slot);
        }
    }

    void PlaceInSlot(UINode child, Axis axis, float start, float slot)
    {
        // A child that keeps its own size can be smaller than its slot, when expanding widened it,
        // and is then aligned inside.
        var size = Controls(axis) ? slot : child.Size[(int)axis];
        Place(child, axis, start + (slot - size) * ChildAlignment.Share(axis), size);
    }

    (float Min, float Preferred, float Flexible) Sum(List<UINode> children, Axis axis)
    {
        var (min, preferred, flexible) = (0f, 0f, 0f);
        foreach (var child in children)
        {
            var wish = WishOf(child, axis);
            if (axis == Main) (min, preferred, flexible) = (min + wish.Min, preferred + wish.Preferred, flexible + wish.Flexible);
            else
                (min, preferred, flexible) =
                    (MathF.Max(min, wish.Min), MathF.Max(preferred, wish.Preferred), MathF.Max(flexible, wish.Flexible));
        }

        var gaps = axis == Main ? Spacing * MathF.Max(0, children.Count - 1) : 0;
        return (min + gaps, preferred + gaps, flexible);
    }

    (float Min, float Preferred, float Flexible) WishOf(UINode child, Axis axis)
    {
        var size = child.Size[(int)axis];
        // The present size as both minimum and preferred keeps an uncontrolled child from being
        // squeezed.
        var wish = Controls(axis) ? Layouts.Measure(child, axis) : (size, size, 0);
        var expands = axis == Axis.X ? ExpandsWidth : ExpandsHeight;
        // Raises a share below 1 to 1 and leaves larger ones: shares of 0 and 3 split a spare 80
        // into 20 and 60.
        return expands ? wish with { Item3 = MathF.Max(wish.Item3, 1) } : wish;
    }

    bool Controls(Axis axis) => axis == Axis.X ? ControlsWidth : ControlsHeight;
}
