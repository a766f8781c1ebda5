/*
 * Checks the geometry that battles stand on: ground heights, places along a line and the crossing
 * of the front line, each on small hand-made nodes.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MapTests : IDisposable
{
    public MapTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    /// <summary>The last answer is kept, to be given again. Before the first one there is none, not even for the world's origin.</summary>
    [Fact]
    public void FeetStandOnTheGroundEverywhere()
    {
        var ground = new NavMeshBuilder();
        ground.Add([new(-5, 2, -5), new(-5, 2, 5), new(5, 2, 5), new(5, 2, -5)]);
        var mesh = new MapNavMesh { m_NavMeshData = ground.ToArray() };
        var map = new Node("Map") { Components = { mesh, new MapNavMeshQuery { m_MapNavMesh = mesh } } }.Add(new Map { m_OffsetY = 0.5f });
        map.m_NavQuery = map.Node.Get<MapNavMeshQuery>()!;

        // The ground lies at 2 and the offset adds 0.5, whatever height the point itself has.
        foreach (var point in new Vector3[] { Vector3.Zero, new(3, 1, 0), Vector3.Zero }) Assert.Equal(point with { Y = 2.5f }, map.StandAt(point));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(6, 0)]
    [InlineData(0, 4)]
    [InlineData(-4, 0)]
    public void WhoComesAfterTheLastPlaceOfALineStartsAgainAtItsFirst(int place, int index)
    {
        // Places count from 1 and wrap at five, backwards too: 6 gives index 0, and place 0 gives
        // 4.
        var line = new StageLine { m_Line = [.. Enumerable.Range(0, 5).Select(static _ => new Node())] };
        Assert.Same(line.m_Line[index], line.GetPos(place));
    }

    [Theory]
    [InlineData(5, -5, 5, 5)]
    [InlineData(0, 3, 10, 3)] // beside the line: its middle
    public void AttackersCrossTheFrontLine(float x0, float z0, float x1, float z1)
    {
        // The line rises from 0 to 2 over its length, so at x 5 it is 1 high. A parallel path
        // never crosses it and gets the middle, the same point.
        var line = new FrontLine { m_Pos1 = new(), m_Pos2 = new() { LocalPosition = new(10, 2, 0) } };
        Assert.Equal(new(5, 1, 0), line.CalcIntersectionPoint(new(x0, 0, z0), new(x1, 0, z1)));
    }
}
