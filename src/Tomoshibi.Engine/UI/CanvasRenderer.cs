namespace Tomoshibi.Engine;

/// <summary>What a canvas keeps of a graphic between rebuilds: its mesh, its textures and its material.</summary>
public sealed class CanvasRenderer
{
    readonly Graphic _owner;
    CanvasVertex[] _vertices = [];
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
            TintBytes = value;
            _owner.MarkDirty(DirtyParts.Batch);
        }
    }

    public ReadOnlySpan<CanvasVertex> Vertices => _vertices.AsSpan(0, _vertexCount);

    public ReadOnlySpan<int> Indices => _indices.AsSpan(0, _indexCount);

    /// <summary>A second texture, found by the second texture coordinates; for materials that take alpha from it.</summary>
    public void SetAlphaTexture(Texture? texture) => AlphaTexture = texture;

    /// <summary>The rectangle around the mesh, in the graphic's own space.</summary>
    internal Rect Bounds { get; private set; }

    internal Color32 TintBytes { get; private set; } = Color.White;

    internal void SetMesh(MeshBuilder mesh)
    {
        _vertexCount = mesh.VertexCount;
        _indexCount = mesh.IndexCount;
        MakeRoom(ref _vertices, _vertexCount);
        MakeRoom(ref _indices, _indexCount);
        mesh.Indices.CopyTo(_indices);

        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var i = 0; i < _vertexCount; i++)
        {
            ref readonly var vertex = ref mesh.Vertices[i];
            _vertices[i] = new CanvasVertex
            {
                Position = vertex.Position,
                Color = vertex.Color,
                Uv0 = vertex.Uv0,
                Uv1 = vertex.Uv1,
            };
            var point = new Vector2(vertex.Position.X, vertex.Position.Y);
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }

        Bounds = Rect.FromCorners(min, max);
    }

    // A little more than needed, so that a counting text doesn't allocate each time it grows.
    static void MakeRoom<T>(ref T[] array, int count)
    {
        if (count > array.Length) array = new T[array.Length == 0 ? count : count * 3 / 2];
    }
}
