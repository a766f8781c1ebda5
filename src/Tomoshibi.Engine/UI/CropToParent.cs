namespace Tomoshibi.Engine;

/// <summary>
/// Cuts its graphic at the edges of the parent's rectangle, for pictures of upright quads. Unlike a <see cref="RectMask"/>,
/// whose edges always stay upright, it turns with the graphic.
/// </summary>
public sealed class CropToParent : Component, IMeshEffect
{
    public void ChangeMesh(MeshBuilder mesh)
    {
        var (parent, place) = (((UINode)Node.Parent!).Rect, Node.LocalPosition);
        var shift = new Vector2(place.X, place.Y);
        for (var first = 0; first < mesh.VertexCount; first += 4) Cut(mesh.Vertices.Slice(first, 4), parent.Min - shift, parent.Max - shift);
    }

    protected override void OnShown() => Node.Get<Graphic>()?.SetVerticesDirty();

    static void Cut(Span<UIVertex> quad, Vector2 min, Vector2 max)
    {
        var (from, to) = (quad[0], quad[2]);
        var corner = new Vector2(from.Position.X, from.Position.Y);
        var size = new Vector2(to.Position.X, to.Position.Y) - corner;
        if (size.X == 0 || size.Y == 0) return;

        foreach (ref var vertex in quad)
        {
            var point = Vector2.Clamp(new(vertex.Position.X, vertex.Position.Y), min, max);
            var way = (point - corner) / size;
            vertex.Position = new(point, vertex.Position.Z);
            (vertex.Uv0, vertex.Uv1) = (from.Uv0 + (to.Uv0 - from.Uv0) * way, from.Uv1 + (to.Uv1 - from.Uv1) * way);
        }
    }
}
