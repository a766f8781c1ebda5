namespace Tomoshibi;

/// <summary>A slot for one <see cref="DragObject"/>. Dropped on a slot that is taken, the two change places.</summary>
public sealed class DropTarget : Component, IDrop
{
    public int Identifier;

    /// <summary>Two elements have changed places: this slot's identifier and that of the other one.</summary>
    public Signal<(int Target, int Source)> OnSwapItemEvent = new();

    public DragObject? Item => Node.Children.Count > 0 ? Node.Children[0].Get<DragObject>() : null;

    public void OnDrop(PointerEvent e)
    {
        if (DragObject.dragObject is not { } dropped) return;

        if (Item is not { } item)
        {
            dropped.Node.SetParent(Node, keepWorld: true);
            return;
        }

        if (dropped.parentTransform.OrNull()?.Get<DropTarget>() is not { } source) return;

        item.Node.SetParent(source.Node, keepWorld: true);
        dropped.Node.SetParent(Node, keepWorld: true);
        OnSwapItemEvent.Invoke((Identifier, source.Identifier));
    }
}
