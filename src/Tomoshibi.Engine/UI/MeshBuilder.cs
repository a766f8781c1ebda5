namespace Tomoshibi.Engine;

/// <summary>What a graphic fills with its vertices and triangles. One builder serves all graphics in turn.</summary>
public sealed class MeshBuilder
{
    UIVertex[] _vertices = new UIVertex[256];
    int[] _indices = new int[384];

    public int VertexCount { get; private set; }

    /// <summary>Three for each triangle.</summary>
    public int IndexCount { get; private set; }

    /// <summary>The vertices so far; the span holds until the next one is added.</summary>
    public Span<UIVertex> Vertices => _vertices.AsSpan(0, VertexCount);

    public Span<int> Indices => _indices.AsSpan(0, IndexCount);

    public void Clear() => (VertexCount, IndexCount) = (0, 0);

    public void AddVertex(in UIVertex vertex)
    {
        if (VertexCount == _vertices.Length) Array.Resize(ref _vertices, VertexCount * 2);
        _vertices[VertexCount++] = vertex;
    }

    public void AddVertex(Vector3 position, Color32 color, Vector2 uv0 = default, Vector2 uv1 = default) =>
        AddVertex(new UIVertex { Position = position, Color = color, Uv0 = uv0, Uv1 = uv1 });

    /// <summary>Front faces wind clockwise.</summary>
    public void AddTriangle(int first, int second, int third)
    {
        if (IndexCount + 3 > _indices.Length) Array.Resize(ref _indices, IndexCount * 2);
        _indices[IndexCount++] = first;
        _indices[IndexCount++] = second;
        _indices[IndexCount++] = third;
    }

    /// <summary>Adds an upright rectangle: from the bottom left clockwise.</summary>
    public void AddQuad(Vector2 min, Vector2 max, Color32 color, Vector2 uvMin, Vector2 uvMax)
    {
        AddVertex(new(min, 0), color, uvMin);
        AddVertex(new(min.X, max.Y, 0), color, new(uvMin.X, uvMax.Y));
        AddVertex(new(max, 0), color, uvMax);
        AddVertex(new(max.X, min.Y, 0), color, new(uvMax.X, uvMin.Y));
        CloseQuad();
    }

    /// <summary>Joins the four vertices added last, which go around: two triangles.</summary>
    public void CloseQuad()
    {
        var first = VertexCount - 4;
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }
}
