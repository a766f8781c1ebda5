/*
 * Walks a PathWalk frame by frame and checks the course it took. Walk calls Step with a fixed time
 * of 0.02 seconds until it reports arrival, and returns the places, while the rotation comes back
 * through the ref parameter.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public class PathWalkTests
{
    static readonly Quaternion s_goalRotation = Maths.FromEuler(new(0, 180, 0));

    /// <summary>Where the walker was after each frame, until it arrived.</summary>
    static List<Vector3> Walk(PathWalk walk, ref Quaternion rotation, Vector3 start = default)
    {
        var places = new List<Vector3>();
        var position = start;
        // The loop adds the place after every step, the arriving one included, so the list has at
        // least one entry. The limit of 2000 frames, 40 seconds, turns an endless walk into a
        // failure.
        for (var hasArrived = false; !hasArrived; places.Add(position))
        {
            Assert.True(places.Count < 2000, "It never arrives.");
            hasArrived = walk.Step(ref position, ref rotation, s_goalRotation, 0.02f);
        }

        return places;
    }

    [Fact]
    public void ItTakesEachCornerGathersSpeedAndTurnsToItsGoal()
    {
        Vector3[] corners = [Vector3.Zero, new(0, 0, 6), new(8, 1, 6)];
        var walk = new PathWalk { MaxSpeed = 4, Acceleration = 8, NearLength = 1 };
        walk.Path.AddRange(corners);
        var rotation = Quaternion.Identity;
        var places = Walk(walk, ref rotation);

        Assert.Equal(corners[^1], places[^1]);
        Assert.Equal(s_goalRotation, rotation);
        Assert.Contains(places, place => Vector3.Distance(place, corners[1]) < 0.1f);
        var steps = places.Zip(places.Skip(1), Vector3.Distance).ToList();
        // Full speed is 4 * 0.02 = 0.08 per frame, and no frame may go further, not even at the
        // corner.
        Assert.Equal(4 * 0.02f, steps.Max(), 0.001f);
        Assert.True(steps[0] < 0.01f && steps[^2] < 0.05f, "It neither starts nor stops at once.");
    }

    [Fact]
    public void WithoutAWayItStaysWhereItIs()
    {
        var rotation = Quaternion.Identity;
        // With an empty path the first step already arrives: one place, unmoved, and the goal
        // rotation taken at once.
        Assert.Equal([new Vector3(3, 0, 1)], Walk(new PathWalk(), ref rotation, new(3, 0, 1)));
        Assert.Equal(s_goalRotation, rotation);
    }
}
