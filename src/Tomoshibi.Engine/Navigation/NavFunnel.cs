namespace Tomoshibi.Engine;

/// <summary>Pulls a way through doors straight, like a string.</summary>
static class NavFunnel
{
    const float Tolerance = 0.01f;

    /// <summary>Adds the start, the points where the way turns or the ground bends, and the end.</summary>
    public static void Pull(Vector3 from, List<Door> doors, Vector3 to, List<Vector3> path)
    {
        doors.Add(new Door(to, to));
        path.Add(from);
        // What one sees from the last corner narrows from door to door. Where it closes, the way turns.
        var (corner, cornerDoor) = (from, -1);
        var (left, leftDoor, right, rightDoor) = (from, -1, from, -1);
        for (var i = 0; i < doors.Count; i++)
        {
            var next = doors[i];
            if (NavPolygon.Turn(corner, right, next.Right) >= 0)
            {
                if (corner != right && NavPolygon.Turn(corner, left, next.Right) >= 0)
                {
                    i = TurnAt(left, leftDoor);
                    continue;
                }

                (right, rightDoor) = (next.Right, i);
            }

            if (NavPolygon.Turn(corner, left, next.Left) <= 0)
            {
                if (corner != left && NavPolygon.Turn(corner, right, next.Left) <= 0)
                {
                    i = TurnAt(right, rightDoor);
                    continue;
                }

                (left, leftDoor) = (next.Left, i);
            }
        }

        WalkTo(to, doors.Count - 1);

        int TurnAt(Vector3 point, int door)
        {
            WalkTo(point, door);
            (corner, cornerDoor) = (point, door);
            (left, leftDoor, right, rightDoor) = (point, door, point, door);
            return door;
        }

        void WalkTo(Vector3 point, int door)
        {
            for (var i = cornerDoor + 1; i < door; i++) Add(path, Crossing(doors[i], corner, point));
            Add(path, point);
        }
    }

    static void Add(List<Vector3> path, Vector3 point)
    {
        // Points on a straight line say nothing.
        if (path.Count > 1 && Vector3.Distance(path[^1], Maths.NearestOnLine(path[^1], path[^2], point)) < Tolerance) path[^1] = point;
        else path.Add(point);
    }

    static Vector3 Crossing(Door door, Vector3 from, Vector3 to)
    {
        var (left, right) = (NavPolygon.Turn(from, to, door.Left), NavPolygon.Turn(from, to, door.Right));
        return left == right ? door.Left : Vector3.Lerp(door.Left, door.Right, Math.Clamp(left / (left - right), 0, 1));
    }
}
