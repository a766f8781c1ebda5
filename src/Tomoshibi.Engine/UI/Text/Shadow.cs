namespace Tomoshibi.Engine;

/// <summary>Draws a coloured copy of its graphic behind it.</summary>
public class Shadow : Component, IMeshEffect
{
    [Saved] Color _color = new(0, 0, 0, 0.5f);
    [Saved] Vector2 _distance = new(1, -1);

    public Color Color
    {
        get => _color;
        set => Set(ref _color, value);
    }

    /// <summary>How far the copy lies from the graphic; for outlines, how wide they are.</summary>
    public Vector2 Distance
    {
        get => _distance;
        set => Set(ref _distance, value);
    }

    public virtual void ChangeMesh(MeshBuilder mesh) => AddCopies(mesh, [Distance]);

    protected override void OnShown() => Node.Get<Graphic>()?.SetVerticesDirty();

    protected override void OnHidden() => Node.Get<Graphic>()?.SetVerticesDirty();

    // The copies come first in the mesh, the graphic itself last, so that it lies on top.
    protected void AddCopies(MeshBuilder mesh, ReadOnlySpan<Vector2> offsets)
    {
        var (vertices, indices) = (mesh.VertexCount, mesh.IndexCount);
        for (var copy = 1; copy <= offsets.Length; copy++)
        {
            for (var i = 0; i < vertices; i++) mesh.AddVertex(mesh.Vertices[i]);
            for (var i = 0; i < indices; i += 3)
            {
                var triangle = mesh.Indices.Slice(i, 3);
                var first = copy * vertices;
                mesh.AddTriangle(triangle[0] + first, triangle[1] + first, triangle[2] + first);
            }
        }

        for (var copy = 0; copy < offsets.Length; copy++)
        {
            foreach (ref var vertex in mesh.Vertices.Slice(copy * vertices, vertices))
            {
                vertex.Position += new Vector3(offsets[copy], 0);
                vertex.Color = Color.WithAlpha(Color.A * vertex.Color.A / 255);
            }
        }
    }

    void Set<T>(ref T field, T value)
    {
        if (Change(ref field, value) && IsShown) Node.Get<Graphic>()?.SetVerticesDirty();
    }
}
