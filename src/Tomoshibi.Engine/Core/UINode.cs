namespace Tomoshibi.Engine;

/// <summary>
/// A rectangle on a canvas. Anchors tie its corners to fractions of the parent's rectangle; the pivot is the point
/// (as a fraction of its own size) that it is placed, turned and scaled about.
/// </summary>
public class UINode : Node
{
    static readonly Vector2 s_half = new(0.5f);

    Vector2 _anchorMin = s_half;
    Vector2 _anchorMax = s_half;
    Vector2 _pivot = s_half;
    Vector2 _anchoredPosition;
    Vector2 _sizeDelta = new(100);
    Vector2 _size = new(100);

    public UINode(string name = "UINode")
        : base(name)
    {
    }

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Place(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Place(ref _anchorMax, value);
    }

    /// <summary>Sets both anchors to one point of the parent.</summary>
    public Vector2 Anchor
    {
        set => (AnchorMin, AnchorMax) = (value, value);
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (!Change(ref _pivot, value)) return;

            PlaceAgain();
            Tell(this, static node => node.GatherComponents(), static component => component.TellRectChanged());
        }
    }

    /// <summary>The pivot's distance from its place between the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set
        {
            if (Change(ref _anchoredPosition, value)) MarkMoved();
        }
    }

    /// <summary>The size beyond the space between the anchors: the size itself when they are one point.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Place(ref _sizeDelta, value);
    }

    /// <summary>The bottom left corner's distance from the lower anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - _sizeDelta * _pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - _pivot);
        }
    }

    /// <summary>The top right corner's distance from the upper anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * _pivot;
        }
    }

    public Vector2 Size
    {
        get => _size;
        set => SizeDelta = value - (_anchorMax - _anchorMin) * ParentSize;
    }

    /// <summary>The rectangle in the node's own space, whose origin is the pivot.</summary>
    public Rect Rect => new(-_size * _pivot, _size);

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + _anchoredPosition, base.LocalPosition.Z);
        set
        {
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
            base.LocalPosition = new(0, 0, value.Z);
        }
    }

    Vector2 ParentSize => Parent is UINode parent ? parent._size : Vector2.Zero;

    Vector2 AnchorPoint => Parent is UINode parent
        ? parent.Rect.Min + parent._size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot)
        : Vector2.Zero;

    /// <summary>Covers the parent, leaving the given margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        (OffsetMin, OffsetMax) = (new(left, bottom), new(-right, -top));
    }

    /// <summary>The corners in the world: bottom left, top left, top right, bottom right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var (min, max) = (Rect.Min, Rect.Max);
        corners[0] = ToWorld(new(min, 0));
        corners[1] = ToWorld(new(min.X, max.Y, 0));
        corners[2] = ToWorld(new(max, 0));
        corners[3] = ToWorld(new(max.X, min.Y, 0));
    }

    internal override Node MakeTwin()
    {
        var twin = new UINode(Name)
        {
            _anchorMin = _anchorMin,
            _anchorMax = _anchorMax,
            _pivot = _pivot,
            _anchoredPosition = _anchoredPosition,
            _sizeDelta = _sizeDelta,
            _size = _size,
        };
        CopySettingsTo(twin);
        return twin;
    }

    private protected override void FollowParent()
    {
        PlaceAgain();
        base.FollowParent();
    }

    void Place(ref Vector2 field, Vector2 value)
    {
        if (Change(ref field, value)) PlaceAgain();
    }

    void PlaceAgain()
    {
        MarkMoved();
        Tell(this, static node => node.Resize(), static component => component.TellRectChanged());
    }

    void Resize()
    {
        var size = _sizeDelta + (_anchorMax - _anchorMin) * ParentSize;
        if (size == _size) return;

        _size = size;
        foreach (var child in Children) (child as UINode)?.Resize();
        GatherComponents();
    }
}
