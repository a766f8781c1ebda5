using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>
/// All graphics of a canvas in one buffer, in the canvas's space. Those of one look become one draw, also when others
/// stand between them that they don't touch. An unchanged batch costs nothing to draw again.
/// </summary>
public sealed class UIBatch : Geometry
{
    // How many draws a graphic looks back for one that it can join, and how many graphics of each it looks at.
    const int LookBack = 256;

    readonly List<Run> _runs = [];
    Vertex[] _vertices = new Vertex[64];
    int _runCount;

    /// <summary>The number of draws that the batch takes.</summary>
    public int DrawCount => _runCount;

    public int VertexCount { get; private set; }

    internal ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, VertexCount);

    internal ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(_runs)[.._runCount];

    public void Clear()
    {
        _runCount = 0;
        VertexCount = 0;
        MarkChanged();
    }

    /// <summary>Adds a graphic on top of those before it.</summary>
    /// <param name="place">Takes the graphic's space into the canvas's.</param>
    /// <param name="tint">Multiplies the vertices' colours: fades of groups.</param>
    public void Add(
        ReadOnlySpan<UIVertex> vertices,
        ReadOnlySpan<int> indices,
        in Matrix4x4 place,
        Color32 tint,
        in UILook look)
    {
        if (indices.IsEmpty) return;

        var first = VertexCount;
        if (first + vertices.Length > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(first + vertices.Length, _vertices.Length * 2));
        VertexCount += vertices.Length;

        var bounds = Place(vertices, _vertices.AsSpan(first), place, tint);
        var run = FindRun(look, bounds);
        run.Add(bounds, indices, first);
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

    static Bounds Place(ReadOnlySpan<UIVertex> source, Span<Vertex> target, in Matrix4x4 place, Color32 tint)
    {
        var (min, max) = (new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));
        var isPlain = tint == new Color32(255, 255, 255, 255);
        for (var i = 0; i < source.Length; i++)
        {
            ref readonly var vertex = ref source[i];
            ref var placed = ref target[i];
            var position = Vector3.Transform(vertex.Position, place);
            placed.Position = position;
            placed.Color = isPlain ? vertex.Color : Multiply(vertex.Color, tint);
            placed.Uv0 = vertex.Uv0;
            placed.Uv1 = vertex.Uv1;
            (min, max) = (Vector3.Min(min, position), Vector3.Max(max, position));
        }

        return new Bounds(min, max);
    }

    static Color32 Multiply(Color32 color, Color32 tint) => new(
        (byte)(color.R * tint.R / 255),
        (byte)(color.G * tint.G / 255),
        (byte)(color.B * tint.B / 255),
        (byte)(color.A * tint.A / 255));

    // Draws that the graphic doesn't touch may come before or after it. So it joins the topmost one of its look, or
    // starts a new one right above what it touches: there, later graphics of other looks still get past it.
    Run FindRun(in UILook look, in Bounds bounds)
    {
        var place = _runCount;
        for (; place > Math.Max(0, _runCount - LookBack); place--)
        {
            var run = _runs[place - 1];
            if (run.Look == look) return run;
            if (run.Touches(bounds)) break;
        }

        var added = _runCount < _runs.Count ? _runs[_runCount] : new Run();
        if (_runCount < _runs.Count) _runs.RemoveAt(_runCount);
        _runs.Insert(place, added);
        _runCount++;
        added.Start(look);
        return added;
    }

    /// <summary>A corner as the device gets it.</summary>
    [StructLayout(LayoutKind.Sequential)]
    internal struct Vertex
    {
        public Vector3 Position;
        public Color32 Color;
        public Vector2 Uv0;
        public Vector2 Uv1;
    }

    internal readonly record struct Bounds(Vector3 Min, Vector3 Max)
    {
        public static Bounds Empty => new(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));

        public Bounds With(in Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

        public bool Overlaps(in Bounds other) =>
            Max.X > other.Min.X && other.Max.X > Min.X && Max.Y > other.Min.Y && other.Max.Y > Min.Y;
    }

    /// <summary>Graphics that are drawn together.</summary>
    internal sealed class Run
    {
        readonly List<Bounds> _members = [];
        Bounds _bounds;
        int[] _indices = new int[6];

        public UILook Look { get; private set; }

        public int IndexCount { get; private set; }

        public ReadOnlySpan<int> Indices => _indices.AsSpan(0, IndexCount);

        public void Start(in UILook look)
        {
            Look = look;
            IndexCount = 0;
            _bounds = Bounds.Empty;
            _members.Clear();
        }

        public bool Touches(in Bounds bounds)
        {
            if (!_bounds.Overlaps(bounds)) return false;
            // Too many to look at: drawing one time more is cheaper.
            if (_members.Count > LookBack) return true;

            foreach (ref readonly var member in CollectionsMarshal.AsSpan(_members))
                if (member.Overlaps(bounds)) return true;
            return false;
        }

        public void Add(in Bounds bounds, ReadOnlySpan<int> indices, int firstVertex)
        {
            _members.Add(bounds);
            _bounds = _bounds.With(bounds);
            var count = IndexCount + indices.Length;
            if (count > _indices.Length) Array.Resize(ref _indices, Math.Max(count, _indices.Length * 2));
            for (var i = 0; i < indices.Length; i++) _indices[IndexCount + i] = indices[i] + firstVertex;
            IndexCount = count;
        }
    }
}
