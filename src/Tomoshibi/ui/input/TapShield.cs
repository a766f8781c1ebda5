namespace Tomoshibi;

/// <summary>
/// Takes the second tap of a double tap. It lies over a page, list or dialog that comes or goes, as that tap is meant neither for what
/// has come up under the finger, nor for what has been uncovered there; or over a button where it would undo the first.
/// </summary>
public sealed class TapShield : Component, IPointerDown
{
    /// <summary>The longest time, in seconds, between two taps that were meant as one. Every tap of a quick player counts: two a second.</summary>
    public const float DoubleTap = 0.3f;

    // After a hitch (a dialog being built) the way in is still to come. On a slow machine two frames are enough.
    const float LongestStep = DoubleTap / 2;

    readonly Func<bool>? _isMoving;
    float _left = DoubleTap;

    TapShield(Func<bool>? isMoving) => _isMoving = isMoving;

    /// <summary>Something comes or goes right now.</summary>
    public static bool IsRaised => Node.FindComponent<TapShield>() is not null;

    /// <summary>Over all canvases up to that order.</summary>
    public static void Raise(int order) => Build(null).Add(new Canvas { SortingOrder = order });

    /// <summary>Over one layer of a canvas, and what lies below it.</summary>
    /// <param name="isMoving">The shield stays at least as long as this says so.</param>
    public static void Raise(Node layer, Func<bool>? isMoving = null) => Build(isMoving).SetParent(layer);

    /// <summary>Hears the tap, or else the button that the shield hangs on would.</summary>
    public void OnPointerDown(PointerEvent e)
    {
    }

    protected override void OnFrame()
    {
        _left -= MathF.Min(Time.UnscaledDelta, LongestStep);
        if (_left <= 0 && _isMoving?.Invoke() != true) Node.Destroy();
    }

    static UINode Build(Func<bool>? isMoving)
    {
        var shield = new UINode(nameof(TapShield)) { Components = { new ButtonInvisibleCollider(), new TapShield(isMoving) } };
        shield.Stretch();
        return shield;
    }
}
