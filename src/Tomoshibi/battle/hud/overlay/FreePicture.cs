namespace Tomoshibi;

/// <summary>The part of a battle's picture that no control covers, in the space of the overlay.</summary>
sealed class FreePicture
{
    const float Edge = 8;

    readonly List<Rect> _controls = [];
    Rect _picture;

    public void Measure(UINode overlay, Camera camera, UINode[] controls)
    {
        var picture = camera.PixelRect;
        _picture = Rect.FromCorners(OverlayPlace.Find(overlay, picture.Min) + new Vector2(Edge), OverlayPlace.Find(overlay, picture.Max) - new Vector2(Edge));
        _controls.Clear();
        foreach (var control in controls)
            if (control.ActiveInHierarchy) KeepOff(overlay, control);
    }

    /// <summary>Something else covers the picture, until it is measured again.</summary>
    public void KeepOff(UINode overlay, UINode control)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        control.GetWorldCorners(corners);
        _controls.Add(Rect.FromCorners(ToVector(overlay.ToLocal(corners[0])), ToVector(overlay.ToLocal(corners[2]))));
    }

    /// <summary>Whether a place lies in the picture or next to it, whatever covers it.</summary>
    public bool IsNear(Vector2 place, float distance) => Vector2.Distance(place, Vector2.Clamp(place, _picture.Min, _picture.Max)) < distance;

    /// <summary>The nearest place for something of that size: inside the picture, and below or above the controls.</summary>
    public Vector2 Hold(Vector2 middle, Vector2 size)
    {
        var (low, high) = (_picture.Min + size / 2, _picture.Max - size / 2);
        middle = Vector2.Clamp(middle, low, Vector2.Max(low, high));
        foreach (var control in _controls)
        {
            if (!control.Overlaps(new(middle - size / 2, size))) continue;

            middle.Y = control.Center.Y > _picture.Center.Y ? control.Min.Y - size.Y / 2 : control.Max.Y + size.Y / 2;
        }

        return middle;
    }

    static Vector2 ToVector(Vector3 point) => new(point.X, point.Y);
}
