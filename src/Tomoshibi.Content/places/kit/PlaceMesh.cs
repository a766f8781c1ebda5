using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>Turns what was sculpted for a place into a mesh that holds its light in the corners' colours.</summary>
static class PlaceMesh
{
    /// <param name="light">By place and direction.</param>
    /// <param name="seenFrom">Sorts see-through triangles: the farthest from there first.</param>
    public static Mesh Of(Sculpture sculpture, Func<Sculpture.Vertex, Vector3, Vector3> light, Vector3? seenFrom = null)
    {
        sculpture.FindNormals();
        var vertices = sculpture.Vertices.ToArray();
        var colors = new Color[vertices.Length];
        Parallel.For(0, vertices.Length, i =>
        {
            ref readonly var vertex = ref vertices[i];
            var place = vertex.Position / 1000;
            var color = vertex.Tint * (vertex.Look.Sphere == Sphere.Light ? Vector3.One : light(vertex, place));
            colors[i] = new(color.X, color.Y, color.Z, 1 - (vertex.Look.Sway?.Invoke(place) ?? 0));
        });

        IEnumerable<Sculpture.Triangle> triangles = sculpture.Triangles;
        if (seenFrom is { } eye) triangles = triangles.OrderByDescending(triangle => Vector3.DistanceSquared(MiddleOf(triangle), eye));
        return new Mesh
        {
            Positions = Array.ConvertAll(vertices, vertex => vertex.Position / 1000),
            Uv0 = Array.ConvertAll(vertices, vertex => vertex.Uv),
            Colors = colors,
            SubMeshes = { triangles.SelectMany(triangle => triangle.Corners).ToArray() },
        };

        // The middle of the quad, which is the same for both of its triangles: so they stay together when they are sorted.
        Vector3 MiddleOf(Sculpture.Triangle triangle) => (vertices[triangle.A].Position + vertices[triangle.C].Position) / 2000;
    }
}
