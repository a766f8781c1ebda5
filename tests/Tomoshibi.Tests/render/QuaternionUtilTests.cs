/*
 * Checks the weighted mean of rotations that QuaternionUtil.ExpMap computes. As the turns share
 * one axis, the expected angle is the plain weighted mean: weights 3 and 1 with 0 and 60 degrees
 * give 60 / 4 = 15.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public class QuaternionUtilTests
{
    static readonly Quaternion s_start = Maths.FromEuler(new(10, 40, 0));

    /// <summary>The first rotation counts as much as its weight says, also where the others are the same rotation written with other signs.</summary>
    [Theory]
    [InlineData(new[] { 1f, 1 }, new[] { 0f }, 0)]
    [InlineData(new[] { 1f, 1 }, new[] { 60f }, 30)]
    [InlineData(new[] { 3f, 1 }, new[] { 60f }, 15)]
    [InlineData(new[] { 1f, 1, 1 }, new[] { 60f, -30 }, 10)]
    [InlineData(new[] { 0f, 1 }, new[] { 180f }, 180)]
    public void TheMeanLiesBetweenAllByTheirWeights(float[] weights, float[] turns, float expected)
    {
        Quaternion[] all = [s_start, .. turns.Select(Turned)];
        foreach (var sign in new[] { 1, -1 })
        {
            var mean = QuaternionUtil.ExpMap(all, weights, useInverseCosTheta: true);
            // The absolute value is taken because a quaternion and its negative are the same
            // rotation.
            Assert.Equal(1, MathF.Abs(Quaternion.Dot(mean, Turned(expected))), 0.0001f);
            // After the first pass this negates all but the first, so the second pass repeats the
            // check with opposite signs.
            for (var i = 1; i < all.Length; i++) all[i] *= -sign;
        }
    }

    static Quaternion Turned(float degrees) => s_start * Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));
}
