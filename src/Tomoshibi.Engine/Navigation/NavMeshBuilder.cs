namespace Tomoshibi.Engine;

/// <summary>Puts together the data of a <see cref="NavMesh"/>.</summary>
public sealed class NavMeshBuilder
{
    // Corners this near to each other are the same.
    const float Grid = 0.001f;

    readonly Dictionary<(int, int, int), int> _places = [];
    readonly List<Vector3> _corners = [];
    readonly List<int[]> _polygons = [];

    /// <summary>Adds a piece to walk on, in either direction round. It is joined to those that it lies side by side with.</summary>
    public void Add(ReadOnlySpan<Vector3> convexPolygon)
    {
        var polygon = new int[convexPolygon.Length];
        var area = 0f;
        for (var i = 0; i < polygon.Length; i++)
        {
            polygon[i] = CornerAt(convexPolygon[i]);
            if (i > 1) area += NavPolygon.Turn(convexPolygon[0], convexPolygon[i - 1], convexPolygon[i]);
        }

        if (area == 0) throw new ArgumentException("Nobody can stand on a polygon without a ground.");

        if (area < 0) Array.Reverse(polygon);
        _polygons.Add(polygon);
    }

    public byte[] ToArray()
    {
        var output = new ByteWriter();
        output.Count(_corners.Count);
        output.Raw<Vector3>([.. _corners]);
        output.Count(_polygons.Count);
        foreach (var polygon in _polygons)
        {
            var outline = WithCornersOfOthers(polygon);
            output.Count(outline.Count);
            foreach (var corner in outline) output.Count(corner);
        }

        return output.ToArray();
    }

    /// <summary>Neighbours have whole edges in common once each has a corner where the other has one.</summary>
    List<int> WithCornersOfOthers(int[] polygon)
    {
        var outline = new List<int>();
        for (var i = 0; i < polygon.Length; i++)
        {
            outline.Add(polygon[i]);
            var (from, to) = (_corners[polygon[i]], _corners[polygon[(i + 1) % polygon.Length]]);
            outline.AddRange(Enumerable.Range(0, _corners.Count)
                .Where(corner => !polygon.Contains(corner)
                    && Vector3.Distance(_corners[corner], Maths.NearestOnLine(_corners[corner], from, to)) < Grid)
                .OrderBy(corner => Vector3.Distance(_corners[corner], from)));
        }

        return outline;
    }

    int CornerAt(Vector3 point)
    {
        var place = ((int)MathF.Round(point.X / Grid), (int)MathF.Round(point.Y / Grid), (int)MathF.Round(point.Z / Grid));
        if (_places.TryGetValue(place, out var known)) return known;

        _corners.Add(point);
        return _places[place] = _corners.Count - 1;
    }
}
