namespace Tomoshibi.Engine;

/// <summary>What a canvas keeps of a graphic between rebuilds: its mesh, its textures and its material.</summary>
public sealed class CanvasRenderer
{
    readonly Graphic _owner;
    UIVertex[] _vertices = [];
    int[] _indices = [];
    int _vertexCount;
    int _indexCount;
    Color _tint = Color.White;

    internal CanvasRenderer(Graphic owner) => _owner = owner;

    public Material? Material { get; internal set; }

    public Texture? Texture { get; internal set; }

    public Texture? AlphaTexture { get; private set; }

    /// <summary>Multiplies the graphic's colours without a rebuild of its mesh: the states of buttons.</summary>
    public Color Tint
    {
        get => _tint;
        set
        {
            if (_tint == value) return;

            _tint = value;
            _owner.MarkDirty(DirtyParts.Tint);
        }
    }

    public ReadOnlySpan<UIVertex> Vertices => _vertices.AsSpan(0, _vertexCount);

    public ReadOnlySpan<int> Indices => _indices.AsSpan(0, _indexCount);

    /// <summary>A second texture, found by the second texture coordinates; for materials that take alpha from it.</summary>
    public void SetAlphaTexture(Texture? texture) => AlphaTexture = texture;

    /// <summary>The rectangle around the mesh, in the graphic's own space.</summary>
    internal Rect Bounds { get; private set; }

    internal void SetMesh(MeshBuilder mesh)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly var vertex in mesh.Vertices)
        {
            var point = new Vector2(vertex.Position.X, vertex.Position.Y);
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }

        Bounds = Rect.FromCorners(min, max);
        _vertexCount = Store(mesh.Vertices, ref _vertices);
        _indexCount = Store(mesh.Indices, ref _indices);
    }

    static int Store<T>(ReadOnlySpan<T> source, ref T[] target)
    {
        // Room for a little more, so that a counting text doesn't allocate each time it grows.
        if (source.Length > target.Length) target = new T[target.Length == 0 ? source.Length : source.Length * 3 / 2];
        source.CopyTo(target);
        return source.Length;
    }
}
