/*
 * Checks the rotation, curve and damping functions against values worked out by hand. The
 * functions are static and keep no state between calls; SmoothDamp has its caller carry the
 * velocity by reference.
 */
namespace Tomoshibi.Engine.Tests;

public class MathsTests
{
    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(300, 200, 100)]
    [InlineData(90, 50, 0)]
    public void EulerAnglesComeBack(float x, float y, float z)
    {
        var rotation = Maths.FromEuler(new(x, y, z));
        var back = Maths.ToEuler(rotation);
        // The rotations are compared, not the angles, since different angles can mean the same
        // rotation, above all at x = 90.
        Assert.True(Maths.Angle(rotation, Maths.FromEuler(back)) < 0.1f, back.ToString());
        Assert.InRange(back.X, 0, 360);
    }

    /// <summary>
    /// From 350 to 10 is +20, so half way is 360, which is not wrapped to 0. From 10 to 350 is −20,
    /// and a quarter gives 5. A t of 2 counts as 1.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 0.5f, 360)]
    [InlineData(10, 350, 0.25f, 5)]
    [InlineData(0, 90, 2, 90)]
    public void AnglesTurnTheShortWay(float from, float to, float t, float expected) =>
        Assert.Equal(expected, Maths.LerpAngle(from, to, t), 3);

    [Fact]
    public void LookingNowhereKeepsTheOldRotation()
    {
        var old = Maths.FromEuler(new(10, 20, 30));
        Assert.Equal(old, Maths.LookRotation(Vector3.Zero, Vector3.UnitY, old));
        // Here the direction is parallel to the up vector, which leaves the roll open; forward
        // must still point up.
        var up = Maths.LookRotation(Vector3.UnitY * 3, Vector3.UnitY, old);
        Assert.True(Vector3.Distance(Vector3.UnitY, Vector3.Transform(Vector3.UnitZ, up)) < 1e-5f);
    }

    [Fact]
    public void RotationsAreMixedInsideAndBeyondTheirEnds()
    {
        // The ends are 40 degrees apart: half way is 10 + 20 = 30, and twice the way is 50 when
        // clamped but 10 + 80 = 90 when not.
        var (from, to) = (Maths.FromEuler(new(0, 10, 0)), Maths.FromEuler(new(0, 50, 0)));
        Assert.Equal(30, Maths.ToEuler(Maths.Slerp(from, to, 0.5f)).Y, 2);
        Assert.Equal(50, Maths.ToEuler(Maths.Slerp(from, to, 2)).Y, 2);
        Assert.Equal(90, Maths.ToEuler(Maths.SlerpUnclamped(from, to, 2)).Y, 2);
        Assert.Equal(25, Maths.ToEuler(Maths.RotateTowards(from, to, 15)).Y, 2);
        Assert.Equal(to, Maths.RotateTowards(from, to, 100));
    }

    [Fact]
    public void ACurveIsSmoothAndHoldsItsEnds()
    {
        // At 1.5 a quarter of the first span has passed: 10 + 10 × (3 × 0.0625 − 2 × 0.015625) =
        // 11.5625. The infinite slope makes a step, so 20 holds until 5.
        var curve = new Curve(new CurveKey(1, 10), new CurveKey(3, 20), new CurveKey(5, 0, float.PositiveInfinity));
        Assert.Equal([10, 10, 11.5625f, 15, 20, 20, 0, 0], new[] { 0, 1, 1.5f, 2, 3, 4, 5, 9 }.Select(curve.Evaluate));
    }

    [Fact]
    public void SmoothDampFollowsItsFormula()
    {
        var velocity = 2f;
        // ω = 4, x = 0.4, e = 1 / (1 + 0.4 + 0.0768 + 0.01504), k = (2 − 40) × 0.1
        Assert.Equal(10 + (-10 - 3.8f) / 1.49184f, Maths.SmoothDamp(0, 10, ref velocity, 0.5f, 0.1f), 4);
        // With k = −3.8 the new speed is (2 − ω × k) × e, about 11.53.
        Assert.Equal((2 + 4 * 3.8f) / 1.49184f, velocity, 4);
    }

    [Fact]
    public void SmoothDampStopsAtTheTarget()
    {
        var (value, velocity) = (0f, 0f);
        // No time passes, so the value must stay and not become NaN.
        Assert.Equal(0, Maths.SmoothDamp(value, 10, ref velocity, 0.3f, 0));
        for (var i = 0; i < 200; i++)
        {
            value = Maths.SmoothDamp(value, 10, ref velocity, 0.3f, 0.02f);
            Assert.InRange(value, 0, 10);
        }

        Assert.Equal(10, value, 3);
    }
}
