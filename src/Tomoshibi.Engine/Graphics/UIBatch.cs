using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>
/// All graphics of a canvas in one buffer, in the canvas's space. Those of one look become one draw, also when others
/// stand between them that they don't touch. An unchanged batch costs nothing to draw again.
/// </summary>
sealed class UIBatch : Geometry
{
    // How many draws a graphic looks back for one that it can join, and how many graphics of each it looks at.
    const int LookBack = 256;

    readonly List<Run> _runs = [];
    CanvasVertex[] _vertices = new CanvasVertex[64];
    int _runCount;

    /// <summary>The number of draws that the batch takes.</summary>
    public int DrawCount => _runCount;

    public int VertexCount { get; private set; }

    internal ReadOnlySpan<CanvasVertex> Vertices => _vertices.AsSpan(0, VertexCount);

    internal ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(_runs)[.._runCount];

    public void Clear()
    {
        _runCount = 0;
        VertexCount = 0;
        MarkChanged();
    }

    /// <summary>Adds a graphic on top of those before it.</summary>
    /// <param name="bounds">The rectangle around the vertices, in the canvas's space.</param>
    /// <param name="place">Takes the graphic's space into the canvas's.</param>
    /// <param name="tint">Multiplies the vertices' colours: fades of groups.</param>
    public void Add(
        ReadOnlySpan<CanvasVertex> vertices,
        ReadOnlySpan<int> indices,
        Rect bounds,
        in Matrix4x4 place,
        Color32 tint,
        in UILook look)
    {
        if (indices.IsEmpty) return;

        var first = VertexCount;
        if (first + vertices.Length > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(first + vertices.Length, _vertices.Length * 2));
        VertexCount += vertices.Length;

        Place(vertices, _vertices.AsSpan(first), place, tint);
        FindRun(look, bounds).Add(bounds, indices, first);
        MarkChanged();
    }

    /// <summary>Hands the batch to a camera.</summary>
    /// <param name="world">Takes the canvas's space into the world.</param>
    /// <param name="order">Canvases of a higher order lie on top.</param>
    public void AddTo(DrawList list, in Matrix4x4 world, int order)
    {
        var start = 0;
        foreach (var run in Runs)
        {
            list.Add(new DrawItem
            {
                Geometry = this,
                Start = start,
                Count = run.IndexCount,
                Material = run.Look.Material,
                World = world,
                Texture = run.Look.Texture,
                AlphaTexture = run.Look.AlphaTexture,
                Clip = run.Look.Clip,
                Order = order,
            });
            start += run.IndexCount;
        }
    }

    static void Place(ReadOnlySpan<CanvasVertex> source, Span<CanvasVertex> target, in Matrix4x4 place, Color32 tint)
    {
        var isPlain = tint == new Color32(255, 255, 255, 255);
        for (var i = 0; i < source.Length; i++)
        {
            var vertex = source[i];
            vertex.Position = Vector3.Transform(vertex.Position, place);
            if (!isPlain) vertex.Color = Multiply(vertex.Color, tint);
            target[i] = vertex;
        }
    }

    static Color32 Multiply(Color32 color, Color32 tint) => new(
        (byte)(color.R * tint.R / 255),
        (byte)(color.G * tint.G / 255),
        (byte)(color.B * tint.B / 255),
        (byte)(color.A * tint.A / 255));

    // Draws that the graphic doesn't touch may come before or after it. So it joins the topmost one of its look, or
    // starts a new one right above what it touches: there, later graphics of other looks still get past it.
    Run FindRun(in UILook look, Rect bounds)
    {
        var place = _runCount;
        for (; place > Math.Max(0, _runCount - LookBack); place--)
        {
            var run = _runs[place - 1];
            if (run.Matches(look)) return run;
            if (run.Touches(bounds)) break;
        }

        var added = _runCount < _runs.Count ? _runs[_runCount] : new Run();
        if (_runCount < _runs.Count) _runs.RemoveAt(_runCount);
        _runs.Insert(place, added);
        _runCount++;
        added.Start(look);
        return added;
    }

    /// <summary>Graphics that are drawn together.</summary>
    internal sealed class Run
    {
        readonly List<Rect> _members = [];
        UILook _look;
        Rect _bounds;
        int[] _indices = new int[6];

        public UILook Look => _look;

        public int IndexCount { get; private set; }

        public ReadOnlySpan<int> Indices => _indices.AsSpan(0, IndexCount);

        public void Start(in UILook look)
        {
            _look = look;
            IndexCount = 0;
            _bounds = default;
            _members.Clear();
        }

        public bool Matches(in UILook look) => _look.Matches(look);

        public bool Touches(Rect bounds)
        {
            if (!_bounds.Overlaps(bounds)) return false;
            // Too many to look at: drawing one time more is cheaper.
            if (_members.Count > LookBack) return true;

            foreach (ref readonly var member in CollectionsMarshal.AsSpan(_members))
                if (member.Overlaps(bounds)) return true;
            return false;
        }

        public void Add(Rect bounds, ReadOnlySpan<int> indices, int firstVertex)
        {
            _members.Add(bounds);
            _bounds = _members.Count == 1
                ? bounds
                : Rect.FromCorners(Vector2.Min(_bounds.Min, bounds.Min), Vector2.Max(_bounds.Max, bounds.Max));
            var count = IndexCount + indices.Length;
            if (count > _indices.Length) Array.Resize(ref _indices, Math.Max(count, _indices.Length * 2));
            for (var i = 0; i < indices.Length; i++) _indices[IndexCount + i] = indices[i] + firstVertex;
            IndexCount = count;
        }
    }
}
