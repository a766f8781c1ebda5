namespace Tomoshibi.Engine;

// What a component can hear of the player's hands. An event goes to the nearest node, from the one that was hit upwards,
// with a component that implements its interface; all such components of that node hear it.

public interface IPointerEnter
{
    /// <summary>Also called when the pointer comes over a child.</summary>
    void OnPointerEnter(PointerEvent e);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent e);
}

public interface IPointerDown
{
    void OnPointerDown(PointerEvent e);
}

public interface IPointerUp
{
    /// <summary>The press ended, here or elsewhere, or turned into another node's drag.</summary>
    void OnPointerUp(PointerEvent e);
}

public interface IPointerClick
{
    /// <summary>Pressed and released on the same node.</summary>
    void OnPointerClick(PointerEvent e);
}

public interface IDragPress
{
    /// <summary>A press began that this node gets as a drag if the pointer moves.</summary>
    void OnDragPress(PointerEvent e);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent e);
}

/// <summary>Makes a node draggable: the other events of a drag go to the node that has this one.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent e);
}

public interface IEndDrag
{
    void OnEndDrag(PointerEvent e);
}

public interface IDrop
{
    /// <summary>Something was dragged here and let go; its own <see cref="IEndDrag"/> follows.</summary>
    void OnDrop(PointerEvent e);
}

public interface IScroll
{
    void OnScroll(PointerEvent e);
}

public interface ISelect
{
    /// <summary>The node became the one that keys act on.</summary>
    void OnSelect();
}

public interface IDeselect
{
    void OnDeselect();
}

public interface ISubmit
{
    /// <summary>Enter or space while the node is selected.</summary>
    void OnSubmit();
}

public interface ICancel
{
    /// <summary>
    /// The back key while the node is selected. Returns whether there was something to cancel: then the key does nothing else.
    /// </summary>
    bool OnCancel();
}

public interface IMove
{
    /// <summary>An arrow key while the node is selected.</summary>
    void OnMove(Vector2 direction);
}

public interface ITyped
{
    /// <summary>
    /// There are new <see cref="Input.Keystrokes"/> while the node is selected. Returns whether it took them: then they
    /// steer nothing else.
    /// </summary>
    bool OnTyped();
}
