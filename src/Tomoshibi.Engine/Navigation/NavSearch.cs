/*
 * Runs an A* search over polygons joined by shared edges. Find seeds the start, lets Leave take
 * the most promising polygon from the queue and hand its neighbours to Reach, then follows the
 * Before links back to collect the doors. Records and queue outlive a call and are emptied by the
 * next Find, so one instance can run only one search at a time.
 */
namespace Tomoshibi.Engine;

/// <summary>The opening between two neighbouring pieces, as one sees it who walks through.</summary>
readonly record struct Door(Vector3 Left, Vector3 Right);

/// <summary>Finds over which pieces the shortest way leads.</summary>
sealed class NavSearch(NavPolygon[] polygons)
{
    readonly Visit[] _visits = new Visit[polygons.Length];
    readonly PriorityQueue<int, float> _open = new();

    /// <summary>Fills in the doors on the way between two pieces.</summary>
    /// <returns>Where the way ends: at the goal, or as near to it as one can come.</returns>
    public Vector3 Find(int start, Vector3 from, int goal, Vector3 to, List<Door> doors)
    {
        Array.Clear(_visits);
        // A search stops as soon as its goal is done, so entries of the last one may still be
        // queued.
        _open.Clear();
        Reach(start, new Visit { IsKnown = true, Entry = from }, to);
        while (!_visits[goal].IsDone && _open.TryDequeue(out var polygon, out _)) Leave(polygon, to);

        var (last, end) = _visits[goal].IsDone ? (goal, to) : NearestReached(to);
        doors.Clear();
        // The start is done before any other polygon is reached, so its record is never replaced
        // and the chain ends there. Where start and goal are the same, there are no doors.
        for (; last != start; last = _visits[last].Before)
        {
            // Corners go round against the clock, so whoever leaves over an edge has its second
            // corner on the left.
            var (corners, edge) = (polygons[_visits[last].Before].Corners, _visits[last].Edge);
            doors.Add(new Door(corners[(edge + 1) % corners.Length], corners[edge]));
        }

        doors.Reverse();
        return end;
    }

    void Leave(int polygon, Vector3 to)
    {
        ref var visit = ref _visits[polygon];
        // A polygon is queued again whenever a shorter way to it turns up; its leftover entries
        // end here.
        if (visit.IsDone) return;

        visit.IsDone = true;
        var (corners, neighbours) = (polygons[polygon].Corners, polygons[polygon].Neighbours);
        for (var edge = 0; edge < neighbours.Length; edge++)
        {
            if (neighbours[edge] is not (>= 0 and var next) || _visits[next].IsDone) continue;

            var entry = ShortestThrough(corners[edge], corners[(edge + 1) % corners.Length], visit.Entry, to);
            var length = visit.Length + Vector3.Distance(visit.Entry, entry);
            if (_visits[next].IsKnown && _visits[next].Length <= length) continue;

            Reach(next, new Visit { IsKnown = true, Before = polygon, Edge = edge, Entry = entry, Length = length }, to);
        }
    }

    void Reach(int polygon, Visit visit, Vector3 to)
    {
        _visits[polygon] = visit;
        _open.Enqueue(polygon, visit.Length + Vector3.Distance(visit.Entry, to));
    }

    (int Polygon, Vector3 Point) NearestReached(Vector3 to)
    {
        var (nearest, point, distance) = (0, Vector3.Zero, float.PositiveInfinity);
        for (var polygon = 0; polygon < polygons.Length; polygon++)
        {
            if (!_visits[polygon].IsDone) continue;

            var candidate = polygons[polygon].Nearest(to);
            if (Vector3.Distance(candidate, to) is var found && found >= distance) continue;

            (nearest, point, distance) = (polygon, candidate, found);
        }

        return (nearest, point);
    }

    /// <summary>Where an edge is best crossed on the way between two points: like light in a mirror, at equal angles.</summary>
    static Vector3 ShortestThrough(Vector3 left, Vector3 right, Vector3 from, Vector3 to)
    {
        var edge = right - left;
        var partOfFrom = Vector3.Dot(from - left, edge) / edge.LengthSquared();
        var partOfTo = Vector3.Dot(to - left, edge) / edge.LengthSquared();
        var (fromAway, toAway) = (Vector3.Distance(from, left + edge * partOfFrom), Vector3.Distance(to, left + edge * partOfTo));
        // From 1 away at part 0.2 to 3 away at part 0.6, the crossing is at 0.2 + 0.4 * 1 / 4 =
        // 0.3. With both points on the edge's line the division would be 0 / 0.
        var part = fromAway + toAway > 0 ? partOfFrom + (partOfTo - partOfFrom) * fromAway / (fromAway + toAway) : partOfTo;
        return left + edge * Math.Clamp(part, 0, 1);
    }

    struct Visit
    {
        public bool IsKnown;
        public bool IsDone;
        public int Before;
        public int Edge;
        public Vector3 Entry;
        public float Length;
    }
}
