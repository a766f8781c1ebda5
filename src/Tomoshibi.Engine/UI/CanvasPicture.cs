using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>
/// What a canvas shows, in drawing order, as few draws. It looks for moves, fades and hidden graphics once a frame and
/// is put together again only when it finds one.
/// </summary>
sealed class CanvasPicture(Canvas canvas)
{
    readonly UIBatch _batch = new();
    readonly List<Entry> _entries = [];
    readonly List<(RectMask Mask, int MoveCount)> _masks = [];
    readonly List<(CanvasGroup Group, float Alpha)> _groups = [];
    bool _isChanged = true;
    float _scale;

    public int DrawCount => _batch.DrawCount;

    public void MarkChanged() => _isChanged = true;

    /// <summary>Has the graphics built again when the canvas's units got another size on the screen.</summary>
    public void FollowScale(float scale)
    {
        if (_scale == scale) return;

        _scale = scale;
        foreach (var entry in _entries) entry.Graphic.SetVerticesDirty();
    }

    public void Refresh()
    {
        if (!_isChanged && !HasChanged()) return;

        Collect();
        FillBatch();
        _isChanged = false;
    }

    public void Draw(DrawList list) => _batch.AddTo(list, canvas.Root.Node.WorldMatrix, canvas.SortingOrder);

    /// <summary>Adds the graphics under a point of the screen, the topmost first.</summary>
    public void Hit(Vector2 screen, List<Graphic> hits)
    {
        if (canvas.Drawer != canvas) return;
        if (_isChanged) Collect();
        if (canvas.ScreenToLocal(canvas.Root.UINode, screen) is not { } point) return;

        for (var i = _entries.Count - 1; i >= 0; i--)
        {
            var (graphic, state) = (_entries[i].Graphic, _entries[i].State);
            if (!graphic.RaycastTarget || !state.BlocksRaycasts || !graphic.IsShown) continue;
            if (state.Clip is { } clip && !clip.Contains(point)) continue;
            if (canvas.Covers(graphic.UINode, screen)) hits.Add(graphic);
        }
    }

    bool HasChanged()
    {
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_entries))
            if (entry.Node.MoveCount != entry.MoveCount || !entry.Graphic.IsShown || entry.Graphic.IsDestroyed) return true;
        foreach (ref readonly var mask in CollectionsMarshal.AsSpan(_masks))
            if (mask.Mask.Node.MoveCount != mask.MoveCount || !mask.Mask.IsShown) return true;
        foreach (ref readonly var group in CollectionsMarshal.AsSpan(_groups))
            if (group.Group.Alpha != group.Alpha || !group.Group.IsShown) return true;
        return false;
    }

    void Collect()
    {
        _entries.Clear();
        _masks.Clear();
        _groups.Clear();
        var toRoot = Canvases.Invert(canvas.Root.Node.WorldMatrix);
        Collect(canvas.Node, StateAbove(canvas.Node.Parent), toRoot);
    }

    // A canvas that is sorted on its own fades with the groups above it, but leaves their masks.
    State StateAbove(Node? node)
    {
        if (node is null) return new(1, true, null);

        var state = StateAbove(node.Parent);
        foreach (var component in node.Components)
            if (component is CanvasGroup { IsShown: true } group) state = Enter(group, state);
        return state;
    }

    void Collect(Node node, State state, in Matrix4x4 toRoot)
    {
        if (!node.ActiveInHierarchy) return;

        Graphic? graphic = null;
        RectMask? mask = null;
        foreach (var component in node.Components)
        {
            if (!component.IsShown) continue;

            switch (component)
            {
                case Graphic found: graphic = found; break;
                case CanvasGroup group: state = Enter(group, state); break;
                case RectMask found: mask = found; break;
                case Canvas other when other != canvas && other.Drawer == other: return;
            }
        }

        if (graphic is not null) _entries.Add(new(graphic, node, node.MoveCount, state));
        if (mask is not null) state = state with { Clip = Enter(mask, state.Clip, toRoot) };
        for (var i = 0; i < node.Children.Count; i++) Collect(node.Children[i], state, toRoot);
    }

    State Enter(CanvasGroup group, State state)
    {
        _groups.Add((group, group.Alpha));
        return group.IgnoreParentGroups
            ? state with { Alpha = group.Alpha, BlocksRaycasts = group.BlocksRaycasts }
            : state with { Alpha = state.Alpha * group.Alpha, BlocksRaycasts = state.BlocksRaycasts && group.BlocksRaycasts };
    }

    Rect Enter(RectMask mask, Rect? clip, in Matrix4x4 toRoot)
    {
        _masks.Add((mask, mask.Node.MoveCount));
        var area = Transform(mask.UINode.Rect, mask.Node.WorldMatrix * toRoot);
        return clip is { } outer ? outer.Intersect(area) : area;
    }

    void FillBatch()
    {
        _batch.Clear();
        var toRoot = Canvases.Invert(canvas.Root.Node.WorldMatrix);
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_entries))
        {
            var renderer = entry.Graphic.CanvasRenderer;
            if (renderer.Material is not { } material || renderer.Indices.IsEmpty) continue;

            // Asked for also when nothing is drawn: a node counts its moves only after someone looked where it is.
            var place = entry.Node.WorldMatrix * toRoot;
            var clip = entry.Graphic.Maskable ? entry.State.Clip : null;
            if (clip is { } area && !area.Overlaps(Transform(renderer.Bounds, place))) continue;

            var tint = renderer.Tint.WithAlpha(renderer.Tint.A * entry.State.Alpha);
            if (tint.A <= 0) continue;

            if (entry.Graphic.SnapsToPixels && Canvas.IsOnlyMoved(place))
            {
                var corner = canvas.RoundToPixel(new(place.M41, place.M42));
                (place.M41, place.M42) = (corner.X, corner.Y);
            }

            var texture = renderer.Texture.OrNull() ?? Texture.White;
            var look = new UILook(material, texture, renderer.AlphaTexture.OrNull(), clip);
            _batch.Add(renderer.Vertices, renderer.Indices, place, tint, look);
        }
    }

    // The upright rectangle around a turned one.
    static Rect Transform(Rect rect, in Matrix4x4 matrix)
    {
        var center = Vector2.Transform(rect.Center, matrix);
        var half = rect.Size / 2;
        var reach = new Vector2(
            MathF.Abs(half.X * matrix.M11) + MathF.Abs(half.Y * matrix.M21),
            MathF.Abs(half.X * matrix.M12) + MathF.Abs(half.Y * matrix.M22));
        return new(center - reach, reach * 2);
    }

    readonly record struct State(float Alpha, bool BlocksRaycasts, Rect? Clip);

    readonly record struct Entry(Graphic Graphic, Node Node, int MoveCount, State State);
}
