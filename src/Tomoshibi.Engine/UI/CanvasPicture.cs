/*
 * Turns the node tree below a canvas into one batch of draws, in two cached stages. List walks the
 * tree and stores each shown graphic with the fade, raycast and clip state it inherits; FillBatch
 * turns these entries into geometry relative to the root canvas. LookForChanges compares what was
 * stored with the live nodes and clears _isListed or _isFilled, and Refresh redoes what is stale.
 * Hit and Read go through the same entries, so taps follow the drawing order. Refresh has to come
 * after layouts and mesh rebuilds, as FillBatch takes the meshes as they are then.
 */
using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>
/// What a canvas shows, in drawing order, as few draws. Once a frame it looks for moves, fades and hidden graphics; it
/// draws up the list of its graphics and fills the batch again only when it must.
/// </summary>
sealed class CanvasPicture(Canvas canvas)
{
    readonly UIBatch _batch = new();
    readonly List<Entry> _entries = [];
    readonly List<(RectMask Mask, int MoveCount)> _masks = [];
    readonly List<(CanvasGroup Group, GroupState State)> _groups = [];
    readonly List<Canvas> _inner = [];
    bool _isListed;
    bool _isFilled;
    int _treeVersion;
    float _scale;

    public int DrawCount => _batch.DrawCount;

    /// <summary>Other graphics than before, or in another order.</summary>
    public void MarkChanged() => _isListed = false;

    /// <summary>A graphic looks different.</summary>
    public void MarkRedrawn() => _isFilled = false;

    /// <summary>Has the graphics built again when the canvas's units got another size on the screen.</summary>
    public void FollowScale(float scale)
    {
        if (_scale == scale) return;

        _scale = scale;
        // Canvases.Update calls this before it rebuilds the changed meshes, so the new size shows
        // in the same frame.
        foreach (var entry in _entries) entry.Graphic.SetVerticesDirty();
    }

    public void Refresh()
    {
        LookForChanges();
        if (_isListed && _isFilled) return;

        List();
        FillBatch();
        _isFilled = true;
    }

    public void Draw(DrawList list) => _batch.AddTo(list, canvas.Root.Node.WorldMatrix, canvas.SortingOrder);

    /// <summary>Adds the graphics under a point of the screen, the topmost first.</summary>
    public void Hit(Vector2 screen, List<Graphic> hits)
    {
        // A canvas drawn by another has its graphics in that one's list; going on here would
        // report them twice.
        if (canvas.Drawer != canvas) return;
        // A tap may follow changes that no Refresh has seen yet. Listing anew clears _isFilled, so
        // the next Refresh fills the batch again.
        LookForChanges();
        List();
        var line = canvas.Camera.ScreenToRay(screen);
        if (Canvas.Meet(canvas.Root.UINode, line) is not { } point) return;

        for (var i = _entries.Count - 1; i >= 0; i--)
        {
            ref readonly var entry = ref CollectionsMarshal.AsSpan(_entries)[i];
            var (graphic, state) = (entry.Graphic, entry.State);
            if (!graphic.RaycastTarget || !state.BlocksRaycasts || !graphic.IsShown) continue;
            // Here point is in the root canvas's space, as Clip is; place below is in the
            // graphic's own.
            if (state.Clip is { } clip && !clip.Contains(point)) continue;
            if (Canvas.Meet(graphic.UINode, line) is { } place && graphic.UINode.Rect.Contains(place)) hits.Add(graphic);
        }
    }

    public void Read(Action<Text, float> read)
    {
        foreach (var entry in _entries)
            if (entry.Graphic is Text { IsShown: true } text) read(text, entry.State.Alpha * text.Color.A);
    }

    void LookForChanges()
    {
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_entries))
        {
            // A move leaves the order, the fades and the inherited clip alone, so filling again is
            // enough.
            if (entry.Node.MoveCount != entry.MoveCount)
            {
                _isFilled = false;
                if (canvas.PixelPerfect) entry.Graphic.SetVerticesDirty();
            }

            if (!entry.Graphic.IsShown) _isListed = false;
        }

        // Clips are worked out while listing, so a moved mask needs a new list, not just a new
        // batch.
        foreach (ref readonly var mask in CollectionsMarshal.AsSpan(_masks))
            if (mask.Mask.Node.MoveCount != mask.MoveCount || !mask.Mask.IsShown) _isListed = false;
        foreach (var (group, state) in _groups)
            if (state != new GroupState(group) || !group.IsShown) _isListed = false;
        // An inner canvas that no longer draws itself leaves its graphics to an outer one, so they
        // have to be listed again.
        foreach (var inner in _inner)
            if (inner.Drawer != inner) _isListed = false;
    }

    // The tree counts its changes for all scenes together, so a change elsewhere only costs a needless look.
    void List()
    {
        if (_isListed && _treeVersion == Node.TreeVersion) return;

        _entries.Clear();
        _masks.Clear();
        _groups.Clear();
        _inner.Clear();
        var toRoot = Canvases.Invert(canvas.Root.Node.WorldMatrix);
        List(canvas.Node, StateAbove(canvas.Node.Parent), toRoot);
        (_isListed, _isFilled, _treeVersion) = (true, false, Node.TreeVersion);
    }

    // A canvas that is sorted on its own fades with the groups above it, but leaves their masks.
    State StateAbove(Node? node)
    {
        if (node is null) return new(1, true, null);

        // Outermost first, so that a group with IgnoreParentGroups replaces what the groups above
        // it gave.
        var state = StateAbove(node.Parent);
        foreach (var component in node.Components)
            if (component is CanvasGroup { IsShown: true } group) state = Enter(group, state);
        return state;
    }

    void List(Node node, State state, in Matrix4x4 toRoot)
    {
        if (!node.ActiveInHierarchy) return;
        // An inner canvas that is its own Drawer lists its subtree itself. One that isn't is
        // walked through like a plain node.
        if (node.Get<Canvas>() is { } inner && inner != canvas && inner.Drawer == inner)
        {
            _inner.Add(inner);
            return;
        }

        var first = _entries.Count;
        RectMask? mask = null;
        foreach (var component in node.Components)
        {
            if (!component.IsShown) continue;

            switch (component)
            {
                case Graphic graphic: _entries.Add(new(graphic, node)); break;
                case CanvasGroup group: state = Enter(group, state); break;
                case RectMask found: mask = found; break;
            }
        }

        // Comes after the loop, so that a group also counts for a graphic standing before it among
        // the components, and before the children are listed, or the slice would take in their
        // entries too.
        foreach (ref var entry in CollectionsMarshal.AsSpan(_entries)[first..]) entry.State = state;
        // Only the children get this mask's clip; graphics on the mask's own node keep the outer
        // one.
        if (mask is not null) state = state with { Clip = Enter(mask, state.Clip, toRoot) };
        for (var i = 0; i < node.Children.Count; i++) List(node.Children[i], state, toRoot);
    }

    State Enter(CanvasGroup group, State state)
    {
        _groups.Add((group, new(group)));
        // An inherited alpha of 0.5 and a group's 0.5 give 0.25, or 0.5 with IgnoreParentGroups.
        // The clip passes through either way.
        return group.IgnoreParentGroups
            ? state with { Alpha = group.Alpha, BlocksRaycasts = group.BlocksRaycasts }
            : state with { Alpha = state.Alpha * group.Alpha, BlocksRaycasts = state.BlocksRaycasts && group.BlocksRaycasts };
    }

    /// <summary>
    /// Gives the clip in the root canvas's space. Nested masks intersect, so an inner one can only
    /// narrow the window, whatever its margin.
    /// </summary>
    Rect Enter(RectMask mask, Rect? clip, in Matrix4x4 toRoot)
    {
        _masks.Add((mask, mask.Node.MoveCount));
        var window = mask.UINode.Rect;
        var area = Transform(Rect.FromCorners(window.Min - mask.Margin, window.Max + mask.Margin), mask.Node.WorldMatrix * toRoot);
        return clip is { } outer ? outer.Intersect(area) : area;
    }

    void FillBatch()
    {
        _batch.Clear();
        var root = canvas.Root.Node.WorldMatrix;
        var toRoot = Canvases.Invert(root);
        var pixels = canvas.Pixels;
        foreach (ref var entry in CollectionsMarshal.AsSpan(_entries))
        {
            entry.MoveCount = entry.Node.MoveCount;
            var renderer = entry.Graphic.CanvasRenderer;
            if (renderer.Material is not { } material || renderer.Indices.IsEmpty) continue;

            // Read also when nothing is drawn: until then, MoveCount misses the moves of the nodes above.
            var place = entry.Node.WorldMatrix;
            if (!root.IsIdentity) place *= toRoot;
            var clip = entry.Graphic.Maskable ? entry.State.Clip : null;
            var bounds = Transform(renderer.Bounds, place);
            if (clip is { } area && !area.Overlaps(bounds)) continue;

            var tint = renderer.TintBytes;
            // TintBytes is the tint already converted; only a faded graphic needs a new
            // conversion.
            if (entry.State.Alpha != 1) tint = renderer.Tint.WithAlpha(renderer.Tint.A * entry.State.Alpha);
            if (tint.A == 0) continue;

            // Only the translation is rounded, so this is limited to matrices that do nothing but
            // move.
            if (entry.Graphic.SnapsToPixels && Canvas.IsOnlyMoved(place))
            {
                var corner = pixels.Round(new(place.M41, place.M42));
                (place.M41, place.M42) = (corner.X, corner.Y);
            }

            var texture = renderer.Texture.OrNull() ?? Texture.White;
            // Only the default material is exchanged; a material of the graphic's own stays, even
            // with a white texture.
            if (texture == Texture.White && material == Canvases.DefaultMaterial) material = Canvases.PlainMaterial;
            var look = new UILook(material, texture, renderer.AlphaTexture.OrNull(), clip);
            _batch.Add(renderer.Vertices, renderer.Indices, bounds, place, tint, look);
        }
    }

    // The upright rectangle around a turned one.
    static Rect Transform(Rect rect, in Matrix4x4 matrix)
    {
        // A 100 by 20 rectangle turned by 90 degrees has half (50, 10), M11 and M22 of 0, and M12
        // and M21 of size 1: reach becomes (10, 50), so the result is 20 by 100 around the moved
        // center.
        var center = Vector2.Transform(rect.Center, matrix);
        var half = rect.Size / 2;
        var reach = new Vector2(
            MathF.Abs(half.X * matrix.M11) + MathF.Abs(half.Y * matrix.M21),
            MathF.Abs(half.X * matrix.M12) + MathF.Abs(half.Y * matrix.M22));
        return new(center - reach, reach * 2);
    }

    /// <summary>
    /// LookForChanges compares this by value with a fresh one. A group property that affects State
    /// must be in here, or its changes go unseen.
    /// </summary>
    readonly record struct GroupState(float Alpha, bool BlocksRaycasts, bool IgnoreParentGroups)
    {
        public GroupState(CanvasGroup group)
            : this(group.Alpha, group.BlocksRaycasts, group.IgnoreParentGroups)
        {
        }
    }

    /// <summary>
    /// Clip is in the root canvas's space; null means that nothing clips.
    /// </summary>
    readonly record struct State(float Alpha, bool BlocksRaycasts, Rect? Clip);

    record struct Entry(Graphic Graphic, Node Node)
    {
        /// <summary>
        /// List sets State and FillBatch sets MoveCount, both through refs into the list's storage,
        /// since the indexer would only give a copy.
        /// </summary>
        public State State;
        public int MoveCount;
    }
}
