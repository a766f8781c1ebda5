namespace Tomoshibi.Engine;

/// <summary>Where one can walk on a map: flat convex pieces that lie side by side.</summary>
public sealed class NavMesh
{
    readonly NavPolygon[] _polygons;
    readonly NavSearch _search;
    readonly List<Door> _doors = [];

    NavMesh(NavPolygon[] polygons) => (_polygons, _search) = (polygons, new NavSearch(polygons));

    /// <summary>Takes what a <see cref="NavMeshBuilder"/> has made.</summary>
    /// <exception cref="InvalidDataException">The data is damaged.</exception>
    public static NavMesh Read(ReadOnlyMemory<byte> data)
    {
        var input = new ByteReader(data);
        var corners = input.RawArray<Vector3>();
        foreach (var corner in corners)
            if (!float.IsFinite(corner.X + corner.Y + corner.Z)) throw new InvalidDataException("A corner that is nowhere.");

        var polygons = new NavPolygon[input.Count(leastSize: 3)];
        var edges = new Dictionary<(int, int), (int Polygon, int Edge)>();
        for (var number = 0; number < polygons.Length; number++)
        {
            var outline = new int[input.Count()];
            if (outline.Length < 3) throw new InvalidDataException("A piece without a ground.");

            for (var i = 0; i < outline.Length; i++) outline[i] = input.Index(corners.Length);
            polygons[number] = new NavPolygon(Array.ConvertAll(outline, corner => corners[corner]));
            for (var i = 0; i < outline.Length; i++) Join(outline[i], outline[(i + 1) % outline.Length], number, i);
        }

        return new NavMesh(polygons);

        // Two neighbours go along their common edge in opposite directions.
        void Join(int from, int to, int polygon, int edge)
        {
            edges[(from, to)] = (polygon, edge);
            if (!edges.TryGetValue((to, from), out var other)) return;

            polygons[polygon].Neighbours[edge] = other.Polygon;
            polygons[other.Polygon].Neighbours[other.Edge] = polygon;
        }
    }

    /// <summary>The point of the mesh nearest to another, or null when none lies within a box of that half size.</summary>
    public Vector3? Nearest(Vector3 point, float reach = 10)
    {
        var nearest = Locate(point).Point;
        var way = Vector3.Abs(nearest - point);
        return way.X <= reach && way.Y <= reach && way.Z <= reach ? nearest : null;
    }

    /// <summary>
    /// Fills in the way from one point to another: its start, the points where it turns or the ground bends, and its end.
    /// Where there is no way, it ends as near as one can come.
    /// </summary>
    public void FindPath(Vector3 from, Vector3 to, List<Vector3> path)
    {
        path.Clear();
        if (_polygons.Length == 0) return;

        var ((start, first), (goal, last)) = (Locate(from), Locate(to));
        var end = _search.Find(start, first, goal, last, _doors);
        NavFunnel.Pull(first, _doors, end, path);
    }

    (int Polygon, Vector3 Point) Locate(Vector3 point)
    {
        var (nearest, place, distance) = (-1, new Vector3(float.PositiveInfinity), float.PositiveInfinity);
        for (var i = 0; i < _polygons.Length; i++)
        {
            var candidate = _polygons[i].Nearest(point);
            if (Vector3.DistanceSquared(candidate, point) is var found && found >= distance) continue;

            (nearest, place, distance) = (i, candidate, found);
        }

        return (nearest, place);
    }
}
