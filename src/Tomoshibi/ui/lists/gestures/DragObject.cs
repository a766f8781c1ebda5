namespace Tomoshibi;

/// <summary>Can be dragged from one <see cref="DropTarget"/> to another, and slides into its place when it is let go.</summary>
public sealed class DragObject : Component, IBeginDrag, IDrag, IEndDrag
{
    static DragObject? s_dragObject;

    CanvasGroup? canvasGroup;
    Node? _carrier; // what it hangs on while it is dragged

    /// <summary>What is being dragged now.</summary>
    public static DragObject? dragObject => s_dragObject.OrNull();

    /// <summary>The slot that it came from.</summary>
    public Node? parentTransform { get; private set; }

    CanvasGroup CanvasGroup => canvasGroup ??= Node.Get<CanvasGroup>() ?? Node.Add<CanvasGroup>();

    public void OnBeginDrag(PointerEvent e)
    {
        s_dragObject = this;
        parentTransform = Node.Parent;
        // Above all slots, and no obstacle to what lies under the finger.
        _carrier = Node.GetInParents<Canvas>()!.Root.Node;
        Node.SetParent(_carrier, keepWorld: true);
        (CanvasGroup.BlocksRaycasts, CanvasGroup.Alpha) = (false, 0.5f);
    }

    public void OnDrag(PointerEvent e)
    {
        var canvas = Node.GetInParents<Canvas>()!;
        if (canvas.ScreenToLocal(canvas.UINode, e.Position) is { } point) Node.Position = canvas.Node.ToWorld(new(point, 0));
    }

    public void OnEndDrag(PointerEvent e)
    {
        // No slot has taken it.
        if (Node.Parent == _carrier && parentTransform.Alive()) Node.SetParent(parentTransform, keepWorld: true);
        s_dragObject = null;
        (CanvasGroup.BlocksRaycasts, CanvasGroup.Alpha) = (true, 1);
    }

    protected override void OnFrame()
    {
        if (dragObject is not null) return;

        var way = UINode.AnchoredPosition;
        UINode.AnchoredPosition = way.LengthSquared() < 0.25f ? Vector2.Zero : way * (2 / 3f);
    }
}
