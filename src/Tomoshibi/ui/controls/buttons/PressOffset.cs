namespace Tomoshibi;

/// <summary>Moves a button's look while it is held, so that it gives way under the finger.</summary>
public sealed class PressOffset : Component, IPointerDown, IPointerUp
{
    public UINode? Look;
    public Vector2 Offset = new(0, -3);

    bool _isPressed;

    public void OnPointerDown(PointerEvent e) => Press(Node.Get<Selectable>() is not { IsInteractable: false });

    public void OnPointerUp(PointerEvent e) => Press(false);

    protected override void OnHidden() => Press(false);

    void Press(bool isPressed)
    {
        if (_isPressed == isPressed || !Look.Alive()) return;

        _isPressed = isPressed;
        Look.AnchoredPosition += isPressed ? Offset : -Offset;
    }
}
