/*
 * Checks path finding over walkable ground. A test adds polygons to the builder, and Read turns
 * them into bytes and back into a NavMesh, so the stored form is tested along the way. FindPath
 * writes its result into the shared _path list, which holds just the latest path. Exact comparison
 * serves where points are corners or inputs, and SamePlace where they are computed.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class NavMeshTests
{
    readonly NavMeshBuilder _builder = new();
    readonly List<Vector3> _path = [];

    [Fact]
    public void AWayGoesAroundAWallByItsCorner()
    {
        // A hall of 10 by 10 with a wall from the left side to its middle.
        AddFloor(0, 0, 10, 4);
        // Touches the first floor along half of that floor's edge; pieces join without sharing
        // whole edges.
        AddFloor(5, 4, 10, 6);
        AddFloor(0, 6, 10, 10);
        var map = Read();

        // The straight line at x = 1 would cross the wall, so the path bends at its two corners.
        // From x = 9 nothing is in the way, and the path has no points for the pieces it passes.
        map.FindPath(new(1, 0, 1), new(1, 0, 9), _path);
        Assert.Equal([new(1, 0, 1), new(5, 0, 4), new(5, 0, 6), new(1, 0, 9)], _path);
        map.FindPath(new(9, 0, 1), new(8, 0, 9), _path);
        Assert.Equal([new(9, 0, 1), new(8, 0, 9)], _path);
    }

    [Fact]
    public void OfTwoWaysTheShorterOneIsTaken()
    {
        // A ring around a pond; its sides are single wide pieces.
        AddFloor(0, 0, 10, 2);
        AddFloor(8, 2, 10, 8);
        AddFloor(0, 2, 2, 8);
        AddFloor(0, 8, 10, 10);
        var map = Read();

        // Past the left side it is 2 × √5 + 6, about 10.5 metres, and past the right 2 × √17 + 6,
        // about 14.2. From x = 6 it is the other way round.
        map.FindPath(new(4, 0, 1), new(4, 0, 9), _path);
        Assert.Equal([new(4, 0, 1), new(2, 0, 2), new(2, 0, 8), new(4, 0, 9)], _path);
        map.FindPath(new(6, 0, 1), new(6, 0, 9), _path);
        Assert.Equal([new(6, 0, 1), new(8, 0, 2), new(8, 0, 8), new(6, 0, 9)], _path);
    }

    [Fact]
    public void WhoIsOnTheBridgeStaysThere()
    {
        // Up a ramp, over a bridge and down again, above a path that runs across below.
        _builder.Add([new(0, 0, 0), new(0, 0, 2), new(5, 3, 2), new(5, 3, 0)]);
        _builder.Add([new(5, 3, 0), new(5, 3, 2), new(10, 3, 2), new(10, 3, 0)]);
        _builder.Add([new(10, 3, 0), new(10, 3, 2), new(15, 0, 2), new(15, 0, 0)]);
        _builder.Add([new(6, 0, -9), new(6, 0, 9), new(9, 0, 9), new(9, 0, -9)]);
        var map = Read();

        // The ramp rises 3 over 5, so 0.6 is its height at x = 1. Seen from above the way is
        // straight, but it needs points at 5 and 10 where the slope changes.
        map.FindPath(new(1, 0.6f, 1), new(15, 0, 1), _path);
        Assert.Equal([new(1, 0.6f, 1), new(5, 3, 1), new(10, 3, 1), new(15, 0, 1)], _path, SamePlace);
        // Height 2 is one metre from the bridge and two from the path below; height 1 is the
        // reverse.
        Assert.Equal(new Vector3(7, 3, 1), map.Nearest(new(7, 2, 1))!.Value, SamePlace);
        Assert.Equal(new Vector3(7, 0, 1), map.Nearest(new(7, 1, 1))!.Value, SamePlace);
    }

    [Fact]
    public void WithoutAWayOneGoesAsNearAsOneCan()
    {
        AddFloor(0, 0, 4, 4);
        AddFloor(4, 0, 6, 4);
        AddFloor(8, 0, 12, 4);
        var map = Read();

        // The start lies off the ground and moves to its edge at x = 0. The goal is on an island
        // beyond the gap from 6 to 8, so the path ends at the nearest point this side.
        map.FindPath(new(-3, 1, 2), new(11, 0, 3), _path);
        Assert.Equal([new(0, 0, 2), new(6, 0, 3)], _path, SamePlace);
        // Nearest has a limited reach: 23 is 11 metres past the edge at 12 and finds nothing,
        // while 21 is 9 metres past it and does.
        Assert.Null(map.Nearest(new(23, 0, 0)));
        Assert.NotNull(map.Nearest(new(21, 0, 0)));
    }

    [Fact]
    public void EveryStepOfEveryWayLiesOnTheGround()
    {
        // A hilly field of triangles with holes; each corner has one height.
        var random = new Random(5);
        const int size = 9;
        var heights = new float[size + 1, size + 1];
        for (var x = 0; x <= size; x++)
            for (var z = 0; z <= size; z++) heights[x, z] = random.NextSingle();
        for (var x = 0; x < size; x++)
            for (var z = 0; z < size; z++)
            {
                // Leaves out about a quarter of the squares as holes.
                if (random.Next(4) == 0) continue;

                // Neighbours read the same heights, so their edges meet exactly. These corners run
                // the other way round than in AddFloor, and the builder takes both.
                _builder.Add([Corner(x, z), Corner(x + 1, z), Corner(x, z + 1)]);
                _builder.Add([Corner(x + 1, z), Corner(x + 1, z + 1), Corner(x, z + 1)]);
            }

        var map = Read();
        for (var round = 0; round < 500; round++)
        {
            var (from, to) = (RandomPoint(), RandomPoint());
            map.FindPath(from, to, _path);
            // A random point may hang over a hole or off the surface, so the path starts at the
            // ground nearest to it.
            Assert.Equal(map.Nearest(from)!.Value, _path[0], SamePlace);
            for (var i = 1; i < _path.Count; i++)
                for (var part = 0f; part <= 1; part += 0.1f)
                {
                    // Samples between the points of the path too, since a line could cut through a
                    // hill or over a hole while both its ends are on the ground.
                    var step = Vector3.Lerp(_path[i - 1], _path[i], part);
                    Assert.InRange(Vector3.Distance(step, map.Nearest(step)!.Value), 0, 0.02f);
                }
        }

        Vector3 Corner(int x, int z) => new(x, heights[x, z], z);
        Vector3 RandomPoint() => new(random.NextSingle() * size, 0.5f, random.NextSingle() * size);
    }

    [Fact]
    public void DamagedDataIsRefused()
    {
        AddFloor(0, 0, 4, 4);
        AddFloor(4, 0, 6, 4);
        var sound = _builder.ToArray();
        var random = new Random(1);
        for (var round = 0; round < 2000; round++)
        {
            // The slice is a copy, so the sound bytes last for all rounds. About half the copies
            // are cut short, perhaps to nothing, and then up to three bytes are overwritten.
            var data = sound[..(random.Next(2) == 0 ? sound.Length : random.Next(sound.Length))];
            for (var i = 0; i < 3 && data.Length > 0; i++) data[random.Next(data.Length)] = (byte)random.Next(256);
            try
            {
                // Some damage still leaves readable data, so success is fine too. Any other
                // exception, or a search that never ends, fails the test.
                NavMesh.Read(data).FindPath(Vector3.Zero, new(5, 0, 3), _path);
            }
            catch (InvalidDataException)
            {
            }
        }
    }

    static bool SamePlace(Vector3 left, Vector3 right) => Vector3.Distance(left, right) < 0.001f;

    void AddFloor(float x, float z, float right, float far) =>
        _builder.Add([new(x, 0, z), new(x, 0, far), new(right, 0, far), new(right, 0, z)]);

    NavMesh Read() => NavMesh.Read(_builder.ToArray());
}
