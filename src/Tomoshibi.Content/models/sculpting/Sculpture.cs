using System.Runtime.InteropServices;

namespace Tomoshibi.Content.Models;

/// <summary>
/// A shape made of sheets: grids of points that lie over one another like cloth, without insides. Lengths are millimetres, x
/// to the figure's right, y up, z where it looks. See <see cref="Sheet"/> first: everything else is made of it.
/// </summary>
sealed partial class Sculpture
{
    readonly List<Vertex> _vertices = [];
    readonly List<Triangle> _triangles = [];
    Matrix4x4 _frame = Matrix4x4.Identity;
    int _group;
    bool _isOne;

    /// <summary>What the surfaces were made of; light and colours are worked on before the mesh is made.</summary>
    public Span<Vertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public IReadOnlyList<Triangle> Triangles => _triangles;

    /// <summary>Turns, moves and grows what is built at the moment.</summary>
    public Matrix4x4 Frame => _frame;

    /// <summary>Lays a grid of points. The shape gets places from 0 to 1: across, and down.</summary>
    /// <param name="core">The front faces away from it; unless given, from the middle of each row.</param>
    public void Sheet(float[] across, float[] down, Func<float, float, Spot> shape, Look look, Vector3? core = null)
    {
        if (!_isOne) _group++;
        var (columns, first) = (across.Length, _vertices.Count);
        foreach (var v in down)
            foreach (var u in across) AddVertex(shape(u, v), new(u, v), look);

        var facesOut = FacesOut(first, columns, down.Length, core is { } point ? Vector3.Transform(point, _frame) : null);
        for (var row = 0; row + 1 < down.Length; row++)
        {
            for (var column = 0; column + 1 < columns; column++)
            {
                var a = first + row * columns + column;
                AddQuad(a, a + 1, a + columns + 1, a + columns, facesOut, look);
            }
        }
    }

    /// <summary>Builds something turned, moved, grown or mirrored.</summary>
    public void Within(Matrix4x4 frame, Action build)
    {
        var outer = _frame;
        _frame = frame * outer;
        build();
        _frame = outer;
    }

    /// <summary>Builds something on the right side, and once more on the left.</summary>
    public void OnBothSides(Action build) => Twice(new(-1, 1, 1), build);

    /// <summary>Builds something, and mirrors it along the axes where the scale is -1.</summary>
    public void Twice(Vector3 mirror, Action build)
    {
        build();
        Within(Matrix4x4.CreateScale(mirror), build);
    }

    /// <summary>Builds sheets that are one surface: the light runs on from one to the next where they touch.</summary>
    public void AsOne(Action build)
    {
        (_isOne, _group) = (true, _group + 1);
        build();
        _isOne = false;
    }

    /// <summary>Drops all triangles but those; the rule is asked for each in turn.</summary>
    public void KeepTriangles(Func<Triangle, bool> isWanted)
    {
        Triangle[] kept = [.. _triangles.Where(isWanted)];
        _triangles.Clear();
        _triangles.AddRange(kept);
    }

    /// <summary>Gives each point the direction that the light sees and the one in which the outline stands off.</summary>
    public void FindNormals()
    {
        var normals = new Dictionary<(int Group, Vector3 Place), Vector3>();
        foreach (var triangle in _triangles)
        {
            var (a, b, c) = (Vertices[triangle.A].Position, Vertices[triangle.B].Position, Vertices[triangle.C].Position);
            var normal = Vector3.Cross(b - a, c - a);
            foreach (var corner in triangle.Corners)
            {
                var place = Rounded(Vertices[corner].Position);
                CollectionsMarshal.GetValueRefOrAddDefault(normals, (Vertices[corner].Group, place), out _) += normal;
                CollectionsMarshal.GetValueRefOrAddDefault(normals, (0, place), out _) += normal;
            }
        }

        foreach (ref var vertex in Vertices)
        {
            var place = Rounded(vertex.Position);
            vertex.Normal = Direction(normals.GetValueOrDefault((vertex.Group, place)));
            vertex.Hull = Direction(normals.GetValueOrDefault((0, place)));
            if (vertex.Look.Soften is { } soften) vertex.Normal = Direction(soften(vertex.Position, vertex.Normal));
        }
    }

    static Vector3 Direction(Vector3 vector) => vector.LengthSquared() < 1e-12f ? Vector3.UnitY : Vector3.Normalize(vector);

    // A tenth of a millimetre: points that touch count as one.
    static Vector3 Rounded(Vector3 point) => new(MathF.Round(point.X * 10), MathF.Round(point.Y * 10), MathF.Round(point.Z * 10));

    void AddVertex(Spot spot, Vector2 place, Look look)
    {
        var position = Vector3.Transform(spot.Position, _frame);
        // The game shows nothing at all of a body with a single such point.
        if (!float.IsFinite(position.LengthSquared()))
            throw new ArithmeticException($"a sheet has a point that is nowhere: {spot.Position}, {place.X} across and {place.Y} down. A power or root of what is below 0 is no number.");

        var (across, down) = spot.Place is { } own ? (own.X, own.Y) : (place.X, place.Y);
        if (look.IsHalf) across = 1 - MathF.Abs(across * 2 - 1);
        _vertices.Add(new Vertex
        {
            Position = position,
            Tint = look.Color * spot.Tint,
            Uv = look.Cell.At(across, down),
            Look = look,
            Group = _group,
        });
    }

    bool FacesOut(int first, int columns, int rows, Vector3? core)
    {
        var sum = 0f;
        for (var row = 0; row + 1 < rows; row++)
        {
            var start = first + row * columns;
            var middle = core ?? MiddleOf(start, columns * 2);
            for (var column = 0; column + 1 < columns; column++)
            {
                var a = start + column;
                var (p, q) = (Vertices[a].Position, Vertices[a + columns + 1].Position);
                var normal = Vector3.Cross(q - p, Vertices[a + columns].Position - Vertices[a + 1].Position);
                sum += Vector3.Dot(normal, (p + q) / 2 - middle);
            }
        }

        return sum >= 0;
    }

    Vector3 MiddleOf(int start, int count)
    {
        var sum = Vector3.Zero;
        foreach (ref readonly var vertex in Vertices.Slice(start, count)) sum += vertex.Position;
        return sum / count;
    }

    // Cut along the shorter diagonal.
    void AddQuad(int a, int b, int c, int d, bool facesOut, Look look)
    {
        if (!facesOut) (b, d) = (d, b);
        if (Length(a, c) <= Length(b, d))
        {
            AddTriangle(a, b, c, look);
            AddTriangle(a, c, d, look);
        }
        else
        {
            AddTriangle(a, b, d, look);
            AddTriangle(b, c, d, look);
        }
    }

    float Length(int from, int to) => Vector3.DistanceSquared(Vertices[from].Position, Vertices[to].Position);

    void AddTriangle(int a, int b, int c, Look look)
    {
        var (p, q, r) = (Vertices[a].Position, Vertices[b].Position, Vertices[c].Position);
        // Where a row runs together into a point there is nothing to show.
        if (Vector3.Cross(q - p, r - p).LengthSquared() > 0.01f) _triangles.Add(new(a, b, c, look));
    }

    public struct Vertex
    {
        public Vector3 Position;
        public Vector3 Normal;

        /// <summary>Where the outline stands off.</summary>
        public Vector3 Hull;

        public Vector3 Tint;
        public Vector2 Uv;
        public Look Look;

        /// <summary>The light runs smoothly from one to the other where points of the same group touch.</summary>
        public int Group;
    }

    public readonly record struct Triangle(int A, int B, int C, Look Look)
    {
        public int[] Corners => [A, B, C];
    }
}
