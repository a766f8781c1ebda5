namespace Tomoshibi;

/// <summary>The scroll view around a <see cref="SnapScroll"/>, which has to know when a finger moves it.</summary>
public sealed class SnapScrollDragEvent : ScrollView
{
    public event Action? _OnBeginDrag;
    public event Action? _OnEndDrag;

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        _OnBeginDrag?.Invoke();
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        _OnEndDrag?.Invoke();
    }

    /// <summary>A turn of the wheel is a short drag.</summary>
    public override void OnScroll(PointerEvent e)
    {
        if (IsDragging) return;

        _OnBeginDrag?.Invoke();
        base.OnScroll(e);
        _OnEndDrag?.Invoke();
    }
}
